// One letter of a line: its outline, its columns and whatever is sewn as an area.
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import type {
  TextColumn,
  TextContour,
  TextPlanGlyph,
  TextRegion,
} from '../../../src/shared/lettering/text-plan'
import { MIN_SATIN_WIDTH_MM } from '../../../src/shared/sewing/sewing-widths'
import { type SewnColumn, sewnColumn } from '../../strokes/sewn-column'
import { type LetterScale, sizedPoint } from '../../strokes/stroke'
import type { Letter, LetterFace } from '../letter'
import { marksApart } from './marks-apart'
import { strokesWithGaps } from './open-gaps'
import { runNeedles } from './run-needles'
import { planPoints } from './size'

/** A letter is satin or fill as a whole, for the two shine differently: fill, if more than this share of it is too wide. */
const MOST_WIDE = 0.15

export type PlannedLetter = Omit<TextPlanGlyph, 'char' | 'advance_mm'>

/** The letter at a size, `left` millimetres from the start of the line. */
export function plannedLetter(
  face: LetterFace,
  drawn: Letter,
  size: LetterScale,
  left: number,
): PlannedLetter {
  const letter = marksApart(face, { ...drawn, strokes: strokesWithGaps(drawn, size) }, size)
  const place = (points: Parameters<typeof sizedPoint>[0][]) =>
    planPoints(
      points.map((point) => sizedPoint(point, size)),
      left,
    )
  const contours = letter.outline.flatMap(({ points, holes }): TextContour[] => [
    { tag: 'outer', points: place(points) },
    ...holes.map((hole): TextContour => ({ tag: 'hole', points: place(hole) })),
  ])
  if (letter.runs) {
    const sized = letter.runs.map((legs) => legs.map((leg) => leg.map((point) => sizedPoint(point, size))))
    return { contours, runs: sized.map((legs) => planPoints(runNeedles(legs), left)) }
  }

  const columns: TextColumn[] = []
  const fallbackRegions: TextRegion[] = []
  const sewn = letter.strokes.map((stroke) => sewnColumn(stroke, letter.outline, size))
  if (sewn.length > 0 && wideShare(sewn) > MOST_WIDE) return { contours, wideForSatin: true }
  const addPatches = (sewnStrokes: number) => {
    for (const patch of letter.patches) {
      if (patch.after !== sewnStrokes) continue
      for (const { points, holes } of satinPieces(patch, size)) {
        fallbackRegions.push({
          outer: place(points),
          holes: holes.length > 0 ? holes.map(place) : undefined,
          after: columns.length - 1,
        })
      }
    }
  }
  addPatches(0)
  sewn.forEach(({ railA, railB, butt, isWide }, i) => {
    if (isWide) {
      const outer = planPoints([...railA, ...railB.toReversed()], left)
      fallbackRegions.push({ outer, after: columns.length - 1, wideForSatin: true })
    } else {
      columns.push({
        railA: planPoints(railA, left),
        railB: planPoints(railB, left),
        butt: butt[0] || butt[1] ? [butt[0], butt[1]] : undefined,
      })
    }
    addPatches(i + 1)
  })
  return {
    contours,
    ...(columns.length > 0 && { columns }),
    ...(fallbackRegions.length > 0 && { fallbackRegions }),
  }
}

/** A patch without what is too narrow for satin: its short stitches would only fray the edge of the letter. */
function satinPieces(patch: Region, size: LetterScale): Region[] {
  const reach = MIN_SATIN_WIDTH_MM / 2 / Math.sqrt(size.x * size.y)
  return regionsGrown(regionsGrown([patch], -reach), reach)
}

/** How much of a letter is too wide for satin. */
function wideShare(columns: readonly SewnColumn[]): number {
  let wide = 0
  let all = 0
  for (const { railA, railB, isWide } of columns) {
    const area = regionArea({ points: [...railA, ...railB.toReversed()], holes: [] })
    all += area
    if (isWide) wide += area
  }
  return all > 0 ? wide / all : 0
}
