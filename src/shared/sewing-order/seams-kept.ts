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
    for (const order of withRunsMoved(objects.colourRuns(before))) {
      const turned = turnedSeams(objects, order)
      if (turned < best.turned && isAllowed(order)) best = { order, turned }
    }
  }
  return best.order
}

function* withRunsMoved(runs: readonly (readonly number[])[]) {
  for (const run of runs) {
    const others = runs.filter((other) => other !== run)
    for (let place = 0; place <= others.length; place++)
      yield [...others.slice(0, place), run, ...others.slice(place)].flat()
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
