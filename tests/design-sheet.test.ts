import { readFile } from 'node:fs/promises'
import { expect, test } from './application'

test('notes are kept as they are typed, and printed on the design’s sheet', async ({
  page,
  dialogs,
  folder,
}) => {
  const notes = page.getByRole('textbox', { name: 'Design notes' })
  const openNotes = () => page.getByRole('button', { name: 'Design notes' }).click()
  await openNotes()
  await expect(notes).toBeFocused()
  await page.keyboard.type('Tear-away behind the denim.')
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
