// Runs a TypeScript program of the project:  node scripts/run.mjs [--alone] FILE [ARGUMENT ...]
// The application is built first, for programs that start its parts; one that runs alone doesn't wait for it.
import { spawnSync } from 'node:child_process'
import path from 'node:path'
import { build, nodeBundle } from './build.mjs'
import { ensurePackages, root } from './setup.mjs'

export async function runProgram(file, args = []) {
  const outfile = path.join('build/programs', `${file.replace(/\.tsx?$/, '').replaceAll(/[\\/]/g, '-')}.js`)
  const esbuild = await import('esbuild')
  await esbuild.build(nodeBundle(file, outfile))
  const program = spawnSync(process.execPath, ['--enable-source-maps', path.join(root, outfile), ...args], {
    cwd: root,
    stdio: 'inherit',
  })
  return program.status ?? 1
}

const alone = process.argv[2] === '--alone'
const [file, ...args] = process.argv.slice(alone ? 3 : 2)
if (process.argv[1]?.endsWith('run.mjs')) {
  if (!file) {
    console.error('Usage: node scripts/run.mjs [--alone] FILE [ARGUMENT ...]')
    process.exit(2)
  }
  ensurePackages()
  if (!alone) await build()
  process.exitCode = await runProgram(file, args)
}
