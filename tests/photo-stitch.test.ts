import { writeFile } from 'node:fs/promises'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { expect, test } from './application'

/** A shaded ball before a sky, as a photo of 400 by 300 pixels. */
function photo(): Buffer {
  const canvas = createCanvas(400, 300)
  const context = canvas.getContext('2d')
  const sky = context.createLinearGradient(0, 0, 0, 300)
  sky.addColorStop(0, '#5f8fc0')
  sky.addColorStop(1, '#e6eef2')
  context.fillStyle = sky
  context.fillRect(0, 0, 400, 300)
  const ball = context.createRadialGradient(170, 120, 10, 200, 150, 110)
  ball.addColorStop(0, '#ffd9b8')
  ball.addColorStop(1, '#6b2f1c')
  context.fillStyle = ball
  context.beginPath()
  context.arc(200, 150, 110, 0, 2 * Math.PI)
  context.fill()
  return canvas.toBuffer('image/png')
}

test('a photo is sewn in threads of the user’s choice, and opened again where it lies', async ({
  page,
  dialogs,
  folder,
}) => {
  await page.setViewportSize({ width: 1280, height: 720 })
  const screen = page.getByRole('dialog', { name: 'Photo Stitch' })
  const choose = async (name: string, picture: Buffer) => {
    await writeFile(path.join(folder, name), picture)
    await page.keyboard.press('Control+Shift+n')
    await page.getByRole('button', { name: /^Photo Stitch/ }).click()
    await dialogs.chooseFile(path.join(folder, name))
  }
  // Where nothing is to be seen, trying again wouldn't help.
  await choose('clear.png', createCanvas(40, 30).toBuffer('image/png'))
  await expect(screen.getByText('There is nothing to sew')).toBeVisible()
  await expect(screen.getByRole('button', { name: 'Try Again' })).toBeHidden()
  await screen.getByRole('button', { name: 'Cancel' }).click()
  await choose('ball.png', photo())

  const create = screen.getByRole('button', { name: 'Create Design' })
  const size = (side: string) => screen.getByRole('textbox', { name: side, exact: true })
  const sewn = () => expect(screen.getByText(/^Ready · /)).toBeVisible()
  await expect(create).toBeEnabled()
  await expect(screen.getByText('90 × 67.5 mm')).toBeVisible()

  // A round photo is a square part of it, wherever it is dragged.
  await screen.getByRole('radio', { name: 'Circle' }).click()
  await screen.getByRole('tab', { name: 'Photo' }).click()
  const picture = (await screen.getByRole('img', { name: 'The photo' }).boundingBox())!
  // Escape calls off a drag, and nothing else.
  await page.mouse.move(picture.x + picture.width * 0.6, picture.y + picture.height * 0.6)
  await page.mouse.down()
  await page.mouse.move(picture.x + picture.width * 0.7, picture.y + picture.height * 0.7, { steps: 4 })
  await page.keyboard.press('Escape')
  await page.mouse.up()
  await page.mouse.move(picture.x + picture.width * 0.2, picture.y + picture.height * 0.1)
  await page.mouse.down()
  await page.mouse.move(picture.x + picture.width * 0.9, picture.y + picture.height + 40, { steps: 4 })
  await page.mouse.up()
  await size('W').fill('60')
  await page.keyboard.press('Enter')
  await expect(size('H')).toHaveValue('60')
  await screen.getByRole('radio', { name: 'Satin' }).click()

  // A thread is swapped for its neighbour, which is kept from then on.
  await sewn()
  await expect(create).toBeEnabled()
  const kept = screen.getByRole('button', { name: /^Kept/ })
  await expect(kept).toHaveCount(0)
  await screen
    .getByRole('button', { name: /^Keep this thread/ })
    .first()
    .click()
  await expect(kept).toHaveCount(1)
  await sewn()
  await expect(create).toBeEnabled()
  const figure = async (unit: string) =>
    (await screen.getByText(new RegExp(`^[\\d,]+ ${unit}$`)).textContent())!.split(' ')[0]
  const [stitches, trims] = [await figure('stitches'), await figure('trims')]
  await create.click()
  await expect(screen).toBeHidden()
  await expect(page.locator('[data-fact="stitches"] dd')).toHaveText(stitches)
  await expect(page.locator('[data-fact="trims"] dd')).toHaveText(trims)

  const objects = page.getByRole('listbox', { name: 'Objects' })
  await expect(objects.getByText('Photo stitch border')).toBeVisible()
  const placed = await objects.getByRole('option').count()
  await objects.getByText('Photo stitch border').click({ button: 'right' })
  await page.getByRole('menuitem', { name: /^Edit Photo Stitch…/ }).click()
  await expect(size('W')).toHaveValue('60')
  await expect(screen.getByText('ball.png')).toBeVisible()
  await screen.getByRole('radio', { name: /^Mono/ }).click()
  await screen.getByRole('radio', { name: 'No border' }).click()
  // The button may be pressed before the photo is sewn as it was just set up.
  const replace = screen.getByRole('button', { name: 'Replace' })
  await expect(replace).toBeEnabled()
  await replace.click()
  await expect(screen).toBeHidden()
  await expect(objects.getByText('Photo stitch border')).toBeHidden()

  // One step takes the replacement back, the next the photo.
  await page.keyboard.press('Control+z')
  await expect(objects.getByRole('option')).toHaveCount(placed)
  await page.keyboard.press('Control+z')
  await expect(page.getByText('No objects yet')).toBeVisible()
})
