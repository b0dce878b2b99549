import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type Context = Parameters<Extract<Rolldown.CodeSplittingGroup['name'], (...given: never[]) => unknown>>[1]

/** The files with the modules that they grow from; what several need goes to the first. */
const roots: Record<string, RegExp> = {
  start: /\/src\/start\.ts$/,
  app: /\/src\/main\.ts$/,
  home: /\/src\/home\.ts$/,
}

/** The home page follows when the app needs the line no more: `start.ts` asks for it. */
const askedByDocument = ['start', 'app']

/** Which of the files it is, if any: a page may bear the same name. */
const rootOf = ({ moduleIds }: Rolldown.OutputChunk) =>
  Object.keys(roots).find((file) => moduleIds.some((id) => roots[file].test(id)))

/** The modules, and all that they import at once. */
const withImports = (ids: string[], context: Context) => {
  const found = new Set<string>()
  const visit = (id: string) => {
    if (found.has(id)) return
    found.add(id)
    context.getModuleInfo(id)?.importedIds.forEach(visit)
  }
  ids.forEach(visit)
  return found
}

/** The app's start comes in few files, which the document asks for together: each later one costs a round trip. */
export const startFiles = (): Plugin => {
  const modules: string[] = []
  const members = new Map<string, Set<string>>()

  const group = (file: string, index: number): Rolldown.CodeSplittingGroup => ({
    debugName: file,
    priority: 10 - index,
    name(id, context) {
      if (!members.has(file)) {
        members.set(
          file,
          withImports(
            modules.filter((module) => roots[file].test(module)),
            context,
          ),
        )
      }
      return members.get(file)?.has(id) ? file : undefined
    },
  })
  const groups = Object.keys(roots).map(group)

  return {
    name: 'start-files',
    apply: 'build',
    config: () => ({ build: { rolldownOptions: { output: { codeSplitting: { groups } } } } }),
    buildStart() {
      modules.length = 0
      members.clear()
    },
    moduleParsed: ({ id }) => void modules.push(id),
    transform: {
      filter: { id: /vite\/preload-helper/ },
      // Styles that come later count more than the start's, which stand at the end of the body.
      handler: (code) => code.replace('document.head.appendChild', 'document.body.appendChild'),
    },
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          // All of it runs at once: the browser may compile it on a thread of its own while it travels.
          if (file.type === 'chunk' && rootOf(file)) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
        }
      },
    },
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle = {} }) {
        const link = (rel: string, file: string, injectTo: HtmlTagDescriptor['injectTo']): HtmlTagDescriptor => ({
          tag: 'link',
          attrs: { rel, crossorigin: true, href: `/${file}` },
          injectTo,
        })
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
        const files = chunks.filter((chunk) => askedByDocument.includes(rootOf(chunk) ?? ''))
        const needed = new Set(files.flatMap(({ fileName, imports }) => [...imports, fileName]))
        const styled = chunks.filter(rootOf)
        const styles = new Set(styled.flatMap(({ viteMetadata }) => [...(viteMetadata?.importedCss ?? [])]))
        return [
          ...[...needed].filter((file) => !html.includes(file)).map((file) => link('modulepreload', file, 'head')),
          // At the end of the body: the splash is drawn without them.
          ...[...styles].map((file) => link('stylesheet', file, 'body')),
        ]
      },
    },
  }
}
