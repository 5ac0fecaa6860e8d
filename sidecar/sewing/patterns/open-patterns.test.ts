import { describe, expect, it } from 'vitest'
import { sampleBlock } from '../../../bench/sewing/sample-shapes'
import { everydayOutlines, outlineOfSize, sampleOutlines } from '../../../bench/sewing/samples'
import type { Shape } from '../../../src/shared/document/shape'
import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineNearest, polylineResampled } from '../../../src/shared/geometry/polyline'
import { segmentCrossing } from '../../../src/shared/geometry/segment'
import { ringPoints } from '../flat-region'
import { sewObject } from '../sew-object'
import { bridgesBetween } from './bridges'

/** Where stitches cross each other between their needle points, and the later stitch of each two. */
function crossings(shape: Shape): { at: Point; later: [Point, Point] }[] {
  const needles = ringPoints(sewObject(shape).body)
  return needles.slice(1).flatMap((to, i) =>
    needles.slice(1, i).flatMap((other, k) => {
      const crossing = segmentCrossing(needles[i], to, needles[k], other)
      const between = (share: number) => share > 0.05 && share < 0.95
      return crossing && between(crossing.shareAB) && between(crossing.shareCD)
        ? [{ at: crossing.point, later: [needles[i], to] }]
        : []
    }),
  )
}

// Between the halves of the bow tie the thread has to go through where they touch.
const { bowTie: _, ...outlines } = sampleOutlines

// Between two of them there is room for little more than a thread.
const upperEdge = [0, 130, 260].flatMap((x) => [
  { x, y: 45 },
  { x, y: 0 },
  { x: x + 100, y: 0 },
  { x: x + 100, y: 45 },
])
const squaresWithNecks = {
  points: [...upperEdge, ...upperEdge.map(({ x, y }) => ({ x, y: 100 - y })).reverse()],
}

const thinRays = {
  points: Array.from({ length: 18 }, (_, i) => {
    const angle = 0.3 + (i * Math.PI) / 9
    const radius = i % 2 ? 50 : 175
    return { x: 300 + radius * Math.cos(angle), y: 300 + radius * Math.sin(angle) }
  }),
}

