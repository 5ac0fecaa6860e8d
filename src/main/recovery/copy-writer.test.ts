import { mkdirSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterAll, expect, it, vi } from 'vitest'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { copies } from '../compute'
import { loadQndl } from '../design-file/design-file'
import { CopyWriter } from './copy-writer'
import { recoveryFiles } from './recovery-files'

vi.mock('../compute')

const folder = mkdtempSync(path.join(os.tmpdir(), 'copies-'))
afterAll(() => rmSync(folder, { recursive: true }))

const picture = (content: string) => `data:image/png;base64,${Buffer.from(content).toString('base64')}`

it('writes everything again after a copy that could not be written', async () => {
  const files = recoveryFiles(folder, 'recovery-1-run-tab-2')
  const writer = new CopyWriter(files)
  const [rose, oak, elm] = ['rose', 'oak', 'elm'].map((id) => sampleShape({ id }))
  const write = (...shapes: Shape[]) => writer.write({ ...emptyDocument(), shapes })
  await write(rose, oak)
  rmSync(files.qndlPath)
  mkdirSync(files.qndlPath)
  await expect(write(oak)).rejects.toThrow()
  rmSync(files.qndlPath, { recursive: true })
  await write(oak, elm)
  expect((await loadQndl(files.qndlPath)).design.shapes).toEqual([oak, elm])
})

it('writes what changed, the pictures only with a new one, and everything when its thread was lost', async () => {
  const files = recoveryFiles(folder, 'recovery-1-run-tab-1')
  const writer = new CopyWriter(files)
  const pictures = () => readFileSync(files.picturesPath, 'latin1')
  const write = async (design: DesignDocument) => {
    await writer.write(design)
    expect((await loadQndl(files.qndlPath, files.picturesPath)).design).toEqual(design)
  }

  const rose = { ...emptyDocument(), shapes: [sampleShape()], sourceImage: picture('rose') }
  await write(rose)
  const first = pictures()
  const twoRoses = { ...rose, shapes: [...rose.shapes, sampleShape({ id: 'shape-2' })] }
  await write(twoRoses)
  expect(vi.mocked(copies).mock.calls.at(-2)).toMatchObject([
    'updateCopy',
    files.qndlPath,
    { shapes: [[0, 1], { id: 'shape-2' }], fields: {} },
  ])
  expect(pictures()).toBe(first)

  // The copy on disk finds its picture until the next one is written, too.
  await write({ ...twoRoses, sourceImage: picture('oak') })
  expect(pictures()).toContain('oak')
  expect(pictures()).toContain('rose')

  vi.mocked(copies).mockRejectedValueOnce(new Error('The computation ended before it was done.'))
  await write({ ...twoRoses, name: 'Elm' })
  vi.mocked(copies).mockRejectedValue(new Error('There is no thread.'))
  await write(rose)
})
