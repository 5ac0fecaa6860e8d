// Areas with narrow letters of another colour in them are one object, and the letters lie on top: a ribbon that ends at each of its
// letters would fall into pieces that look like strokes.
import { type Box, boxContainsBox, boxExpanded, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import type { Point } from '../../geometry/point'
import { ringArea, ringContains } from '../../geometry/ring'
import { ringInnerPoint } from '../../geometry/ring-inner-point'
import { regionHoldsBandMm } from '../../sewing/satin-fit'
import { areaCurves, type PlacedRegion, placedRegion } from '../regions/placed-region'
import { isPlate } from '../regions/plates'
import { hasNoRows } from '../regions/suggested-sewing'
import type { TracedRegion } from '../traced/traced-picture'

/** Strokes up to this width are sewn on top of others: more thread on thread gets stiff. */
const WIDEST_LETTER_MM = 4
/** The share of a hole that has to be sewn over. */
const LEAST_COVERED = 0.97

/** A traced shape on the design; a line has no region. */
export interface PlacedShape {
  readonly traced: TracedRegion
  readonly region: PlacedRegion | null
}

interface Piece {
  readonly shape: PlacedShape
  readonly region: PlacedRegion
  readonly area: number
  readonly box: Box
  readonly inside: Point
}

/**
 * The shapes in sewing order, with the holes beneath letters closed. What such an area shows inside its letters is part of it
 * then.
 */
export function laidBeneathLetters(
  shapes: readonly PlacedShape[],
  place: (pixel: Point) => Point,
  widestSatinMm: number,
): PlacedShape[] {
  const hasNone = shapes.some(({ traced }) => traced.of_photo)
  if (hasNone || !shapes.some(({ region }) => region?.traced.holes.length)) return [...shapes]
  const pieces = shapes.flatMap(pieceOf)
  const grid = BoxGrid.of(pieces.map(({ box }) => box))
  const piecesAt = (box: Box) => grid.meeting(box).map((piece) => pieces[piece])
  const turns = new Map(shapes.map((shape, turn) => [shape, turn]))
  const turnOf = (shape: PlacedShape) => turns.get(shape) ?? 0
  const whole = new Map<PlacedShape, PlacedShape>()
  const filled = new Set<PlacedShape>()
  // An area that lies on another one finds its turn first.
  for (const plate of pieces.toSorted((a, b) => a.area - b.area)) {
    const { traced, color } = plate.region
    const { outline, holes } = areaCurves(traced)
    if (!holes.length || !isPlate(outline, holes, widestSatinMm) || hasNoRows(outline, holes)) continue
    const found = traced.holes.map((hole) => {
      const letters = lettersIn(hole, plate, piecesAt)
      // What lies on letters that bear others themselves has no plate to be part of.
      return letters?.some(({ shape }) => whole.has(shape)) ? null : letters
    })
    if (!found.some((letters) => letters)) continue

    whole.set(
      plate.shape,
      withHoles(plate.shape.traced, place, (hole) => !found[hole]),
    )
    let turn = turnOf(plate.shape)
    for (const letters of found) {
      const others = letters?.filter(({ region }) => region.color !== color) ?? []
      for (const { shape } of others) turn = Math.min(turn, turnOf(shape) - 0.5)
      for (const piece of letters ?? [])
        if (piece.region.color === color && !others.some((letter) => liesOn(piece, letter)))
          filled.add(piece.shape)
    }
    turns.set(plate.shape, turn)
  }
  return shapes
    .filter((shape) => !filled.has(shape))
    .toSorted((a, b) => turnOf(a) - turnOf(b))
    .map((shape) => whole.get(shape) ?? shape)
}

function pieceOf(shape: PlacedShape): Piece[] {
  const { region } = shape
  const box = region && pointsBox(region.traced.points)
  if (!box) return []
  const { points, holes } = region.traced
  const area = holes.reduce((rest, hole) => rest - ringArea(hole), ringArea(points))
  return [{ shape, region, area, box, inside: ringInnerPoint(points, holes) }]
}

/** As the light middle of a ribbon does that was painted on a dark one. Inside an O nothing of the O is beneath. */
const liesOn = ({ inside }: Piece, { region: { traced } }: Piece): boolean =>
  ringContains(traced.points, inside) && !traced.holes.some((hole) => ringContains(hole, inside))

/** All that lies in a hole of a plate; null unless narrow letters and their insides cover it. */
function lettersIn(hole: readonly Point[], plate: Piece, piecesAt: (box: Box) => Piece[]): Piece[] | null {
  const box = pointsBox(hole)
  if (!box) return null
  const reach = boxExpanded(box, 1)
  const contents = piecesAt(reach).filter(
    (piece) => piece !== plate && boxContainsBox(reach, piece.box) && ringContains(hole, piece.inside),
  )
  const covered = contents.reduce((sum, { area }) => sum + area, 0)
  if (covered < LEAST_COVERED * ringArea(hole)) return null
  const isNarrow = ({ region: { color, traced } }: Piece) => {
    if (color === plate.region.color) return !traced.holes.length
    const { outline, holes } = areaCurves(traced)
    return !regionHoldsBandMm(outline, holes, WIDEST_LETTER_MM)
  }
  return contents.every(isNarrow) ? contents : null
}

function withHoles(
  traced: TracedRegion,
  place: (pixel: Point) => Point,
  isOpen: (hole: number) => boolean,
): PlacedShape {
  const open = {
    ...traced,
    holes: traced.holes?.filter((_, hole) => isOpen(hole)),
    hole_corner_nodes: traced.hole_corner_nodes?.filter((_, hole) => isOpen(hole)),
  }
  return { traced: open, region: { ...placedRegion(open, place), bearsLetters: true } }
}
