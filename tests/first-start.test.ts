import { chooseExit, expect, test } from './application'

test.use({ isFirstStart: true })

test('a new user is asked for units, look and machine, and shown round, once', async ({
  page,
  dialogs,
  start,
}) => {
  const heading = (name: string) => page.getByRole('dialog', { name })
  await expect(heading('How do you like to measure?')).toBeVisible()
  // The editor's keys wait.
  await page.keyboard.press('Control+a')
  await page.getByRole('radio', { name: /Inches/ }).click()
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByRole('radio', { name: /Dark/ }).click()
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByRole('radio', { name: /Janome/ }).click()
  await page.getByRole('button', { name: 'Finish', exact: true }).click()
  await expect(heading('Welcome to Quendle Studio')).toBeVisible()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(page.getByRole('application', { name: 'The design in its frame' })).toBeFocused()
  await page.keyboard.press('Control+e')
  await expect(dialogs.open.locator('option:checked')).toHaveText('Janome JEF Format')
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Library', exact: true }).click()
  await expect(page.getByRole('combobox', { name: 'The machine format to write' })).toHaveText('Janome JEF')
  await page.keyboard.press('Escape')
  const closed = page.waitForEvent('close')
  await chooseExit(page)
  await closed

  const next = await start()
  await expect(next.page.locator('html')).toHaveAttribute('data-theme', 'dark')
  await expect(next.page.getByRole('tab', { name: 'Untitled' })).toBeVisible()
  await expect(next.page.getByRole('dialog')).toHaveCount(0)
})
