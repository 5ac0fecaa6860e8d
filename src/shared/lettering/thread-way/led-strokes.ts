// Letters that stand in a design, typed or drawn: one thread is led through their strokes, in the order in which the letters are given.
import { encodeSatinColumn } from '../../document/satin-column'
import type { Shape } from '../../document/shape'
import { pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import type { PlacedGlyph } from '../placed-text'
import type { PlanPoint, TextColumn } from '../text-plan'
import { leadThread } from './lead-thread'

export interface StandingLetter {
  readonly strokes: readonly Shape[]
  /** Its number in the wording: between words, and between lines, the thread is cut. */
  readonly glyph: number
  readonly line?: number
  readonly char?: string
}

/** A column that still knows its object. */
interface OwnColumn extends TextColumn {
  readonly shape: Shape
}

/** Whether thread can be led through it anew: nobody has chosen where it begins or ends. */
export const isLedStroke = (shape: Shape): boolean =>
  shape.type === 'satinColumn' &&
  shape.railsPaired === true &&
  2 * shape.railSplit! === shape.points.length &&
  !shape.borderAttributes?.enabled &&
  !shape.branch &&
  !shape.cornersAt &&
  (shape.autoEnds === true || (shape.entryPointIndex === undefined && shape.exitPointIndex === undefined))

export function ledStrokes(letters: readonly StandingLetter[]): Shape[] {
  const lines: PlacedGlyph[][] = []
  letters.forEach((letter, i) => {
    const before = letters[i - 1]
    if (!i || before.line !== letter.line || Math.abs(before.glyph - letter.glyph) !== 1) lines.push([])
    lines[lines.length - 1].push(placedGlyph(letter))
  })
  return leadThread(lines, letters[0].strokes[0].sewAttributes.underSew).flatMap(({ glyph, place }) =>
    (glyph.columns as OwnColumn[]).map(({ shape, railA, railB, butt, entry, exit, cutBefore }): Shape => {
      const placed = (rail: readonly PlanPoint[]) => rail.map((point) => onDesign(place(point)))
      const node = (end: TextColumn['entry']) => end && (end[1] ? 2 * railA.length - 1 - end[0] : end[0])
      return {
        ...shape,
        ...encodeSatinColumn(placed(railA), placed(railB)),
        buttEnds: butt,
        entryPointIndex: node(entry),
        exitPointIndex: node(exit),
        autoEnds: entry || exit ? true : undefined,
        stitchLeadKind: cutBefore && 'trim',
      }
    }),
  )
}

/** It stands on a baseline of its own. */
function placedGlyph({ strokes, char = 'x' }: StandingLetter): PlacedGlyph {
  const foot = pointsBox(strokes.flatMap(({ points }) => points))!.maxY / UNITS_PER_MM
  const drawn = ({ x, y }: Point): PlanPoint => [x / UNITS_PER_MM, y / UNITS_PER_MM - foot]
  const columns = strokes.map(
    (shape): OwnColumn => ({
      shape,
      railA: shape.points.slice(0, shape.railSplit).map(drawn),
      railB: shape.points.slice(shape.railSplit).reverse().map(drawn),
      ...(shape.buttEnds && { butt: [...shape.buttEnds] }),
    }),
  )
  return { glyph: { char, advance_mm: 0, contours: [], columns }, place: ([x, y]) => [x, y + foot] }
}

const onDesign = ([x, y]: PlanPoint): Point => ({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM })
