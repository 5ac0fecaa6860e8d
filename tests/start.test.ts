import { expect, test } from './application'

test('the application opens with its menu and writes its log', async ({ page, readLog }) => {
  await expect(page).toHaveTitle('Untitled — Quendle Studio')
  await page.getByRole('menuitem', { name: 'File' }).click()
  await expect(page.getByText('Open…')).toBeVisible()
  expect(await readLog()).toContain('[app] Main window shown after')
})

test('nothing goes wrong while the page loads', async ({ page }) => {
  const faults: string[] = []
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()))
  page.on('pageerror', (error) => faults.push(error.message))
  await page.evaluate(() => location.reload())
  await page.waitForLoadState()
  await expect(page.locator('#root > *').first()).toBeVisible()
  expect(faults).toEqual([])
})
