// Bundles the window as modules under assets/: what it needs at the start in one file, and each dynamic import in a file
// of its own, with its styles. Every name holds a hash of the content, so that the browser keeps what it has compiled.
import { readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { SCHEMA_FILES, SCHEMAS, withPureSchemas } from './pure-schemas.mjs'
import { root } from './setup.mjs'

/** Answers the files that were bundled, and those that were written. */
export async function buildWindow(outDir) {
  const { build } = await import('vite')
  const { output } = await build({
    configFile: false,
    root: path.join(root, 'src/renderer'),
    publicDir: false,
    logLevel: 'warn',
    plugins: [unusedSchemas, unusedTweens],
    build: {
      outDir,
      emptyOutDir: false,
      target: 'chrome120',
      sourcemap: true,
      assetsInlineLimit: 0,
      modulePreload: { polyfill: false },
      chunkSizeWarningLimit: Number.POSITIVE_INFINITY,
      rolldownOptions: {
        checks: { bundlerTimings: false },
        input: { window: path.join(root, 'src/renderer/window.tsx') },
        output: {
          entryFileNames: 'assets/[name]-[hash].js',
          chunkFileNames: 'assets/[name]-[hash].js',
          assetFileNames: 'assets/[name]-[hash][extname]',
        },
      },
    },
  })
  writePage(outDir, output)
  return {
    sources: output.flatMap((file) =>
      file.type === 'asset'
        ? file.originalFileNames.map((name) => path.resolve(root, 'src/renderer', name))
        : Object.entries(file.modules).flatMap(([name, { renderedLength }]) => (renderedLength ? name : [])),
    ),
    written: output.map(({ fileName }) => path.join(outDir, fileName)),
  }
}

/** The page asks for its files by the names that they have got. */
function writePage(outDir, output) {
  const page = readFileSync(path.join(root, 'src/renderer/index.html'), 'utf8')
  const bundled = page.replace(/(?<=(?:href|src)=")[\w-]+\.\w+/g, (name) => {
    const file = output.find(({ isEntry, names }) => (isEntry ? name === 'window.js' : names?.includes(name)))
    return file.fileName
  })
  writeFileSync(path.join(outDir, 'index.html'), bundled)
}

const unusedSchemas = {
  name: 'unused schemas',
  transform: {
    filter: { id: SCHEMA_FILES, code: SCHEMAS },
    handler(code) {
      return { code: withPureSchemas(code, this.parse), map: null }
    },
  },
}

/** The canvas library brings its tweens along whether or not somebody moves anything with them, and nobody does. */
const unusedTweens = {
  name: 'unused tweens',
  load: {
    filter: { id: /\/konva\/lib\/Tween\.js$/ },
    handler: () => 'export const Tween = undefined, Easings = undefined',
  },
}
