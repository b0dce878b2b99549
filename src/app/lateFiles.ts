import { isStarting } from './splash'

/** The files that have arrived or are on their way, by address. */
const files = new Map<string, Promise<void>>()

/** Not by a link that preloads it: browsers would remember its failure, too. */
const fetchScript = async (address: string) => {
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(`${address} could not be loaded: ${reply.status}`)
  // The browser keeps only what was read to its end.
  await reply.arrayBuffer()
}

/** Adds it behind the styles of the start, which stand at the end of the body: later styles override earlier ones. */
const addLink = (rel: string, href: string) =>
  new Promise((resolve, reject) => {
    const link = document.createElement('link')
    link.onerror = () => {
      link.remove()
      reject(new Error(`${href} could not be loaded`))
    }
    document.body.append(Object.assign(link, { rel, crossOrigin: '', href, onload: resolve }))
  })

const load = async (address: string) => {
  if (document.querySelector(`[href="${address}"], [src="${address}"]`)) return
  if (address.endsWith('.css')) await addLink('stylesheet', address)
  // The first page doesn't wait: if it is lost, nothing else is by starting again.
  else if (isStarting()) addLink('modulepreload', address).catch(() => undefined)
  else await fetchScript(address)
}

const arrival = (address: string) => {
  const known = files.get(address)
  if (known) return known
  const file = load(address)
  files.set(address, file)
  file.catch(() => files.delete(address))
  return file
}

/**
 * Runs each `import()` of the built app, once the files that it needs have arrived: most browsers never try an import
 * again that has failed, so that a sheet whose file was lost in a tunnel would stay closed until the app is restarted.
 */
export const importLate = async <Module>(importNow: () => Promise<Module>, names: string[] = []) => {
  await Promise.all(names.map((name) => arrival(`/${name}`)))
  return importNow()
}
