import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { createCanvas, loadImage } from '@napi-rs/canvas'
import { afterAll, beforeEach, expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { saveQndl } from '../design-file/design-file'
import { designTabs } from '../tabs/open-designs'
import { areTabsHeld } from '../tabs/tab-holds'
import { draw, openTestWindow, titles } from '../window-fixtures'
import { doImportTraceArtwork } from './backdrop-picture'

vi.mock('../folders')
vi.mock('../compute')

const folder = mkdtempSync(path.join(os.tmpdir(), 'import-'))
afterAll(() => rmSync(folder, { recursive: true }))
const at = (name: string) => path.join(folder, name)

let window: ReturnType<typeof openTestWindow>
beforeEach(() => {
  window = openTestWindow()
})

const picture = (width: number, height: number) => createCanvas(width, height).toBuffer('image/jpeg')

/** The note of a camera that was turned by a quarter, after the start of the file. */
function turned(jpeg: Buffer): Buffer {
  const note = '4578696600004d4d002a00000008000101120003000000010006000000000000'
  const length = (note.length / 2 + 2).toString(16).padStart(4, '0')
  return Buffer.concat([jpeg.subarray(0, 2), Buffer.from(`ffe1${length}${note}`, 'hex'), jpeg.subarray(2)])
}

it.each([
  ['a wide picture', picture(400, 200), { x: 50, y: 275, width: 900, height: 450 }],
  ['a picture that is shown turned', turned(picture(400, 200)), { x: 275, y: 50, width: 450, height: 900 }],
])('lays %s under the design, as one undo step', async (_, bytes, placement) => {
  writeFileSync(at('rose.JPG'), bytes)
  window.desktop.chooseFile.mockResolvedValueOnce(at('rose.JPG'))
  await window.page.runAppAction('newProjectTrace')
  const { bus } = designTabs.active
  expect(bus.getState().guideImage).toEqual({ ...placement, opacity: 0.5, visible: true, locked: false })
  expect(bus.getState().sourceImage).toMatch(/^data:image\/jpeg;base64,/)
  bus.undo()
  expect([bus.getState().sourceImage, bus.isDirty()]).toEqual([null, false])
})

const png = createCanvas(60, 40).toBuffer('image/png')
/** Two entries: 4 pixels wide, 4 high. */
const tiff = Buffer.from(
  '49492a0008000000020000010300010000000400000001010300010000000400000000000000',
  'hex',
)
const damaged = Buffer.from(png).fill(7, png.indexOf('IDAT') + 6, png.indexOf('IEND') - 8)
const enormous = Buffer.concat([png, Buffer.alloc(100_000)])
enormous.writeUInt32BE(24_000, 16)
enormous.writeUInt32BE(24_000, 20)

it.each([
  ['is no picture', Buffer.from('Dear aunt'), /^This picture is damaged/],
  ['is a scan of another kind', tiff, /have to be saved as PNG/],
  [
    'is a drawing',
    Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'),
    /ending .svg/,
  ],
  ['has damaged pixels', damaged, /^This picture is damaged/],
  ['was cut short', picture(400, 200).subarray(0, 700), /^This picture is damaged/],
  ['is enormous', enormous, /24,000 × 24,000 pixels/],
])('says why a file that %s can’t be shown, and changes nothing', async (_, bytes, detail) => {
  writeFileSync(at('rose.png'), bytes)
  await doImportTraceArtwork(at('rose.png'))
  expect(window.shown).toMatchObject([
    { kind: 'error', title: 'Import Failed', detail: expect.stringMatching(detail) },
  ])
  expect(designTabs.active.bus.isDirty()).toBe(false)
})

it('makes a very large picture smaller', async () => {
  writeFileSync(at('rose.jpg'), turned(picture(7000, 3500)))
  await doImportTraceArtwork(at('rose.jpg'))
  const { sourceImage, guideImage } = designTabs.active.bus.getState()
  const { width, height } = await loadImage(sourceImage!)
  expect([width, height]).toEqual([3000, 6000])
  expect(guideImage).toMatchObject({ width: 450, height: 900 })
})

it('opens the first dropped file that it knows, and names the others', async () => {
  await saveQndl(at('rose.qndl'), emptyDocument())
  const dropped = ['letter.txt', 'rose.qndl', 'rose.png'].map(at)
  expect(await window.page.dropFiles(dropped)).toEqual({
    handled: true,
    name: 'rose.qndl',
    ignored: ['letter.txt', 'rose.png'],
  })
  await vi.waitFor(() => expect(titles()).toEqual(['Untitled (from rose.qndl)']))
  expect(await window.page.dropFiles([at('rose.webp')])).toMatchObject({ handled: true })
  expect(await window.page.dropFiles([at('letter.txt')])).toEqual({ handled: false, ignored: ['letter.txt'] })
  expect(await window.page.dropFiles([at('rose.HEIC')])).toMatchObject({
    error: expect.stringMatching(/saved as PNG/),
  })
})

it('takes back a design that was begun for a file of which nothing came', async () => {
  writeFileSync(at('letter.png'), 'Dear aunt')
  writeFileSync(at('leaf.png'), png)
  const { page, desktop, shown } = window
  draw(designTabs.active)
  await page.newTab()
  await page.activateTab(designTabs.all()[0].id)

  desktop.chooseFile.mockResolvedValue(at('letter.png'))
  await page.runAppAction('newProjectTrace')
  expect([titles(), designTabs.indexOf(designTabs.activeId)]).toEqual([['Untitled', 'Untitled 2'], 0])

  // A screen has its picture read, and is cancelled.
  for (const name of ['letter.png', 'leaf.png']) {
    await page.runAppAction('newProjectImage')
    page.setTabsHold('The import screen')
    const picture = await page.readChosenPicture(at(name), 'digitize')
    expect([picture?.width, titles().length]).toEqual([name === 'leaf.png' ? 60 : undefined, 3])
    page.setTabsHold(null)
    await vi.waitFor(() => expect(titles()).toEqual(['Untitled', 'Untitled 2']))
  }
  expect(shown).toHaveLength(2)

  await page.runAppAction('newProjectImage')
  page.setTabsHold('The import screen')
  await vi.waitFor(() => expect(areTabsHeld()).toBe(true))
  draw(designTabs.active)
  page.setTabsHold(null)
  await vi.waitFor(() => expect(areTabsHeld()).toBe(false))
  expect(titles()).toHaveLength(3)
})

it('says nothing of a picture that was given up for another one', async () => {
  writeFileSync(at('letter.png'), 'Dear aunt')
  writeFileSync(at('leaf.png'), png)
  const { page, shown } = window
  page.setTabsHold('The import screen')
  await Promise.all(['letter.png', 'leaf.png'].map((name) => page.readChosenPicture(at(name), 'digitize')))
  expect(shown).toEqual([])
})
