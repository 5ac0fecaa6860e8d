// The order with the fewest thread changes and trims that keeps what covers others on top and the letters of a word
// together.
import { remembered } from '../remembered'
import { colourKey } from '../threads/colour'
import { colourChangeCount, lettersStayTogether } from './colour-runs'
import { fewestColourRunSequences } from './fewest-colours'
import { mergeColourRuns } from './merge-runs'
import { Placing } from './placing'
import { refineColorRuns } from './refine-runs'
import { seamsKept } from './seams-kept'
import { isCheaper, type SewObjects } from './sew-objects'

/** Without the search for the fewest colours, thread is changed when nothing in it can be sewn on. */
export function fewestTrimsOrder(objects: SewObjects, fewestColours: boolean): readonly number[] {
  if (!fewestColours) return seamsKept(objects, refinedGreedy(objects))
  const refined = fewerColourChangesOrder(objects, greedyOrder(objects)) ?? refinedGreedy(objects)
  return seamsKept(objects, coloursGathered(objects, refined))
}

/** Both orders that are compared begin with these. */
const greedyOrder = remembered((objects: SewObjects) => notOftener(objects, asColoursCome(objects)))
const refinedGreedy = remembered((objects: SewObjects) => refineColorRuns(objects, greedyOrder(objects)))

/** An order with objects of one colour brought together, and all others left as they follow one another. */
export function coloursGathered(objects: SewObjects, start: readonly number[]): readonly number[] {
  const keys = objects.shapes.map(({ color }) => colourKey(color))
  return mergeColourRuns(
    start,
    (object) => keys[object],
    (order) => objects.keepsCovers(order) && lettersStayTogether(objects.shapesOf(order)),
    (a, b) => isCheaper(objects.trimCost(a), objects.trimCost(b)),
    (others, block) => objects.roomFor(others, block),
  )
}

/** The objects may have come in an order that changes the thread less often already. */
function notOftener(objects: SewObjects, order: readonly number[]): readonly number[] {
  const asTheyCame = objects.shapes.map((_, object) => object)
  const isBetter =
    colourChangeCount(objects.shapes) < colourChangeCount(objects.shapesOf(order)) &&
    lettersStayTogether(objects.shapes)
  return isBetter ? asTheyCame : order
}

/** Goes on in one colour for as long as it can, and then in that of the nearest object. */
function asColoursCome(objects: SewObjects): number[] {
  const { shapes } = objects
  const placing = new Placing(
    objects,
    shapes.map(({ color }) => color),
  )
  let colour: string | undefined
  while (!placing.isDone) {
    let next = placing.nextLetter()
    if (next === undefined) {
      next = (colour === undefined ? undefined : placing.nearest(colour)) ?? placing.nearest()!
      colour = shapes[next].color
    }
    placing.place(next)
  }
  return placing.order
}

/** The best order in which the thread is changed less often than in the given one; null when there is none. */
function fewerColourChangesOrder(objects: SewObjects, greedy: readonly number[]): number[] | null {
  const changes = (order: readonly number[]) => colourChangeCount(objects.shapesOf(order))
  const most = changes(greedy)
  const keys = objects.shapes.map(({ color }) => colourKey(color))
  let best: number[] | null = null
  for (const sequence of fewestColourRunSequences(keys, objects.covers, most + 1) ?? []) {
    const forced = forcedColourGreedy(objects, keys, sequence)
    const order = forced && refineColorRuns(objects, forced)
    if (!order || changes(order) >= most) continue
    if (!best || isCheaper(objects.trimCost(order), objects.trimCost(best))) best = order
  }
  return best
}

/** Follows a sequence of colours; null when one of them can't be sewn at its turn. */
function forcedColourGreedy(
  objects: SewObjects,
  keys: readonly string[],
  sequence: readonly string[],
): number[] | null {
  const placing = new Placing(objects, keys)
  const inRun = (object: number) => keys[object] === sequence[run]
  let run = 0
  while (!placing.isDone) {
    const next =
      placing.nextLetter(inRun) ?? placing.nearest(sequence[run]) ?? placing.nearest(sequence[++run] ?? '')
    if (next === undefined) return null
    placing.place(next)
  }
  return placing.order
}
