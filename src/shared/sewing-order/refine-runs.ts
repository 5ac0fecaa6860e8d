// The order of the objects inside each colour run: as few trims as possible, then as little travel.
import type { Point } from '../geometry/point'
import { runsOf } from '../runs'
import { lettersStayTogether } from './colour-runs'
import { exactRun } from './exact-run'
import { longRun } from './long-run'
import { RunGaps } from './run-gaps'
import type { ObjectEnds, SewObjects } from './sew-objects'
import type { TravelTest } from './travels'

/** Longer runs have too many orders to try each. */
const EXACT_RUN_MAX = 9

/** The order with each colour run rearranged where words and covers allow it. */
export function refineColorRuns(objects: SewObjects, order: readonly number[]): number[] {
  const testOf = objects.travels.testsIn(order)
  let pen: Point = { x: 0, y: 0 }
  return objects.colourRuns(order).flatMap((run) => {
    const rearranged = orderColorGroup(objects, run, pen, testOf(run))
    const isLegal = lettersStayTogether(objects.shapesOf(rearranged)) && objects.keepsCovers(rearranged)
    const chosen = isLegal ? rearranged : run
    pen = objects.ends[chosen[chosen.length - 1]].exit
    return chosen
  })
}

/** One thread runs through the letters of a word: they stay together as they are. */
function orderColorGroup(
  { ends, shapes, travels }: SewObjects,
  run: readonly number[],
  pen: Point,
  test: TravelTest | null,
): readonly number[] {
  const units = runsOf(run, (a, b) => {
    const word = shapes[a].textGroupId
    return !!word && word === shapes[b].textGroupId
  })
  if (units.length < 2) return run
  const gaps = new RunGaps(
    units.map((unit) => unitEnds(unit, ends)),
    pen,
    test,
    travels.longest,
  )
  const places = run.length <= EXACT_RUN_MAX ? exactRun(gaps) : longRun(gaps)
  return places.flatMap((place) => units[place])
}

function unitEnds([first, ...others]: readonly number[], ends: readonly ObjectEnds[]): ObjectEnds {
  const last = others.at(-1)
  return last === undefined
    ? ends[first]
    : { entry: ends[first].entry, exit: ends[last].exit, reversible: false }
}
