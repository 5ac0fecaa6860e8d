// What the user sets beside the canvas shows in the stitches of the machine file.
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import type { MultiFormatAnswer } from '../src/bridge/export'
import type { PageDesktop } from '../src/bridge/page'
import { expect, painted, tell, test } from './application'

const dispatch = (page: Page, type: string, payload: object) =>
  tell(page, { kind: 'request', id: 0, name: 'dispatch', values: [{ type, payload }, null] })

const ring = (x: number, y: number, width: number, height: number) => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
]

/** Draws an object and selects it. */
async function draw(page: Page, type: string, points: { x: number; y: number }[]) {
  await page.setViewportSize({ width: 1280, height: 1700 })
  await dispatch(page, 'CreateShapeWithPoints', {
    id: 'shape-1',
    type,
    color: '#cc2233',
    closed: true,
    points,
  })
  await page.keyboard.press('Control+a')
  await expect(page.getByText('No selection', { exact: true })).toBeHidden()
}

/** The header of the machine file holds its name, which each export has for itself. */
const HEADER = 512

/** The stitches of the design in a machine file. */
async function sewn(page: Page, folder: string): Promise<string> {
  const answer = await page.evaluate(
    (outputFolder) =>
      new Promise<MultiFormatAnswer>((resolve) => {
        const { channel } = (window as unknown as { desktop: PageDesktop }).desktop
        const id = 1e9 + Math.floor(Math.random() * 1e9)
        channel.onMessage((text) => {
          const message = typeof text === 'string' ? JSON.parse(text) : {}
          if (message.id === id) resolve(message.value)
        })
        const values = [{ outputFolder, baseName: 'design', formats: ['dst'] }]
        channel.send(JSON.stringify({ kind: 'request', id, name: 'exportDesignMulti', values }))
      }),
    folder,
  )
  const file = answer.files.find(({ format }) => format === 'dst')
  expect(answer.skipped).toEqual([])
  return (await readFile(file!.path!)).toString('latin1', HEADER)
}

/** Types a value into the box beside a slider. */
const type = (name: string, value: string) => async (page: Page) => {
  const box = page.getByLabel(`${name} value`, { exact: true })
  await box.fill(value)
  await box.press('Enter')
}
const choose = (menu: string, option: string) => async (page: Page) => {
  await page.locator(`button[data-stitch-menu="${menu}"]`).click()
  await page.getByRole('option', { name: option, exact: true }).click()
}
const press =
  (name: string, role: 'button' | 'radio' | 'switch' = 'switch') =>
  (page: Page) =>
    page.getByRole(role, { name, exact: true }).first().click()

/** Every one of these has to change the machine file. */
async function eachChangesStitches(
  page: Page,
  folder: string,
  settings: Record<string, (page: Page) => Promise<unknown>>,
) {
  let before = await sewn(page, folder)
  expect(await sewn(page, folder)).toBe(before)
  for (const [name, set] of Object.entries(settings)) {
    await test.step(name, async () => {
      await set(page)
      await expect(async () => {
        const now = await sewn(page, folder)
        expect(now === before, `${name} changes nothing`).toBe(false)
        before = now
      }).toPass()
    })
  }
}

test('the settings of an area show in its stitches', async ({ page, folder }) => {
  test.slow()
  await draw(page, 'straightBlock', ring(300, 300, 300, 200))
  await eachChangesStitches(page, folder, {
    density: type('Density', '3'),
    'pull compensation': type('Pull Comp', '1'),
    direction: async () => {
      await press('Auto')(page)
      await type('Direction', '30')(page)
    },
    'feathered edge': press('Feathered Edge'),
    'jagged edge': press('Row ends', 'radio'),
    'jag depth': type('Jag depth', '4'),
    'under-sew pattern': choose('under-sew', 'Grid'),
    'under-sew': press('Underlay'),
    gradation: press('Gradation'),
    'corner shape': press('Round', 'radio'),
    'corner radius': type('Corner radius', '5'),
    'border type': choose('border-type', 'Satin'),
    'border thickness': type('Border thickness', '3'),
    'border density': type('Border density', '1'),
    'border pull': type('Border pull comp', '1'),
    'fancy border': choose('border-type', 'Ladder'),
    'lock run': press('Lock run'),
    'no border': choose('border-type', 'None'),
    satin: choose('fill-type', 'Satin'),
    'longest stitch': type('Max stitch', '4'),
    'gradient fill': choose('fill-type', 'Gradient Fill'),
    'gradient start': type('Gradient start', '40'),
    'gradient swapped': press('Swap the start and the end: the gradient runs the other way', 'button'),
    entry: (page) => page.getByRole('button', { name: 'Next node' }).first().click(),
    exit: (page) => page.getByRole('button', { name: 'Previous node' }).last().click(),
    appliqué: press('Fabric instead of a fill'),
    'tack-down': choose('tackdown', 'Running'),
    cover: choose('cover', 'E-stitch'),
    'cover width': type('Cover width', '4'),
    'fabric stop': press('Machine stop after placement (operator lays fabric)'),
    'no tie-in': press('Tie-in'),
    'tie size': type('Tie size', '7'),
  })
})

