// The transforms that bend the outline of a whole block of lettering.
import type { ArcTransformKind, TextTransformKind } from '../document/text-object'
import { type Box, boxCentre, boxHeight, boxWidth } from '../geometry/box'
import type { GlyphMap } from './glyph-map'
import type { PlanPoint } from './text-plan'

export type EnvelopeKind = Exclude<TextTransformKind, ArcTransformKind | 'none'>

/** A point of the block: its place, and its share of the way across (u) and down (v). */
interface BlockPoint {
  x: number
  y: number
  u: number
  v: number
  /** From the middle of the block. */
  dx: number
  dy: number
  width: number
  height: number
  /** 0 to 1. */
  strength: number
}

type Envelope = (point: BlockPoint) => PlanPoint

/** 0 at both sides and 1 in the middle: as a hill, and as a tent. */
const hill = (u: number): number => Math.sin(Math.PI * u)
const tent = (u: number): number => 1 - Math.abs(2 * u - 1)
const waves = (u: number, count: number): number => Math.sin(2 * Math.PI * count * u)

/** Moves the point down by a share of the block's height. */
const lowered =
  (share: (point: BlockPoint) => number): Envelope =>
  (point) => [point.x, point.y + share(point) * point.strength * point.height]

/** Draws the point away from the middle, across and up and down. */
const stretched =
  (factors: (point: BlockPoint) => readonly [across: number, down: number]): Envelope =>
  (point) => {
    const [across, down] = factors(point)
    return [point.x + point.dx * (across - 1), point.y + point.dy * (down - 1)]
  }

/** One end is farther away: lower, and a little narrower. */
const receding = (share: number): readonly [number, number] => [0.7 + 0.3 * share, share]

const ENVELOPES: Record<EnvelopeKind, Envelope> = {
  bulge: stretched(({ u, strength }) => [1, 1 + 0.6 * strength * hill(u)]),
  pinch: stretched(({ u, strength }) => [1, 1 - 0.5 * strength * hill(u)]),
  barrel: stretched(({ u, strength }) => [1 + 0.45 * strength * tent(u), 1]),
  hourglass: stretched(({ u, strength }) => [1 - 0.4 * strength * tent(u), 1]),
  bridgeUp: lowered(({ u, v }) => -0.5 * hill(u) * (1 - v)),
  bridgeDown: lowered(({ u, v }) => 0.5 * hill(u) * v),
  bowUp: lowered(({ u }) => -0.45 * hill(u)),
  bowDown: lowered(({ u }) => 0.45 * hill(u)),
  chevronUp: lowered(({ u }) => -0.45 * tent(u)),
  chevronDown: lowered(({ u }) => 0.45 * tent(u)),
  roofUp: lowered(({ u, v }) => -0.5 * tent(u) * (1 - v)),
  roofDown: lowered(({ u, v }) => 0.5 * tent(u) * v),
  pennantLeft: stretched(({ u, strength }) => [1, 1 - 0.7 * strength * u]),
  pennantRight: stretched(({ u, strength }) => [1, 1 - 0.7 * strength * (1 - u)]),
  perspectiveLeft: stretched(({ u, strength }) => receding(1 - 0.6 * strength * (1 - u))),
  perspectiveRight: stretched(({ u, strength }) => receding(1 - 0.6 * strength * u)),
  wave: lowered(({ u }) => 0.3 * waves(u, 1)),
  doubleWave: lowered(({ u }) => 0.22 * waves(u, 2)),
  flagUp: lowered(({ u }) => 0.34 * u * waves(u, 1)),
  flagDown: lowered(({ u }) => 0.34 * (1 - u) * waves(u, 1)),
  slantUp: lowered(({ u }) => -0.55 * (u - 0.5)),
  slantDown: lowered(({ u }) => 0.55 * (u - 0.5)),
  italicRight: ({ x, y, v, height, strength }) => [x + 0.5 * strength * height * (1 - v), y],
  italicLeft: ({ x, y, v, height, strength }) => [x - 0.5 * strength * height * (1 - v), y],
}

/** The box is that of everything that is sewn. */
export function envelopeMap(kind: EnvelopeKind, strength: number, box: Box): GlyphMap {
  const width = Math.max(1e-6, boxWidth(box))
  const height = Math.max(1e-6, boxHeight(box))
  const centre = boxCentre(box)
  const envelope = ENVELOPES[kind]
  return ([x, y]) =>
    envelope({
      x,
      y,
      u: (x - box.minX) / width,
      v: (y - box.minY) / height,
      dx: x - centre.x,
      dy: y - centre.y,
      width,
      height,
      strength,
    })
}
