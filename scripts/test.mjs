// `npm test`: types, lint, unit tests, then the end-to-end tests on the built application.
// `npm test -- unit` (or types, lint, e2e) runs one of them.
import { build } from './build.mjs'
import { ensureBrowser, ensureNode, ensurePackages, root, run } from './setup.mjs'

ensureNode()
ensurePackages()

const bin = (name, ...args) => run(process.execPath, [`node_modules/${name}`, ...args])
const steps = {
  types: () => bin('typescript/bin/tsc', '-b'),
  lint: () => bin('@biomejs/biome/bin/biome', 'check', '--error-on-warnings'),
  unit() {
    if (!/[#?%]/.test(root)) return bin('vitest/vitest.mjs', 'run')
    // Vitest reads them as parts of an address, and finds no modules.
    console.error(`Unit tests can't run in a folder with "#", "?" or "%" in its path: ${root}`)
    return 1
  },
  e2e: async () => {
    ensureBrowser()
    await build()
    return bin('@playwright/test/cli.js', 'test', '--config=tests/playwright.config.ts')
  },
}

const wanted = process.argv.slice(2)
const unknown = wanted.filter((name) => !Object.hasOwn(steps, name))
if (unknown.length) {
  console.error(`No such tests: ${unknown.join(', ')}. There are: ${Object.keys(steps).join(', ')}.`)
  process.exit(2)
}
// Each runs whatever became of those before it: one look then tells everything that is wrong.
const failed = []
for (const name of wanted.length ? wanted : Object.keys(steps)) {
  console.log(`\n— ${name}`)
  if ((await steps[name]()) !== 0) failed.push(name)
}
console.log(failed.length ? `\nFailed: ${failed.join(', ')}.` : '\nAll passed.')
process.exitCode = failed.length ? 1 : 0
