// The design panel as somebody uses it who takes over a design: finds what is covered, names it, sews it elsewhere, and
// changes the threads.
import type { Page } from '@playwright/test'
import { square } from '../src/shared/document/design-fixtures'
import { expect, tell, test } from './application'

const GREEN = '#137a43'
const BLUE = '#1a62cc'

/** Squares in sewing order: a green one, a blue one, and a green one that covers most of it. */
async function openDesign(page: Page) {
  await page.setViewportSize({ width: 1400, height: 900 })
  const squares = [
    { id: 'shape-1', color: GREEN, points: square(200, 100, 100) },
    { id: 'shape-2', color: BLUE, points: square(100, 480, 480) },
    { id: 'shape-3', color: GREEN, points: square(200, 500, 500) },
  ]
  for (const [id, { points, ...shape }] of squares.entries()) {
    const payload = { ...shape, type: 'straightBlock', closed: true, points }
    await tell(page, {
      kind: 'request',
      id,
      name: 'dispatch',
      values: [{ type: 'CreateShapeWithPoints', payload }, null],
    })
  }
  await expect(panel(page).getByRole('option')).toHaveCount(3)
}

const panel = (page: Page) => page.getByRole('complementary', { name: 'Active Design' })
const rows = (page: Page) =>
  panel(page)
    .getByRole('option')
    .evaluateAll((options) => options.map((option) => option.getAttribute('aria-label')!.split(',')[0]))
const figure = (page: Page, name: string) =>
  page
    .getByRole('region', { name: 'About the design' })
    .locator('dl > div')
    .filter({ hasText: name })
    .locator('dd')

test('a covered object is found, named and sewn elsewhere, and every figure is the same', async ({
  page,
}) => {
  await openDesign(page)
  const covered = panel(page).getByRole('option').nth(1)
  await covered.dblclick()
  await page.keyboard.type('Heart')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('complementary', { name: 'Properties' })).toContainText('"Heart"')
  await expect(figure(page, 'Changes')).toHaveText('2')

  // Dragged to the top, it tells beforehand what comes of it.
  const [from, to] = [
    await covered.boundingBox(),
    await panel(page).getByRole('option').first().boundingBox(),
  ]
  await page.mouse.move(from!.x + 90, from!.y + 20)
  await page.mouse.down()
  await page.mouse.move(to!.x + 90, to!.y + 5, { steps: 4 })
  const news = page.getByRole('status').filter({ hasText: 'Sews first' })
  await expect(news).toContainText('2 → 1')
  await page.mouse.up()
  await expect.poll(() => rows(page)).toEqual(['Heart', 'Closed Straight Line', 'Closed Straight Line'])
  await expect(figure(page, 'Changes')).toHaveText('1')

  // By key it comes back.
  await page.keyboard.press('Control+PageDown')
  await expect.poll(() => rows(page)).toEqual(['Closed Straight Line', 'Heart', 'Closed Straight Line'])
  await expect(figure(page, 'Changes')).toHaveText('2')

  await page.getByRole('button', { name: /^Play/ }).click()
  const player = page.getByRole('region', { name: 'Stitch Player' })
  await expect(player).toContainText(`/ ${await figure(page, 'Stitches').textContent()}`)
})

test('another chart matches every thread anew in one step, and a click gives the selection a thread', async ({
  page,
}) => {
  await openDesign(page)
  await panel(page).getByRole('tab', { name: 'Colours' }).click()
  const used = panel(page).getByRole('button', { name: /^Select the objects sewn in/ })
  const names = () => used.evaluateAll((chips) => chips.map((chip) => chip.getAttribute('aria-label')))
  const before = await names()
  expect(before).toHaveLength(2)

  await panel(page).getByRole('combobox', { name: 'Thread chart' }).click()
  await page.getByRole('option', { name: /^Brother/ }).click()
  await expect.poll(names).not.toEqual(before)
  const matched = await names()

  await used.first().click()
  await expect(panel(page)).toContainText('2 objects')
  await panel(page).getByRole('textbox', { name: 'Find a thread by code or name' }).fill('pink')
  await panel(page)
    .getByRole('button', { name: /^Brother.*Pink$/ })
    .first()
    .click()
  await expect(used.first()).toHaveAccessibleName(/Pink$/)

  await page.keyboard.press('Control+z')
  await expect.poll(names).toEqual(matched)
  await page.keyboard.press('Control+z')
  await expect.poll(names).toEqual(before)
})

