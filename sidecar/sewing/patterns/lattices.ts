// Open fills of lines that meet in knots: nets, honeycombs, walls, scales.
import { radians } from '../../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { Body } from '../body'
import { StraightRows } from '../rows/row-space'
import { SHORTEST_STITCH } from '../thread'
import { areaFigureScale } from './figure-size'
import { type NetLine, sewNet } from './line-net'
import { regionBox } from './pattern-middle'

/** A pattern that repeats. */
interface Lattice {
  /** One repeat, in document units. */
  width: number
  height: number
  /** It fits a region best when a whole number of these shares of a repeat lies across it. */
  fit: readonly [across: number, down: number]
  /** Where its short lines would be no stitches in smaller figures, as a share of the usual size. */
  smallest?: number
  lines: readonly (Omit<NetLine, 'points'> & { points: readonly (readonly [x: number, y: number])[] })[]
}

/** A pattern is known where so many of its figures lie side by side. */
const ROOM = 1.3

/** Lines that would lie on the edge of a box lie clearly on one side of it. */
const OFF_EDGE = 0.2

const sewLattice =
  (lattice: Lattice) =>
  (body: Body): void => {
    const { width, height, fit, smallest } = lattice
    const figure = Math.sqrt(width * fit[0] * height * fit[1])
    const scale = areaFigureScale(body, ROOM * figure, smallest)
    sewNet(body, scale ? latticeLines(lattice, body, scale) : [])
  }

function* latticeLines(
  { width, height, fit, lines }: Lattice,
  { region, settings }: Body,
  scale: number,
): Iterable<NetLine> {
  const direction = settings.direction ?? 0
  const space = new StraightRows(direction)
  const box = regionBox(region, direction)
  // Stretched or squeezed a little until the outline fits in.
  const fitted = (size: number, room: number, share: number) =>
    Math.max(1, room) / share / Math.max(1, Math.round(room / (size * scale * share)))
  const repeatU = fitted(width, box.maxX - box.minX, fit[0])
  const repeatV = fitted(height, box.maxY - box.minY, fit[1])
  const place = (u: number, v: number): Point => {
    space.place(box.minX + u * repeatU + OFF_EDGE, box.minY + v * repeatV + OFF_EDGE)
    return { x: space.x, y: space.y }
  }
  for (let row = -1; row * repeatV <= box.maxY - box.minY; row++) {
    for (let column = -1; column * repeatU <= box.maxX - box.minX; column++) {
      for (const line of lines) {
        yield { ...line, points: line.points.map(([x, y]) => place(column + x, row + y)) }
      }
    }
  }
}

/** Lines between points that are given as shares of a repeat. */
const line = (...points: [number, number][]) => ({ points })
const twice = (...points: [number, number][]) => ({ points, twice: true as const })

export const sewNetFill = sewLattice({
  width: 40,
  height: 40,
  fit: [0.5, 0.5],
  lines: [
    line([0, 0.5], [0.5, 0]),
    line([0.5, 0], [1, 0.5]),
    line([1, 0.5], [0.5, 1]),
    line([0.5, 1], [0, 0.5]),
  ],
})

/** Zigzags that face each other, joined where they come nearest. */
export const sewZigzagNet = sewLattice({
  width: 40,
  height: 70,
  fit: [0.5, 0.5],
  lines: [
    line([0, 2 / 5], [1 / 2, 1 / 10]),
    line([1 / 2, 1 / 10], [1, 2 / 5]),
    line([0, 3 / 5], [1 / 2, 9 / 10]),
    line([1 / 2, 9 / 10], [1, 3 / 5]),
    twice([0, 2 / 5], [0, 3 / 5]),
    twice([1 / 2, 9 / 10], [1 / 2, 11 / 10]),
  ],
})

const HEXAGON = 25

export const sewHoneycomb = sewLattice({
  width: 3 * HEXAGON,
  height: Math.sqrt(3) * HEXAGON,
  fit: [0.5, 0.5],
  lines: [
    twice([-1 / 6, 0], [1 / 6, 0]),
    line([1 / 6, 0], [1 / 3, 1 / 2]),
    line([1 / 3, 1 / 2], [1 / 6, 1]),
    twice([1 / 3, 1 / 2], [2 / 3, 1 / 2]),
    line([2 / 3, 1 / 2], [5 / 6, 0]),
    line([2 / 3, 1 / 2], [5 / 6, 1]),
  ],
})

export const sewBrickwork = sewLattice({
  width: 50,
  height: 50,
  fit: [0.5, 0.5],
  lines: [
    line([0, 0], [0.5, 0]),
    line([0.5, 0], [1, 0]),
    twice([0, 0], [0, 0.5]),
    line([0, 0.5], [0.5, 0.5]),
    line([0.5, 0.5], [1, 0.5]),
    twice([0.5, 0.5], [0.5, 1]),
  ],
})

/** Half circles hang from the lowest points of those above. */
const scaleArc = (x: number, y: number, from: number) => ({
  points: Array.from({ length: 10 }, (_, i): [number, number] => {
    const angle = radians(from + i * 10)
    return [x + Math.cos(angle) / 2, y + Math.sin(angle) / 2]
  }),
})

export const sewFishScale = sewLattice({
  width: 50,
  height: 50,
  fit: [0.5, 0.5],
  lines: [scaleArc(0.5, 0, 0), scaleArc(0.5, 0, 90), scaleArc(0, 0.5, 0), scaleArc(1, 0.5, 90)],
})

/** A needle point at each point of the line but those that lie beside an end. */
const everyPoint: NetLine['needles'] = (stretch) => {
  const ends = [stretch[0], stretch[stretch.length - 1]]
  return [
    ends[0],
    ...stretch
      .slice(1, -1)
      .filter((point) => ends.every((end) => pointDistance(point, end) >= SHORTEST_STITCH)),
    ends[1],
  ]
}

/** A link of a chain. Its end lies round the beginning of the next one; they meet where they cross. */
const chainLink = (x: number, y: number): Lattice['lines'] =>
  [-1, 1].flatMap((side) => [
    line([x, y], [x + 0.18, y + side * 0.09]),
    {
      points: [
        [x + 0.18, y + side * 0.09],
        [x + 0.43, y + side * 0.155],
        [x + 0.68, y + side * 0.173],
        [x + 0.93, y + side * 0.155],
        [x + 1.18, y + side * 0.09],
      ],
      needles: everyPoint,
    },
    line([x + 1.18, y + side * 0.09], [x + 1.36, y]),
  ])

/** Rows of links, each row shifted by half a link. */
export const sewChainFill = sewLattice({
  width: 30,
  height: 52,
  fit: [0.5, 0.5],
  smallest: 0.9,
  lines: [...chainLink(0, 0.25), ...chainLink(0.5, 0.75)],
})

/** Rows with upright teeth, each over a gap of the row below. */
export const sewEStitchFill = sewLattice({
  width: 20,
  height: 60,
  fit: [0.5, 0.5],
  smallest: 0.6,
  lines: [
    line([0, 0.5], [1, 0.5]),
    {
      points: [
        [0, 0.5],
        [0, 1 / 6],
      ],
      spur: true,
    },
    line([0.5, 1], [1.5, 1]),
    {
      points: [
        [0.5, 1],
        [0.5, 2 / 3],
      ],
      spur: true,
    },
  ],
})
