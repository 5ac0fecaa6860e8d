// Satin makes small letters so thick that they run together, and a word with some of its letters in lines of thread and the others in
// satin looks written in two fonts. So all letters of a word with fine strokes are lines.
import { radians } from '../../geometry/angle'
import { type Point, pointDistance } from '../../geometry/point'
import { polylineNearest } from '../../geometry/polyline'
import { polylineSimplified } from '../../geometry/polyline-simplified'
import { ringArea, ringCentroid, ringLength } from '../../geometry/ring'
import { ringLongAxis } from '../../geometry/ring-axis'
import { areFilledLikeLetters, wordsAmong } from '../drawings/tiny-words'
import { bandWidth } from '../regions/band-width'
import { middleOf } from '../regions/fine-strokes'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { hasNoRows } from '../regions/suggested-sewing'

// Lengths are document units.
const LARGEST_LETTER = 70
/** The capital of a word is so much larger than most of its letters, at most. */
const CAPITAL = 1.8
const LINE_WITHIN = 0.15
/** Broader strokes leave satin room between them. */
const FINE = 8

export function smallLettersInLines(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const pieces = regions.flatMap((region) => {
    const { outline, holes = [], role } = region.whole.sewn
    return role === 'outline' ? [] : [{ region, hex: region.whole.entry.color, rings: [outline, ...holes] }]
  })
  const lines = new Map<PlannedRegion, PlannedRegion>()
  for (const word of wordsAmong(pieces, CAPITAL * LARGEST_LETTER)) {
    const sizes = word.map(({ size }) => size).sort((a, b) => a - b)
    if (sizes[sizes.length >> 1] > LARGEST_LETTER) continue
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

/** A letter as one line, which the thread reaches by a cut: on the way from letter to letter it would join them. */
function inLines(region: PlannedRegion, width: number): PlannedRegion {
  const { objects, whole } = region
  if (objects.some(({ sewn }) => sewn.sewType)) return region
  const strokes = objects.map((object) => strokeOf(object, width, objects.length > 1 ? HOOK : BAR))
  const points = strokesInOne(strokes.flatMap((stroke) => (stroke ? [stroke] : [])))
  if (!points) return region
  const line: PlannedObject = {
    entry: {
      type: 'runningPattern',
      color: whole.entry.color,
      points,
      closed: true,
      stitchLeadKind: 'trim',
    },
    sewn: { role: 'outline', outline: points, isLetter: true },
  }
  return { objects: [line, ...objects.filter((_, i) => !strokes[i])], whole }
}

function strokeOf(object: PlannedObject, width: number, least: number): readonly Point[] | null {
  const { railA, railB } = object.entry
  return railA && railB
    ? polylineSimplified(middleOf({ railA, railB }), LINE_WITHIN)
    : barAlong(object, width, least)
}

/** The strokes of a letter one after another. The way to the next goes back over what is sewn, where it isn't seen. */
function strokesInOne(strokes: readonly (readonly Point[])[]): readonly Point[] | null {
  const [first, ...others] = strokes
  if (!first) return null
  const line = [...first]
  const left = new Set(others)
  while (left.size) {
    const ways = [...left].flatMap((stroke) =>
      [stroke, stroke.toReversed()].map((way) => ({ stroke, way, at: polylineNearest(line, way[0])! })),
    )
    const next = ways.reduce((best, way) => (way.at.distance < best.at.distance ? way : best))
    const back = line.slice(next.at.index + 1).toReversed()
    if (next.at.index < line.length - 1) line.push(...back.slice(1), next.at.point)
    line.push(...next.way)
    left.delete(next.stroke)
  }
  return line.filter((point, i) => i === 0 || pointDistance(point, line[i - 1]) > LINE_WITHIN)
}

/** A bar is so many times as long as it is wide, and what is left beside the strokes of a letter, such as the hook of an f. */
const BAR = 2.2
const HOOK = 1.3

/** The stem of an i, which is no column, as the line in its middle. */
function barAlong({ sewn }: PlannedObject, width: number, least: number): readonly Point[] | null {
  const { outline, holes = [] } = sewn
  const axis = holes.length ? null : ringLongAxis(outline)
  if (axis === null || strokeWidth([outline]) > FINE) return null
  const along = { x: Math.cos(radians(axis)), y: Math.sin(radians(axis)) }
  const middle = ringCentroid(outline)
  const places = outline.map(({ x, y }) => (x - middle.x) * along.x + (y - middle.y) * along.y)
  const beside = outline.map(({ x, y }) => (x - middle.x) * along.y - (y - middle.y) * along.x)
  const [from, to] = [Math.min(...places) + width / 2, Math.max(...places) - width / 2]
  const isBroad = to - from + width < least * (Math.max(...beside) - Math.min(...beside))
  // What would hold neither rows nor satin is better a line, whatever it is.
  if ((isBroad && !hasNoRows(outline)) || to - from < (least - 1) * width) return null
  return [from, to].map((at) => ({ x: middle.x + at * along.x, y: middle.y + at * along.y }))
}
