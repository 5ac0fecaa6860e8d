// The transforms that set a block of lettering on a curve, letter by letter. The block stays about where it was.
import type { ArcTransformKind } from '../document/text-object'
import { radians } from '../geometry/angle'
import { leastRadius } from './arc-layout'
import type { GlyphMap } from './glyph-map'
import type { TextBlock } from './text-block'
import type { PlanPoint } from './text-plan'

/** The part of a circle that the wording takes up at full strength. A negative one bends downward. */
const SWEEPS: Record<ArcTransformKind, number> = {
  archUp: 120,
  archDown: -120,
  circle: 360,
  circleTop: 180,
  circleBottom: -180,
}

/** Shares of the em: the height of most letters, and what stays open between the two ends of a full circle. */
const LETTER_TOP = 0.75
const CIRCLE_GAP = 0.35

export interface ArcTransform {
  kind: ArcTransformKind
  /** 0 to 1. */
  strength: number
  heightMm: number
}

/** Answers how a glyph moves, by its middle on its baseline. */
export function arcTransform(
  { width, lines, lineStep }: Pick<TextBlock, 'width' | 'lines' | 'lineStep'>,
  { kind, strength, heightMm }: ArcTransform,
): (middle: PlanPoint) => GlyphMap {
  // Half strength bends the wording by three quarters: a circle looks like one from there on.
  const sweep = radians(Math.abs(SWEEPS[kind])) * (1 - (1 - strength) ** 2)
  const up = SWEEPS[kind] > 0
  const depth = (lines.length - 1) * lineStep
  // The innermost row of letters keeps its natural distances; those further out have more room.
  const innermost = Math.max(
    width / sweep,
    (width + CIRCLE_GAP * heightMm) / (2 * Math.PI),
    leastRadius(heightMm),
  )
  const radius = up ? innermost + depth : innermost + LETTER_TOP * heightMm
  const half = width / innermost / 2
  const rise = (radius * (1 - Math.cos(Math.min(Math.PI, half)))) / 2
  return ([centre, baseline]) => {
    const own = up ? radius - baseline : radius + baseline
    // Each line is spaced on its own circle, at the height of its letters that lies innermost.
    const spaced = up ? own : own - LETTER_TOP * heightMm
    const angle = (centre - width / 2) / spaced
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
    const sense = up ? 1 : -1
    const middle = sense * (radius - rise)
    return ([x, y]) => {
      const [along, down] = [x - centre, y - baseline]
      return [
        width / 2 + own * sin + along * cos - sense * down * sin,
        middle - sense * own * cos + sense * along * sin + down * cos,
      ]
    }
  }
}
