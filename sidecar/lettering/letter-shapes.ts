// The engine method "letterShapes": one bold initial as closed outlines, whole or cut open by a band.
import { boxExpanded, boxRing, pointsBox } from '../../src/shared/geometry/box'
import type { Point } from '../../src/shared/geometry/point'
import { type Region, regionRings } from '../../src/shared/geometry/regions/region'
import { regionsDifference, regionsRings } from '../../src/shared/geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { PlanRing } from '../../src/shared/lettering/text-plan'
import type { MethodContext } from '../protocol/method'
import { numberParam, recordParam, sizeParam, textParam } from '../protocol/params'
import { boldLetter, strokeWidth } from './bold/bold-letter'
import { EM } from './letter'
import { requestedFace } from './plan/face-of'

export interface LetterShapesAnswer {
  missing: boolean
  /** The ink box in millimetres: left, top, right, bottom. */
  bbox: [number, number, number, number]
  /** Outlines and counters, which run the other way. */
  contours: PlanRing[]
  /** With a band: the contours of each separate piece. */
  pieces?: PlanRing[][]
  /** The thickness drawn, when it is thinner than asked. */
  stroke_mm?: number
  /** Some gaps are narrower than asked. */
  crowded: boolean
}

/** A letter of plain stems tells how wide a face draws its strokes. */
const UPRIGHT = 'H'.charCodeAt(0)

const inMillimetres = (points: readonly Point[]): PlanRing =>
  points.map(({ x, y }) => [x / UNITS_PER_MM, y / UNITS_PER_MM])

export function letterShapes(
  params: Readonly<Record<string, unknown>>,
  context: Pick<MethodContext, 'resourcesFolder'>,
): LetterShapesAnswer {
  const face = requestedFace(params, context)
  const [char = ' '] = textParam(params, 'char').normalize('NFC')
  const heightMm = sizeParam(params, 'height_mm')
  const strokeMm = sizeParam(params, 'stroke_mm')
  const band = recordParam<{ y0?: number; y1?: number }>(params, 'band', {})
  const letter = face.letter(char.codePointAt(0)!)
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
  const drawnMm = bold.thickness / UNITS_PER_MM
  return {
    missing: false,
    bbox: [box.minX, box.minY, box.maxX, box.maxY].map(
      (side) => side / UNITS_PER_MM,
    ) as LetterShapesAnswer['bbox'],
    contours: regionsRings(cut).map(inMillimetres),
    ...(isCut && { pieces: cut.map((region) => regionRings(region).map(inMillimetres)) }),
    ...(drawnMm < strokeMm - 1e-6 && { stroke_mm: drawnMm }),
    crowded: bold.crowded,
  }
}

const bandRegion = (top: number, bottom: number, box: Parameters<typeof boxExpanded>[0]): Region => ({
  points: boxRing({ ...boxExpanded(box, 1), minY: top, maxY: bottom }),
  holes: [],
})
