/** Plays the shop's staff in the running demo mall: `npm run shop -- ship 1024`. Without words it lists all actions. */
import { acts } from '../demo/shopkeeper'
import { runningApp } from './runningApp.ts'

const [name = 'help', ...words] = process.argv.slice(2)

if (name === 'help') {
  const lines = Object.entries(acts).map(([act, { takes, does }]) => [`${act} ${takes}`, does])
  const width = Math.max(...lines.map(([call]) => call.length)) + 2
  console.log(lines.map(([call, does]) => call.padEnd(width) + does).join('\n'))
} else {
  const answer = await fetch(`${await runningApp()}/mall/demo/shop/${name}`, {
    method: 'POST',
    body: JSON.stringify(words),
  })
  const { error, message }: { error: number; message: string } = await answer.json()
  if (error) process.exitCode = 1
  console[error ? 'error' : 'log'](message)
}
