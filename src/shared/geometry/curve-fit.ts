// The fewest nodes through which the application's own curve follows a line.
import { type CurvePlaces, layCurveSegment } from './curved-outline'
import { type Point, pointDistance } from './point'

export interface CurveLimits {
  /** The farthest that curve and line may be apart. */
  readonly tolerance: number
  /** The most that the line may turn between two nodes, in radians. */
  readonly turn: number
  /** Nodes closer than this nearly coincide. */
  readonly nearest: number
}

/** A line whose points lie evenly. An open one begins and ends at corners. */
interface Fitting {
  readonly line: readonly Point[]
  readonly closed: boolean
  readonly limits: CurveLimits
  /** How much the line has turned on the way to each point. */
  readonly turned: Float64Array
}

/** A node and the point of the line that it stands for. */
interface Node {
  readonly index: number
  readonly point: Point
}

const FEWEST_OF_RING = 4
const MOVES = 4
/** The bend at a point is taken over this many points to either side. */
const STEADY = 5
const CLEARLY_FEWER = 0.8

/** The curve between two nodes is looked at millions of times: its places are always written down here. */
const MOST_STEPS = 16
const curve: CurvePlaces = { xs: new Float64Array(MOST_STEPS + 1), ys: new Float64Array(MOST_STEPS + 1) }
const { xs, ys } = curve

/** The nodes of the curve; those of an open line include its ends. */
export function fitCurve(line: readonly Point[], closed: boolean, limits: CurveLimits): Point[] {
  const { turned, bend } = measureBend(line, closed)
  const fitting = { line, closed, limits, turned }
  if (!closed && follows(fitting, endNodes(fitting), 0)) return endNodes(fitting).map(({ point }) => point)

  const most = Math.max(1, Math.floor(line.length / 2))
  let nodes: readonly Node[] = []
  for (let count = closed ? FEWEST_OF_RING : 1; ; count = Math.min(most, Math.ceil(count * 1.1))) {
    nodes = spreadNodes(fitting, bend, count)
    if (count >= most || nodes.every((_, k) => follows(fitting, nodes, k))) break
  }
  // evenly spread nodes make the better curve: they are only given up for clearly fewer
  const fewer = thinned(fitting, nodes)
  const chosen = centred(fitting, fewer.length < CLEARLY_FEWER * nodes.length ? fewer : nodes)
  return withoutCrowding(fitting, chosen).map(({ point }) => point)
}

/** How many times as far the curve may be off the line beside a corner. */
const DENT = 4

/**
 * Smooth nodes too near to a corner would only dent the curve, and those too near to one another go where it follows the line without
 * them. Those of a corner that is rounded a little stay, or the curve would run wide round it.
 */
function withoutCrowding(fitting: Fitting, given: readonly Node[]): readonly Node[] {
  const { closed, limits } = fitting
  const within = (tolerance: number) => ({ ...fitting, limits: { ...limits, tolerance, turn: Infinity } })
  const [exact, loose] = [within(limits.tolerance), within(DENT * limits.tolerance)]
  let nodes = given
  for (let i = 0; i < nodes.length; ) {
    const last = nodes.length - 1
    const isEnd = !closed && (i === 0 || i === last)
    const isNear = (other: Node | false | undefined) =>
      other && pointDistance(other.point, nodes[i].point) < limits.nearest
    const crowdsCorner = !closed && [nodes[0], nodes[last]].some(isNear)
    const crowds = crowdsCorner || [nodes[i - 1], closed && i > 0 && nodes[0]].some(isNear)
    const isNeeded = closed && nodes.length <= FEWEST_OF_RING
    const fewer = isEnd || isNeeded || !crowds ? null : nodes.toSpliced(i, 1)
    const around = [-2, -1, 0, 1].map((step) => (i + step + 2 * last) % last)
    const rules = crowdsCorner ? loose : exact
    if (fewer && around.every((node) => follows(rules, fewer, node))) nodes = fewer
    else i++
  }
  return nodes
}

const endNodes = ({ line }: Fitting): Node[] => [
  { index: 0, point: line[0] },
  { index: line.length - 1, point: line[line.length - 1] },
]

