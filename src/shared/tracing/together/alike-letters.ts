// Satin makes small letters so thick that they run together, and a word with some of its letters in lines of thread and the others in
// satin looks written in two fonts. So all letters of a word with fine strokes are lines.
import { radians } from '../../geometry/angle'
import { ringArea, ringCentroid, ringLength } from '../../geometry/ring'
import { ringLongAxis } from '../../geometry/ring-axis'
import { areFilledLikeLetters, wordsAmong } from '../drawings/tiny-words'
import { bandWidth } from '../regions/band-width'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'

// Lengths are document units.
const LARGEST_LETTER = 70
/** Broader strokes leave satin room between them. */
const FINE = 8

export function smallLettersInLines(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const pieces = regions.flatMap((region) => {
    const { outline, holes = [], role } = region.whole.sewn
    return role === 'outline' ? [] : [{ region, hex: region.whole.entry.color, rings: [outline, ...holes] }]
  })
  const lines = new Map<PlannedRegion, PlannedRegion>()
  for (const word of wordsAmong(pieces, LARGEST_LETTER)) {
    const letters = word.map(({ piece }) => piece)
    if (!areFilledLikeLetters(letters)) continue
    const widths = letters.map(({ rings }) => strokeWidth(rings)).sort((a, b) => a - b)
    const width = widths[widths.length >> 1]
    if (width < FINE) for (const { region } of letters) lines.set(region, inLines(region, width))
  }
  return lines.size ? regions.map((region) => lines.get(region) ?? region) : regions
}

function strokeWidth([outline, ...holes]: Parameters<typeof ringArea>[0][]): number {
  const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(outline))
  return bandWidth(
    area,
    holes.reduce((sum, hole) => sum + ringLength(hole), ringLength(outline)),
  )
}

const inLines = ({ objects, whole }: PlannedRegion, drawnWidth: number): PlannedRegion => ({
  objects: objects.map((object) => {
    if (object.sewn.role === 'column')
      return { ...object, sewn: { ...object.sewn, isFine: true, drawnWidth } }
    return barAlong(object, drawnWidth) ?? object
  }),
  whole,
})

/** A bar is so many times as long as it is wide. */
const BAR = 2.2

/** The stem of an i, which is no column, as the line in its middle. */
function barAlong({ entry, sewn }: PlannedObject, width: number): PlannedObject | null {
  const { outline, holes = [] } = sewn
  const axis = holes.length ? null : ringLongAxis(outline)
  if (axis === null || strokeWidth([outline]) > FINE) return null
  const along = { x: Math.cos(radians(axis)), y: Math.sin(radians(axis)) }
  const middle = ringCentroid(outline)
  const places = outline.map(({ x, y }) => (x - middle.x) * along.x + (y - middle.y) * along.y)
  const [from, to] = [Math.min(...places) + width / 2, Math.max(...places) - width / 2]
  if (to - from < (BAR - 1) * width) return null
  const points = [from, to].map((at) => ({ x: middle.x + at * along.x, y: middle.y + at * along.y }))
  return {
    entry: { type: 'runningPattern', color: entry.color, points, closed: true },
    sewn: { role: 'outline', outline: points, isThreefold: true },
  }
}
