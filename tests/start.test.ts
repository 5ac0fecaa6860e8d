import { expect, test } from './application'
import { isShown } from './attached-page'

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

test('the window starts with little code, and what is opened later survives a failed load', async ({
  page,
}) => {
  // The first start of all also brings in the setup.
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => location.reload())])
  await isShown(page)
  const scripts = await page.evaluate(() => {
    const [page] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    return performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < page.loadEventStart)
      .map((entry) => [entry.name, (entry as PerformanceResourceTiming).decodedBodySize] as const)
  })
  const bytes = Object.values(Object.fromEntries(scripts)).reduce((sum, size) => sum + size, 0)
  expect(bytes).toBeGreaterThan(500_000)
  expect(bytes, JSON.stringify(scripts)).toBeLessThan(1_300_000)

  await page.route('**/assets/SettingsScreen-*.js', (route) => route.abort())
  await Promise.all([page.waitForEvent('domcontentloaded'), page.evaluate(() => location.reload())])
  await isShown(page)
  await page.keyboard.press('Control+,')
  const failure = page.getByRole('alertdialog', { name: 'This could not be loaded' })
  await expect(failure).toBeVisible()
  await page.unroute('**/assets/SettingsScreen-*.js')
  await failure.getByRole('button', { name: 'Try Again' }).click()
  await expect(page.getByRole('dialog', { name: 'App Settings' })).toBeVisible()
})
