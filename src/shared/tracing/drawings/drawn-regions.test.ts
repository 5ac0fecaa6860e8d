import { expect, it } from 'vitest'
import { boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { circleRing } from '../../geometry/ring'
import { sewnOutline } from '../../outlines/shape-outline'
import type { DrawnRegion } from '../traced/traced-drawing'
import { drawingBox, drawnArtwork } from './drawn-regions'

const pairs = (ring: readonly Point[]) => ring.map(({ x, y }) => [x, y] as const)
const box = (x: number, y: number, width: number, height: number) =>
  pairs([
    { x, y },
    { x: x + width, y },
    { x: x + width, y: y + height },
    { x, y: y + height },
  ])

/** Ten document units for each unit of the drawing. */
const artworkOf = (...regions: DrawnRegion[]) => drawnArtwork(regions, drawingBox(regions)!, 10)

it('makes a few nodes of a drawn curve, and keeps its corners and long edges', () => {
  const disc = pairs(circleRing({ x: 20, y: 20 }, 20, 200))
  const { shapes } = artworkOf({ points: disc, holes: [box(15, 15, 10, 10)], fill: '#ff0000' })
  expect(shapes).toMatchObject([
    {
      role: 'fill',
      hex: '#ff0000',
      corner_nodes: [],
      holes: [{ length: 4 }],
      hole_corner_nodes: [[0, 1, 2, 3]],
    },
  ])
  expect(shapes[0].points.length).toBeLessThan(17)

  const rounded = pairs(circleRing({ x: 5, y: 5 }, 5, 64)).map(([x, y]) => [x > 5 ? x + 60 : x, y] as const)
  const [bar] = artworkOf({ points: rounded }).shapes
  const middle = bar.points.filter(({ x }) => x > 100 && x < 600)
  expect(middle.every(({ y }) => y < 1 || y > 99)).toBe(true)
})

it.each([
  ['rounded a little', 20, 0.25, 15],
  ['hardly rounded', 11, 0.2, 22.5],
])('bulges no door whose corners are %s', (_, width, radius, turn) => {
  const corner = (x: number, y: number, from: number) =>
    Array.from({ length: 90 / turn + 1 }, (_, step) => {
      const angle = ((from + step * turn) * Math.PI) / 180
      return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)] as const
    })
  const door = [...corner(width, 16, 0), ...corner(0, 16, 90), ...corner(0, 0, 180), ...corner(width, 0, 270)]
  const [{ points, corner_nodes: cornerNodes }] = artworkOf({ points: door }).shapes
  const curve = sewnOutline({ type: 'curvedBlock', points, cornerNodes, cornersExplicit: true })
  expect(boxHeight(pointsBox(curve)!)).toBeLessThan(168)
})

it('closes a slit without width in an outline, and keeps a thin tip', () => {
  const nodesOf = (...middle: DrawnRegion['points']) =>
    artworkOf({ points: [[0, 0], ...middle, [20, 0], [20, 10], [0, 10]] }).shapes[0].points.length
  expect(nodesOf([9, 0], [9, 6], [9.01, 0])).toBe(nodesOf([9, 0], [9.01, 0]))
  expect(nodesOf([9, 0], [9.3, -6], [9.6, 0])).toBeGreaterThan(nodesOf([9, 0], [9.6, 0]))
})

it('leaves out what is too small to sew, and finds the page behind the artwork', () => {
  const page = { points: box(0, 0, 100, 60), fill: '#ffffff' }
  const { shapes, ...rest } = artworkOf(page, { points: box(5, 5, 0.4, 0.4) }, { points: box(20, 20, 9, 9) })
  expect([shapes.length, rest]).toEqual([
    2,
    {
      box: { minX: 0, minY: 0, maxX: 1000, maxY: 600 },
      tooFine: 0,
      skipped: 1,
      unreadable: 0,
      hasBackground: true,
    },
  ])
  // A patch is all there is of its drawing, and a frame is a part of it.
  expect(artworkOf(page).hasBackground).toBe(false)
  const frame = { ...page, holes: [box(5, 5, 90, 50)] }
  expect(artworkOf(frame, { points: box(20, 20, 9, 9) }).hasBackground).toBe(false)
})

it('leaves out a word when some of its letters are too small, but no leaf of a wreath', () => {
  const letter = (x: number, size: number): DrawnRegion['points'] => [
    [x, 10],
    [x + 0.25 * size, 10],
    [x + 0.25 * size, 10 + 0.8 * size],
    [x + 0.7 * size, 10 + 0.8 * size],
    [x + 0.7 * size, 10 + size],
    [x, 10 + size],
  ]
  const leaf = (x: number, size: number) => box(x, 10, 0.5 * size, 0.7 * size)
  const sewn = (piece: typeof letter) => {
    const row = [1.2, 0.8, 1.2, 0.8, 1.2].map((size, i) => ({ points: piece(10 + i, size) }))
    return artworkOf({ points: box(0, 0, 100, 60), fill: '#ffffff' }, ...row).shapes.length - 1
  }
  expect([sewn(letter), sewn(leaf)]).toEqual([0, 3])
})

