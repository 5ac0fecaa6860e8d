// `npm run bench [NAME ...]`: runs the measurements of bench/, all or the named ones, and prints their medians.
import { readdirSync } from 'node:fs'
import path from 'node:path'
import { build } from './build.mjs'
import { runProgram } from './run.mjs'
import { ensureBrowser, ensurePackages, root } from './setup.mjs'

ensurePackages()
ensureBrowser()
await build()

const all = readdirSync(path.join(root, 'bench'))
  .filter((file) => file.endsWith('.bench.ts'))
  .map((file) => file.replace('.bench.ts', ''))
const wanted = process.argv.slice(2)
const unknown = wanted.filter((name) => !all.includes(name))
if (unknown.length) {
  console.error(`No such measurement: ${unknown.join(', ')}. There are: ${all.join(', ')}.`)
  process.exit(2)
}
for (const name of wanted.length ? wanted : all) {
  console.log(`\n${name}`)
  if ((await runProgram(`bench/${name}.bench.ts`)) !== 0) process.exitCode = 1
}
