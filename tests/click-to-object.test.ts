import { writeFileSync } from 'node:fs'
import { createCanvas } from '@napi-rs/canvas'
import { expect, test } from './application'

/** Upright stripes on white, in pixels of the picture. */
const STRIPES = [
  ['#c8202c', 0, 150],
  ['#f0b429', 150, 250],
  ['#1d7a3a', 300, 330],
  ['#2050b0', 380, 600],
] as const

function artwork() {
  const canvas = createCanvas(600, 600)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 600, 600)
  for (const [colour, from, to] of STRIPES) {
    context.fillStyle = colour
    context.fillRect(from, 50, to - from, 500)
  }
  context.clearRect(260, 0, 30, 600)
  return canvas.toBuffer('image/png')
}

test('areas and strokes of a picture become objects at a click', async ({ page, dialogs, folder }) => {
  writeFileSync(`${folder}/stripes.png`, artwork())
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.keyboard.press('Control+i')
  await page.getByRole('button', { name: /Image Direct to Canvas/ }).click()
  await dialogs.chooseFile(`${folder}/stripes.png`)
  await expect(page.getByText('Opacity')).toBeVisible()
  await page.keyboard.press('w')
  await expect(page.getByRole('button', { name: 'Hide tool tips' })).toBeInViewport({ ratio: 1 })

  const { x, y, width, height } = (await page.getByRole('main').boundingBox())!
  const click = (pictureX: number, button: 'left' | 'right' = 'left') =>
    page.mouse.click(x + width / 2 + (pictureX - 300) * 0.6, y + height / 2, { button })
  const outcome = page.getByRole('contentinfo')
  const objects = page.getByRole('option')

  await click(70)
  await expect(outcome).toContainText('Made a block')
  await page.keyboard.down('Shift')
  await click(200)
  await expect(outcome).toContainText('Added the area to the selected block')
  await click(500)
  await expect(outcome).toContainText('does not touch the selected block')
  await page.keyboard.up('Shift')
  await click(275)
  await expect(outcome).toContainText('Click on the artwork')
  await expect(objects).toHaveCount(1)

  await click(500, 'right')
  await click(315)
  await expect(outcome).toContainText('Made a satin column of the stroke')
  await expect(objects).toHaveCount(2)
  await page.keyboard.press('Control+z')
  await expect(objects).toHaveCount(1)
  await expect(objects).toContainText('Fill')
})
