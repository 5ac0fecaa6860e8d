// Runs a TypeScript program of the project:  node scripts/run.mjs FILE [ARGUMENT ...]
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

const [file, ...args] = process.argv.slice(2)
if (process.argv[1]?.endsWith('run.mjs')) {
  if (!file) {
    console.error('Usage: node scripts/run.mjs FILE [ARGUMENT ...]')
    process.exit(2)
  }
  ensurePackages()
  await build()
  process.exitCode = await runProgram(file, args)
}
