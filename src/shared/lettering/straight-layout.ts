// Lettering in straight lines: aligned, bent by its transform, mirrored and turned, in this order.
import { isArcTransformKind } from '../document/text-object'
import { boxHeight, boxWidth, pointsBox } from '../geometry/box'
import { pointTransformed, transformRotation } from '../geometry/transform'
import { arcTransform } from './arc-transforms'
import { readyToBend } from './bent-glyph'
import { lettersTouching } from './envelope-touches'
import { envelopeMap } from './envelopes'
import type { GlyphMap } from './glyph-map'
import type { PlacedGlyph, PlacedText } from './placed-text'
import { blockPivot, type TextBlock } from './text-block'
import type { PlanPoint } from './text-plan'
import type { TextSettings } from './text-request'

interface AlignedGlyph extends PlacedGlyph {
  /** The middle of the glyph on its baseline. */
  middle: PlanPoint
}

interface AlignedLine {
  glyphs: AlignedGlyph[]
  carets: PlanPoint[]
}

/**
 * The map of a glyph is put together from up to three: `place` sets it into the aligned block,
 * `bent` bends it there, and `finish` mirrors and turns the outcome. The bend is measured on the
 * upright block, so it can't come after the turn.
 */
export function straightLayout(settings: TextSettings, block: TextBlock): PlacedText {
  const aligned = alignedLines(settings, block)
  const carets = aligned.map((line) => line.carets)
  const pivot = blockPivot(block, settings.heightMm)
  const bend = transformOf(settings, block, aligned)
  const finish = finishOf(settings, block, pivot)
  const lines = aligned.map(({ glyphs }) =>
    glyphs.map(({ glyph, place, middle }): PlacedGlyph => {
      const bent = bend?.(middle)
      if (!bent) return { glyph, place: (point) => finish(place(point)) }
      const whole: GlyphMap = (point) => finish(bent(place(point)))
      return { glyph: readyToBend(glyph, whole), place: whole }
    }),
  )
  // `touches` stays undefined without a bend; an empty list means that the bent letters were
  // compared and no pair was found.
  if (!bend) return { lines, carets, pivot }
  const asColumns = settings.sewStyle === 'satinColumns'
  const touches = aligned.flatMap(({ glyphs }, i) => lettersTouching(glyphs, lines[i], asColumns))
  return { lines, carets, pivot, touches }
}

function alignedLines(
  { direction, alignment = 'left' }: TextSettings,
  { lines, width, lineStep }: TextBlock,
): AlignedLine[] {
  return lines.map((line, index) => {
    // The widest line has no room left. A line of 14 in a block of 20 has 6, and starts at 0, 3 or
    // 6. Vertical lettering is centred whatever its alignment.
    const room = width - line.width
    const offset = { left: 0, center: room / 2, right: room }[direction === 'vertical' ? 'center' : alignment]
    const baseline = index * lineStep
    let pen = offset
    const glyphs = line.glyphs.map((glyph, i): AlignedGlyph & { start: number } => {
      // The points of a glyph hold its place in the plan already, so only the offset and the shift
      // are added to them. The pen, which sums up the advances, serves the carets and the middle.
      const right = offset + line.shifts[i]
      const start = pen + line.shifts[i]
      pen += glyph.advance_mm
      return {
        glyph,
        place: ([x, y]) => [x + right, y + baseline],
        start,
        middle: [start + glyph.advance_mm / 2, baseline],
      }
    })
    // An empty line has no shifts, and its only caret stands at the offset.
    const end = pen + (line.shifts.at(-1) ?? 0)
    return { glyphs, carets: [...glyphs.map(({ start }) => start), end].map((x): PlanPoint => [x, baseline]) }
  })
}

/** How the transform moves the points of a glyph, by its middle; null without one. */
function transformOf(
  { transform, heightMm }: TextSettings,
  block: TextBlock,
  aligned: readonly AlignedLine[],
): ((middle: PlanPoint) => GlyphMap) | null {
  const strength = Math.min(1, (transform?.intensity ?? 0) / 100)
  // The negated comparison turns away NaN along with zero and negative strengths.
  if (!transform || transform.kind === 'none' || !(strength > 0)) return null
  const { kind } = transform
  if (isArcTransformKind(kind)) {
    return block.width > 0 ? arcTransform(block, { kind, strength, heightMm }) : null
  }
  // The envelope is measured on the contours of all lines together, after alignment. One map
  // therefore serves every glyph, and the middle is ignored.
  const drawn = aligned.flatMap(({ glyphs }) =>
    glyphs.flatMap(({ glyph, place }) => glyph.contours.flatMap(({ points }) => points.map(place))),
  )
  const box = pointsBox(drawn.map(([x, y]) => ({ x, y })))
  if (!box || !(boxWidth(box) > 0 && boxHeight(box) > 0)) return null
  const envelope = envelopeMap(kind, strength, box)
  return () => envelope
}

/** The block mirrored in its place, and turned about its middle. */
function finishOf({ mirrored, rotateDeg = 0 }: TextSettings, block: TextBlock, [x, y]: PlanPoint): GlyphMap {
  const rotation = transformRotation(rotateDeg, { x, y })
  return ([px, py]) => {
    // Mirroring comes before turning: in a block 20 wide, 3 goes to 17. The axis runs through the
    // pivot, so the block keeps its place.
    const turned = pointTransformed({ x: mirrored ? block.width - px : px, y: py }, rotation)
    return [turned.x, turned.y]
  }
}
