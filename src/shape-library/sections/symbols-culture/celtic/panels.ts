// Panels of knotwork: strands that run diagonally over square blocks. They cross where two blocks meet, and turn back at
// the edge of the panel and at walls.
import { k, type Node, type Piece } from '../../../drawing'
import { splineRing } from '../../../drawing/lines/spline'

type Place = readonly [x: number, y: number]

/** A place on the edge of a block, in half blocks, and how the strand comes to it and leaves it. */
interface Stop {
  readonly x: number
  readonly y: number
  readonly kind: 'crossing' | 'border' | 'wall'
  readonly from: Place
  readonly to: Place
}

interface PanelOptions {
  /** Half a block. */
  readonly half: number
  /** Places between two blocks, in half blocks, at which strands turn back. */
  readonly walls?: readonly Place[]
  /** How far before a wall strands turn, in half blocks. */
  readonly bounce?: number
  readonly isAngular?: boolean
}

const BORDER_BOUNCE = 0.12

/** The loops of a panel about its middle. Each row of blocks is written with "#": '##/##'. */
export function panel(blocks: string, { half, walls = [], bounce = 0.45, isAngular }: PanelOptions): Piece[] {
  const strands = strandsOver(blocks.split('/'), walls)
  const middle = (axis: 'x' | 'y') => {
    const all = strands.flat().map((stop) => stop[axis])
    return (Math.min(...all) + Math.max(...all)) / 2
  }
  const [x, y] = [middle('x'), middle('y')]
  return strands.map((stops) => {
    const nodes = stops.flatMap((stop) => (isAngular ? angularTurn(stop, bounce) : softTurn(stop, bounce)))
    const loop = isAngular ? nodes : splineRing(nodes, 0.5)
    return k`${loop}, ${[loop[0]]}`.at(-x, -y).scaled(half)
  })
}

function softTurn({ x, y, kind, from: [right, down] }: Stop, bounce: number): Node[] {
  const back = kind === 'crossing' ? 0 : kind === 'wall' ? bounce : BORDER_BOUNCE
  return [y % 2 === 0 ? { x, y: y - down * back } : { x: x - right * back, y }]
}

const angularTurn = ({ x, y, kind, from, to }: Stop, bounce: number): Node[] =>
  kind !== 'wall'
    ? [{ x, y }]
    : [
        { x: x - from[0] * bounce, y: y - from[1] * bounce },
        { x: x + to[0] * bounce, y: y + to[1] * bounce },
      ]

const DIAGONALS: readonly Place[] = [
  [1, 1],
  [1, -1],
  [-1, 1],
  [-1, -1],
]

function strandsOver(rows: readonly string[], walls: readonly Place[]): Stop[][] {
  const isBlock = (x: number, y: number) => rows[Math.floor(y / 2)]?.[Math.floor(x / 2)] === '#'
  const hasWall = (x: number, y: number) => walls.some((wall) => wall[0] === x && wall[1] === y)
  const walked = new Set<string>()
  /** A step and its way back are the same. */
  const nameOf = (x: number, y: number, [right, down]: Place) => `${2 * x + right} ${2 * y + down}`

  const strandFrom = (startX: number, startY: number, start: Place): Stop[] => {
    const stops: Stop[] = []
    let [x, y, way] = [startX, startY, start]
    do {
      walked.add(nameOf(x, y, way))
      const from = way
      x += way[0]
      y += way[1]
      const isLevel = y % 2 === 0
      const isInside = isLevel ? isBlock(x, y - 1) && isBlock(x, y) : isBlock(x - 1, y) && isBlock(x, y)
      const kind = !isInside ? 'border' : hasWall(x, y) ? 'wall' : 'crossing'
      if (kind !== 'crossing') way = isLevel ? [way[0], -way[1]] : [-way[0], way[1]]
      stops.push({ x, y, kind, from, to: way })
    } while (x !== startX || y !== startY || way[0] !== start[0] || way[1] !== start[1])
    // the seam lies at the border, away from any crossing
    const seam = stops.findIndex(({ kind }) => kind === 'border')
    return [...stops.slice(seam), ...stops.slice(0, seam)]
  }

  return rows.flatMap((row, b) =>
    [...row].flatMap((_, a) => {
      const edges: readonly Place[] = [
        [2 * a + 1, 2 * b],
        [2 * a, 2 * b + 1],
        [2 * a + 1, 2 * b + 2],
        [2 * a + 2, 2 * b + 1],
      ]
      return edges.flatMap(([x, y]) =>
        DIAGONALS.flatMap((way) =>
          isBlock(x + way[0] / 2, y + way[1] / 2) && !walked.has(nameOf(x, y, way))
            ? [strandFrom(x, y, way)]
            : [],
        ),
      )
    }),
  )
}
