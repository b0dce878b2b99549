/** Returns the address of the app that `npm start` runs, and ends the script if there is none. */
export const runningApp = async () => {
  const address = `http://127.0.0.1:${process.env.PORT ?? 5173}`
  if (await fetch(`${address}/mall/demo/calls`).catch(() => undefined)) return address
  console.error(
    `Nothing runs at ${address}. Run npm start; if it has another port, name it here too: PORT=5200 npm run …`,
  )
  process.exit(1)
}
