import type { Page } from '@playwright/test'
import { expect, test } from './application'

/** In the heading of its group. */
const pencil = (page: Page) => page.locator('[data-tip^="Edit the monogram"]')

test('a new design begins with a monogram, which is opened again and replaced', async ({ page }) => {
  await page.setViewportSize({ width: 1366, height: 768 })
  await page.keyboard.press('Control+Shift+n')
  const chooser = page.getByRole('dialog', { name: 'New Design' })
  await chooser.getByRole('button', { name: /^Monogram/ }).click()
  const screen = page.getByRole('dialog', { name: 'Monogram' })
  const initials = screen.getByRole('textbox', { name: 'Initials' })
  await expect(initials).toBeFocused()
  await initials.fill('ABC')
  await screen.getByRole('button', { name: 'Save as template…' }).click()
  await page.keyboard.press('Escape')
  await expect(screen.getByRole('textbox', { name: 'Template name' })).toBeHidden()
  await screen.getByRole('button', { name: 'Diamond' }).click()
  await expect(screen.getByRole('button', { name: 'Diamond' })).toHaveAttribute('aria-pressed', 'true')
  // It begins as large as the hoop takes; a larger one needs another, and the user is told.
  await expect(screen.getByRole('radio', { name: '100×100' })).toBeChecked()
  await screen.getByRole('radio', { name: '130×180' }).click()
  await expect(
    screen.getByText('The new design gets the 5×7" (130 × 180 mm) hoop for this size.'),
  ).toBeVisible()
  await screen.getByRole('button', { name: 'Add to design' }).click()
  await expect(screen).toBeHidden()
  await expect(page.getByText('The design now has the 5×7" (130 × 180 mm) hoop.')).toBeVisible()

  const objects = page.getByRole('listbox', { name: 'Objects' })
  await expect(page.getByText('5×7" (130 × 180 mm)').first()).toBeVisible()
  await expect(objects.getByText('Monogram frame')).toBeVisible()
  await expect(objects.getByRole('option')).toHaveCount(5)

  await pencil(page).click()
  const again = page.getByRole('dialog', { name: 'Edit Monogram' })
  await expect(again.getByRole('textbox', { name: 'Initials' })).toHaveValue('ABC')
  await again.getByRole('textbox', { name: 'Initials' }).fill('')
  await again.getByRole('radio', { name: 'Appliqué' }).click()
  await again.getByRole('button', { name: 'Replace' }).click()
  await expect(again).toBeHidden()
  await expect(objects.getByText('Monogram appliqué')).toBeVisible()
  await expect(objects.getByText('Monogram frame')).toBeHidden()

  // One step takes the replacement back, the next the monogram and its hoop.
  await page.keyboard.press('Control+z')
  await expect(objects.getByText('Monogram frame')).toBeVisible()
  await page.keyboard.press('Control+z')
  await expect(page.getByText('5×7" (130 × 180 mm)', { exact: true })).toBeHidden()
  await expect(page.getByText('No objects yet')).toBeVisible()
})

test('a monogram scaled and turned in the design stays as it stands when a letter is corrected', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1366, height: 768 })
  await page.getByRole('button', { name: /^Monogram\./ }).click()
  const screen = page.getByRole('dialog', { name: 'Monogram' })
  await screen.getByRole('button', { name: 'Add to design' }).click()
  const width = page.getByRole('textbox', { name: 'W', exact: true })
  await width.fill('25')
  await width.press('Enter')
  const rotation = page.getByRole('textbox', { name: 'Rotation' })
  await rotation.fill('-90')
  await rotation.press('Enter')
  const editAgain = pencil(page)

  await editAgain.click()
  const again = page.getByRole('dialog', { name: 'Edit Monogram' })
  await again.getByRole('textbox', { name: 'Initials' }).fill('XYZ')
  await expect(again.getByText(/^The monogram keeps the size it has in the design\./)).toBeVisible()
  await again.getByRole('button', { name: 'Replace' }).click()
  await expect(again).toBeHidden()
  await expect(width).toHaveValue(/^(25|25\.0\d|24\.9\d)$/)
  await expect(rotation).toHaveValue('-90')

  await editAgain.click()
  await again.getByRole('radio', { name: '130×180' }).click()
  await again.getByRole('radio', { name: '100×100' }).click()
  await again.getByRole('button', { name: 'Replace' }).click()
  await expect(again).toBeHidden()
  await expect(width).toHaveValue(/^8\d/)
})

test('a letter corrected among the words keeps its middle, and stays corrected when the monogram is opened again', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1366, height: 768 })
  await page.getByRole('button', { name: /^Monogram\./ }).click()
  const screen = page.getByRole('dialog', { name: 'Monogram' })
  await screen.getByRole('textbox', { name: 'Initials' }).fill('KLM')
  await screen.getByRole('button', { name: 'Add to design' }).click()
  await page.getByRole('tab', { name: 'Text' }).click()
  await page.getByRole('button', { name: 'M', exact: true }).click()
  const wording = page.getByRole('textbox', { name: 'Wording' })
  await expect(wording).toHaveValue('M')
  const measure = async (name: string) =>
    Number(await page.getByRole('textbox', { name, exact: true }).inputValue())
  const middle = async () => (await measure('X')) + (await measure('W')) / 2
  const [before, broad] = [await middle(), await measure('W')]
  await wording.fill('N')
  await wording.press('Tab')
  await expect(page.getByRole('button', { name: 'N', exact: true })).toBeVisible()
  await expect.poll(() => measure('W')).toBeLessThan(broad - 2)
  expect(Math.abs((await middle()) - before)).toBeLessThan(0.5)

  await page.getByRole('tab', { name: 'Objects' }).click()
  await pencil(page).click()
  const again = page.getByRole('dialog', { name: 'Edit Monogram' })
  await expect(again.getByRole('textbox', { name: 'Initials' })).toHaveValue('KLN')
})
