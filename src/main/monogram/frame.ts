// The frame round the letters of a monogram.
import { nameText as partName } from '../../shared/document/names'
import { radians, turnAngle } from '../../shared/geometry/angle'
import type { Point } from '../../shared/geometry/point'
import { vectorBetween, vectorScaled, vectorSum, vectorUnit } from '../../shared/geometry/vector'
import type { FrameOutline } from '../../shared/monogram/frames/frame-outline'
import { FRAME_SHAPES, frameOutline } from '../../shared/monogram/frames/frame-shapes'
import { ellipseRing } from '../../shared/monogram/frames/round-frames'
import type { ResolvedMonogram } from '../../shared/monogram/resolved-monogram'
import { coverWidthMm } from '../../shared/monogram/sizes'
import type { MonogramPart } from './builder'

/** Lengths are in millimetres. */
export interface MonogramFrame {
  readonly parts: readonly MonogramPart[]
  readonly outline: FrameOutline
  readonly w: number
  readonly h: number
  readonly coverMm: number
  /** The letters keep a margin to this ring. */
  readonly fitRing: readonly Point[]
  readonly marginMm: number
}

/** What letters keep from the inner edge of a frame, besides a share of the frame's smaller side. */
const CLEARANCE_MM = 1.5
const CLEARANCE_SHARE = 0.03
const INNER_RING_WIDTH_MM = 1.6
const BETWEEN_RINGS_MM = 2.2
/** A name over the frame takes the rest of the room. */
const ROOM_UNDER_NAME = 0.78

export function monogramFrame({
  frame,
  name,
  nameText,
  box,
  colors,
}: ResolvedMonogram): MonogramFrame | null {
  if (!frame) return null
  const aspect = frame.aspect ?? FRAME_SHAPES[frame.shape].aspect
  const room = name?.mode === 'arcTop' && nameText ? ROOM_UNDER_NAME : 1
  const w = Math.min(box.w * room, box.h * room * aspect)
  const h = w / aspect
  const smaller = Math.min(w, h)
  const outline = frameOutline(frame.shape, w, h, frame.params)
  const coverMm = coverWidthMm(smaller)
  const clearance = CLEARANCE_MM + CLEARANCE_SHARE * smaller
  const part = { ring: outline.ring, color: colors.frame }

  const isApplique = frame.style === 'applique'
  const bandMm = frame.beads ? Math.max(2.5, Math.round(coverMm * 13) / 10) : coverMm
  const edge: MonogramPart = isApplique
    ? { ...part, kind: 'appliqueFrame', bandMm, name: partName('monogramApplique') }
    : { ...part, kind: frame.beads ? 'beadFrame' : 'satinFrame', bandMm, name: partName('monogramFrame') }
  const built = { outline, w, h, coverMm }
  const isRound = frame.shape === 'circle' || frame.shape === 'oval'
  if (!frame.innerRing || isApplique || !isRound) {
    return {
      ...built,
      parts: [edge],
      fitRing: withBandTips(outline.ring, bandMm / 2),
      marginMm: bandMm / 2 + clearance,
    }
  }
  const inset = coverMm / 2 + BETWEEN_RINGS_MM + INNER_RING_WIDTH_MM / 2
  const ring = ellipseRing(w - 2 * inset, h - 2 * inset)
  const inner: MonogramPart = {
    ...part,
    ring,
    kind: 'innerRing',
    bandMm: INNER_RING_WIDTH_MM,
    name: partName('monogramInnerRing'),
  }
  return { ...built, parts: [edge, inner], fitRing: ring, marginMm: INNER_RING_WIDTH_MM / 2 + clearance }
}

/** In an inward corner the band of a frame ends in a point, at most so many times as far in as elsewhere. */
const LONGEST_TIP = 3
const LEAST_TURN_DEG = 30

/** The ring with a line to the tip of each such point, which letters must keep away from, too. */
function withBandTips(ring: readonly Point[], half: number): Point[] {
  return ring.flatMap((at, i) => {
    const before = ring.at(i - 1)!
    const after = ring[(i + 1) % ring.length]
    const turn = turnAngle(before, at, after)
    if (turn > -LEAST_TURN_DEG) return [at]
    const reach = Math.min(LONGEST_TIP, 1 / Math.cos(radians(turn / 2))) - 1
    const inward = vectorUnit(
      vectorSum(vectorUnit(vectorBetween(before, at)), vectorUnit(vectorBetween(after, at))),
    )
    return [at, vectorSum(at, vectorScaled(inward, reach * half)), at]
  })
}