/** The turn of the line up to each point, and the sum of the roots of its bend: nodes are spread evenly over that. */
function measureBend(line: readonly Point[], closed: boolean) {
  const count = line.length
  const turned = new Float64Array(count + 1)
  const bend = new Float64Array(count + 1)
  const reach = Math.max(1, Math.min(3, Math.floor(count / 4)))
  const at = (i: number) => line[closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i))]
  for (let i = 0; i < count; i++) {
    const [before, point, after] = [at(i - reach), at(i), at(i + reach)]
    const inX = point.x - before.x
    const inY = point.y - before.y
    const outX = after.x - point.x
    const outY = after.y - point.y
    // The ends of an open line turn nowhere. Without the + 0, one that goes left and up would seem to turn round: its 0 is -0.
    const turn = Math.atan2(inX * outY - inY * outX, inX * outX + inY * outY + 0) / reach
    turned[i + 1] = turned[i] + turn
  }
  // what turns to and fro is no bend
  const over = Math.min(STEADY, Math.floor(count / 4))
  const all = turned[count]
  const turnedAt = (i: number) =>
    closed
      ? turned[(i + count) % count] + (i < 0 ? -all : i >= count ? all : 0)
      : turned[Math.max(0, Math.min(count, i))]
  for (let i = 0; i < count; i++) {
    const turn = over > 0 ? (turnedAt(i + over) - turnedAt(i - over)) / (2 * over) : 0
    bend[i + 1] = bend[i] + Math.sqrt(Math.abs(turn)) + 0.02
  }
  return { turned, bend }
}

/** Nodes at even steps of the bend. Beside a corner, where the curve begins straight, half a step is left. */
function spreadNodes(fitting: Fitting, bend: Float64Array, count: number): Node[] {
  const { line, closed } = fitting
  const all = bend[line.length]
  const nodes: Node[] = []
  let index = 0
  for (let k = 0; k < count; k++) {
    const wanted = (all * (k + 0.5)) / count
    while (index < line.length - 1 && bend[index + 1] < wanted) index++
    if (nodes.length > 0 && nodes[nodes.length - 1].index === index) continue
    if (!closed && (index === 0 || index === line.length - 1)) continue
    nodes.push({ index, point: line[index] })
  }
  const [first, last] = endNodes(fitting)
  return closed ? nodes : [first, ...nodes, last]
}

/** Whether the curve from a node to the next keeps the limits. */
function follows(fitting: Fitting, nodes: readonly Node[], k: number): boolean {
  return segmentOff(fitting, nodes, k) < Infinity
}

/**
 * How far the curve from a node to the next is off the line: the sum of all squares. Infinity where it breaks the limits, or comes
 * to `most`.
 */
function segmentOff(
  { line, closed, limits, turned }: Fitting,
  nodes: readonly Node[],
  k: number,
  most = Infinity,
): number {
  const count = nodes.length
  if (!closed && k === count - 1) return 0
  const next = (k + 1) % count
  const from = nodes[k].index
  const to = nodes[next].index + (next <= k ? line.length : 0)
  // the line's turn costs least to look at
  const around360 = to >= line.length ? turned[line.length] : 0
  const turn = turned[to % line.length] + around360 - turned[from]
  if (Math.abs(turn) > limits.turn && to - from > 3) return Infinity

  const point = nodes[k].point
  const nextPoint = nodes[next].point
  const steps = Math.max(2, Math.min(MOST_STEPS, Math.ceil(pointDistance(point, nextPoint) / 2)))
  const before = closed || k > 0 ? nodes[(k + count - 1) % count].point : null
  const after = closed || next < count - 1 ? nodes[(next + 1) % count].point : null
  layCurveSegment(curve, steps, before, point, nextPoint, after)

  // the line's points from the curve, then the curve's from the line: a curve that cuts a bay short is near to itself
  const farthest = limits.tolerance ** 2
  let squares = 0
  let step = 1
  for (let i = from; i <= to; i++) {
    const { x, y } = line[i < line.length ? i : i - line.length]
    let off = squaredDistance(step, x, y)
    while (step < steps) {
      const further = squaredDistance(step + 1, x, y)
      if (further > off) break
      off = further
      step++
    }
    if (off > farthest) return Infinity
    squares += off
    if (squares >= most) return Infinity
  }
  // points of the line lie a pixel apart
  const farthestOff = (limits.tolerance + 0.5) ** 2
  let i = from
  for (let place = 0; place <= steps; place++) {
    const x = xs[place]
    const y = ys[place]
    let off = squaredBetween(line[i < line.length ? i : i - line.length], x, y)
    while (i < to) {
      const further = squaredBetween(line[i + 1 < line.length ? i + 1 : i + 1 - line.length], x, y)
      if (further > off) break
      off = further
      i++
    }
    if (off > farthestOff) return Infinity
  }
  return squares
}

