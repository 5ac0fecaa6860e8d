// The thread of a photo stitch goes from place to place beneath the colours that are sewn after it, as does the lattice that
// holds the cloth. What only a deleted colour hid would lie across the bare cloth: it is cut out.
import type { DesignDocument } from '../../shared/document/design-document'
import { photoMarksAgain } from '../../shared/document/photo-marks'
import { isOfPhoto, type PhotoStitchRecord } from '../../shared/document/placed-records'
import type { Shape } from '../../shared/document/shape'
import { type Box, boxCentre, boxHeight, boxWidth, pointsBox } from '../../shared/geometry/box'
import { type Point, pointBetween, pointDistance } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { vectorBetween, vectorRight, vectorScaled, vectorSum, vectorUnit } from '../../shared/geometry/vector'
import { PHOTO_STITCH_DEFAULTS } from '../../shared/photo-stitch/settings'
import { medianStepMm } from '../../shared/stitches/median-step'

/** The edited design without the ways that the edit laid bare. */
export function withoutBaredWays(before: DesignDocument, after: DesignDocument): DesignDocument {
  if (!after.photoStitches?.length || after.shapes.length >= before.shapes.length) return after
  const left = new Map(after.shapes.map((shape) => [shape.id, shape]))
  const cut = new Map<Shape, Shape>()
  const photoStitches = after.photoStitches.map((record) => {
    const photo = before.shapes.filter((shape) => shape.manualStitches && isOfPhoto(shape, record))
    const now = photo.map(({ id }) => left.get(id))
    const isMoved = now.some((shape, i) => shape && shape.points !== photo[i].points)
    if (isMoved || now.every(Boolean) || !now.some(Boolean) || !isTogether(photo, record)) return record
    const offsets = { ...record.offsets }
    const marks = { ...record.marks }
    for (const [shape, made] of cutShapes(photo, now, record)) {
      cut.set(shape, made)
      const offset = offsets[shape.id]
      if (offset) offsets[shape.id] = vectorSum(offset, vectorBetween(middle(made), middle(shape)))
      if (marks[shape.id]) marks[shape.id] = photoMarksAgain(shape.points, marks[shape.id], made.points)
    }
    return { ...record, offsets, ...(record.marks && { marks }) }
  })
  if (!cut.size) return after
  return { ...after, photoStitches, shapes: after.shapes.map((shape) => cut.get(shape) ?? shape) }
}

const middle = ({ points }: Shape): Point => boxCentre(pointsBox(points)!)

/** Objects out of their group may have been moved one by one: another colour then hid what is to be seen. */
function isTogether(
  photo: readonly Shape[],
  { groupId, offsets = {}, settings }: PhotoStitchRecord,
): boolean {
  if (photo.every((shape) => shape.groupId === groupId)) return true
  const scale = scaleOf(photo[0])
  const centres = photo.map((shape) => {
    const offset = offsets[shape.id]
    return offset && vectorSum(middle(shape), vectorScaled(offset, scale))
  })
  const [first] = centres
  const nearest = scale * rowOf(settings)
  return centres.every((centre) => centre && first && pointDistance(centre, first) <= nearest)
}

const rowOf = ({ rowMm }: PhotoStitchRecord['settings']): number =>
  (typeof rowMm === 'number' ? rowMm : PHOTO_STITCH_DEFAULTS.rowMm) * UNITS_PER_MM

/** The objects that are left and had something to hide, each with what it becomes. `now` has none for what was deleted. */
function cutShapes(
  photo: readonly Shape[],
  now: readonly (Shape | undefined)[],
  { settings }: PhotoStitchRecord,
): Map<Shape, Shape> {
  const made = new Map<Shape, Shape>()
  const row = rowOf(settings) * scaleOf(now.find(Boolean)!)
  const box = pointsBox(photo.flatMap(({ points }) => points))!
  // Something else was made of the photo.
  if (!(boxWidth(box) * boxHeight(box) < MOST_ROWS ** 2 * row ** 2)) return made
  const cloth = new Cloth(box, row)
  for (let place = photo.length - 1; place >= 0; place--) {
    const shape = now[place]
    const shown = shape && withoutWays(shape, cloth, row)
    if (shape && shown && shown !== shape) made.set(shape, shown)
    cloth.lay(shown ?? photo[place], shown ? COVERED : BARED)
  }
  return made
}

/** Along each side of the largest photo. */
const MOST_ROWS = 2000

/** How much larger a photo is than it was placed. */
const scaleOf = ({ points, importedStitchLenMm: placed }: Shape): number =>
  (placed && (medianStepMm(points) ?? placed) / placed) || 1

/** So much thread is rather shown than cut, as where the needle goes on to a row near by. */
const WORTH_CUT_ROWS = 6
/** A piece between two cuts is worth them when so much of it is seen, or when it is a large part of the lattice. */
const SEEN_ROWS = 2.5
const LONG_ROWS = 250

/** Needle points between two cuts. */
type Piece = readonly Point[]

function withoutWays(shape: Shape, cloth: Cloth, row: number): Shape {
  const { points, stitchBreaks = [], importedStitchLenMm } = shape
  const ends = [0, ...stitchBreaks.map(({ index }) => index), points.length]
  const whole = ends.slice(1).map((end, i) => points.slice(ends[i], end))
  const cut = whole.map((piece) => shownPieces(piece, cloth, row))
  if (cut.every((pieces, i) => pieces[0] === whole[i])) return shape
  const made = sewnTogether(cut.flat().filter((piece) => isWorthCuts(piece, cloth, row)))
  if (!made.points.length) return shape
  const median = medianStepMm(made.points)
  return {
    ...shape,
    ...made,
    importedStitchLenMm: importedStitchLenMm && median ? median / scaleOf(shape) : importedStitchLenMm,
  }
}

