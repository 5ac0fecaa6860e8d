import type { Page } from '@playwright/test'
import { square } from '../src/shared/document/design-fixtures'
import type { Point } from '../src/shared/geometry/point'
import { expect, tell, test } from './application'

const add = (page: Page, id: string, points: readonly Point[], more: object = {}) =>
  tell(page, {
    kind: 'request',
    id: 0,
    name: 'dispatch',
    values: [
      {
        type: 'CreateShapeWithPoints',
        payload: { id, type: 'straightBlock', color: '#137a43', closed: true, points, ...more },
      },
      null,
    ],
  })

test('a repair mends what is selected in one step, and says why it can’t do more', async ({ page }) => {
  await page.setViewportSize({ width: 1600, height: 1000 })
  await add(page, 'left', square(200, 300, 300))
  await add(page, 'right', square(200, 502, 300))
  const objects = page.getByRole('complementary', { name: 'Active Design' })
  await expect(objects).toContainText('2 objects')
  await objects.getByRole('button', { name: 'Auto-Fix Tools' }).click()
  const merge = objects.getByRole('button', { name: 'Merge Split Fills' })
  await expect(merge).toHaveAttribute('aria-disabled', 'true')
  await page.keyboard.press('Control+a')
  await merge.click()
  await expect(page.getByText('Merged 2 pieces into 1 fill')).toBeVisible()
  // What was made is selected, and ready for the next repair.
  await expect(objects).toContainText('1 of 1')
  await objects.getByRole('button', { name: 'Untangle Crossings' }).click()
  await expect(page.getByText('Nothing here crosses itself')).toBeVisible()
  await page.keyboard.press('Control+z')
  await expect(objects).toContainText('2 objects')
})

test('Resolve mends what the checks found, and one undo brings it back', async ({ page }) => {
  await page.setViewportSize({ width: 1600, height: 1000 })
  await add(page, 'leaf', square(200, 900, 300))
  await add(page, 'speck', square(4, 600, 600))
  await page.getByRole('button', { name: 'Preflight' }).click()
  const panel = page.getByRole('dialog', { name: 'Preflight: will it sew?' })
  await panel.getByRole('button', { name: 'Resolve All' }).click()
  await expect(panel).toContainText('Centred the design in the hoop.')
  await expect(panel).toContainText('Deleted 1 speck that belonged to no object or word.')
  await expect(panel).toContainText('No problems found')
  await panel.getByRole('button', { name: 'Close' }).first().click()
  await page.keyboard.press('Control+z')
  // It would fit, were it moved: a press does just that.
  await page.getByRole('button', { name: 'Outside the hoop' }).click()
  await expect(page.getByText('Outside the hoop')).toBeHidden()
  await expect(page.getByRole('dialog', { name: 'Multi-Hoop' })).toBeHidden()
})
