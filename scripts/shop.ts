/** Plays the shop's staff in the running demo mall: `npm run shop -- ship 1024`. Without words it lists all actions. */
import { acts } from '../demo/shopkeeper'

const [name = 'help', ...words] = process.argv.slice(2)

if (name === 'help') {
  const lines = Object.entries(acts).map(([act, { takes, does }]) => [`${act} ${takes}`, does])
  const width = Math.max(...lines.map(([call]) => call.length)) + 2
  console.log(lines.map(([call, does]) => call.padEnd(width) + does).join('\n'))
} else {
  const mall = `http://127.0.0.1:${process.env.PORT ?? 5173}/mall`
  const answer = await fetch(`${mall}/demo/shop/${name}`, {
    method: 'POST',
    body: JSON.stringify(words),
  }).catch(() => {
    throw new Error(`No demo mall answers at ${mall}: run npm start, and name its port in PORT`)
  })
  const { error, message }: { error: number; message: string } = await answer.json()
  if (error) process.exitCode = 1
  console[error ? 'error' : 'log'](message)
}
