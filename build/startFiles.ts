import type { HtmlTagDescriptor, Plugin, Rolldown } from 'vite'

/** Blocks that few designs have and that weigh much. */
const heavyBlocks = /Diyform/

const source = (name: string) => new RegExp(`/src/${name}$`)
const entry = source('main\\.ts')
const homePage = source('pages/index/index\\.vue')
const blockTable = source('components/decorate/blocks\\.ts')

type Context = Parameters<Extract<Rolldown.CodeSplittingGroup['name'], (...given: never[]) => unknown>>[1]

/** The modules, and all that they import at once. */
const withImports = (roots: readonly string[], context: Context) => {
  const found = new Set<string>()
  const visit = (id: string) => {
    if (found.has(id)) return
    found.add(id)
    context.getModuleInfo(id)?.importedIds.forEach(visit)
  }
  roots.forEach(visit)
  return found
}

/**
 * The app's start comes in two files, one for the home page and one for the blocks of designed pages, which the
 * document asks for together: on a slow line every further file costs a round trip.
 */
export const startFiles = (): Plugin => {
  let files: Map<string, Set<string>> | undefined

  const gather = (context: Context, ids: readonly string[]) => {
    const find = (name: RegExp) => ids.filter((id) => name.test(id))
    const blocks = find(blockTable).flatMap((id) => context.getModuleInfo(id)?.dynamicallyImportedIds ?? [])
    return new Map([
      ['start', withImports([...find(entry), ...find(homePage)], context)],
      [
        'blocks',
        withImports(
          blocks.filter((id) => !heavyBlocks.test(id)),
          context,
        ),
      ],
    ])
  }
  const modules: string[] = []
  // What both files need goes to the first.
  const group = (file: string, priority: number): Rolldown.CodeSplittingGroup => ({
    debugName: file,
    priority,
    name(id, context) {
      files ??= gather(context, modules)
      return files.get(file)?.has(id) ? file : undefined
    },
  })

  return {
    name: 'start-files',
    apply: 'build',
    buildStart() {
      modules.length = 0
      files = undefined
    },
    moduleParsed({ id }) {
      modules.push(id)
    },
    config: () => ({
      build: { rolldownOptions: { output: { codeSplitting: { groups: [group('start', 2), group('blocks', 1)] } } } },
    }),
    transformIndexHtml: {
      order: 'post',
      handler(_html, { bundle = {} }) {
        const blocks = Object.values(bundle).find((file) => file.type === 'chunk' && file.name === 'blocks')
        if (blocks?.type !== 'chunk') return
        const styles = [...(blocks.viteMetadata?.importedCss ?? [])]
        const link = (rel: string, file: string): HtmlTagDescriptor => ({
          tag: 'link',
          attrs: { rel, crossorigin: true, href: `/${file}` },
          injectTo: 'head',
        })
        return [link('modulepreload', blocks.fileName), ...styles.map((file) => link('stylesheet', file))]
      },
    },
  }
}
