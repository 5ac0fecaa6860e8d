// The engine method "letterShapes": one bold initial as closed outlines, whole or cut open by a band.
import { boxExpanded, boxRing, pointsBox } from '../../src/shared/geometry/box'
import type { Pair, Point } from '../../src/shared/geometry/point'
import { type Region, regionRings } from '../../src/shared/geometry/regions/region'
import { regionsDifference, regionsRings } from '../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { BoldLetter } from '../../src/shared/lettering/bold-letter'
import type { BoldLetterRequest } from '../../src/shared/lettering/letter-requests'
import type { MethodContext } from '../protocol/method'
import { numberParam, recordParam, sizeParam, textParam } from '../protocol/params'
import { boldLetter, strokeWidth } from './bold/bold-letter'
import { EM } from './letter'
import { requestedFace } from './plan/face-of'
import { writtenCharacters } from './plan/written-characters'

/** A letter of plain stems tells how wide a face draws its strokes. */
const UPRIGHT = 'H'.charCodeAt(0)

const inMm = (length: number) => length / UNITS_PER_MM
const ringInMm = (points: readonly Point[]): Pair[] => points.map(({ x, y }) => [inMm(x), inMm(y)])

export function letterShapes(
  params: BoldLetterRequest,
  context: Pick<MethodContext, 'resourcesFolder'>,
): BoldLetter {
  const face = requestedFace(params, context)
  const [written] = writtenCharacters(face, textParam(params, 'char').normalize('NFC') || ' ')
  const heightMm = sizeParam(params, 'height_mm')
  const strokeMm = sizeParam(params, 'stroke_mm')
  const band = recordParam(params, 'band', {})
  const letter = written.codePoint === null ? null : face.letter(written.codePoint)
  const bold =
    letter &&
    boldLetter(
      letter,
      strokeWidth(face.letter(UPRIGHT) ?? letter),
      (heightMm * UNITS_PER_MM) / EM,
      strokeMm * UNITS_PER_MM,
      numberParam(params, 'min_gap_mm', 0) * UNITS_PER_MM,
    )
  const box = bold && pointsBox(bold.outline.flatMap(({ points }) => points))
  if (!bold || !box) return { missing: !letter, bbox: [0, 0, 0, 0], contours: [], crowded: false }

  const { y0, y1 } = band
  const isCut = typeof y0 === 'number' && typeof y1 === 'number' && y1 > y0
  const cut = isCut
    ? regionsDifference(bold.outline, [
        bandRegion(box.minY + y0 * UNITS_PER_MM, box.minY + y1 * UNITS_PER_MM, box),
      ])
    : bold.outline
  const drawnMm = inMm(bold.thickness)
  return {
    missing: false,
    bbox: [inMm(box.minX), inMm(box.minY), inMm(box.maxX), inMm(box.maxY)],
    contours: regionsRings(cut).map(ringInMm),
    pieces: isCut ? cut.map((region) => regionRings(region).map(ringInMm)) : undefined,
    stroke_mm: drawnMm < strokeMm - 1e-6 ? drawnMm : undefined,
    crowded: bold.crowded,
  }
}

const bandRegion = (top: number, bottom: number, box: Parameters<typeof boxExpanded>[0]): Region => ({
  points: boxRing({ ...boxExpanded(box, 1), minY: top, maxY: bottom }),
  holes: [],
})
