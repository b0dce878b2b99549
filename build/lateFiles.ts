import type { Plugin } from 'vite'

/**
 * Lets `src/app/lateFiles.ts` run each `import()`, and tells it which files the import needs. What many late parts share
 * is a single file: otherwise a page would need dozens of tiny ones.
 */
export const lateFiles = (): Plugin => {
  const scripts = new Set<string>()
  return {
    name: 'late-files',
    apply: 'build',
    config: () => ({
      build: {
        modulePreload: {
          // Vite doesn't name the file of an import that needs no other.
          resolveDependencies: (file, others) => (scripts.has(file) && !others.length ? [file] : others),
        },
        // Those of the start have a higher priority.
        rolldownOptions: { output: { codeSplitting: { groups: [{ name: 'shared', minShareCount: 12 }] } } },
      },
    }),
    transform: {
      filter: { id: /vite\/preload-helper/ },
      handler: () => "export { importLate as __vitePreload } from '@/app/lateFiles'",
    },
    generateBundle: {
      order: 'pre',
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          // Vite removes the scripts of those that hold only styles.
          if (file.type === 'chunk' && !file.moduleIds.every((id) => id.endsWith('.css'))) scripts.add(file.fileName)
        }
      },
    },
  }
}
