import { PEN, type RunGaps, type Visit } from './run-gaps'

const PASSES = 3

/** A good order of a run that is too long to try every one: from neighbour to neighbour, then with stretches turned. */
export function longRun(gaps: RunGaps): number[] {
  const order = neighbours(gaps)
  if (gaps.reach < 0) return order
  for (let pass = 0; pass < PASSES; pass++) if (!turnStretches(gaps, order)) break
  return order
}

/** Always goes on to the nearest object that needs no trim, or else to the nearest of all. */
export function neighbours(gaps: RunGaps): number[] {
  const left = gaps.starts()
  const order: number[] = []
  let pen = PEN
  const isUncut = (visit: Visit) => !gaps.isCut(pen, visit)
  while (order.length < gaps.count) {
    const end = gaps.end(pen)
    const nearest = left.nearest(end)!
    const next =
      gaps.distance(pen, nearest) > gaps.reach || isUncut(nearest)
        ? nearest
        : (left.within(end, gaps.reach).find(isUncut) ?? nearest)
    pen = next
    for (const visit of gaps.visits(next >> 1)) left.remove(visit)
    order.push(next >> 1)
  }
  return order
}

/** The trims of a part of the order, and the visit that it ends with. */
interface Walk {
  readonly trims: number
  readonly end: Visit
}

/** Sews on to an object in the direction that needs the fewer trims, else forward. */
function step(gaps: RunGaps, from: Visit, object: number): Walk {
  const [forward, backward] = gaps.visits(object)
  const isCut = gaps.isCut(from, forward)
  if (isCut && backward !== undefined && !gaps.isCut(from, backward)) return { trims: 0, end: backward }
  return { trims: isCut ? 1 : 0, end: forward }
}

/** For each visit a walk that begins there. */
class Walks {
  readonly trims: Int32Array
  readonly ends: Int32Array

  constructor(private readonly gaps: RunGaps) {
    this.trims = new Int32Array(2 * gaps.count)
    this.ends = new Int32Array(2 * gaps.count)
  }

  /** Of the walks from an object, or from none. */
  leastTrims(object: number | undefined): number {
    if (object === undefined) return 0
    const [forward, backward] = this.gaps.visits(object)
    const { trims } = this
    return backward === undefined ? trims[forward] : Math.min(trims[forward], trims[backward])
  }

  /** Begins with a step, and goes on from where that ends; without one it ends at once. */
  set(visit: Visit, { trims, end }: Walk = { trims: 0, end: visit }): void {
    this.trims[visit] = end === visit ? 0 : trims + this.trims[end]
    this.ends[visit] = end === visit ? visit : this.ends[end]
  }
}

/**
 * Turns each stretch of the order round that saves trims so, at once, and tells whether one did. The trims of a whole
 * order follow from those before, in and after the stretch, so that no order is walked anew.
 */
function turnStretches(gaps: RunGaps, order: number[]): boolean {
  /** From each visit on to the end of the order, and back to the start of the stretch. */
  const onward = new Walks(gaps)
  const back = new Walks(gaps)
  /** From each visit to the object before. */
  const stepsBack: Walk[] = []
  const walkOnward = (from: number, to: number) => {
    for (let place = to; place >= from; place--) {
      for (const visit of gaps.visits(order[place])) {
        onward.set(visit, place < order.length - 1 ? step(gaps, visit, order[place + 1]) : undefined)
      }
    }
    for (let place = Math.max(1, from); place <= Math.min(to + 1, order.length - 1); place++) {
      for (const visit of gaps.visits(order[place])) stepsBack[visit] = step(gaps, visit, order[place - 1])
    }
  }
  const walkBack = (from: number, place: number) => {
    for (const visit of gaps.visits(order[place]))
      back.set(visit, place > from ? stepsBack[visit] : undefined)
  }
  const sewOn = (walk: Walk, object: number | undefined, { trims, ends }: Walks): Walk => {
    if (object === undefined) return walk
    const next = step(gaps, walk.end, object)
    return { trims: walk.trims + next.trims + trims[next.end], end: ends[next.end] }
  }

  walkOnward(0, order.length - 1)
  let before: Walk = { trims: 0, end: PEN }
  let best = sewOn(before, order[0], onward).trims
  let isBetter = false
  for (let from = 0; from < order.length - 1 && best > 0; from++) {
    walkBack(from, from)
    for (let to = from + 1; to < order.length; to++) {
      walkBack(from, to)
      if (before.trims + back.leastTrims(order[to]) + onward.leastTrims(order[to + 1]) >= best) continue
      const turned = sewOn(sewOn(before, order[to], back), order[to + 1], onward).trims
      if (turned >= best) continue
      best = turned
      isBetter = true
      order.splice(from, to + 1 - from, ...order.slice(from, to + 1).reverse())
      walkOnward(from, to)
      for (let place = from; place <= to; place++) walkBack(from, place)
    }
    const next = step(gaps, before.end, order[from])
    before = { trims: before.trims + next.trims, end: next.end }
  }
  return isBetter
}
