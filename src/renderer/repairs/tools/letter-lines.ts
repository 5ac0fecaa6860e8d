// The letters of a word or a text, line by line, whether they were set from a font or drawn by hand.
import type { Shape } from '../../../shared/document/shape'
import { type Box, boxHeight, boxUnion, pointsBox } from '../../../shared/geometry/box'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { median } from '../../../shared/median'
import { sewnOutline } from '../../../shared/outlines/shape-outline'

export interface Letter {
  /** The shapes that make it. */
  readonly ids: readonly string[]
  readonly bottomMm: number
  readonly heightMm: number
  readonly centreXMm: number
}

interface Part {
  readonly ids: readonly string[]
  readonly box: Box
}

const joined = (parts: readonly Part[]): Part => ({
  ids: parts.flatMap(({ ids }) => ids),
  box: boxUnion(parts.map(({ box }) => box))!,
})

const letterOf = ({ ids, box }: Part): Letter => ({
  ids,
  bottomMm: box.maxY / UNITS_PER_MM,
  heightMm: boxHeight(box) / UNITS_PER_MM,
  centreXMm: (box.minX + box.maxX) / 2 / UNITS_PER_MM,
})

export function letterLines(shapes: readonly Shape[]): Letter[][] {
  const parts = shapes.flatMap((shape) => {
    const box = pointsBox(sewnOutline(shape))
    return box ? { shape, ids: [shape.id], box } : []
  })
  if (!parts.length) return []
  const isSet = parts.every(({ shape }) => shape.glyphIndex !== undefined)
  const glyphs = [...new Set(parts.map(({ shape }) => shape.glyphIndex))]
  const rows = isSet
    ? rowsOf(glyphs.map((glyph) => joined(parts.filter(({ shape }) => shape.glyphIndex === glyph))))
    : drawnRows(parts)
  return rows.map((row) => row.map(letterOf))
}

/** A new line begins where a foot lies more than half a letter below the one before. */
function rowsOf(parts: readonly Part[], gap = median(parts.map(({ box }) => boxHeight(box))) / 2): Part[][] {
  const rows: Part[][] = []
  for (const part of parts.toSorted((a, b) => a.box.maxY - b.box.maxY)) {
    const last = rows.at(-1)
    if (last && part.box.maxY <= last.at(-1)!.box.maxY + gap) last.push(part)
    else rows.push([part])
  }
  return rows
}

const overlapX = (a: Box, b: Box) => a.minX <= b.maxX && b.minX <= a.maxX
const gapY = (a: Box, b: Box) => Math.max(0, b.minY - a.maxY, a.minY - b.maxY)

/** Shapes over one another are one letter; small ones are dots and accents of the nearest letter. */
function drawnRows(parts: readonly Part[]): Part[][] {
  const half = median(parts.map(({ box }) => boxHeight(box))) / 2
  const isBody = ({ box }: Part) => boxHeight(box) >= half
  const rows = rowsOf(parts.filter(isBody), half).map((row) => {
    const letters: Part[] = []
    for (const part of row.toSorted((a, b) => a.box.minX - b.box.minX)) {
      const last = letters.at(-1)
      if (last && part.box.minX <= last.box.maxX) letters[letters.length - 1] = joined([last, part])
      else letters.push(part)
    }
    return letters
  })
  for (const mark of parts) {
    if (isBody(mark)) continue
    const over = rows
      .flatMap((row) => row.map((letter, i) => ({ row, i, letter })))
      .filter(({ letter }) => overlapX(letter.box, mark.box))
      .sort((a, b) => gapY(a.letter.box, mark.box) - gapY(b.letter.box, mark.box))
    if (over.length) over[0].row[over[0].i] = joined([over[0].letter, mark])
  }
  return rows
}

const FEWEST_FOR_CURVE = 4
const FLAT_MM = 0.15
/** A parabola that leaves less of the scatter than this explains it. */
const CURVED = 0.35

const rootMeanSquare = (values: readonly number[]) =>
  Math.sqrt(values.reduce((sum, value) => sum + value * value, 0) / values.length)

/** Whether the feet were laid along an arch or a slope, found by the parabola that fits them best. */
export function followsCurve(letters: readonly Letter[]): boolean {
  if (letters.length < FEWEST_FOR_CURVE) return false
  const y = letters.map(({ bottomMm }) => bottomMm)
  const middle = median(letters.map(({ centreXMm }) => centreXMm))
  const u = letters.map(({ centreXMm }) => centreXMm - middle)
  const flat = median(y)
  const scatter = rootMeanSquare(y.map((value) => value - flat))
  if (scatter <= FLAT_MM) return false

  const sum = (power: number, values = u.map(() => 1)) =>
    u.reduce((total, value, i) => total + value ** power * values[i], 0)
  const [s0, s1, s2, s3, s4] = [0, 1, 2, 3, 4].map((power) => sum(power))
  const [t0, t1, t2] = [0, 1, 2].map((power) => sum(power, y))
  const determinant = (a: number[], b: number[], c: number[]) =>
    a[0] * (b[1] * c[2] - b[2] * c[1]) -
    a[1] * (b[0] * c[2] - b[2] * c[0]) +
    a[2] * (b[0] * c[1] - b[1] * c[0])
  const whole = determinant([s0, s1, s2], [s1, s2, s3], [s2, s3, s4])
  if (Math.abs(whole) < 1e-12) return false
  const c = determinant([t0, s1, s2], [t1, s2, s3], [t2, s3, s4]) / whole
  const b = determinant([s0, t0, s2], [s1, t1, s3], [s2, t2, s4]) / whole
  const a = determinant([s0, s1, t0], [s1, s2, t1], [s2, s3, t2]) / whole
  return rootMeanSquare(y.map((value, i) => value - (c + b * u[i] + a * u[i] ** 2))) < CURVED * scatter
}
