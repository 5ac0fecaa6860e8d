import { square } from '../src/shared/document/design-fixtures'
import { expect, tell, test } from './application'

test('a fault leads to its object, and once it is mended the check is made anew', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  const payload = {
    id: 'leaf',
    type: 'straightBlock',
    color: '#137a43',
    closed: true,
    points: square(200, 900),
  }
  await tell(page, {
    kind: 'request',
    id: 0,
    name: 'dispatch',
    values: [{ type: 'CreateShapeWithPoints', payload }, null],
  })
  await expect(page.getByText('Outside the hoop')).toBeVisible()
  const preflight = page.getByRole('button', { name: 'Preflight' })
  await preflight.click()
  const panel = page.getByRole('dialog', { name: 'Preflight: will it sew?' })
  // It would fit, were it moved.
  await expect(panel.getByRole('button', { name: 'Resolve', exact: true })).toBeVisible()
  await expect(panel.getByRole('button', { name: 'Split across Hoopings…' })).toBeHidden()
  await panel.getByRole('button', { name: 'One object extends outside the hoop' }).click()
  await expect(page.getByRole('complementary', { name: 'Properties' })).toContainText('Closed Straight Line')
  await expect(preflight).toHaveAttribute('data-verdict', 'issues')

  await page.getByLabel('X', { exact: true }).fill('40')
  await page.keyboard.press('Enter')
  await expect(preflight).toHaveAttribute('data-verdict', 'idle')
  await panel.getByRole('button', { name: 'Check again' }).click()
  await expect(panel).toContainText('No problems found')
  await expect(preflight).toHaveAttribute('data-verdict', 'clean')

  // What a repair has to say stands beside the open panel.
  const objects = page.getByRole('complementary', { name: 'Active Design' })
  await objects.getByRole('button', { name: 'Auto-Fix Tools' }).click()
  await objects.getByRole('button', { name: 'Untangle Crossings' }).click()
  const notice = page.getByRole('status').filter({ hasText: 'Untangle Crossings' })
  await notice.getByRole('button', { name: 'Close' }).click()
  await expect(notice).toBeHidden()
})

test('a word that was typed once more in the same place is named, and goes', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  const canvas = (await page.getByRole('main').boundingBox())!
  const objects = page.getByRole('region', { name: 'About the design' })
  for (const count of [1, 2]) {
    await page.keyboard.press('t')
    await page.mouse.click(canvas.x + canvas.width / 2 - 60, canvas.y + canvas.height / 2)
    await page.keyboard.type('Anna')
    await page.keyboard.press('Control+Enter')
    await expect(objects.locator('dl > div').filter({ hasText: 'Objects' }).locator('dd')).toHaveText(
      `${count}`,
    )
    await page.keyboard.press('s')
  }
  await page.getByRole('button', { name: 'Preflight' }).click()
  const panel = page.getByRole('dialog', { name: 'Preflight: will it sew?' })
  await expect(panel).toContainText('An object lies exactly on one just like it')
  await panel.getByRole('button', { name: 'Resolve', exact: true }).click()
  await expect(panel).toContainText('Deleted 1 object that lay on one just like it.')
  await expect(panel).toContainText('No problems found')
})
