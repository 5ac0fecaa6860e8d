/*
 * Paints small scenes with `stitchImage` and `threadImage` and judges the bytes of the pictures.
 * Some tests compare two pictures for equality, to tell whether a piece of thread is hidden;
 * others measure coverage by the alpha bytes or colour by the red ones. The scenes are laid out so
 * that ends and borders of the stitches fall outside the view wherever they would disturb the
 * measurement.
 */
import { expect, it, vi } from 'vitest'
import { stitchImage, threadImage } from './paint-stitches'
import type { SewnObject } from './sewn-object'

vi.stubGlobal(
  'ImageData',
  class {
    readonly data: Uint8ClampedArray
    constructor(
      readonly width: number,
      readonly height: number,
    ) {
      this.data = new Uint8ClampedArray(width * height * 4)
    }
  },
)

const zigzag = (top: number, count: number) =>
  Float64Array.from(Array.from({ length: count }, (_, i) => [i % 2 ? 60 : 20, top + i * 1.7]).flat())
const border = zigzag(20, 40)
/**
 * The body is one stitch at y 5, above the view that starts at y 40, so the border alone is seen.
 */
const bare: SewnObject = {
  color: '#1f4e8c',
  stitches: { stitches: Float64Array.of(10, 5, 70, 5), underlayCount: 0, borderStitches: border },
}

/** The middle of the border, without what hangs out at its corner. */
const viewport = { left: 32, top: 40, scale: 2, width: 40, height: 40 }

function lookAlike(...objects: [SewnObject, SewnObject]): boolean {
  // Both pictures have the same size and so share one ImageData, which is cleared in between.
  // Without the copy, the first would hold the second's pixels.
  const [one, other] = objects.map((object) =>
    threadImage({ objects: [object], lastNeedle: Number.POSITIVE_INFINITY }, viewport).data.slice(),
  )
  return one.every((value, i) => value === other[i])
}

it('covers what leads to a border, and pulls a tie into it: that is seen beside it only', () => {
  const [x, y] = border
  // Its last point is exactly the border's first, (20, 20), which is how a run that leads to the
  // border is told from a tie. The tie below measures 10 by 11 units, less than the 22 at which it
  // would count as a line.
  const toBorder = Float64Array.of(45, 60, 40, 45, 34, 33, x, y)
  const tie = Float64Array.of(36, 45, 46, 50, 38, 52, 44, 56)
  // This border starts at y 80, below the view's end at y 60, so nothing there hides the tie.
  const away = { ...bare, stitches: { ...bare.stitches, borderStitches: zigzag(80, 10) } }
  const looks = [
    lookAlike({ ...bare, after: [toBorder] }, bare),
    lookAlike({ ...bare, after: [tie] }, bare),
    lookAlike({ ...away, after: [tie] }, away),
  ]
  expect(looks).toEqual([true, true, false])
})

it('shows under-sewing where the cover leaves a gap, and only there', () => {
  const sewn = (first: number, count: number) => {
    // Two points of under-sewing run down x 40 through the view. The cover hides them when it
    // starts at y 20, but not when it starts at y 70, below the view.
    const stitches = Float64Array.of(40, 30, 40, 70, ...zigzag(first, count))
    return { ...bare, stitches: { stitches, underlayCount: 2, borderStitches: new Float64Array(0) } }
  }
  const withoutIt = (object: SewnObject) => {
    const { stitches } = object.stitches
    // Two points are four numbers; the count goes to 0 along with them, or cover points would pass
    // for under-sewing.
    return { ...object, stitches: { ...object.stitches, stitches: stitches.subarray(4), underlayCount: 0 } }
  }
  const [covered, open] = [sewn(20, 40), sewn(70, 20)]
  expect([covered, open].map((object) => lookAlike(object, withoutIt(object)))).toEqual([true, false])
})

/** Rows of thread 4 units apart. */
const rows = (color: string, top: number, count: number): SewnObject => ({
  color,
  stitches: {
    stitches: Float64Array.from(
      Array.from({ length: count }, (_, i) => [
        0,
        top + i * 4,
        190,
        top + i * 4,
        190,
        top + (i + 1) * 4,
      ]).flat(),
    ),
    underlayCount: 0,
    borderStitches: new Float64Array(0),
    // The thread is cut after each row.
    runBreaks: Array.from({ length: count }, (_, i) => i * 3),
  },
})