it('leaves out a word in bold letters, and the letter of a fine one that is a little larger', () => {
  const sewn = (...letters: DrawnRegion[]) =>
    artworkOf({ points: box(0, 0, 100, 60), fill: '#ffffff' }, ...letters).shapes.length - 1
  const bold = [1.2, 0.7, 1.2, 0.7, 1.2, 0.7, 1.2].map((size, i) => ({
    points: box(10 + 0.8 * i, 10, 0.5 * size, size),
    holes: [box(10 + 0.8 * i + 0.1 * size, 10 + 0.3 * size, 0.3 * size, 0.35 * size)],
  }))
  expect(sewn(...bold)).toBe(0)
  const fine = [1.4, 1.4, 1.4, 1.8, 2.1].map((size, i) => {
    const [left, thin] = [10 + 2 * i, 0.12 * size]
    const corners = [0, 0, thin, 0, thin, size - thin, 0.7 * size, size - thin, 0.7 * size, size, 0, size]
    return { points: [0, 2, 4, 6, 8, 10].map((at) => [left + corners[at], 10 + corners[at + 1]] as const) }
  })
  expect(sewn(...fine)).toBe(0)
})

it('keeps a fine word that can be read in lines of thread, with its dots, and tells of one that is lower', () => {
  const text = (size: number, isUpright = false) => {
    const letter = (left: number) => {
      const [thin, wide] = [0.15 * size, 0.7 * size]
      const corners = [0, 0, thin, 0, thin, size - thin, wide, size - thin, wide, size, 0, size]
      return [0, 2, 4, 6, 8, 10].map((at) => [left + corners[at], 10 + corners[at + 1]] as const)
    }
    const letters = [0, 1, 2, 3, 4].map((i) => ({ points: letter(10 + i * size) }))
    const dot = { points: box(10, 10 - 0.35 * size, 0.15 * size, 0.15 * size) }
    // As at the side of an emblem.
    const turned = ({ points }: DrawnRegion) => ({ points: points.map(([x, y]) => [y, 40 - x] as const) })
    const word = [...letters, dot].map((piece) => (isUpright ? turned(piece) : piece))
    const { shapes, unreadable } = artworkOf({ points: box(0, 0, 100, 60), fill: '#ffffff' }, ...word)
    return [shapes.length - 1, shapes.filter(({ role }) => role === 'outline').length, unreadable]
  }
  expect([text(2.2), text(1.7), text(1.7, true), text(1.5)]).toEqual([
    [6, 1, 0],
    [6, 1, 0],
    [6, 1, 0],
    [0, 0, 5],
  ])
})

it('sews the fine rim of a shield that is one with the stripe above it', () => {
  const shield = (rim: number) => [
    [60 - rim, 20 + rim] as const,
    ...pairs(circleRing({ x: 50, y: 40 }, 10 - rim, 80)).slice(0, 41),
    [40 + rim, 20 + rim] as const,
  ]
  const stripe = box(0, 0, 100, 20)
  const { shapes } = artworkOf(
    { points: box(0, 20, 100, 40), fill: '#ffffff' },
    { points: [...stripe.slice(0, 3), ...shield(0), stripe[3]], fill: '#ff0000' },
    { points: shield(0.25), fill: '#ffffff' },
  )
  expect(shapes.at(-1)).toMatchObject({ role: 'outline', hex: '#ff0000', open: true })
})

it('keeps the small holes of small letters alone', () => {
  const holesOf = (size: number) =>
    artworkOf({ points: box(0, 0, size, size), holes: [box(0.8, 0.8, 0.4, 0.4)] }).shapes[0].holes
  expect([holesOf(2), holesOf(9)]).toMatchObject([{ length: 1 }, { length: 0 }])
})

it('keeps straight lines, and tells open ones from closed ones', () => {
  const line = { kind: 'outline', stroke: '#112233' } as const
  const { shapes } = artworkOf(
    {
      ...line,
      open: true,
      points: [
        [0, 0],
        [30, 0],
      ],
    },
    { ...line, points: box(0, 0, 30, 20) },
  )
  expect(shapes.map(({ open, points }) => [open, points.length])).toEqual([
    [true, 2],
    [undefined, 4],
  ])
})

it('has no box for a drawing without width or height', () => {
  expect(
    drawingBox([
      {
        points: [
          [0, 0],
          [9, 0],
          [4, 0],
        ],
      },
    ]),
  ).toBeNull()
})

