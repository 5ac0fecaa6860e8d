import { mkdtempSync, rmSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import os from 'node:os'
import path from 'node:path'
import { Worker } from 'node:worker_threads'
import { build } from 'esbuild'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { fileInPlace, leaveLargeFilesTo, loadQndl, saveQndl } from '../design-file/design-file'
import { CommandBus } from '../document/command-bus'
import { setMainLanguage } from '../localisation'
import { designFilesThread } from './design-files'

const program = `build/programs/compute-worker-${process.pid}.js`

vi.mock('.', async () => {
  const { createComputeThread } = await import('./compute-thread')
  return {
    designFiles: createComputeThread(() => new Worker(path.resolve(program), { workerData: 'designFiles' }))
      .compute,
  }
})

const folder = mkdtempSync(path.join(os.tmpdir(), 'large-files-'))
const file = path.join(folder, 'meadow.qndl')

beforeAll(async () => {
  await build({
    entryPoints: ['src/main/compute/worker.ts'],
    outfile: program,
    bundle: true,
    packages: 'external',
    platform: 'node',
    format: 'esm',
  })
  leaveLargeFilesTo(designFilesThread)
})

afterAll(() => {
  rmSync(folder, { recursive: true })
  rmSync(program, { force: true })
})

it('saves a large design as it was when that was asked for, and gives it back in order', async () => {
  const bus = new CommandBus()
  const picture = `data:image/png;base64,${'iVBORw0K'.repeat(2 ** 20 * 2)}`
  const shapes = Array.from({ length: 4000 }, (_, i) => sampleShape({ id: `shape-${i}` }))
  bus.loadDocument({ ...emptyDocument(), shapes, sourceImage: picture })
  const design = bus.getState()

  const saving = saveQndl(file, design)
  bus.dispatch({ type: 'DeleteShape', payload: { shapeId: 'shape-0' } })
  const content = await saving
  expect(bus.getState().shapes).toHaveLength(3999)
  expect(await fileInPlace(file)).toMatchObject({ isNewer: false, content })
  // Two at once don't mix.
  const opened = await Promise.all([loadQndl(file), loadQndl(file)])
  for (const loaded of opened) expect(loaded).toEqual({ design, damage: null, isNewer: false, content })
})

it('doesn’t hold up the main process with a small file that unpacks to much', async () => {
  const read = vi.spyOn(designFilesThread, 'readDesign')
  const shapes = [sampleShape({ name: 'rose'.repeat(3_000_000) })]
  await saveQndl(file, { ...emptyDocument(), shapes })
  await loadQndl(file)
  expect(read).toHaveBeenCalledOnce()
})

it('says in the language of the window what is wrong with a large file', async () => {
  await setMainLanguage('de')
  await writeFile(file, (await readFile(file)).subarray(0, -100))
  await expect(loadQndl(file)).rejects.toThrow(/beschädigt/)
})
