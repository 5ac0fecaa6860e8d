// Pieces joined into one, and pieces that pass behind others.
import { boxExpanded, boxesMeet, pointsBox } from '../../../shared/geometry/box'
import { ringArea } from '../../../shared/geometry/ring'
import { areaPiece, drawnArea, straightArea } from '../finished'
import { type Area, areaGrown, areasUnited, areaWithin, areaWithout, thinned } from '../lines/areas'
import type { Piece } from '../piece'
import { FINISHED, POLYGON } from '../trace'
import { inset } from './bands'

/** Smaller pieces and holes are left over from joining and cutting; nobody could sew them. */
const LEAST_AREA = 16
/** Between a piece and the one that it passes behind. */
const GAP = 2.4
/** Between the edge of a cut and a hole. */
const LEAST_WALL = 1.6

const outlineArea = ({ outline }: Area): number => ringArea(outline)

const finished = ({ outline, holes }: Area, least: number): Piece =>
  areaPiece(
    {
      outline: thinned(outline),
      holes: holes.filter((hole) => ringArea(hole) >= least).map((hole) => thinned(hole)),
    },
    FINISHED,
  )

/** Pieces that overlap, as one. What they run round stays open. */
export function fused(...pieces: readonly (Piece | readonly Piece[])[]): Piece {
  const areas = areasUnited(pieces.flat().map(drawnArea)).sort((a, b) => outlineArea(b) - outlineArea(a))
  const apart = areas[1]
  if (apart && outlineArea(apart) > LEAST_AREA) {
    const { x, y } = apart.outline[0]
    throw new Error(`A piece stands apart from the others near ${Math.round(x)} ${Math.round(y)}`)
  }
  return finished(areas[0], LEAST_AREA)
}

interface CutOptions {
  readonly gap?: number
  readonly least?: number
  /** Necks up to twice as wide are cut away too. */
  readonly opening?: number
  /** Holes that the cut would open, or nearly, are left out. */
  readonly dropsCutHoles?: boolean
}

/** What is seen of a piece that passes behind others: one piece, several or none. */
export function behind(
  piece: Piece,
  fronts: readonly Piece[],
  { gap = GAP, least = LEAST_AREA, opening = 0, dropsCutHoles }: CutOptions = {},
): Piece[] {
  if (dropsCutHoles && piece.holes.length > 0) {
    const isClear = (hole: Piece) => {
      const [left, ...others] = behind(hole, fronts, { gap: gap + LEAST_WALL, least: 0 })
      return others.length === 0 && left && outlineArea(drawnArea(left)) > 0.98 * outlineArea(drawnArea(hole))
    }
    return behind(piece.whole().holed(piece.holes.filter(isClear)), fronts, { gap, least, opening })
  }
  const area = drawnArea(piece)
  const box = boxExpanded(pointsBox(area.outline)!, gap)
  const cutters = fronts
    .map((front) => ({ ...drawnArea(front), holes: [] }))
    .filter(({ outline }) => boxesMeet(box, pointsBox(outline)!))
    .flatMap((front) => areaGrown(front, gap, 'round'))
  if (cutters.length === 0) return [piece]
  const seen = areaWithout(area, cutters)
  const opened = opening > 0 ? seen.flatMap((each) => openedArea(each, opening)) : seen
  return opened.filter((each) => outlineArea(each) > least).map((each) => finished(each, 0))
}

const openedArea = (area: Area, radius: number): Area[] =>
  areaGrown(area, -radius, 'round').flatMap((core) => areaGrown(core, radius, 'round'))

/** Fills the notches of an outline that are narrower than twice the radius: where leaves meet their twig. */
export function smoothed(piece: Piece, radius: number): Piece {
  const grown = areaGrown(drawnArea(piece.whole()), radius, 'round')
  const [area] = grown
    .flatMap((each) => areaGrown(each, -radius, 'round'))
    .sort((a, b) => outlineArea(b) - outlineArea(a))
  return finished({ ...area, holes: [] }, 0).holed(piece.holes)
}

/**
 * Pieces from the front backwards; each shows where those before it leave it free. The pieces of a list among them are
 * one layer, and don't hide each other.
 */
export const layered = (layers: readonly (Piece | readonly Piece[])[], options?: CutOptions): Piece[] =>
  layers.flatMap((layer, i) =>
    [layer].flat().flatMap((piece: Piece) => behind(piece, layers.slice(0, i).flat(), options)),
  )

/** Pieces from the back forwards; each covers those before it. */
export const stacked = (pieces: readonly Piece[], options: CutOptions = {}): Piece[] =>
  pieces.flatMap((piece, i) => {
    const least = Math.min(60, 0.3 * ringArea(drawnArea(piece).outline))
    return behind(piece, pieces.slice(i + 1), { least, ...options })
  })

/** The openings that pieces leave in a region, as holes for what is drawn over it. */
export const windows = (region: Piece, solids: readonly Piece[], least = 24): Piece[] =>
  areaWithout(drawnArea(region.whole()), solids.map(drawnArea))
    .filter((area) => outlineArea(area) > least)
    .map(({ outline }) => areaPiece({ outline: thinned(outline), holes: [] }, FINISHED))

const polygons = (areas: readonly Area[]): Piece[] => areas.map((area) => areaPiece(area, POLYGON))

/** Straight-edged pieces where they are joined, */
export const joined = (...pieces: readonly Piece[]): Piece[] =>
  polygons(areasUnited(pieces.map(straightArea)))

/** what others leave of one, */
export const without = (piece: Piece, ...cutters: readonly Piece[]): Piece[] =>
  polygons(areaWithout(straightArea(piece), cutters.map(straightArea)))

/** what is seen of one beneath others, with a gap round them, */
export const beneath = (piece: Piece, ...fronts: readonly Piece[]): Piece[] =>
  without(piece, ...fronts.map((front) => inset(front, -0.06)))

/** and what of it lies inside each of the others. */
export const within = (piece: Piece, ...others: readonly Piece[]): Piece[] =>
  others.flatMap((other) => polygons(areaWithin(straightArea(piece), straightArea(other))))

/** The single piece that is expected of an operation. */
export function single(pieces: readonly Piece[]): Piece {
  if (pieces.length !== 1) throw new Error(`Expected one piece, not ${pieces.length}`)
  return pieces[0]
}
