import type { Page } from '@playwright/test'
import { expect, test } from './application'

/** Clicks from the middle of the canvas, in pixels. */
async function click(page: Page, ...places: [number, number][]) {
  const { x, y, width, height } = (await page.getByRole('main').boundingBox())!
  for (const [dx, dy] of places) await page.mouse.click(x + width / 2 + dx, y + height / 2 + dy)
}
const BLOCK: [number, number][] = [
  [-100, -60],
  [100, -60],
  [100, 60],
  [-100, 60],
]

test.beforeEach(({ page }) => page.setViewportSize({ width: 1280, height: 800 }))

const selection = (page: Page) => page.getByRole('complementary').first()
const widthField = (page: Page) => page.getByRole('textbox', { name: 'W', exact: true })

test('an object is drawn, closed and reshaped, and undone to nothing', async ({ page }) => {
  await page.keyboard.press('z')
  await click(page, ...BLOCK)
  await page.keyboard.press('Enter')
  await page.keyboard.press('s')
  await expect(async () => {
    await click(page, [0, 30])
    await expect(selection(page)).toContainText('Closed Straight Line', { timeout: 200 })
  }).toPass()
  const drawn = await widthField(page).inputValue()

  await page.keyboard.press('n')
  const { x, y, width, height } = (await page.getByRole('main').boundingBox())!
  await page.mouse.move(x + width / 2 + 100, y + height / 2 - 60)
  await page.mouse.down()
  await page.mouse.move(x + width / 2 + 160, y + height / 2 - 60, { steps: 4 })
  await page.mouse.up()
  await expect(widthField(page)).not.toHaveValue(drawn)

  await page.keyboard.press('Control+z')
  await expect(widthField(page)).toHaveValue(drawn)
  await page.keyboard.press('Control+z')
  await expect(page).toHaveTitle('Untitled — Quendle Studio')
})

test('a cut parts what it crosses, and every tool is at hand in the dock', async ({ page }) => {
  const dock = page.getByRole('toolbar', { name: 'Draw and edit tools' })
  await dock.getByRole('button', { name: /^Closed Curve/ }).click()
  await click(page, ...BLOCK)
  await page.getByRole('button', { name: 'Finish (Enter)' }).click()
  const selectAll = (selected: string) =>
    expect(async () => {
      await dock.getByRole('button', { name: /^Select All/ }).click()
      await expect(selection(page)).toContainText(selected, { timeout: 500 })
    }).toPass()
  await selectAll('Closed Curve')
  await dock.getByRole('button', { name: /^Slice/ }).click()
  await click(page, [-150, 0], [150, 0])
  await page.keyboard.press('Enter')
  await selectAll('2 objects')
  await page.keyboard.press('Control+z')
  await expect(selection(page)).toContainText('No selection')
  await page.keyboard.press('Control+a')
  await expect(selection(page)).toContainText('Closed Curve')

  await dock.getByRole('button', { name: /^Basic Shapes/ }).click()
  await page.getByRole('button', { name: 'Egg', exact: true }).click()
  await click(page, [200, 150])
  await expect(dock.getByRole('button', { name: /^Select \(S\)/ })).toHaveAttribute('aria-pressed', 'true')
  await expect(selection(page)).toContainText('"Egg"')
  await page.keyboard.press('Control+a')
  await expect(selection(page)).toContainText('2 objects')

  const text = dock.getByRole('button', { name: /^Text/ })
  await text.dblclick()
  await expect(text).toHaveAttribute('aria-pressed', 'true')
})

test('Escape puts back what is being dragged, and Delete takes it away', async ({ page }) => {
  const left = page.getByRole('textbox', { name: 'X', exact: true })
  await page.getByRole('button', { name: /^Basic Shapes/ }).click()
  await page.getByRole('button', { name: 'Egg', exact: true }).click()
  await click(page, [0, 0])
  await expect(left).not.toHaveValue('')
  const before = await left.inputValue()

  const { x, y, width, height } = (await page.getByRole('main').boundingBox())!
  const drag = async (far = 80) => {
    await page.mouse.move(x + width / 2, y + height / 2)
    await page.mouse.down()
    await page.mouse.move(x + width / 2 + far, y + height / 2 + 40, { steps: 4 })
  }
  const beyondTheCanvas = -width / 2 - 40
  for (const far of [80, beyondTheCanvas]) {
    await drag(far)
    await page.keyboard.press('Escape')
    await page.mouse.up()
    await expect(left).toHaveValue(before)
  }
  await drag()
  await page.mouse.up()
  await expect(left).not.toHaveValue(before)

  const moved = await left.inputValue()
  await drag()
  await page.keyboard.press('Delete')
  await expect(left).toHaveValue('')
  await page.mouse.up()
  await page.keyboard.press('Control+z')
  // Only what has come back can be selected.
  await expect(async () => {
    await page.keyboard.press('Control+a')
    await expect(left).toHaveValue(moved, { timeout: 500 })
  }).toPass()
})
