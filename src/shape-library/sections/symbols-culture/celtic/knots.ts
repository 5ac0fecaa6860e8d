// Knots of strands that close, and plaits. Each strand passes over and under by turns.
import { type Point, pointBetween } from '../../../../shared/geometry/point'
import { arc, k, type Piece, rope, spot, together } from '../../../drawing'
import { splineRing } from '../../../drawing/lines/spline'
import { panel } from './panels'

const WIDTH = 5.4
const GAP = 2.1

const woven = (...strands: readonly Piece[]): Piece[] => rope(strands, { width: WIDTH, gap: GAP })

/** A loop by what is drawn at each share of it. */
const loop = (place: (share: number) => { x: number; y: number }): Piece =>
  k`${Array.from({ length: 601 }, (_, i) => place(i / 600))}`

/** A soft loop through its nodes. */
const softLoop = (nodes: Piece): Piece => {
  const ring = splineRing(nodes.nodes, 0.5)
  return k`${ring}, ${[ring[0]]}`
}

/** It winds so many times round the middle and swings out so many times. */
const torusKnot = (turns: number, lobes: number, radius: number, swing: number, first = -90): Piece =>
  loop((share) => spot(radius + swing * Math.cos(2 * Math.PI * lobes * share), 360 * turns * share + first))

const ring = (radius: number, first: number, x = 0, y = 0): Piece =>
  arc(radius, first, first + 360, 200, x, y)

export const shieldKnot = () => woven(...panel('##/##', { half: 9 }))

export const squarePanel = () => woven(...panel('###/###/###', { half: 11 }))

export const daraKnot = () =>
  woven(
    ...panel('###/###/###', {
      half: 11,
      bounce: 0.55,
      walls: [
        [3, 2],
        [3, 4],
      ],
    }),
  )

export const solomonKnot = () => {
  const oblong = softLoop(k`0 -40, 12 -36, 15 -20, 15 20, 12 36, 0 40, -12 36, -15 20, -15 -20, -12 -36`)
  return woven(oblong, oblong.turned(90))
}

export const cinquefoil = () => woven(torusKnot(2, 5, 34, 11))

export const rosette = () => woven(torusKnot(3, 4, 29, 15, -45))

export const sevenLobed = () => rope([torusKnot(2, 7, 37, 9)], { width: 5.2, gap: GAP })

/** Five lobes woven through a circle. */
export const circleKnot = () => {
  const lobes = loop((share) => {
    const swing = 1800 * share
    return spot(32.4 + spot(12, swing).x + spot(1.6, 2 * swing).x, 360 * share - 90)
  })
  return rope([lobes, ring(31, -54)], { width: 4.8, gap: 2 })
}

/** A figure of eight through a circle. */
export const eternityKnot = () =>
  woven(
    loop((share) => {
      const turn = 2 * Math.PI * share
      const reach = 46 / (1 + Math.sin(turn) ** 2)
      return { x: reach * Math.cos(turn), y: 1.25 * reach * Math.sin(turn) * Math.cos(turn) }
    }),
    ring(22, -90),
  )

export const plaitRing = () => {
  const wave = (side: 1 | -1) =>
    loop((share) => spot(36 + 8 * side * Math.cos(12 * Math.PI * share), 360 * share + 15))
  return woven(wave(1), wave(-1))
}

/** A cross with a long foot, and a ring round its arms. */
export const loopCross = () =>
  rope([...panel('.#./###/.#./.#.', { half: 12 }), ring(25, 45, 0, -12)], { width: 5.2, gap: GAP })

/** The strands between two upright lines: what a longer plait shows there. */
export const between = (strands: readonly Piece[], left: number, right: number): Piece[] =>
  strands.flatMap(({ nodes }) => {
    const isSeen = ({ x }: Point) => x > left && x < right
    /** Where the edge from a node to the next enters the strip. */
    const entry = (node: Point, next: Point) =>
      isSeen(node)
        ? node
        : pointBetween(node, next, ((node.x < left ? left : right) - node.x) / (next.x - node.x))
    const first = nodes.findIndex((node) => !isSeen(node))
    const turned = [...nodes.slice(first, -1), ...nodes.slice(0, first + 1)]
    const runs: Point[][] = []
    turned.slice(1).forEach((to, i) => {
      const from = turned[i]
      if (isSeen(from)) runs[runs.length - 1].push(entry(to, from))
      else if (isSeen(to)) runs.push([entry(from, to), to])
    })
    return runs.map((run) => k`${run}`)
  })

export const plaitStrip = () =>
  rope(between(panel('######/######', { half: 9 }), -31.5, 31.5), { width: WIDTH, ends: 'butt' })

export const brokenPlaitStrip = () => {
  const walls = [3, 7].map((x) => [x, 2] as const)
  return woven(...panel('#####/#####', { half: 9, walls }))
}

/** Two hearts through each other. */
export const loveKnot = () => {
  const side = k`3.6 -17, 11 -24, 21 -23, 28 -14, 27 -1, 19 12, 10 23, 4 30`
  const heart = softLoop(k`0 -12, ${side}, 0 32.6, ${side.scaled(-1, 1).nodes.toReversed()}`)
  return woven(...together([heart], -13, 0, 10), ...together([heart], 13, 0, -10))
}

/** A trefoil drawn out into the point of a heart. */
export const heartKnot = () =>
  woven(
    loop((share) => {
      const { x, y } = spot(26 + 15 * Math.cos(6 * Math.PI * share), 720 * share + 90)
      const low = Math.max(0, y / 41)
      return { x: x * (1.08 + 1.2 * low ** 2 * (1 - low)), y: y + 14 * low ** 4 - 6 }
    }),
  )

/** A cord of two strands that is one. */
export const twistStrip = () => {
  const crests = [-32.5, -19.5, -6.5, 6.5, 19.5, 32.5]
  const run = (side: 1 | -1) =>
    crests.flatMap((x, i) => {
      const y = (i % 2 ? -9.5 : 9.5) * side
      return [
        { x: x - 2.5, y },
        { x: x + 2.5, y },
      ]
    })
  const end = k`40.5 -7.125, 43.5 0, 40.5 7.125`
  return rope([softLoop(k`${run(1)}, ${end}, ${run(-1).reverse()}, ${end.scaled(-1, 1)}`)], { width: 5.2 })
}
