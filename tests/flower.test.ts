// What somebody does first: a flower, drawn, sewn, looked at, saved and taken to two machines, by mouse and keyboard alone.
import { readFile } from 'node:fs/promises'
import path from 'node:path'
import type { Page } from '@playwright/test'
import { hexToLab, labDistance } from '../src/shared/threads/colour'
import { colourAt, expect, test } from './application'

const PETAL = [
  [0, -20],
  [-35, -75],
  [-28, -125],
  [0, -145],
  [28, -125],
  [35, -75],
]
/** A place of one of the five petals, from the middle of the flower. */
const onPetal = (petal: number, [x, y]: number[]) => {
  const turn = (petal * 2 * Math.PI) / 5
  return [x * Math.cos(turn) - y * Math.sin(turn), x * Math.sin(turn) + y * Math.cos(turn)]
}

async function pickThread(page: Page, search: string, thread: RegExp) {
  await page.getByRole('button', { name: 'Find a thread by code or name' }).click()
  await page.keyboard.type(search)
  await page.getByRole('button', { name: thread }).click()
}

test('a flower is drawn, sewn in satin and fill, saved, and exported for two machines', async ({
  page,
  dialogs,
  folder,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  const area = (await page.getByRole('main').boundingBox())!
  const middle = [area.x + area.width / 2, area.y + area.height / 2]
  const click = ([x, y]: number[]) => page.mouse.click(middle[0] + x, middle[1] + y)
  const dock = page.getByRole('toolbar', { name: 'Draw and edit tools' })
  const properties = page.getByRole('complementary').first()

  await dock.getByRole('button', { name: /^Closed Curve/ }).click()
  for (let petal = 0; petal < 5; petal++) {
    for (const place of PETAL) await click(onPetal(petal, place))
    if (petal % 2) await page.keyboard.press('Enter')
    else await click(onPetal(petal, PETAL[0]))
  }
  await dock.getByRole('button', { name: /^Basic Shapes/ }).click()
  await page.getByRole('button', { name: 'Circle (always round)' }).click()
  await page.mouse.move(middle[0] - 28, middle[1] - 28)
  await page.mouse.down()
  await page.mouse.move(middle[0] + 28, middle[1] + 28, { steps: 4 })
  await page.mouse.up()
  await expect(properties).toContainText('"Circle"')
  await pickThread(page, 'yellow', /Sunflower Yellow/)

  await expect(async () => {
    await click(onPetal(0, [0, -80]))
    await page.keyboard.down('Shift')
    for (let petal = 1; petal < 5; petal++) await click(onPetal(petal, [0, -80]))
    await page.keyboard.up('Shift')
    await expect(properties).toContainText('5 objects', { timeout: 3000 })
  }).toPass()
  await page.getByRole('combobox', { name: 'Stitch Type', exact: true }).click()
  await page.getByRole('option', { name: 'Satin', exact: true }).click()
  await pickThread(page, 'pink', /Hot Pink/)
  await page.keyboard.press('Escape')

  await page.getByRole('radio', { name: /^Realistic/ }).click()
  await expect(async () => {
    const [x, y] = onPetal(0, [0, -90])
    const petal = await colourAt(page, middle[0] + x, middle[1] + y)
    expect(labDistance(petal, hexToLab('#ff4fa0'))).toBeLessThan(20)
    expect(labDistance(await colourAt(page, middle[0], middle[1]), hexToLab('#ffd800'))).toBeLessThan(20)
  }).toPass()

  await page.keyboard.press('Control+s')
  await dialogs.chooseFile(path.join(folder, 'flower.qndl'))
  await expect(page).toHaveTitle('flower.qndl — Quendle Studio')

  await page.getByRole('button', { name: /^Export Design…/ }).click()
  await page.getByRole('button', { name: 'Browse…' }).click()
  await dialogs.chooseFolder(folder)
  await page.getByRole('button', { name: 'Export', exact: true }).click()
  await expect(page.getByRole('status').last()).toContainText('flower.dst')
  const read = (name: string) => readFile(path.join(folder, name), 'latin1')
  expect(await read('flower.pes')).toMatch(/^#PES/)
  // One change of the thread: the petals lie together in the sewing order.
  expect(await read('flower.dst')).toMatch(/^LA:flower .*\rST: *\d{4}\rCO: *1\r/)
})
