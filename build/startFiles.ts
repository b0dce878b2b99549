import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

type Context = Parameters<Extract<Rolldown.CodeSplittingGroup['name'], (...given: never[]) => unknown>>[1]

/**
 * The files of the start, and the module from which each one grows. A module that several of them need belongs to the
 * first.
 */
const roots: Record<string, RegExp> = {
  start: /\/src\/start\.ts$/,
  app: /\/src\/main\.ts$/,
  home: /\/src\/home\.ts$/,
}

/**
 * The files that the document requests. `start.ts` requests the home page's file itself, once the connection is free.
 */
const askedByDocument = ['start', 'app']

/** Which of these files a chunk is, if any. Chunks can't be told by their names: a page may have the same one. */
const rootOf = ({ moduleIds }: Rolldown.OutputChunk) =>
  Object.keys(roots).find((file) => moduleIds.some((id) => roots[file].test(id)))

/** The modules, and everything that they import statically. */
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

/**
 * Bundles the start into few files, which the document requests at the same time: each later request would cost a round
 * trip.
 */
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
    config: () => ({
      build: {
        rolldownOptions: {
          output: { codeSplitting: { groups } },
          // The home page's file imports what other pages load when they need it.
          checks: { ineffectiveDynamicImport: false },
        },
      },
    }),
    buildStart() {
      modules.length = 0
      members.clear()
    },
    moduleParsed: ({ id }) => void modules.push(id),
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          // This line lets Chromium compile the file on another thread while it loads, as all of its code runs at once.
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
        const { VITE_BASE_URL, VITE_ATTACHMENT_URL } = process.env
        /** Connects to a host while the app loads. Calls and pictures don't share a connection. */
        const connect = (href: string | undefined, crossorigin: boolean): HtmlTagDescriptor[] =>
          href ? [{ tag: 'link', attrs: { rel: 'preconnect', href, crossorigin }, injectTo: 'head' }] : []
        return [
          ...connect(VITE_BASE_URL, true),
          ...connect(VITE_ATTACHMENT_URL, false),
          ...[...needed].filter((file) => !html.includes(file)).map((file) => link('modulepreload', file, 'head')),
          // The splash is drawn before these styles have loaded.
          ...[...styles].map((file) => link('stylesheet', file, 'body')),
        ]
      },
    },
  }
}
