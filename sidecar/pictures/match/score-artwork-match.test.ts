import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { createCanvas } from '@napi-rs/canvas'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { MatchRequest } from '../../../src/shared/tracing/traced/artwork-match'
import { scoreArtworkMatch } from './score-artwork-match'

const folder = mkdtempSync(path.join(os.tmpdir(), 'match-'))
const file = path.join(folder, 'squares.png')
afterAll(() => rmSync(folder, { recursive: true }))

/** A red and a blue square on white, of 60 pixels each. */
beforeAll(() => {
  const canvas = createCanvas(200, 100)
  const context = canvas.getContext('2d')
  const paint = (colour: string, x: number, y: number, width: number, height: number) => {
    context.fillStyle = colour
    context.fillRect(x, y, width, height)
  }
  paint('#ffffff', 0, 0, 200, 100)
  paint('#c81e2d', 20, 20, 60, 60)
  paint('#1e3cc8', 120, 20, 60, 60)
  writeFileSync(file, canvas.toBuffer('image/png'))
})

/** Rows of stitches over a square; 5 units are a pixel of the picture. */
function sewn(color: string, left: number) {
  const stitches = Array.from({ length: 100 }, (_, row) => [
    { x: left, y: row * 3 },
    { x: left + 300, y: row * 3 },
  ]).flat()
  return { stitches, border_stitches: [], color }
}
const red = sewn('#c81e2d', 0)
const blue = sewn('#1e3cc8', 500)
const placement = { ox: -100, oy: -100, sx: 5, sy: 5 }

const score = (blocks: MatchRequest['generated_stitch_blocks'], more: object = { placement }) =>
  scoreArtworkMatch({
    image_path: file,
    generated_stitch_blocks: blocks,
    generated_extent: { min_x: 0, min_y: 0, max_x: blocks.length > 1 ? 800 : 300, max_y: 300 },
    include_background: false,
    ...more,
  })

it.each([
  ['all of it', [red, blue], undefined, 0.97, 1],
  ['all of it, at a place that has to be found', [red, blue], {}, 0.97, 1],
  ['half of it', [red], undefined, 0.45, 0.55],
  [
    'only the ink, where the page should be sewn',
    [red, blue],
    { placement, include_background: true },
    0.3,
    0.5,
  ],
])('scores stitches that show %s', async (_which, blocks, more, least, most) => {
  const { vsArtwork, thumbnail } = await score(blocks, more)
  expect(vsArtwork?.inkIoU).toBeGreaterThan(least)
  expect(vsArtwork?.inkIoU).toBeLessThanOrEqual(most)
  expect(thumbnail).toMatch(/^data:image\/png/)
})

it('finds thread of the wrong colour less alike, though it covers as much', async () => {
  const [right, wrong] = [await score([red, blue]), await score([red, { ...blue, color: red.color }])]
  expect(wrong.vsArtwork?.inkIoU).toBeCloseTo(right.vsArtwork?.inkIoU ?? 0)
  expect(wrong.vsArtwork?.likeness).toBeLessThan(0.7 * (right.vsArtwork?.likeness ?? 0))
})

it('tells why a picture can’t be compared, and shows the stitches all the same', async () => {
  const { vsArtwork, failure, thumbnail } = await score([red], { image_path: path.join(folder, 'gone.png') })
  expect(vsArtwork).toBeUndefined()
  expect(failure).toBeTruthy()
  expect(thumbnail).toMatch(/^data:image\/png/)
})