/** What is left of a piece without the ways that nothing hides any more. */
function shownPieces(piece: Piece, cloth: Cloth, row: number): Piece[] {
  const shown: Piece[] = []
  let start = 0
  let way = { from: 0, bared: 0 }
  for (let at = 1; at <= piece.length; at++) {
    const [bared, seen] =
      at < piece.length ? [BARED, BARE].map((by) => cloth.length(piece[at - 1], piece[at], by)) : [0, 0]
    // The ends of rows reach a little beneath their neighbours, and so do both ends of a thin stroke.
    if (bared > seen && seen < row) {
      way.bared += bared
      continue
    }
    if (way.bared >= WORTH_CUT_ROWS * row) {
      shown.push(piece.slice(start, way.from + 1))
      start = at - 1
    }
    way = { from: at, bared: 0 }
  }
  return start ? [...shown, piece.slice(start)].filter(({ length }) => length > 1) : [piece]
}

function isWorthCuts(piece: Piece, cloth: Cloth, row: number): boolean {
  let [length, seen] = [0, 0]
  for (let i = 1; i < piece.length; i++) {
    length += pointDistance(piece[i - 1], piece[i])
    seen += cloth.length(piece[i - 1], piece[i], BARE)
  }
  return seen >= SEEN_ROWS * row || length >= LONG_ROWS * row
}

function sewnTogether(pieces: readonly Piece[]): Pick<Shape, 'points' | 'stitchBreaks'> {
  const points: Point[] = []
  const stitchBreaks: { index: number; kind: 'trim' }[] = []
  for (const piece of pieces) {
    if (points.length) stitchBreaks.push({ index: points.length, kind: 'trim' })
    points.push(...tie(piece), ...piece, ...tie(piece.toReversed()).reverse())
  }
  return { points, stitchBreaks: stitchBreaks.length ? stitchBreaks : undefined }
}

const TIE = 8

/** The thread is held by going a little along its first stitch and back; most pieces already do. */
function tie([end, next, third]: Piece): Point[] {
  const length = pointDistance(end, next)
  if (third && pointDistance(end, third) < 1) return []
  const { x, y } = length <= 2 * TIE ? next : pointBetween(end, next, TIE / length)
  return [end, { x: Math.round(x), y: Math.round(y) }]
}

/** What lies over the thread that is looked at: nothing, only what was deleted, or something that is left. */
const BARE = 0
const BARED = 1
const COVERED = 2

const CELLS_PER_ROW = 4
/** A row covers the cloth up to the middle of the next one, and a little more. */
const REACH_ROWS = 0.75
/** Where a single line was deleted, which lay on other thread, there is none of it so far to either side. */
const ASIDE_ROWS = 1.25
/** Places so many cells apart leave no cell out, however they are turned. */
const STEP = 0.7

class Cloth {
  readonly #cell: number
  readonly #columns: number
  readonly #cells: Uint8Array

  constructor(
    private readonly box: Box,
    private readonly row: number,
  ) {
    this.#cell = row / CELLS_PER_ROW
    this.#columns = Math.ceil(boxWidth(box) / this.#cell) + 2 * MARGIN
    this.#cells = new Uint8Array(this.#columns * (Math.ceil(boxHeight(box) / this.#cell) + 2 * MARGIN))
  }

  lay({ points, stitchBreaks }: Shape, by: number): void {
    const breaks = new Set(stitchBreaks?.map(({ index }) => index))
    const step = STEP * this.#cell
    const sides = Math.floor((REACH_ROWS * this.row) / step)
    for (let i = 1; i < points.length; i++) {
      if (breaks.has(i)) continue
      const across = vectorScaled(vectorRight(vectorUnit(vectorBetween(points[i - 1], points[i]))), step)
      for (const { x, y } of placesAlong(points[i - 1], points[i], step)) {
        for (let side = -sides; side <= sides; side++) {
          const at = this.#at(x + side * across.x, y + side * across.y)
          if (this.#cells[at] < by) this.#cells[at] = by
        }
      }
    }
  }

  /** How much of a stitch lies beneath that. */
  length(from: Point, to: Point, beneath: number): number {
    const places = placesAlong(from, to, this.row / 2)
    const aside = vectorScaled(vectorRight(vectorUnit(vectorBetween(from, to))), ASIDE_ROWS * this.row)
    const isBeneath = (x: number, y: number) => this.#cells[this.#at(x, y)] === beneath
    const found = places.filter(
      ({ x, y }) =>
        isBeneath(x, y) &&
        (beneath !== BARED || isBeneath(x + aside.x, y + aside.y) || isBeneath(x - aside.x, y - aside.y)),
    )
    return (pointDistance(from, to) * found.length) / places.length
  }

  #at(x: number, y: number): number {
    const column = Math.floor((x - this.box.minX) / this.#cell) + MARGIN
    return (Math.floor((y - this.box.minY) / this.#cell) + MARGIN) * this.#columns + column
  }
}

/** So many cells round the photo can be looked at, too. */
const MARGIN = Math.ceil(ASIDE_ROWS * CELLS_PER_ROW) + 1

function placesAlong(from: Point, to: Point, step: number): Point[] {
  const count = Math.max(1, Math.ceil(pointDistance(from, to) / step))
  return Array.from({ length: count }, (_, i) => pointBetween(from, to, (i + 0.5) / count))
}
