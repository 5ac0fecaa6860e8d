// Letters that were drawn, as in the logo of a company, are satin columns like any others. Here one thread is led through their strokes
// as through those of lettering: no thread runs across an open letter, so that an F reads as a P, or high up from letter to letter.
import type { Command } from '../document/commands'
import type { Shape } from '../document/shape'
import { type Box, boxExpanded, pointsBox } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import type { Point } from '../geometry/point'
import { polylineNearest, polylineResampled } from '../geometry/polyline'
import { ringContains } from '../geometry/ring'
import { UNITS_PER_MM } from '../geometry/units'
import type { PlacedGlyph } from '../lettering/placed-text'
import type { PlanPoint, TextColumn } from '../lettering/text-plan'
import { leadThread } from '../lettering/thread-way/lead-thread'
import { runsOf } from '../runs'
import { colourKey } from '../threads/colour'
import { type EndPins, endsAreFree } from './path-object'

/** Strokes of one letter are no farther apart, in document units. */
const TOUCHING = 3
/** At so many places of its edge is looked whether a stroke touches another. */
const LOOKS = 40
/** No letter has more strokes. A drawing of more keeps its order. */
const MOST_STROKES = 8

/** A column that still knows its object. */
interface DrawnColumn extends TextColumn {
  readonly shapeId: string
}

/** The commands that lead the thread anew; none where nothing is written. Everything else keeps its place. */
export function ledLetters(shapes: readonly Shape[]): Command[] {
  const isWritten = (shape: Shape | undefined) => shape !== undefined && isStroke(shape)
  const runs = runsOf(
    shapes,
    (a, b) => isWritten(a) && isWritten(b) && colourKey(a.color) === colourKey(b.color),
  )
  const rails: Command[] = []
  const cuts: Command[] = []
  const ends: Record<string, EndPins> = {}
  const order = runs.flatMap((run) => {
    const drawn = run.length > 1 && isWritten(run[0]) ? lettersOf(run) : []
    const letters = drawn.filter(({ length }) => length <= MOST_STROKES)
    if (!letters.some(({ length }) => length > 1)) return run.map(({ id }) => id)
    const led = leadThread([letters.map(glyphOf)], run[0].sewAttributes.underSew)
    const others = run.filter((stroke) => !letters.some((letter) => letter.includes(stroke)))
    const strokes = led.flatMap(({ glyph, place }) =>
      (glyph.columns as DrawnColumn[]).map(({ shapeId, railA, railB, entry, exit, cutBefore }) => {
        const placed = (rail: readonly PlanPoint[]) => rail.map((point) => onDesign(place(point)))
        rails.push({
          type: 'SetSatinColumnRails',
          payload: { shapeId, railA: placed(railA), railB: placed(railB) },
        })
        if (cutBefore) cuts.push({ type: 'SetStitchLead', payload: { shapeId, leadKind: 'trim' } })
        const node = (end: TextColumn['entry']) => end && (end[1] ? 2 * railA.length - 1 - end[0] : end[0])
        ends[shapeId] = { entryPointIndex: node(entry) ?? null, exitPointIndex: node(exit) ?? null }
        return shapeId
      }),
    )
    return [...others.map(({ id }) => id), ...strokes]
  })
  return rails.length ? [...rails, ...cuts, { type: 'ApplySewPath', payload: { order, ends } }] : []
}

const isStroke = (shape: Shape): boolean =>
  shape.type === 'satinColumn' &&
  shape.provenance === 'auto' &&
  shape.railsPaired === true &&
  shape.railSplit !== undefined &&
  2 * shape.railSplit === shape.points.length &&
  !shape.borderAttributes?.enabled &&
  !shape.branch &&
  shape.stitchLeadKind === undefined &&
  endsAreFree(shape)

/** The strokes that touch one another, in the order in which the letters are begun. */
function lettersOf(strokes: readonly Shape[]): Shape[][] {
  const boxes = strokes.map(({ points }) => pointsBox(points)!)
  const grid = BoxGrid.of(boxes)
  const letterOf = strokes.map((_, i) => i)
  strokes.forEach((stroke, i) => {
    for (const other of grid.meeting(boxExpanded(boxes[i], TOUCHING))) {
      if (letterOf[other] === letterOf[i] || !touch(stroke.points, strokes[other].points)) continue
      const [kept, joined] = [letterOf[i], letterOf[other]].sort((a, b) => a - b)
      letterOf.forEach((letter, k) => {
        if (letter === joined) letterOf[k] = kept
      })
    }
  })
  return [...new Set(letterOf)]
    .sort((a, b) => a - b)
    .map((letter) => strokes.filter((_, i) => letterOf[i] === letter))
}

const touch = (one: readonly Point[], other: readonly Point[]): boolean =>
  polylineResampled([...one, one[0]], LOOKS).some(
    (place) => ringContains(other, place) || polylineNearest(other, place, true)!.distance < TOUCHING,
  )

/** It stands on a baseline of its own. */
function glyphOf(letter: readonly Shape[]): PlacedGlyph {
  const { maxY } = pointsBox(letter.flatMap(({ points }) => points)) as Box
  const foot = maxY / UNITS_PER_MM
  const drawn = ({ x, y }: Point): PlanPoint => [x / UNITS_PER_MM, y / UNITS_PER_MM - foot]
  const columns = letter.map(
    ({ id, points, railSplit }): DrawnColumn => ({
      shapeId: id,
      railA: points.slice(0, railSplit).map(drawn),
      railB: points.slice(railSplit).reverse().map(drawn),
    }),
  )
  return {
    glyph: { char: 'x', advance_mm: 0, contours: [], columns },
    place: ([x, y]) => [x, y + foot],
  }
}

const onDesign = ([x, y]: PlanPoint): Point => ({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM })
