/*
 * Drops the positions of a multi-position frame that a design can do without. Hoopings become
 * intervals along the frame's axis, and ever larger choices of them are tried until one covers the
 * design's extent. The winners are numbered anew and get new joins. Other kinds of layout, an
 * empty design and a layout that can spare nothing are returned as the same object.
 */
import type { Hooping, MultiHoopLayout } from '../document/multi-hoop-layout'
import { type FlatPoints, flatPointsBox } from '../geometry/flat-points'
import { rectSpan, TIE_REACH_UNITS, usableRect } from './layout'

interface Place {
  readonly hooping: Hooping
  /** The frame's number for it. */
  readonly position: number
  readonly start: number
  readonly end: number
}

/** The layout without the positions that the design can do without. Of equally few, those that overlap most stay. */
export function fewestPositions(
  layout: MultiHoopLayout,
  points: FlatPoints,
  keep: readonly number[] = [],
): MultiHoopLayout {
  const box = flatPointsBox([points])
  if (layout.kind !== 'multiPosition' || !layout.positions || layout.hoopings.length < 2 || !box)
    return layout

  const isVertical = layout.positions.axis === 'vertical'
  const [from, to] = isVertical ? [box.minY, box.maxY] : [box.minX, box.maxX]
  // The order by start carries through the choices; the coverage test, the overlaps and the new
  // numbers all rely on it.
  const places = layout.hoopings
    .map((hooping, index): Place => {
      const [start, end] = rectSpan(usableRect(layout, hooping), isVertical ? 'y' : 'x')
      return { hooping, position: hooping.position ?? index, start, end }
    })
    .sort((a, b) => a.start - b.start)

  let chosen: Place[] | undefined
  // Sizes rise, so the first that covers is the smallest. The full set isn't tried: without a
  // smaller cover the layout stays as it is.
  for (let size = 1; size < places.length && !chosen; size++) {
    let widest = -Infinity
    for (const choice of choices(places, size)) {
      // A kept position that the layout lacks rules out every choice, so nothing is dropped.
      const holdsKept = keep.every((position) => choice.some((place) => place.position === position))
      if (!holdsKept || !covers(choice, from - TIE_REACH_UNITS, to + TIE_REACH_UNITS)) continue
      const overlap = leastOverlap(choice)
      if (chosen && overlap <= widest) continue
      chosen = choice
      widest = overlap
    }
  }
  if (!chosen) return layout

  // Usable spans 0–1000 and 800–1800 meet at 900.
  const joins = chosen.slice(1).map((place, index) => (chosen[index].end + place.start) / 2)
  const hoopings = chosen.map(({ hooping }, index) => ({
    ...hooping,
    [isVertical ? 'row' : 'col']: index,
  }))
  return isVertical
    ? { ...layout, hoopings, rows: chosen.length, joinX: [], joinY: joins }
    : { ...layout, hoopings, cols: chosen.length, joinX: joins, joinY: [] }
}

/** Every choice of so many places, in their order. */
function choices(places: readonly Place[], size: number): Place[][] {
  if (!size) return [[]]
  return places.flatMap((place, index) =>
    choices(places.slice(index + 1), size - 1).map((rest) => [place, ...rest]),
  )
}

function covers(choice: readonly Place[], from: number, to: number): boolean {
  let reached = from
  for (const { start, end } of choice) {
    if (start > reached) return false
    reached = Math.max(reached, end)
  }
  return reached >= to
}

const leastOverlap = (choice: readonly Place[]): number =>
  Math.min(...choice.slice(1).map(({ start }, index) => choice[index].end - start))