describe('open patterns', () => {
  it.each([
    ['crossStitch', 'letterS', 12],
    ['crossStitch', 'comb', 12],
    ['stippling', 'letterS', 12],
    ['stippling', 'comb', 12],
    ['stippling', 'bar', 9],
  ] as const)('%s reaches into every stroke of a small %s', (type, name, mm) => {
    const outline = outlineOfSize(sampleOutlines[name], mm)
    const needles = ringPoints(sewObject(sampleBlock(outline, type)).body)
    const farthest = Math.max(...outline.points.map((place) => polylineNearest(needles, place)!.distance))
    expect(farthest).toBeLessThan(20)
  })

  it.each(Object.keys(outlines))('stippling never crosses itself: %s', (name) => {
    expect(crossings(sampleBlock(sampleOutlines[name], 'stippling'))).toEqual([])
  })

  it('stippling goes through narrow necks and thin tips and comes back the same way', () => {
    expect(crossings(sampleBlock(squaresWithNecks, 'stippling'))).toEqual([])
    expect(crossings(sampleBlock(thinRays, 'stippling'))).toEqual([])
  })

  it('holes in a region without room for the pattern hang from their neighbours', () => {
    const square = (x: number, y: number, side: number) => [
      { x, y },
      { x: x + side, y },
      { x: x + side, y: y + side },
      { x, y: y + side },
    ]
    const rings = [square(0, 0, 40), square(4, 4, 14), square(22, 22, 14)]
    const { body } = sewObject(sampleBlock({ points: rings[0], holes: rings.slice(1) }, 'honeycomb'))
    const thread = polylineResampled(ringPoints(body), 500)
    const away = thread.map((place) =>
      Math.min(...rings.map((ring) => polylineNearest(ring, place, true)!.distance)),
    )
    expect(Math.max(...away)).toBeLessThan(6)
  })

  it.each([
    ['squares that hang together', squaresWithNecks, 60, 1],
    ['a small heart', everydayOutlines.heart, 12, 1],
    ['a small star', sampleOutlines.star, 12, 1],
    ['a star of large crosses', sampleOutlines.star, 40, 4],
    ['a comb without room for large crosses', sampleOutlines.comb, 20, 2],
  ])('%s: crosses alone, without a run', (_, outline, mm, larger) => {
    const block = sampleBlock(outlineOfSize(outline, mm), 'crossStitch')
    const sewAttributes = { ...block.sewAttributes, density: block.sewAttributes.density / larger }
    const { body } = sewObject({ ...block, sewAttributes })
    let besideLegs = 0
    let longest = 0
    ringPoints(body).forEach(({ x, y }, i, needles) => {
      const [dx, dy] = i > 0 ? [x - needles[i - 1].x, y - needles[i - 1].y].map(Math.abs) : [0, 0]
      besideLegs = Math.abs(dx - dy) < 0.35 * Math.hypot(dx, dy) ? 0 : besideLegs + Math.hypot(dx, dy)
      longest = Math.max(longest, besideLegs)
    })
    expect(longest).toBeLessThan(25)
  })

  // The curve of stippling keeps away from the corners of the body.
  it.each([
    ['crossStitch', 1, Infinity],
    ['crossStitch', 2.5, Infinity],
    ['stippling', 1.5, 0],
  ] as const)(
    '%s leaves the legs of a small animal to its outline, drawn %d times as large',
    (type, scale, body) => {
      const legs = [20, 60, 100].flatMap((x) => [
        { x, y: 0 },
        { x, y: -30 },
        { x: x + 8, y: -30 },
        { x: x + 8, y: 0 },
      ])
      const animal = [{ x: 0, y: 0 }, ...legs, { x: 120, y: 0 }, { x: 120, y: 80 }, { x: 0, y: 80 }]
      const outline = { points: animal.map(({ x, y }) => ({ x: x * scale, y: y * scale })) }
      const needles = ringPoints(sewObject(sampleBlock(outline, type)).body)
      const places = outline.points.filter(({ y }) => y < body)
      const farthest = Math.max(...places.map((place) => polylineNearest(needles, place)!.distance))
      expect(farthest).toBeLessThan(8)
    },
  )

  it('parts that lie apart are joined by the shortest ways', () => {
    // An upright bar: the way from its top to the first part is longer than that from its foot, where the last one's way passes by.
    const places = [
      { x: 0, y: 0 },
      { x: 50, y: 60 },
      { x: 100, y: 0 },
    ]
    const beside = ({ x, y }: Point) => (Math.abs(x - 50) < 4 ? { part: 1, point: { x: 50, y } } : null)
    const bridges = bridgesBetween(places, 0, (from, to) => [from, to], beside)
    expect(bridges.map(({ way }) => Math.round(polylineLength(way)))).toEqual([50, 50])
  })

  it.each([
    ['netFill', 'a burst of 12 rays', 24, (i: number) => (i % 2 ? 60 : 150)],
    ['zigzagNet', 'a burst of 12 rays', 24, (i: number) => (i % 2 ? 60 : 150)],
    ['fishScale', 'a gear of 3 mm', 64, (i: number) => (i % 4 < 2 ? 12.5 : 15)],
    ['brickwork', 'a gear of 3 mm', 64, (i: number) => (i % 4 < 2 ? 12.5 : 15)],
  ] as const)('%s shows the whole outline of %s', (type, _, nodes, radius) => {
    const points = Array.from({ length: nodes }, (_, i) => {
      const angle = 0.3 + (i * 2 * Math.PI) / nodes
      return { x: 150 + radius(i) * Math.cos(angle), y: 150 + radius(i) * Math.sin(angle) }
    })
    const needles = ringPoints(sewObject(sampleBlock({ points }, type)).body)
    const places = polylineResampled([...points, points[0]], 400)
    const farthest = Math.max(...places.map((place) => polylineNearest(needles, place)!.distance))
    expect(farthest).toBeLessThan(3)
  })

  it.each(['chainFill', 'stemFill', 'eStitchFill', 'motifFill'] as const)(
    '%s leaves out a lone figure in a gear of 3 mm',
    (type) => {
      const points = Array.from({ length: 64 }, (_, i) => {
        const angle = (i * Math.PI) / 32
        const radius = i % 4 < 2 ? 12.5 : 15
        return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) }
      })
      const needles = ringPoints(sewObject(sampleBlock({ points }, type)).body)
      expect(
        Math.min(...polylineResampled(needles, 400).map(({ x, y }) => Math.hypot(x, y))),
      ).toBeGreaterThan(9)
    },
  )

  it.each(['pebble', 'chainFill', 'stemFill', 'eStitchFill'] as const)(
    '%s lies all along a ring that is hardly wider than its figures',
    (type) => {
      const octagon = (radius: number) =>
        Array.from({ length: 8 }, (_, i) => {
          const angle = ((i + 0.5) * Math.PI) / 4
          return { x: 200 + radius * Math.cos(angle), y: 200 + radius * Math.sin(angle) }
        })
      const ring = { points: octagon(202), holes: [octagon(174)] }
      const needles = ringPoints(sewObject(sampleBlock(ring, type)).body)
      const middle = octagon(188)
      middle.forEach((corner, i) => {
        const side = polylineResampled([corner, middle[(i + 1) % 8]], 60)
        const met = side.filter((place) => polylineNearest(needles, place)!.distance < 4)
        expect(met.length).toBeGreaterThan(10)
      })
    },
  )

  it.each(['pebble', 'stippling'] as const)(
    '%s keeps its drawing when the object is moved and one of its nodes shifts',
    (type) => {
      const { points } = sampleOutlines.star
      const moved = points.map(({ x, y }, i) => ({ x: x + 137 + (i === 3 ? 1 : 0), y: y + 61 }))
      const [before, after] = [points, moved].map((outline) =>
        ringPoints(sewObject(sampleBlock({ points: outline }, type)).body),
      )
      const off = before.filter(({ x, y }) => polylineNearest(after, { x: x + 137, y: y + 61 })!.distance > 3)
      expect(off.length).toBeLessThan(before.length / 4)
    },
  )

  it.each(Object.keys(outlines))('crosses all have the same leg on top: %s', (name) => {
    const top = new Map<string, boolean>()
    const block = sampleBlock(outlineOfSize(sampleOutlines[name], 60), 'crossStitch')
    // So large that every leg is a stitch of its own.
    const light = { ...block, sewAttributes: { ...block.sewAttributes, density: 3.6 } }
    for (const { at, later } of crossings(light)) {
      const [from, to] = later
      top.set(`${Math.round(at.x / 4)},${Math.round(at.y / 4)}`, (to.x - from.x) * (to.y - from.y) > 0)
    }
    expect(top.size).toBeGreaterThan(10)
    expect([...top.values()]).not.toContain(false)
  })
})
