// `npm test`: types, lint, unit tests, then the end-to-end tests on the built application.
// `npm test -- unit` (or types, lint, e2e) runs one of them.
import { build } from './build.mjs'
import { ensureBrowser, ensureNode, ensurePackages, run } from './setup.mjs'

ensureNode()
ensurePackages()

const bin = (name, ...args) => run(process.execPath, [`node_modules/${name}`, ...args])
const steps = {
  types: () => bin('typescript/bin/tsc', '-b'),
  lint: () => bin('@biomejs/biome/bin/biome', 'check', '--diagnostic-level=error'),
  unit: () => bin('vitest/vitest.mjs', 'run'),
  e2e: async () => {
    ensureBrowser()
    await build()
    return bin('@playwright/test/cli.js', 'test', '--config=tests/playwright.config.ts')
  },
}

const wanted = process.argv.slice(2)
for (const [name, step] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue
  console.log(`\n— ${name}`)
  const status = await step()
  if (status !== 0) {
    console.error(`\nFailed: ${name}`)
    process.exit(status)
  }
}
console.log('\nAll passed.')