it.each([0.11, 0.27, 0.32, 0.43, 0.71, 1.3])('lets no cloth through dense rows at a zoom of %f', (scale) => {
  // The two colours meet at y 160, inside the view from y 40 to 240, so the seam between objects
  // is tested as well.
  const objects = [rows('#201008', 0, 40), rows('#203060', 160, 40)]
  const viewport = {
    left: 40,
    top: 40,
    scale,
    width: Math.floor(100 * scale),
    height: Math.floor(200 * scale),
  }
  const { data } = stitchImage({ objects, look: 'solid', lastNeedle: Infinity }, viewport, 1)
  expect(data.filter((value, i) => i % 4 === 3 && value < 255)).toHaveLength(0)
})

it.each([
  ['solid', 0.2, 1, 1.4],
  ['solid', 2, 1, 10.3],
  ['stitch', 2, 1, 1.1],
  ['stitch', 2, 2, 2.2],
] as const)(
  'draws a lone %s line at a zoom of %f and %i times the pixels %f wide',
  (look, scale, ratio, width) => {
    // Both ends lie outside the view, which keeps dots and line ends out of the measurement. At
    // zoom 0.2 the solid line is held at its least width of 1.4 pixels; in the stitch look, a
    // ratio of 2 doubles 1.1 to 2.2.
    const line = Float64Array.of(-150, 7, 40, 31)
    const stitches = { stitches: line, underlayCount: 0, borderStitches: new Float64Array(0) }
    const viewport = { left: -60, top: -20, scale, width: 8, height: Math.ceil(60 * scale) }
    const { data } = stitchImage(
      { objects: [{ color: '#201008', stitches }], look, lastNeedle: Infinity },
      viewport,
      ratio,
    )
    // Summed alpha divided by the columns gives the height of the line in each column. A slanted
    // line is taller there than it is wide, by 191.5 / 190, which the slant takes out again.
    const covered = data.reduce((sum, value, i) => (i % 4 === 3 ? sum + value / 255 : sum), 0)
    const slant = Math.hypot(190, 24) / 190
    expect(covered / viewport.width / slant).toBeCloseTo(width, 1)
  },
)

it.each(['solid', 'stitch'] as const)(
  'sets white thread off from a white canvas by its edge alone: %s',
  (look) => {
    const rim = { colour: '#808080', ground: '#ffffff', width: 3 }
    const objects = [{ ...rows('#ffffff', 0, 40), rim }]
    // From above the first row into the middle of the area.
    const viewport = { left: 90, top: -10, scale: 1, width: 1, height: 60 }
    const { data } = stitchImage({ objects, look, lastNeedle: Infinity }, viewport, 1)
    // Unpainted pixels have red 0, so the first red above 0 is the outer edge of the rim. It must
    // be grey, and from five pixels further in all must be nearly white, also between the rows.
    const reds = data.filter((_, i) => i % 4 === 0)
    const edge = reds.findIndex((red) => red > 0)
    expect(reds[edge]).toBeLessThan(160)
    expect(Math.min(...reds.slice(edge + 5))).toBeGreaterThan(200)
  },
)

// The later rows are wider than their half of the room: the earlier ones keep 36 % of it, and half of it in a photo.
it.each([
  ['solid', 0.05, '#c8c8c8', 113, false],
  ['solid', 0.1, '#c8c8c8', 113, false],
  ['solid', 0.2, '#c8c8c8', 113, false],
  ['solid', 0.1, '#c8c8c8', 132, true],
  ['solid', 1, '#c8c8c8', 132, true],
  ['stitch', 0.1, '#404040', 64, false],
] as const)(
  'keeps the colours of dense rows in the %s look at a zoom of %f',
  (look, scale, colour, mean, isOfPhoto) => {
    const everyOther = (first: number, color: string): SewnObject => {
      const rows = Array.from({ length: 150 }, (_, i) => [0, 30, 60].flatMap((x) => [x, first + i * 8]))
      const runBreaks = rows.map((_, i) => i * 3)
      const stitches = Float64Array.from(rows.flat())
      return {
        color,
        stitches: { stitches, underlayCount: 0, borderStitches: new Float64Array(0), runBreaks },
        isOfPhoto,
      }
    }
    // The rows interleave 4 units apart. With red 200 for the light rows and 64 for the dark ones,
    // 36 % light gives 0.36 * 200 + 0.64 * 64 = 113, and equal shares give 132.
    const objects = [everyOther(0, colour), everyOther(4, '#404040')]
    const viewport = { left: 10, top: 100, scale, width: 40 * scale, height: 1000 * scale }
    const { data } = stitchImage({ objects, look, lastNeedle: Infinity }, viewport, 1)
    const reds = data.filter((_, i) => i % 4 === 0)
    expect(Math.abs(reds.reduce((sum, red) => sum + red, 0) / reds.length - mean)).toBeLessThan(4)
  },
)
