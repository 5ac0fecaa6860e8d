// Strands of long, combed hair. Sewn in one thread it is a cap, and blond hair may have the thread of skin or ground: lines along its darker
// strands make it hair again. In curls and short hair they would look like cracks and worms.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineLength } from '../../../src/shared/geometry/polyline'
import { blurred } from './blurred'
import { type FaceMap, faceMap } from './face-map'
import { type FineLine, groundOf, lineAlong } from './fine-lines'
import { type LineManner, LineSearch, lineDirections } from './line-search'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

const MANNER: LineManner = { begin: 10, goOn: 4, shortestMm: 8, apartMm: 1, drift: 0.3, dot: Infinity }
/** Hair lies in one direction over so many pixels. */
const DIRECTION_REACH = 4
/** Steps of lightness that aren't seen, and by how much the others are drawn stronger. */
const FAINT = 1
const STRONGER = 2
/** Darker hair looks the same with and without. */
const DARKEST = 20
/** How far a thread's colour may be from a strand's. */
const STRANGEST = 18
/** Strands run straight: each piece of the first length, and the whole, is at least so far from end to end as a share of its way. */
const PIECE_MM = 4
const STRAIGHT = { piece: 0.9, whole: 0.75 }
/** Hair is combed when it shows so many millimetres of strands on each square millimetre. */
const COMBED = 0.2

/** `hair` tells how much of each cell is hair. */
export function strands(
  field: LightField,
  pixelMm: number,
  photo: PhotoRows,
  hair: Float32Array,
): FineLine[] {
  const map = faceMap(field, photo, hair, pixelMm, MANNER.shortestMm)
  const ground = groundOf(map)
  const missing = map.lightness.map((light, at) =>
    map.isFace[at] && ground[at] >= DARKEST ? STRONGER * Math.max(0, ground[at] - light - FAINT) : 0,
  )
  const soft = blurred(missing, map.width, map.height, 1, 1)
  const found = new LineSearch(map, soft, lineDirections(map, DIRECTION_REACH), MANNER)
    .paths()
    .filter((path) => isStraight(path, map))
  const lengthMm = found.reduce((sum, path) => sum + polylineLength(path), 0) * pixelMm
  const areaMm2 = hair.reduce((sum, share) => sum + share, 0) * photo.cellMm * photo.rowMm
  if (lengthMm < COMBED * areaMm2) return []
  return found.map((path) => ({ ...lineAlong(path, map, field, photo), strangest: STRANGEST }))
}

function isStraight(path: readonly Point[], { pixelMm }: FaceMap): boolean {
  const piece = Math.round(PIECE_MM / pixelMm)
  const shareOfWay = (part: readonly Point[]) =>
    pointDistance(part[0], part[part.length - 1]) / polylineLength(part)
  for (let from = 0; from + piece < path.length; from++)
    if (shareOfWay(path.slice(from, from + piece + 1)) < STRAIGHT.piece) return false
  return shareOfWay(path) >= STRAIGHT.whole
}
