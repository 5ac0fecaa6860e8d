import { fileURLToPath } from 'node:url'
import { build } from 'esbuild'

const inProject = (file: string) => fileURLToPath(new URL(`../../${file}`, import.meta.url))

/** Before all tests: the small main program that the desktop's own tests run. */
export default () =>
  build({
    entryPoints: [inProject('tests/desktop/program.ts')],
    outfile: inProject('build/programs/desktop-program.js'),
    bundle: true,
    packages: 'external',
    platform: 'node',
    format: 'esm',
  })
