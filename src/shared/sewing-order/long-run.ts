import { PEN, type RunGaps, type Visit } from './run-gaps'

const PASSES = 3

/** A good order of a run that is too long to try every one: from neighbour to neighbour, then with stretches turned. */
export function longRun(gaps: RunGaps): number[] {
  const order = neighbours(gaps)
  for (let pass = 0; pass < PASSES; pass++) if (!turnStretches(gaps, order)) break
  return order
}

/** Always goes on to the nearest object that needs no trim, or else to the nearest of all. */
export function neighbours(gaps: RunGaps): number[] {
  const left = new Set(Array.from({ length: gaps.count }, (_, object) => object))
  const order: number[] = []
  let pen = PEN
  while (left.size > 0) {
    const near = [...left]
      .flatMap((object) => gaps.visits(object))
      .map((visit) => ({ visit, distance: gaps.distance(pen, visit) }))
      .sort((a, b) => a.distance - b.distance)
    const next = near.find(({ visit }) => gaps.cost(pen, visit).trims === 0) ?? near[0]
    pen = next.visit
    left.delete(pen >> 1)
    order.push(pen >> 1)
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
  const isCut = gaps.cost(from, forward).trims > 0
  if (isCut && backward !== undefined && gaps.cost(from, backward).trims === 0)
    return { trims: 0, end: backward }
  return { trims: isCut ? 1 : 0, end: forward }
}

const after = (first: Walk, next: Walk): Walk => ({ trims: first.trims + next.trims, end: next.end })

/**
 * Turns each stretch of the order round that saves trims so, at once, and tells whether one did. The trims of a whole
 * order follow from those before, in and after the stretch, so that no order is walked anew.
 */
function turnStretches(gaps: RunGaps, order: number[]): boolean {
  /** From each visit on to the end of the order, and back to the start of the stretch. */
  const onward: Walk[] = []
  const back: Walk[] = []
  const walkOnward = () => {
    for (let place = order.length - 1; place >= 0; place--) {
      for (const visit of gaps.visits(order[place])) {
        const next = place < order.length - 1 ? step(gaps, visit, order[place + 1]) : null
        onward[visit] = next ? after(next, onward[next.end]) : { trims: 0, end: visit }
      }
    }
  }
  const walkBack = (from: number, place: number) => {
    for (const visit of gaps.visits(order[place])) {
      const next = place > from ? step(gaps, visit, order[place - 1]) : null
      back[visit] = next ? after(next, back[next.end]) : { trims: 0, end: visit }
    }
  }
  const sewOn = (walk: Walk, object: number | undefined, walks: readonly Walk[]): Walk => {
    if (object === undefined) return walk
    const next = step(gaps, walk.end, object)
    return after(after(walk, next), walks[next.end])
  }
  const least = (object: number | undefined, walks: readonly Walk[]) =>
    object === undefined ? 0 : Math.min(...gaps.visits(object).map((visit) => walks[visit].trims))

  walkOnward()
  let before: Walk = { trims: 0, end: PEN }
  let best = sewOn(before, order[0], onward).trims
  let isBetter = false
  for (let from = 0; from < order.length - 1 && best > 0; from++) {
    walkBack(from, from)
    for (let to = from + 1; to < order.length; to++) {
      walkBack(from, to)
      if (before.trims + least(order[to], back) + least(order[to + 1], onward) >= best) continue
      const turned = sewOn(sewOn(before, order[to], back), order[to + 1], onward).trims
      if (turned >= best) continue
      best = turned
      isBetter = true
      order.splice(from, to + 1 - from, ...order.slice(from, to + 1).reverse())
      walkOnward()
      for (let place = from; place <= to; place++) walkBack(from, place)
    }
    before = after(before, step(gaps, before.end, order[from]))
  }
  return isBetter
}
