import {
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { folders } from '../folders'
import { openTestWindow } from '../window-fixtures'
import { loadOutputConfig } from './output-folder'

vi.mock('../folders')

const folder = mkdtempSync(path.join(os.tmpdir(), 'handed-over-'))
afterAll(() => rmSync(folder, { recursive: true }))
const at = (name: string) => path.join(folder, name)

const PNG = `data:image/png;base64,${Buffer.from('picture').toString('base64')}`

let window: ReturnType<typeof openTestWindow>
beforeEach(() => {
  window = openTestWindow()
})

it('writes what the window hands over where the user says', async () => {
  const { desktop, page } = window
  desktop.chooseSavePath.mockResolvedValueOnce(at('view.png')).mockResolvedValueOnce(at('view.svg'))
  expect(await page.exportPng(PNG, 'a/:b.png')).toEqual({ ok: true, path: at('view.png') })
  expect(desktop.chooseSavePath).toHaveBeenLastCalledWith(expect.objectContaining({ defaultPath: 'a_b.png' }))
  expect(readFileSync(at('view.png'), 'utf8')).toBe('picture')
  expect(await page.exportVectorSvg(' <svg/>')).toEqual({ ok: true, path: at('view.svg') })
  expect(await page.exportPdf('JVBERg==')).toEqual({ ok: false, canceled: true })
  desktop.chooseSavePath.mockResolvedValueOnce(at('gone/sheet.pdf'))
  expect(await page.exportPdf('JVBERg==')).toMatchObject({
    ok: false,
    error: expect.stringContaining('folder'),
  })
})

it('writes nothing else than what it says', async () => {
  const { desktop, page } = window
  const answers = [
    await page.exportPng(PNG.replace('png', 'jpeg')),
    await page.exportPng(`${PNG}\n`),
    await page.exportPdf('%PDF'),
    await page.exportVectorSvg('<html><svg/></html>'),
  ]
  expect(answers.every(({ ok }) => !ok)).toBe(true)
  expect(desktop.chooseSavePath).not.toHaveBeenCalled()
})

it('puts pictures beside what is there, and never outside the folder', async () => {
  const target = at('out')
  mkdirSync(target)
  writeFileSync(path.join(target, 'Rose.png'), 'mine')
  const names = ['Rose', 'Rose', '..\\Rose: blue', '../con', '']
  await Promise.all(names.map((name) => window.page.exportPngToFolder(PNG, target, name)))
  expect(readdirSync(target).sort()).toEqual([
    'Rose.png',
    'Rose_2.png',
    'Rose_3.png',
    '_Rose_ blue.png',
    '_con.png',
    'design.png',
  ])
  expect(readFileSync(path.join(target, 'Rose.png'), 'utf8')).toBe('mine')
})

// Windows lets only developers make links to files.
it.skipIf(process.platform === 'win32')('takes no name for free that a link has', async () => {
  symlinkSync('gone.png', at('Leaf.png'))
  expect(await window.page.exportPngToFolder(PNG, folder, 'Leaf')).toMatchObject({ path: at('Leaf_2.png') })
})

it('remembers the output folder', async () => {
  const { desktop, page, shown } = window
  const told: unknown[] = []
  page.onOutputConfigChanged((config) => told.push(config))
  desktop.chooseFolder.mockResolvedValueOnce(folder)
  expect(await page.pickOutputFolder()).toEqual({ outputFolder: folder })
  expect(await page.pickOutputFolder()).toEqual({ outputFolder: folder })
  expect([told, shown]).toEqual([[{ outputFolder: folder }], []])
  await page.exportPng(PNG)
  expect(desktop.chooseSavePath).toHaveBeenLastCalledWith(
    expect.objectContaining({ defaultPath: at('design.png') }),
  )
  for (const [stored, outputFolder] of [
    ['{"outputFolder": 7}', null],
    ['{', null],
  ]) {
    writeFileSync(path.join(folders.userData, 'output.json'), stored as string)
    await loadOutputConfig(folders.userData)
    expect(await page.getOutputConfig()).toEqual({ outputFolder })
  }
})
