// Lettering from the plans of its lines to the objects that sew it. A line of the wording becomes one of the plans; in
// vertical lettering every character does.
import { columnAttributes } from '../document/edits/letter-attributes'
import type { TextArc, TextPath } from '../document/text-object'
import { smoothCurvedOutline } from '../geometry/curved-outline'
import type { Point } from '../geometry/point'
import { UNITS_PER_MM } from '../geometry/units'
import { arcLayout, arcSqueezeLimit, lineRadius } from './arc-layout'
import { readyToBend } from './bent-glyph'
import { type CurvedGlyph, curvedGlyphs, heldPairs } from './curved-glyph'
import type { GlyphMap } from './glyph-map'
import { glyphShapes, type LetterShape, withFreeParts } from './glyph-shapes'
import { joinedAreas } from './joined-areas'
import { baselineOffset, pathLayout } from './path-layout'
import type { PlacedGlyph, PlacedText } from './placed-text'
import { straightLayout } from './straight-layout'
import { blockPivot, type TextBlock, type TextLine, textBlock } from './text-block'
import { textCurve } from './text-curve'
import { letterBefore, type PlanPoint, type TextPlan } from './text-plan'
import type { TextSettings } from './text-request'
import { leadThread } from './thread-way/lead-thread'

export interface LaidOutText extends Omit<PlacedText, 'lines' | 'carets'> {
  /** In sewing order. */
  shapes: (LetterShape & { glyphIndex: number })[]
  carets: Point[][]
}

export function textLayout(settings: TextSettings, plans: readonly TextPlan[]): LaidOutText {
  const block = textBlock(settings, plans)
  const { arc, path } = textCurve(settings)
  const {
    lines,
    carets = [],
    ...report
  } = path
    ? alongPath(settings, block, path)
    : arc
      ? onArc(settings, block, arc)
      : straightLayout(settings, block)
  const origin = arc || path ? { x: 0, y: 0 } : settings.position
  const toDesign = ([x, y]: PlanPoint): Point => ({
    x: origin.x + x * UNITS_PER_MM,
    y: origin.y + y * UNITS_PER_MM,
  })
  const placed =
    settings.sewStyle === 'satinColumns'
      ? leadThread(lines, columnAttributes(settings.heightMm).underSew)
      : joinedAreas(lines.flat())
  const glyphs = placed.map(({ glyph }) => glyph)
  const shapes = placed.flatMap(({ glyph, place }, glyphIndex) => {
    const inContact = glyph.joinsNext?.contact || letterBefore(glyphs, glyphIndex)?.joinsNext?.contact
    const placement = { place: (point: PlanPoint) => toDesign(place(point)), inContact }
    return glyphShapes(glyph, settings, placement).map((shape) => ({ ...shape, glyphIndex }))
  })
  return { ...report, shapes: withFreeParts(shapes), carets: carets.map((line) => line.map(toDesign)) }
}

/** The point about which straight lettering turns, in millimetres from its position. */
export const linesPivot = (settings: TextSettings, plans: readonly TextPlan[]): PlanPoint =>
  blockPivot(textBlock(settings, plans), settings.heightMm)

const placedLine = (
  { glyphs }: TextLine,
  curved: readonly CurvedGlyph[],
  maps: readonly GlyphMap[],
): PlacedGlyph[] =>
  glyphs.map((glyph, i) => ({
    glyph: curved[i].strokes.length > 0 ? readyToBend(glyph, maps[i]) : glyph,
    place: maps[i],
  }))

function onArc(
  { sewStyle, heightMm, mirrored = false }: TextSettings,
  block: TextBlock,
  arc: TextArc,
): PlacedText {
  const asColumns = sewStyle === 'satinColumns'
  let arcOverrunDeg = 0
  const lines = block.lines.map((line, index) => {
    const glyphs = curvedGlyphs(line, asColumns)
    const { maps, overrunDeg } = arcLayout(glyphs, {
      arc,
      radius: lineRadius(arc, index, block.lineStep, heightMm),
      squeezeLimit: arcSqueezeLimit(line, asColumns),
      mirrored,
      pairs: heldPairs(line, glyphs),
    })
    arcOverrunDeg = Math.max(arcOverrunDeg, overrunDeg)
    return placedLine(line, glyphs, maps)
  })
  return { lines, arcOverrunDeg }
}

function alongPath(
  { sewStyle, mirrored }: TextSettings,
  { lines, lineStep }: TextBlock,
  path: TextPath,
): PlacedText {
  const curved = lines.map((line) => curvedGlyphs(line, sewStyle === 'satinColumns'))
  const inkTop = curved
    .flatMap((glyphs) => glyphs.flatMap(({ rings }) => rings.flat()))
    .reduce((top, [, y]) => Math.max(top, -y), 0)
  const drawn = pathPoints(path)
  const points = mirrored ? drawn.map(({ x, y }) => ({ x: -x, y })) : drawn
  let pathOverrunMm = 0
  const placed = lines.map((line, index) => {
    const { maps, overrunMm } = pathLayout(curved[index], {
      points,
      align: path.align,
      baseline: baselineOffset(path.side, { line: index, lines: lines.length, lineStep, inkTop }),
      pairs: heldPairs(line, curved[index]),
    })
    pathOverrunMm = Math.max(pathOverrunMm, overrunMm)
    return placedLine(line, curved[index], mirrored ? maps.map(flipped) : maps)
  })
  return { lines: placed, pathOverrunMm }
}

const flipped =
  (map: GlyphMap): GlyphMap =>
  (point) => {
    const [x, y] = map(point)
    return [-x, y]
  }

/** The line as it is drawn, in millimetres. Curves are smoothed in document units, as those of shapes are. */
function pathPoints({ points, curved, cornerNodes, cornersExplicit }: TextPath): readonly Point[] {
  if (!curved) return points
  const inUnits = points.map(({ x, y }) => ({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM }))
  return smoothCurvedOutline(inUnits, false, cornerNodes, cornersExplicit).map(({ x, y }) => ({
    x: x / UNITS_PER_MM,
    y: y / UNITS_PER_MM,
  }))
}