const squaredBetween = (point: Point, x: number, y: number): number => (point.x - x) ** 2 + (point.y - y) ** 2

/** Of a place from a step of the curve. */
function squaredDistance(step: number, x: number, y: number): number {
  const ax = xs[step - 1]
  const ay = ys[step - 1]
  const dx = xs[step] - ax
  const dy = ys[step] - ay
  const px = x - ax
  const py = y - ay
  const length = dx * dx + dy * dy
  const along = px * dx + py * dy
  if (!(along > 0)) return px * px + py * py
  if (along >= length) return (px - dx) * (px - dx) + (py - dy) * (py - dy)
  const across = px * dy - py * dx
  return (across * across) / length
}

/** Without every node that can go when its neighbours slide towards the gap. */
function thinned(fitting: Fitting, given: readonly Node[]): readonly Node[] {
  const { line, closed } = fitting
  let nodes = given
  const fewest = closed ? 3 : 2
  for (let k = closed ? 0 : 1; k < nodes.length - (closed ? 0 : 1) && nodes.length > fewest; ) {
    const fewer = nodes.toSpliced(k, 1)
    const count = fewer.length
    const before = (k + count - 1) % count
    const after = k % count
    const slide = (node: number, towards: number): Node => {
      if (!closed && (node === 0 || node === count - 1)) return fewer[node]
      let gap = towards - fewer[node].index
      if (closed && gap > line.length / 2) gap -= line.length
      if (closed && gap < -line.length / 2) gap += line.length
      const index = (fewer[node].index + Math.round(gap / 3) + line.length) % line.length
      return { index, point: line[index] }
    }
    const slid = fewer.with(before, slide(before, nodes[k].index)).with(after, slide(after, nodes[k].index))
    const inOrder = (list: readonly Node[]) =>
      list.every(({ index }, i) => i === 0 || list[i - 1].index < index)
    const touched = [-3, -2, -1, 0, 1].map((step) => (k + step + 3 * count) % count)
    const works = (list: readonly Node[]) =>
      inOrder(list) && touched.every((node) => follows(fitting, list, node))
    const found = [fewer, slid].find(works)
    if (found) nodes = found
    else k++
  }
  return nodes
}

/** The curve beside a node depends on so many nodes to either side. */
const FELT = 3

/** Every smooth node a little off the line, to where the curve fits best on the whole. */
function centred(fitting: Fitting, given: readonly Node[]): readonly Node[] {
  const { line, closed } = fitting
  const nodes = [...given]
  const count = nodes.length
  const offs = nodes.map((_, k) => segmentOff(fitting, nodes, k))
  const touched = [-1, 0, -2, 1]
  const movedOffs = new Float64Array(touched.length)
  /** When each node was last moved, and when none of its moves was found to be better. */
  const moved = new Int32Array(count)
  const settled = new Int32Array(count).fill(-1)
  let time = 0
  const isSettled = (k: number) => {
    for (let off = -FELT; off <= FELT; off++)
      if (moved[(k + off + FELT * count) % count] > settled[k]) return false
    return true
  }
  for (let round = 0; round < MOVES; round++) {
    const reach = 0.25 / 2 ** Math.floor(round / 2)
    if (round % 2 === 0) settled.fill(-1)
    for (let k = closed ? 0 : 1; k < (closed ? count : count - 1); k++) {
      if (isSettled(k)) continue
      time++
      const around = [...new Set(touched.map((step) => (k + step + 2 * count) % count))]
      const best = around.reduce((sum, node) => sum + offs[node], 0)
      const own = nodes[k]
      const { index, point } = own
      const before = line[(index + line.length - 1) % line.length]
      const after = line[(index + 1) % line.length]
      const length = pointDistance(before, after) || 1
      const side = { x: -(after.y - before.y) / length, y: (after.x - before.x) / length }
      let isBest = true
      for (const move of [reach, -reach]) {
        nodes[k] = { index, point: { x: point.x + side.x * move, y: point.y + side.y * move } }
        let squares = 0
        for (let i = 0; i < around.length && squares < best; i++) {
          movedOffs[i] = segmentOff(fitting, nodes, around[i], best - squares)
          squares += movedOffs[i]
        }
        if (squares < best) {
          for (const [i, node] of around.entries()) offs[node] = movedOffs[i]
          moved[k] = time
          isBest = false
          break
        }
        nodes[k] = own
      }
      settled[k] = isBest ? time : -1
    }
  }
  return nodes
}