test('the settings of a line show in its stitches', async ({ page, folder }) => {
  await draw(page, 'runningPattern', [
    { x: 200, y: 300 },
    { x: 500, y: 600 },
    { x: 800, y: 300 },
  ])
  await eachChangesStitches(page, folder, {
    'stitch length': type('Stitch length', '1.2'),
    motif: choose('line-type', 'Motif'),
    'motif pattern': choose('pattern', 'Star'),
    steil: choose('line-type', 'Steil'),
    'steil width': type('Steil width', '5'),
    'jagged edge': press('Left', 'radio'),
    'under-sew': press('Underlay'),
  })
})

test('the engine tells why corners and lines do not come out as they were set', async ({ page }) => {
  await draw(page, 'straightBlock', ring(300, 300, 300, 60))
  const line = (x: number, y: number, toX: number, toY: number) => ({ a: { x, y }, b: { x: toX, y: toY } })
  const setLines = (...directionLines: object[]) =>
    dispatch(page, 'SetDirectionLines', { shapeId: 'shape-1', directionLines })
  await press('Round', 'radio')(page)
  await type('Corner radius', '10')(page)
  await expect(page.getByText("Held to 3.0 mm where a corner's sides are too short for more.")).toBeVisible()

  await setLines(line(350, 290, 350, 370), line(500, 290, 560, 370))
  await expect(page.getByText('2 direction lines · turning')).toBeVisible()
  await setLines(line(350, 290, 560, 370), line(350, 370, 560, 290))
  await expect(page.getByText('These lines cross')).toBeVisible()
  await setLines(line(350, 290, 350, 370), line(500, 290, 560, 370))
  await choose('fill-type', 'Gradient Fill')(page)
  await expect(page.getByText("this stitch takes the first line's angle")).toBeVisible()
})

test('a slider shows where it is dragged, and is one step to undo', async ({ page }) => {
  await draw(page, 'straightBlock', ring(300, 300, 300, 200))
  const slider = page.getByRole('slider', { name: 'Density', exact: true })
  const value = page.getByLabel('Density value')
  const { x, y, width, height } = (await slider.boundingBox())!
  await page.mouse.move(x + 18, y + height / 2)
  await page.mouse.down()
  await page.mouse.move(x + width / 2, y + height / 2, { steps: 10 })
  await painted(page)
  const shown = Number(await value.inputValue())
  expect(shown).toBeGreaterThan(8)
  await page.mouse.up()
  await expect(value).toHaveValue(String(shown))
  await page.keyboard.press('Control+z')
  await expect(value).toHaveValue('4.5')
  await value.click()
  await page.keyboard.press('ArrowUp')
  await expect(value).toHaveValue('4.55')
  await page.keyboard.press('Control+z')
  await expect(value).toHaveValue('4.5')
})

test('a typed number belongs to the design that it was typed for', async ({ page }) => {
  const x = page.getByLabel('X', { exact: true })
  const tabs = page.getByRole('tab', { name: /^Untitled/ })
  await draw(page, 'straightBlock', ring(300, 300, 200, 200))
  await page.getByRole('button', { name: 'New design', exact: true }).click()
  await expect(tabs).toHaveCount(2)
  await draw(page, 'straightBlock', ring(400, 300, 200, 200))
  await expect(x).toHaveValue('40')
  await x.fill('55')
  await tabs.first().click()
  await expect(x).toHaveValue('30')
  await page.getByLabel('Y', { exact: true }).click()
  await tabs.last().click()
  await expect(x).toHaveValue('55')
  await tabs.first().click()
  await expect(x).toHaveValue('30')
})
