import type { Plugin } from 'vite'

/** Lets `src/app/lateFiles.ts` run each `import()`, and tells it which files the import needs. */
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
