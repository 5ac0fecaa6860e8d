// Areas side by side may be sewn in any order. But each was made to lie over or beneath its neighbours as they were painted: the other
// way round an edge has a step where it passes from one neighbour to the next.
import { colourChangeCount, lettersStayTogether } from './colour-runs'
import type { SewObjects } from './sew-objects'

/** Each colour run is tried in every other place. */
const MOST_RUNS = 40

/** The order with its colour runs moved so that neighbours lie as they were painted, where that costs no change of thread and no trim. */
export function seamsKept(objects: SewObjects, start: readonly number[]): readonly number[] {
  const changesIn = (order: readonly number[]) => colourChangeCount(objects.shapesOf(order))
  const runCount = objects.colourRuns(start).length
  if (runCount < 2 || runCount > MOST_RUNS) return start
  const changes = changesIn(start)
  const { trims } = objects.trimCost(start)
  const isAllowed = (order: readonly number[]) =>
    changesIn(order) <= changes &&
    objects.keepsCovers(order) &&
    lettersStayTogether(objects.shapesOf(order)) &&
    objects.trimCost(order).trims <= trims
  let best = { order: start, turned: turnedSeams(objects, start) }
  for (let before: readonly number[] | null = null; best.turned > 0 && best.order !== before; ) {
    before = best.order
    const runs = objects.colourRuns(before)
    const turnedBefore = best.turned
    const leastChange = changesByMove(objects, runs)
    for (const [run, objectsInRun] of runs.entries()) {
      const others = runs.filter((_, other) => other !== run)
      for (let place = 0; place < runs.length; place++) {
        // Most moves turn no seam back: only of the others it has to be known by how much.
        if (turnedBefore + leastChange(run, place) >= best.turned) continue
        const order = [...others.slice(0, place), objectsInRun, ...others.slice(place)].flat()
        const turned = turnedSeams(objects, order)
        if (turned < best.turned && isAllowed(order)) best = { order, turned }
      }
    }
  }
  return best.order
}

/** Sums in another order differ by a smaller share. */
const ROUNDING = 1e-9

/** By how much more seam is turned, at least, when a run goes to another place between the others. */
function changesByMove(objects: SewObjects, runs: readonly (readonly number[])[]) {
  const runOf = new Int32Array(objects.shapes.length)
  runs.forEach((run, number) => {
    for (const object of run) runOf[object] = number
  })
  /** The seams whose lower area is in the one run, and whose upper one is in the other. */
  const lengths = runs.map(() => new Float64Array(runs.length))
  let total = 0
  for (const { lower, upper, length } of objects.seams()) {
    lengths[runOf[lower]][runOf[upper]] += length
    total += length
  }
  return (run: number, place: number): number => {
    let change = 0
    let isTouched = false
    for (let other = Math.min(run, place); other <= Math.max(run, place); other++) {
      const [asLower, asUpper] = [lengths[run][other], lengths[other][run]]
      if (other === run || asLower + asUpper === 0) continue
      change += other < run ? asUpper - asLower : asLower - asUpper
      isTouched = true
    }
    return isTouched ? change - ROUNDING * total : Number.POSITIVE_INFINITY
  }
}

/** The length of all seams where the lower area is sewn over the upper one. */
function turnedSeams(objects: SewObjects, order: readonly number[]): number {
  const turns = new Int32Array(order.length)
  order.forEach((object, turn) => {
    turns[object] = turn
  })
  return objects
    .seams()
    .reduce((sum, { lower, upper, length }) => (turns[lower] > turns[upper] ? sum + length : sum), 0)
}