it('sews only what is seen of a crowd of small parts, each colour in one go', () => {
  const badge = (x: number, y: number) => [
    { points: box(x, y, 8, 8), fill: '#d01020' },
    { points: box(x + 1, y + 1, 6, 6), fill: '#ffffff' },
    { points: box(x + 2, y + 2, 4, 4), fill: '#d01020' },
    { points: box(x + 3, y + 3, 2, 2), fill: '#ffffff' },
  ]
  const badges = [0, 10, 20, 30].flatMap((x) => [0, 10, 20].flatMap((y) => badge(x, y)))
  const hidden: DrawnRegion = {
    points: [
      [0, 4],
      [8, 4],
    ],
    kind: 'outline',
    open: true,
    stroke: '#000000',
    width: 0.5,
  }
  const areasOf = (...regions: DrawnRegion[]) =>
    artworkOf(...regions).shapes.map(({ hex, holes = [] }) => `${hex} ${holes.length}`)
  expect(areasOf(...badge(0, 0))).toEqual(['#d01020 0', '#ffffff 0', '#d01020 0', '#ffffff 0'])
  const crowd = areasOf(hidden, ...badges)
  expect(crowd).toHaveLength(badges.length)
  expect(artworkOf(hidden, ...badges)).toMatchObject({ tooFine: 1, skipped: 1 })
  expect(crowd.filter((area, i) => i > 0 && area.slice(0, 7) !== crowd[i - 1].slice(0, 7))).toHaveLength(1)
  expect(crowd.filter((area) => area.endsWith('1'))).toHaveLength(3 * (badges.length / 4))
})

it('leaves two figures beside each other as each would be alone', () => {
  const [red, white, blue, green] = ['#d01020', '#ffffff', '#1030c0', '#10a040']
  const button = (x: number, y: number) =>
    [white, blue, green, red, white].map((fill, i) => ({
      points: box(x + i, y + i, 12 - 2 * i, 12 - 2 * i),
      fill,
    }))
  const figure = (x: number): DrawnRegion[] => [
    { points: box(x, 0, 16, 72), fill: red },
    ...[2, 16, 30, 44, 58].flatMap((y) => button(x + 2, y)),
  ]
  const areas = (apart: number) => artworkOf(...figure(0), ...figure(apart)).shapes
  const areCut = (apart: number) => areas(apart).some(({ holes = [] }) => holes.length > 0)
  expect([20, 15].map(areCut)).toEqual([false, true])
})

it('cuts large parts where others lie on them once they ask for too many threads, but nothing beneath thin legs', () => {
  const target = [0, 10, 20, 30].map((inset, i) => ({
    points: box(inset, inset, 100 - 2 * inset, 100 - 2 * inset),
    fill: i % 2 ? '#ffffff' : '#d01020',
  }))
  const leg = { points: box(49, 32, 1, 30), fill: '#101010' }
  const holesOf = (...regions: DrawnRegion[]) =>
    artworkOf(...regions).shapes.map(({ holes = [] }) => holes.length)
  expect(holesOf(...target.slice(0, 3))).toEqual([0, 0, 0])
  expect(holesOf(...target, { points: box(40, 40, 20, 20), fill: '#d01020' })).toEqual([1, 1, 1, 1, 0])
  expect(holesOf(...target, { points: box(40, 40, 20, 20), fill: '#d01020' }, leg)).toEqual([
    1, 1, 1, 1, 0, 0,
  ])
})

it('sews nothing of what lay between two hands once a line covers all that is left of it', () => {
  const hand = { points: box(0, 0, 60, 40), fill: '#70534a' }
  const between = { points: box(20, 10, 20, 31), fill: '#e39e49' }
  const line = { points: box(18, 38, 24, 4), fill: '#35201a' }
  const { shapes } = artworkOf(hand, between, { ...hand, points: box(0, 0, 60, 38) }, line)
  expect(shapes.map(({ hex }) => hex)).toEqual(['#70534a', '#35201a'])
})

it('lays the line round a figure over that of a pocket, and beneath a hand that is seen on it', () => {
  const line = (x: number, y: number, width: number, height: number): DrawnRegion => ({
    points: box(x, y, width, height),
    holes: [box(x + 2, y + 2, width - 4, height - 4)],
    stroke: '#000000',
  })
  const widthsOf = (hex: string, ...above: DrawnRegion[]) =>
    artworkOf({ points: box(1, 1, 58, 58), fill: '#0000ff' }, line(0, 0, 60, 60), ...above)
      .shapes.filter((shape) => shape.hex === hex)
      .map(({ points }) => Math.round(boxWidth(pointsBox(points)!)))
  const pocket = [{ points: box(21, 1, 18, 18), fill: '#00ff00' }, line(20, 0, 20, 20)]
  expect(widthsOf('#000000', ...pocket)).toEqual([200, 600])
  const hand = [{ points: box(46, 21, 28, 18), fill: '#ff8080' }, line(45, 20, 30, 20)]
  expect(widthsOf('#000000', ...hand)).toEqual([600, 300])
  expect(widthsOf('#000000', ...hand, ...pocket)).toEqual([200, 600, 300])
})

it('lays the line round a sail over a seam that ends on it, however sharp the tip of the sail is', () => {
  const triangle = (left: number, tip: number, top: number) =>
    pairs([
      { x: left, y: top },
      { x: tip, y: 20 },
      { x: left, y: 40 - top },
    ])
  const { shapes } = artworkOf(
    { points: triangle(1, 85, 1), fill: '#ffffff' },
    { points: triangle(0, 90, 0), holes: [triangle(2, 80.8, 2.5)], stroke: '#000000' },
    { points: box(0, 19, 40, 2), stroke: '#000000' },
  )
  expect(shapes.map(({ holes = [] }) => holes.length)).toEqual([0, 0, 1])
})
