// What would tear the foam of an object or let it show.
import { columnRails } from '../document/satin-column'
import type { Shape } from '../document/shape'
import { turnAngle } from '../geometry/angle'
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { type Point, pointDistance } from '../geometry/point'
import { polylineNearest } from '../geometry/polyline'
import { pointsAlongAcross, rowCrossings } from '../geometry/row-crossings'
import { UNITS_PER_MM } from '../geometry/units'
import { withDecimals } from '../localisation'
import { type PuffEligibility, puffEligibility } from './eligibility'
import { puffText } from './puff-texts'

const PUFF_MIN_WIDTH_MM = 2.5
const PUFF_MAX_WIDTH_MM = 10
/** A rail that turns more, or an outline corner that is sharper, is too sharp. */
const PUFF_SHARP_TURN_DEG = 60
const PUFF_MIN_COUNTER_MM = 3
/** The thicknesses of foam that are offered. */
export const PUFF_FOAM_MM: readonly number[] = [2, 3, 4, 5, 6]

export type PuffCheckCode =
  Exclude<PuffEligibility, 'ok'> | 'narrow' | 'wide' | 'sharpTurn' | 'sharpPoint' | 'smallCounter' | 'noCaps'

export interface PuffCheck {
  shapeId: string
  code: PuffCheckCode
  level: 'block' | 'warn' | 'note'
  message: string
}

const ROUNDING = 1e-9

export function puffChecks(shape: Shape): PuffCheck[] {
  const eligibility = puffEligibility(shape)
  if (eligibility !== 'ok') {
    return [{ shapeId: shape.id, code: eligibility, level: 'block', message: puffText(eligibility) }]
  }
  const rails = shape.type === 'satinColumn' ? columnRails(shape) : null
  const usable = rails && rails.railA.length >= 2 && rails.railB.length >= 2
  return usable ? columnChecks(shape.id, [rails.railA, rails.railB]) : regionChecks(shape)
}

function columnChecks(shapeId: string, rails: Rails): PuffCheck[] {
  const checks: PuffCheck[] = []
  const warn = (code: PuffCheckCode, message: string) =>
    checks.push({ shapeId, code, level: 'warn', message })

  const widths = columnWidthsMm(rails)
  const narrowest = Math.min(...widths)
  const widest = Math.max(...widths)
  if (narrowest < PUFF_MIN_WIDTH_MM - ROUNDING) {
    warn('narrow', puffText('narrow', { lo: withDecimals(narrowest, 1), min: PUFF_MIN_WIDTH_MM }))
  }
  if (widest > PUFF_MAX_WIDTH_MM + ROUNDING) {
    warn('wide', puffText('wideColumn', { hi: withDecimals(widest, 1), max: PUFF_MAX_WIDTH_MM }))
  }

  const [railA] = rails
  const ring = pointDistance(railA[0], railA[railA.length - 1]) < 1e-6
  const turns = rails.flatMap((rail) => turnsDeg(rail, ring)).map(({ deg }) => deg)
  const sharpest = Math.max(0, ...turns)
  if (sharpest > PUFF_SHARP_TURN_DEG) {
    warn('sharpTurn', puffText('sharpTurn', { worst: Math.round(sharpest) }))
  }
  return checks
}

function regionChecks(shape: Shape): PuffCheck[] {
  const { id: shapeId, points, holes = [], cornerNodes = [] } = shape
  const checks: PuffCheck[] = []
  const warn = (code: PuffCheckCode, message: string) =>
    checks.push({ shapeId, code, level: 'warn', message })

  const { direction } = shape.sewAttributes
  const stitch = direction === null ? 0 : longestChordMm(points, direction)
  if (stitch > PUFF_MAX_WIDTH_MM + ROUNDING) {
    warn('wide', puffText('wideRegion', { longest: withDecimals(stitch, 1), max: PUFF_MAX_WIDTH_MM }))
  }

  const isCorner = (index: number) => shape.type === 'straightBlock' || cornerNodes.includes(index)
  const sharp = turnsDeg(points, true).filter(
    ({ index, deg }) => isCorner(index) && deg > 180 - PUFF_SHARP_TURN_DEG + ROUNDING,
  ).length
  if (sharp > 0) {
    warn('sharpPoint', puffText('sharpPoint', { count: sharp, deg: PUFF_SHARP_TURN_DEG }))
  }

  const small = holes.filter((hole) => {
    const box = hole.length >= 3 ? pointsBox(hole) : null
    return box && Math.min(boxWidth(box), boxHeight(box)) / UNITS_PER_MM < PUFF_MIN_COUNTER_MM
  }).length
  if (small > 0) {
    warn('smallCounter', puffText('smallCounter', { count: small, min: PUFF_MIN_COUNTER_MM }))
  }

  return [...checks, { shapeId, code: 'noCaps', level: 'note', message: puffText('noCaps') }]
}

type Rails = [railA: readonly Point[], railB: readonly Point[]]

/** How far the rails lie apart at every inner point of either. */
function columnWidthsMm([railA, railB]: Rails): number[] {
  const across = (rail: readonly Point[], other: readonly Point[]) =>
    (rail.length > 2 ? rail.slice(1, -1) : rail).map(
      (point) => polylineNearest(other, point)!.distance / UNITS_PER_MM,
    )
  return [...across(railA, railB), ...across(railB, railA)]
}

/** By how many degrees the way turns at each point that has a neighbour on either side. */
function turnsDeg(line: readonly Point[], closed: boolean): { index: number; deg: number }[] {
  const count = line.length
  const turns: { index: number; deg: number }[] = []
  for (let index = closed ? 0 : 1; index < (closed ? count : count - 1); index++) {
    const before = line[(index + count - 1) % count]
    const after = line[(index + 1) % count]
    if (pointDistance(before, line[index]) < 1e-9 || pointDistance(line[index], after) < 1e-9) continue
    turns.push({ index, deg: Math.abs(turnAngle(before, line[index], after)) })
  }
  return turns
}

const CHORD_ROWS = 64

/** The longest stitch that a satin along this direction lays across the outline. */
function longestChordMm(ring: readonly Point[], angleDeg: number): number {
  if (ring.length < 3) return 0
  const outline = pointsAlongAcross(ring, angleDeg)
  const low = outline.across.reduce((least, value) => Math.min(least, value), Infinity)
  const high = outline.across.reduce((most, value) => Math.max(most, value), -Infinity)
  const step = (high - low) / CHORD_ROWS
  if (!(step > 0)) return 0
  let longest = 0
  for (const row of rowCrossings([outline], { first: low + step, step, count: CHORD_ROWS - 1 })) {
    for (let i = 1; i < row.length; i += 2) longest = Math.max(longest, row[i] - row[i - 1])
  }
  return longest
}
