import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'
import { expect, it } from 'vitest'
import { stackInSources } from './stack-in-sources'

it('names the places of a bundle in the sources, and leaves what has no map', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'stack-'))
  const outfile = path.join(folder, 'bundle.mjs')
  const contents = '\n\nexport const fail = () => {\n  throw new Error("No thread.")\n}'
  const stdin = { contents, sourcefile: 'needle.ts' }
  await build({ stdin, outfile, format: 'esm', sourcemap: true, absWorkingDir: folder })
  const stack = `Error: No thread.\n    at fail (${pathToFileURL(outfile)}:2:9)\n    at file:///gone.js:1:2`
  expect(stackInSources(stack)).toBe(
    `Error: No thread.\n    at fail (${path.join(folder, 'needle.ts')}:4:9)\n    at file:///gone.js:1:2`,
  )
  rmSync(folder, { recursive: true })
})
