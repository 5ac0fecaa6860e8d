// The frames that a monogram may have.
import type { Point } from '../../geometry/point'
import { bannerOutline } from './banner'
import { cornersAround, shieldRing, softenedRectangle } from './cornered-frames'
import { BUBBLE_CENTRE, bubbleRing, heartRing } from './drawn-frames'
import type { FrameOutline } from './frame-outline'
import { fitted, ringDeduped } from './outline-points'
import { ellipseRing, lobedRing } from './round-frames'

export interface FrameParams {
  /** Of scallops and flowers: how many lobes, and how far their cusps lie inside, as a share of the radius. */
  readonly lobes?: number
  readonly depth?: number
  /** Of stars: how many points, and how near the inner corners lie to the middle, as a share of the radius. */
  readonly points?: number
  readonly inner?: number
}

interface FrameShape {
  /** Width by height, unless a template says otherwise. */
  readonly aspect: number
  /** Of this width and height, in millimetres; of a banner the second is the ribbon's thickness. */
  outline(w: number, h: number, params: FrameParams): FrameOutline
}

const MIDDLE: Point = { x: 0, y: 0 }

const centred = (ring: readonly Point[]): FrameOutline => ({
  ring: ringDeduped(ring),
  letterCentre: MIDDLE,
})
const ellipse = (w: number, h: number) => centred(ellipseRing(w, h))
const lobed =
  (usualLobes: number, usualDepth: number) =>
  (w: number, h: number, { lobes = usualLobes, depth = usualDepth }: FrameParams) =>
    centred(fitted(lobedRing(lobes, depth), w, h, MIDDLE).ring)

/** In the order in which they are offered. */
export const FRAME_SHAPES = {
  circle: { aspect: 1, outline: ellipse },
  oval: { aspect: 1.45, outline: ellipse },
  scallop: { aspect: 1, outline: lobed(16, 0.07) },
  flower: { aspect: 1, outline: lobed(8, 0.2) },
  diamond: { aspect: 1.35, outline: (w, h) => fitted(cornersAround(4), w, h, MIDDLE) },
  shield: {
    aspect: 0.84,
    outline: (w, h) => fitted(shieldRing(), w, h, { x: 0, y: -12 }),
  },
  hexagon: {
    aspect: Math.sqrt(3) / 2,
    outline: (w, h) => fitted(cornersAround(6), w, h, MIDDLE),
  },
  plaque: {
    aspect: 1.6,
    outline: (w, h) => centred(softenedRectangle(w, h, 0.2, true)),
  },
  heart: { aspect: 1.08, outline: (w, h) => fitted(heartRing(), w, h, MIDDLE) },
  star: {
    aspect: 1.051,
    outline: (w, h, { points = 5, inner = 0.55 }) => fitted(cornersAround(2 * points, inner), w, h, MIDDLE),
  },
  bubble: {
    aspect: 1.12,
    outline: (w, h) => fitted(bubbleRing(), w, h, BUBBLE_CENTRE),
  },
  banner: { aspect: 3.6, outline: bannerOutline },
  roundRect: {
    aspect: 2.6,
    outline: (w, h) => centred(softenedRectangle(w, h, 0.3, false)),
  },
} satisfies Readonly<Record<string, FrameShape>>

export type FrameShapeId = keyof typeof FRAME_SHAPES

export const FRAME_SHAPE_IDS = Object.keys(FRAME_SHAPES) as FrameShapeId[]

export const isFrameShape = (raw: unknown): raw is FrameShapeId =>
  typeof raw === 'string' && Object.hasOwn(FRAME_SHAPES, raw)

export const frameOutline = (
  shape: FrameShapeId,
  w: number,
  h: number,
  params: FrameParams = {},
): FrameOutline => (FRAME_SHAPES[shape] as FrameShape).outline(w, h, params)
