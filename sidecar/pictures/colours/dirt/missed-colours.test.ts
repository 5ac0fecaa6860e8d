/*
 * Runs segmentImage on small drawings saved as JPEG, to see that tiny features keep a colour of
 * their own and that compression adds no extra ones. The tests draw on a canvas, encode it at a
 * quality from 60 to 85, write it to a shared temporary folder and look at the colours that come
 * back. Those are compared by distance in Lab or by number, as compression shifts the exact
 * values.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { hexToLab, labDistance } from '../../../../src/shared/threads/colour'
import { segmentImage } from '../segment-image'

const folder = mkdtempSync(path.join(tmpdir(), 'missed-'))
afterAll(() => rmSync(folder, { recursive: true }))

function page(side: number) {
  const canvas = createCanvas(side, side)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, side, side)
  const disc = (colour: string, x: number, y: number, radius: number) => {
    // Later discs cover earlier ones, so the order of calls decides what stays visible. The end
    // angle of 7 is more than a full turn of about 6.28 radians, which closes the circle.
    context.fillStyle = colour
    context.beginPath()
    context.arc(x, y, radius, 0, 7)
    context.fill()
  }
  return { canvas, context, disc }
}

it('finds the brown of small eyes and the red of a small mouth', async () => {
  const { canvas, context, disc } = page(500)
  disc('#433b6b', 250, 420, 130)
  disc('#ffc83d', 250, 200, 90)
  for (const x of [215, 285]) {
    disc('#ffffff', x, 180, 14)
    // The black disc drawn next leaves a brown ring 4 pixels wide, from radius 4 to 8.
    disc('#7d4533', x, 180, 8)
    disc('#000000', x, 180, 4)
  }
  context.fillStyle = '#990838'
  context.fillRect(235, 235, 30, 4)
  const file = path.join(folder, 'face.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 80))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  const nearest = (hex: string) =>
    Math.min(...colors.map((colour) => labDistance(hexToLab(colour.hex), hexToLab(hex))))
  expect(nearest('#7d4533')).toBeLessThan(15)
  expect(nearest('#990838')).toBeLessThan(15)
  // Six colours were drawn, counting the white page. max_colors would let 12 through, so this is
  // what catches invented ones.
  expect(colors.length).toBeLessThanOrEqual(6)
})

it('finds the brown of eyes that compression has made a mixture of their white and black', async () => {
  const { canvas, disc } = page(300)
  disc('#533566', 150, 260, 90)
  disc('#212121', 150, 110, 70)
  disc('#ffd7c2', 150, 120, 58)
  for (const x of [127, 173]) {
    disc('#ffffff', x, 112, 11)
    // The ring is 3 pixels wide here and the quality is lower, so the brown may be up to 25 away
    // instead of 15.
    disc('#7d4533', x, 112, 7)
    disc('#000000', x, 112, 4)
  }
  const file = path.join(folder, 'pilot.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 60))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  const brown = hexToLab('#7d4533')
  expect(Math.min(...colors.map(({ hex }) => labDistance(hexToLab(hex), brown)))).toBeLessThan(25)
  expect(colors.length).toBeLessThanOrEqual(6)
})

it('finds black hair beside purple shoes', async () => {
  const { canvas, disc } = page(500)
  disc('#341b43', 150, 420, 50)
  disc('#341b43', 330, 420, 50)
  disc('#212121', 262, 110, 16)
  // The face covers most of the hair and leaves a crescent at most 6 pixels wide, from x = 272 to
  // 278.
  disc('#ffd7c2', 250, 110, 22)
  const file = path.join(folder, 'golfer.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 60))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  // Shoes and hair are both this dark, so a count of two means that the hair was neither merged
  // into the purple nor split.
  expect(colors.filter(({ hex }) => hexToLab(hex).L < 30)).toHaveLength(2)
})

it('finds a closed eyelid that is only a little darker than the skin', async () => {
  const { canvas, context } = page(500)
  context.fillStyle = '#966561'
  context.fillRect(150, 150, 120, 120)
  context.strokeStyle = '#7a4a45'
  context.lineWidth = 3
  context.beginPath()
  // Canvas y runs downwards, so 0 to PI draws the lower half of the circle.
  context.arc(210, 200, 8, 0, Math.PI)
  context.stroke()
  const file = path.join(folder, 'lid.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 85))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  // The page, the skin and the lid.
  expect(colors).toHaveLength(3)
})

it('finds a mouth of a few pixels whose dark red is near to the hair', async () => {
  const { canvas, context, disc } = page(300)
  disc('#523465', 150, 240, 50)
  disc('#593b39', 150, 60, 40)
  disc('#c68d7b', 140, 70, 28)
  context.strokeStyle = '#990838'
  context.lineWidth = 2.5
  context.beginPath()
  // About 11.5 pixels long (2.3 radians at radius 5) and 2.5 wide, so the mouth covers roughly 29
  // pixels.
  context.arc(130, 78, 5, 0.3, 2.6)
  context.stroke()
  const file = path.join(folder, 'profile.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 85))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  // Picks the mouth out by its strong red, which the brown hair and the skin do not reach.
  const isRed = ({ hex }: { hex: string }) => hexToLab(hex).a > 30
  expect(colors.filter(isRed)).toHaveLength(1)
  expect(colors).toHaveLength(5)
})

it('finds no dark red where a red area is narrow between white ones', async () => {
  const { canvas, context } = page(300)
  context.fillStyle = '#f60100'
  context.fillRect(0, 0, 300, 300)
  context.fillStyle = '#ffffff'
  context.fillRect(112, 0, 188, 75)
  // Ends at x = 110.6, which leaves a red gap of 1.4 pixels before the white that starts at 112.
  context.fillRect(60, 57.3, 50.6, 13.4)
  for (const x of [30, 50]) {
    context.beginPath()
    context.moveTo(x, 150)
    // The two triangles come closest at their base, where 39 to 41 leaves 2 pixels of red. fill
    // closes the open path.
    context.lineTo(x + 9, 190)
    context.lineTo(x - 9, 190)
    context.fill()
  }
  const file = path.join(folder, 'flag.jpg')
  writeFileSync(file, await canvas.encode('jpeg', 60))
  const { colors } = await segmentImage({ image_path: file, max_colors: 12 })
  // Red and white alone: a darkened red in one of the gaps would make a third.
  expect(colors).toHaveLength(2)
})
