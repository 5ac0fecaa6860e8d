import { expect, test } from './application'

test('the application opens with its menu and writes its log', async ({ page, readLog }) => {
  await expect(page).toHaveTitle('Untitled — Quendle Studio')
  await page.getByRole('menuitem', { name: 'File' }).click()
  await expect(page.getByText('Open…')).toBeVisible()
  expect(await readLog()).toContain('[app] Main window shown after')
})

test('nothing goes wrong while the page loads', async ({ page }) => {
  const faults: string[] = []
  // The schemas try whether they may make code out of text, and go on without when the page's policy refuses it.
  const isFault = (type: string, text: string) => type === 'error' && !text.includes('script-src')
  page.on('console', (message) => isFault(message.type(), message.text()) && faults.push(message.text()))
  page.on('pageerror', (error) => faults.push(error.message))
  await page.evaluate(() => location.reload())
  await page.waitForLoadState()
  await expect(page.locator('#root > *').first()).toBeVisible()
  expect(faults).toEqual([])
})
