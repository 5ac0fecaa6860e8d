import { readFile, writeFile } from 'node:fs/promises'
import { createCanvas, loadImage } from '@napi-rs/canvas'
import { expect, test } from './application'

test('notes are kept as they are typed, and printed on the design’s sheet', async ({
  page,
  dialogs,
  folder,
}) => {
  const notes = page.getByRole('textbox', { name: 'Design notes' })
  const openNotes = () => page.getByRole('button', { name: 'Design notes' }).click()
  await openNotes()
  // The box is still on its way.
  await page.keyboard.type('Tear-away behind the denim.')
  await expect(notes).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(notes).toHaveCount(0)
  await expect(page).toHaveTitle('• Untitled — Quendle Studio')
  await page.keyboard.press('Control+z')
  await expect(page).toHaveTitle('Untitled — Quendle Studio')
  await page.keyboard.press('Control+y')
  await openNotes()
  await expect(notes).toHaveValue('Tear-away behind the denim.')
  await page.getByRole('switch', { name: 'Print in the Design Info PDF' }).click()
  await page.keyboard.press('Escape')

  await page.getByRole('button', { name: /Export Design Info PDF/ }).click()
  await page.getByRole('textbox', { name: 'Business name' }).fill('Nadel & Faden')
  await page.getByRole('textbox', { name: 'Copyright line' }).fill('© Анна')
  await writeFile(`${folder}/logo.png`, 'II*')
  await page.getByRole('button', { name: 'Choose image…' }).click()
  await dialogs.chooseFile(`${folder}/logo.png`)
  await expect(page.getByRole('alert')).toHaveText('Could not decode the image')
  await page.getByRole('button', { name: 'Export PDF' }).click()
  await dialogs.chooseFile(`${folder}/sheet.pdf`)
  await expect(page.getByRole('dialog').getByText('sheet.pdf')).toBeVisible()
  const sheet = await readFile(`${folder}/sheet.pdf`, 'latin1')
  expect(sheet).toMatch(/^%PDF-1\.4\n/)
  for (const text of ['Nadel & Faden', 'Tear-away behind the denim.', 'Page 2 of 2'])
    expect(sheet).toContain(`(${text})`)
  // A Cyrillic letter, as whoever copies it gets it.
  expect(sheet).toContain('<0430>')
  expect(sheet.match(/\/Filter \/DCTDecode/g)).toHaveLength(3)
})

test('the hoop’s size is printed whole, however small the window is', async ({ page, dialogs, folder }) => {
  await page.setViewportSize({ width: 1000, height: 480 })
  await page.getByRole('button', { name: /Export Design Info PDF/ }).click()
  await page.getByRole('button', { name: 'Export PDF' }).click()
  await dialogs.chooseFile(`${folder}/sheet.pdf`)
  await expect(page.getByRole('dialog').getByText('sheet.pdf')).toBeVisible()
  const sheet = await readFile(`${folder}/sheet.pdf`)
  const start = sheet.indexOf(Buffer.from([0xff, 0xd8, 0xff]))
  const picture = await loadImage(sheet.subarray(start, sheet.indexOf('endstream', start)))
  const canvas = createCanvas(picture.width, 8)
  const context = canvas.getContext('2d')
  context.drawImage(picture, 0, 8 - picture.height)
  const { data } = context.getImageData(0, 0, canvas.width, canvas.height)
  // Nothing but paper along its foot.
  expect(Math.min(...data.filter((_, i) => i % 4 < 3))).toBeGreaterThan(235)
})
