/*
 * Draws a face with round glasses into a picture file, has it stitched in a few threads, and
 * checks that the frame is followed by stitches that run round it. The drawing and the check share
 * the measures in `GLASSES`, in millimetres, so both look for the frame at the same place. It is
 * done with level and with slanted rows, as a row that happens to lie along the circle must not
 * pass for a drawn frame.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { afterAll, expect, it } from 'vitest'
import { segmentDistance } from '../../../src/shared/geometry/segment'
import type { PhotoStitchRequest } from '../../../src/shared/photo-stitch/photo-stitch'
import { photoStitch } from './photo-stitch'

const folder = mkdtempSync(path.join(tmpdir(), 'faces-'))
afterAll(() => rmSync(folder, { recursive: true }))

const [WIDTH, HEIGHT] = [80, 100]
const PIXELS_PER_MM = 5
const GLASSES = { across: 9, y: 40, radius: 6, frame: 0.6 }

function spot(context: SKRSContext2D, colour: string, x: number, y: number, across: number, down: number) {
  context.fillStyle = colour
  context.beginPath()
  // An end angle of 7 is more than a full turn, so the outline closes.
  context.ellipse(x, y, across, down, 0, 0, 7)
  context.fill()
}

function faceWithGlasses(): string {
  const canvas = createCanvas(WIDTH * PIXELS_PER_MM, HEIGHT * PIXELS_PER_MM)
  const context = canvas.getContext('2d')
  // From here on all is drawn in millimetres.
  context.scale(PIXELS_PER_MM, PIXELS_PER_MM)
  context.fillStyle = '#5f86a8'
  context.fillRect(0, 0, WIDTH, HEIGHT)
  spot(context, '#e8b795', 40, 45, 19, 26)
  spot(context, '#6a4030', 40, 52, 3, 1)
  spot(context, '#6a4030', 40, 59, 7, 2)
  context.lineWidth = GLASSES.frame
  for (const side of [-1, 1]) {
    const x = 40 + GLASSES.across * side
    spot(context, '#6a4030', x, 40, 3.5, 1.5)
    context.beginPath()
    context.arc(x, GLASSES.y, GLASSES.radius, 0, 7)
    context.stroke()
  }
  const file = path.join(folder, 'face.png')
  writeFileSync(file, canvas.toBuffer('image/png'))
  return file
}

it.each([0, 40])('sews round frames of glasses as round lines, rows at %i°', async (angle_deg) => {
  const threads = ['#f4f4f4', '#e8b795', '#5f86a8', '#6a4030', '#101010'].map((rgb) => ({
    code: rgb,
    name: rgb,
    rgb,
  }))
  const { blocks, stats } = await photoStitch({
    image_path: faceWithGlasses(),
    chart: { id: 'chart', threads },
    width_mm: WIDTH,
    height_mm: HEIGHT,
    thread_count: 5,
    angle_deg,
  } as Partial<PhotoStitchRequest> as PhotoStitchRequest)
  expect(stats.min_stitch_mm).toBeGreaterThanOrEqual(0.5)
  const dark = blocks.filter(({ color }) => color === '#101010' || color === '#6a4030')
  // Points come as x and y in turn, in tenths of a millimetre.
  const needles = dark.flatMap(({ points }) =>
    Array.from({ length: points.length / 2 }, (_, i) => ({
      x: points[2 * i] / 10,
      y: points[2 * i + 1] / 10,
    })),
  )
  const centre = { x: 40 - GLASSES.across, y: GLASSES.y }
  // Every 15° round the left glass.
  const drawn = Array.from({ length: 24 }, (_, turn) => {
    const angle = (turn * Math.PI) / 12
    const [x, y] = [Math.cos(angle), Math.sin(angle)]
    const frame = { x: centre.x + GLASSES.radius * x, y: centre.y + GLASSES.radius * y }
    // A stitch along the frame, not a row that ends there.
    return needles.slice(1).some((to, i) => {
      const from = needles[i]
      const length = Math.hypot(to.x - from.x, to.y - from.y)
      // The share of the stitch that runs along the circle: 1 along it, 0 straight across. Above
      // 0.8 it is within about 37° of the frame's direction. A stitch without length gives NaN and
      // doesn't count.
      const along = Math.abs((to.y - from.y) * x - (to.x - from.x) * y) / length
      return along > 0.8 && segmentDistance(from, to, frame) < 0.5
    })
  })
  // Up to 4 of the 24 places may be missed.
  expect(drawn.filter(Boolean).length).toBeGreaterThanOrEqual(20)
})
