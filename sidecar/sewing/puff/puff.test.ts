/*
 * Sews satin with foam settings and reads the result in two parts: the needle points up to
 * underSewn hold the perforation, caps and under-sewing, the rest is the cover. Caps and
 * perforation are mostly detected by comparison, as needle points that a shape gains when one
 * setting is switched on. Where a path matters, the middles of stitches are tested instead, since
 * a stitch can cross a hollow with both its ends on the edge.
 */
import { describe, expect, it } from 'vitest'
import { sampleBlock, sampleColumn, samplePuff } from '../../../bench/sewing/sample-shapes'
import { columnAround, sampleOutlines } from '../../../bench/sewing/samples'
import type { Shape } from '../../../src/shared/document/shape'
import { flatPointAt } from '../../../src/shared/geometry/flat-points'
import { type Point, pointMiddle } from '../../../src/shared/geometry/point'
import { sewObject } from '../sew-object'

const column = sampleColumn(
  columnAround(
    [
      [0, 0],
      [400, 0],
    ],
    () => 105,
  ),
)

/**
 * Caps and perforation are off unless a test asks for them, so that a difference in the count
 * comes from the one setting it changes.
 */
const puffed = (shape: Shape, settings: Partial<NonNullable<Shape['puffAttributes']>> = {}): Shape => ({
  ...shape,
  puffAttributes: { ...samplePuff(shape).puffAttributes!, capEnds: false, perforate: false, ...settings },
})

const needlesNear = (shape: Shape, x: number) => {
  const { body, underSewn } = sewObject(shape)
  let near = 0
  // A cap reaches 20 units into this column, so 21 takes in a whole cap and little else.
  for (let i = 0; i < underSewn; i++) if (Math.abs(body[i * 2] - x) <= 21) near++
  return near
}

describe('satin over foam', () => {
  it('is dense, wide and of whole stitches', () => {
    const { body, underSewn } = sewObject(puffed(column))
    const cover = body.subarray(underSewn * 2)
    // Two crossings a cycle, each one stitch.
    expect(cover.length / 2).toBeGreaterThanOrEqual(40 * 3.9 * 2)
    // 40 mm at 3.9 cycles per mm and two crossings each make 312 needle points. The 5% of room is
    // for the ends; splitting the crossings would about double the count.
    expect(cover.length / 2).toBeLessThan(40 * 3.9 * 2 * 1.05)
    // Odd places hold y. The column's own edge is at 52.5, so 55 is reached only if the satin is
    // widened.
    expect(Math.max(...cover.filter((_, i) => i % 2 === 1))).toBeGreaterThanOrEqual(55)
  })

  it('has a cap at each open end, and none where a letter goes on', () => {
    const plain = needlesNear(puffed(column), 0)
    for (const buttEnds of [undefined, [true, false], [false, true]] as const) {
      const capped = {
        ...puffed(column, { capEnds: true }),
        ...(buttEnds && { buttEnds: [...buttEnds] as [boolean, boolean] }),
      }
      // Without buttEnds both ends are open and get a cap; a true entry leaves out the cap at its
      // own end only.
      expect(needlesNear(capped, 0) > plain + 20).toBe(!buttEnds?.[0])
      expect(needlesNear(capped, 400) > plain + 20).toBe(!buttEnds?.[1])
    }
  })

  it.each([
    ['caps at the mouth of a small letter', 15, true],
    ['none where it goes round', 0, false],
  ])('has %s', (_, mouth, isCapped) => {
    const round = Array.from({ length: 41 }, (_, i): [number, number] => {
      // The mouth is measured along the circle of radius 50. At 15 the ends stay about 15 units
      // apart, more than the 10 at which they count as meeting; at 0 they coincide and the letter
      // is a ring.
      const angle = (i / 40) * (2 * Math.PI - mouth / 50)
      return [50 * Math.cos(angle), 50 * Math.sin(angle)]
    })
    const letter = sampleColumn(columnAround(round, () => 30))
    const [plain, capped] = [false, true].map((capEnds) => sewObject(puffed(letter, { capEnds })).underSewn)
    expect(capped > plain + 20).toBe(isCapped)
  })

  it('reaches its caps inside the column, wherever the thread comes in', () => {
    const bent = sampleColumn(
      columnAround(
        [
          [0, 0],
          [0, 300],
          [100, 300],
          [200, 300],
          [200, 0],
        ],
        () => 50,
      ),
    )
    // The legs' inner edges are at x 25 and 175, the bridge's at y 275; 10 units of margin spare
    // stitches along them. A shortcut from one end to the other would have its middle in here.
    const hollow = ({ x, y }: Point) => x > 35 && x < 165 && y < 265
    for (const entryPointIndex of bent.points.keys()) {
      const { body } = sewObject({ ...puffed(bent, { capEnds: true }), entryPointIndex })
      const middles = Array.from({ length: body.length / 2 - 1 }, (_, i) =>
        pointMiddle(flatPointAt(body, i), flatPointAt(body, i + 1)),
      )
      expect(middles.filter(hollow)).toEqual([])
    }
  })

  it.each([
    ['a column', column],
    ['a region', sampleBlock(sampleOutlines.circle, 'satin')],
  ])('is perforated round %s first', (_, shape) => {
    const plain = sewObject(puffed(shape))
    const perforated = sewObject(puffed(shape, { perforate: true }))
    // The perforation is sewn first, so the needle points that it adds are the leading ones.
    const round = perforated.body.subarray(0, (perforated.underSewn - plain.underSewn) * 2)
    const x = round.filter((_, i) => i % 2 === 0)
    const farthest = shape.points.map((point) => point.x)
    expect([Math.min(...x), Math.max(...x)]).toEqual([Math.min(...farthest), Math.max(...farthest)])
  })

  it('is perforated round a hole that is open at the edge, not across it', () => {
    const ring = (x: number, y: number, width: number, height: number) => [
      { x, y },
      { x: x + width, y },
      { x: x + width, y: y + height },
      { x, y: y + height },
    ]
    // The hole spans x 200 to 350 and the block ends at 300, so it opens the right edge between y
    // 80 and 200.
    const bay = ring(200, 80, 150, 120)
    const shape = puffed(sampleBlock({ points: ring(0, 0, 300, 300), holes: [bay] }, 'satin'), {
      perforate: true,
    })
    const { body, underSewn } = sewObject(shape)
    const round = Array.from({ length: underSewn - 1 }, (_, i) =>
      pointMiddle(flatPointAt(body, i), flatPointAt(body, i + 1)),
    )
    // Following the block's old edge at x 300 would put middles inside the bay. The next check
    // makes sure that the run does go along the bay's inner wall, as leaving it out would also
    // pass here.
    expect(round.filter(({ x, y }) => x > 205 && y > 85 && y < 195)).toEqual([])
    expect(round.some(({ x, y }) => Math.abs(x - 200) < 1 && y > 100 && y < 180)).toBe(true)
  })
})
