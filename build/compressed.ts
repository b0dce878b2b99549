import { readFile, readdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { Plugin } from 'vite'

const forms = {
  '.br': promisify(brotliCompress),
  '.gz': (content: Buffer) => promisify(gzip)(content, { level: constants.Z_BEST_COMPRESSION }),
}

/**
 * Writes a compressed file beside each text file of the build. A web server can send these as they are, smaller than if
 * it compressed them for each request.
 */
export const compressedFiles = (): Plugin => ({
  name: 'compressed-files',
  apply: 'build',
  writeBundle: {
    // `index.html` and the files of the public folder are written by then.
    order: 'post',
    async handler({ dir = '' }) {
      const files = (await readdir(dir, { recursive: true })).filter((file) => /\.(css|html|js|svg)$/.test(file))
      await Promise.all(
        files.map(async (file) => {
          const content = await readFile(join(dir, file))
          const compressed = Object.entries(forms).map(async ([ending, compress]) =>
            writeFile(join(dir, file + ending), await compress(content)),
          )
          await Promise.all(compressed)
        }),
      )
    },
  },
})