test('a colour that was chosen freely shows the thread that it became, and the undone one', async ({
  page,
}) => {
  await openDesign(page)
  await panel(page).getByRole('option').first().click()
  const colour = page.getByRole('complementary', { name: 'Properties' }).getByLabel('Fill Colour')
  const before = await colour.inputValue()
  await colour.fill('#123456')
  await expect(colour).not.toHaveValue('#123456')
  await expect(colour).not.toHaveValue(before)
  await page.keyboard.press('Control+z')
  await expect(colour).toHaveValue(before)
})

test('an object that cannot be sewn says why in its row, and the others play', async ({ page }) => {
  await openDesign(page)
  const line = [100, 300, 200].map((x) => ({ x, y: 800 }))
  const payload = { id: 'shape-4', color: BLUE, type: 'straightBlock', closed: true, points: line }
  const command = { type: 'CreateShapeWithPoints', payload }
  await tell(page, { kind: 'request', id: 3, name: 'dispatch', values: [command, null] })
  await expect(panel(page).getByRole('option').nth(3)).toContainText('too thin to sew')
  await page.getByRole('button', { name: /^Play/ }).click()
  await expect(page.getByRole('region', { name: 'Stitch Player' })).toContainText(/\d \/ \d/)
})

test('the list keeps its arrow keys, and a name of blanks is none', async ({ page }) => {
  await openDesign(page)
  const [first, second] = [0, 1].map((place) => panel(page).getByRole('option').nth(place))
  const top = page.getByRole('textbox', { name: 'Y', exact: true })
  await first.click()
  const before = await top.inputValue()
  await page.keyboard.press('Control+ArrowDown')
  await expect(second).toBeFocused()
  await page.keyboard.press('F2')
  await page.keyboard.type('Heart')
  await page.keyboard.press('Enter')
  await expect.poll(() => rows(page)).toContain('Heart')

  // The first Enter only ends a sign that is put together from several keys.
  const typing = await page.context().newCDPSession(page)
  await page.keyboard.press('F2')
  await typing.send('Input.imeSetComposition', { text: 'はな', selectionStart: 2, selectionEnd: 2 })
  await page.keyboard.press('Enter')
  await typing.send('Input.insertText', { text: '花' })
  await page.keyboard.press('Enter')
  await expect.poll(() => rows(page)).toContain('花')

  await page.keyboard.press('F2')
  await page.keyboard.type('  ')
  await page.keyboard.press('Enter')
  await expect.poll(() => rows(page)).toEqual(Array(3).fill('Closed Straight Line'))
  await expect(top).toHaveValue(before)

  await first.click()
  await page.keyboard.press('Delete')
  await expect.poll(() => rows(page)).toHaveLength(2)
  await expect(first).toBeFocused()
  await page.keyboard.press('ArrowDown')
  await expect(second).toBeFocused()
})

test('the list goes along with an object that is sewn later, step by step', async ({ page }) => {
  await openDesign(page)
  await page.setViewportSize({ width: 1400, height: 330 })
  const row = (place: number) => panel(page).getByRole('option').nth(place)
  await row(0).click()
  await expect(row(2)).not.toBeInViewport({ ratio: 0.9 })
  for (const place of [1, 2]) {
    await page.keyboard.press('Control+PageDown')
    await expect(row(place)).toHaveAttribute('aria-selected', 'true')
  }
  await expect(row(2)).toBeInViewport({ ratio: 0.9 })
})

test('a finger or a pen drags the panel by its edge, and a row by its number', async ({ page }) => {
  await openDesign(page)
  const touch = await page.context().newCDPSession(page)
  const drag = async (x: number, y: number, way: { x: number; y: number }) => {
    const at = (share: number) => [{ x: x + way.x * share, y: y + way.y * share }]
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) })
    for (const share of [0.25, 0.5, 0.75, 1])
      await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(share) })
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }
  const edge = panel(page).getByRole('separator')
  const width = Number(await edge.getAttribute('aria-valuenow'))
  const place = (await edge.boundingBox())!
  await drag(place.x + 3, place.y + 300, { x: -60, y: 0 })
  await expect(edge).toHaveAttribute('aria-valuenow', String(width + 60))

  const first = panel(page).getByRole('option').first()
  await first.dblclick()
  await page.keyboard.type('Leaf')
  await page.keyboard.press('Enter')
  const row = (await first.boundingBox())!
  await drag(row.x + 12, row.y + row.height / 2, { x: 0, y: 1.2 * row.height })
  await expect.poll(async () => (await rows(page)).indexOf('Leaf')).toBe(1)
})
