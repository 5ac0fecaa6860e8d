// The tools for the sewing path, as somebody uses them who has drawn a tree twig by twig and a row of leaves.
import type { Page } from '@playwright/test'
import { square } from '../src/shared/document/design-fixtures'
import { expect, tell, test } from './application'

const GREEN = '#137a43'
const BLUE = '#1a62cc'

async function draw(page: Page) {
  const line = (...points: [x: number, y: number][]) => ({
    type: 'runningPattern',
    color: GREEN,
    points: points.map(([x, y]) => ({ x, y })),
  })
  const leaf = (color: string, x: number) => ({ type: 'straightBlock', color, points: square(60, x, 100) })
  const shapes = [
    line([260, 590], [300, 680]),
    line([300, 900], [300, 560]),
    leaf(BLUE, 500),
    line([350, 660], [300, 740]),
    leaf(GREEN, 600),
    line([250, 730], [300, 800]),
    leaf(BLUE, 700),
  ]
  for (const [id, shape] of shapes.entries()) {
    const payload = { ...shape, id: `shape-${id}`, closed: true }
    const values = [{ type: 'CreateShapeWithPoints', payload }, null]
    await tell(page, { kind: 'request', id, name: 'dispatch', values })
  }
}

test('a tree is sewn in one run, and the design with one change of colour', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  await draw(page)
  const panel = page.getByRole('complementary', { name: 'Active Design' })
  const tool = (name: string) => panel.getByRole('button', { name: new RegExp(`^${name}`) })
  const told = panel.getByRole('status')
  const rows = panel.getByRole('option')
  await expect(rows).toHaveCount(7)

  await tool('Auto-Branch').click()
  await expect(told).toContainText('Auto-Branch · 1 branch, 4 objects')
  await expect(panel).toContainText('Branch, 4 objects')

  await tool('Auto-Path').click()
  await expect(told).toContainText(/Auto-Path · colour changes \d → 1 ·/)
  const trims = (await told.textContent())!.match(/trims \d+ → (\d+)/)![1]
  const figures = page.getByRole('region', { name: 'About the design' })
  await expect(figures.locator('dl > div').filter({ hasText: 'Trims' }).locator('dd')).toHaveText(trims)

  await tool('Optimize Colours').click()
  await expect(told).toContainText('nothing changed')
  await page.keyboard.press('Control+z')
  await page.keyboard.press('Control+z')
  await expect(panel).not.toContainText('Branch, 4 objects')
  await expect(told).toHaveCount(0)
})
