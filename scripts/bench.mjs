// Runs the tools of bench/, each a file there: NAME.bench.ts, NAME.sheet.ts or NAME.check.ts.
//   npm run bench [NAME …]            measures how fast things are: all, or the named ones
//   npm run sheet NAME [ARGUMENT …]   draws something to judge by eye
//   npm run check NAME [ARGUMENT …]   looks for faults
import { readdirSync } from 'node:fs'
import path from 'node:path'
import { build } from './build.mjs'
import { runProgram } from './run.mjs'
import { ensureBrowser, ensurePackages, root } from './setup.mjs'

const [kind, ...args] = process.argv.slice(2)
const ending = `.${kind}.ts`
const all = readdirSync(path.join(root, 'bench'))
  .filter((file) => file.endsWith(ending))
  .map((file) => file.replace(ending, ''))
const isBench = kind === 'bench'
const wanted = isBench ? (args.length ? args : all) : args.slice(0, 1)
const unknown = wanted.filter((name) => !all.includes(name))
if (unknown.length || !wanted.length) {
  const said = unknown.length ? `No such ${kind}: ${unknown.join(', ')}.` : `Which ${kind}?`
  console.error(`${said} There are: ${all.join(', ')}.`)
  process.exit(2)
}

ensurePackages()
ensureBrowser()
if (isBench) await build()
for (const name of wanted) {
  if (isBench) console.log(`\n${name}`)
  if ((await runProgram(`bench/${name}${ending}`, isBench ? [] : args.slice(1))) !== 0) process.exitCode = 1
}
