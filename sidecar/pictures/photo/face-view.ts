// The part of a photo in which a face lies: its colours in Lab, to be painted over, and how much of each pixel is which part.
import type { Point } from '../../../src/shared/geometry/point'
import { blurred } from './blurred'
import { type Area, faceAreas } from './face-areas'
import type { FaceParts } from './face-parts'
import { labOfLight, lightOfLab } from './lab-of-light'
import type { LightField } from './resampled'

export interface FaceView {
  readonly width: number
  readonly height: number
  /** Its first pixel in the photo. */
  readonly left: number
  readonly top: number
  readonly L: Float32Array
  readonly a: Float32Array
  readonly b: Float32Array
  readonly face: Float32Array
  /** Cheeks, forehead, chin and hair: all but the parts that lie in them. */
  readonly skin: Float32Array
  readonly eyes: Float32Array
  readonly brows: Float32Array
  readonly glasses: Float32Array
  readonly cheeks: Float32Array
  readonly nose: Float32Array
  readonly lips: Float32Array
  readonly mouth: Float32Array
  /** Round its inside, in pixels. */
  readonly mouthMarks: readonly Point[]
  /** How far the lips are apart, in sizes of the face. */
  readonly open: number
  /** Pixels to either side for a length in sizes of the face. */
  readonly reach: (share: number) => number
  /** Where a pixel's light begins in the photo. */
  readonly inPhoto: (at: number) => number
  /** Where a place on the cloth lies in the view, in pixels. */
  readonly toView: (place: Point) => Point
}

export function faceView(
  { width: line, height: lines, light }: LightField,
  pixelMm: number,
  parts: FaceParts,
): FaceView {
  const areas = faceAreas(parts)
  const [from, to] = areas.box
  const within = (mm: number, most: number) => Math.max(0, Math.min(most, Math.round(mm / pixelMm)))
  const [left, top] = [within(from.x, line), within(from.y, lines)]
  const [width, height] = [within(to.x, line) - left, within(to.y, lines) - top]
  const inPhoto = (at: number) => ((top + Math.floor(at / width)) * line + left + (at % width)) * 4
  const values = (of: (at: number) => number) =>
    Float32Array.from({ length: width * height }, (_, at) => of(at))
  const shares = (area: Area) =>
    values((at) =>
      area((left + (at % width) + 0.5) * pixelMm, (top + Math.floor(at / width) + 0.5) * pixelMm),
    )
  const [eyes, brows, nostrils, lips] = [areas.eyes, areas.brows, areas.nostrils, areas.lips].map(shares)
  const [L, a, b] = [values(() => 0), values(() => 0), values(() => 0)]
  for (let at = 0; at < L.length; at++) {
    const pixel = inPhoto(at)
    const lab = labOfLight(light[pixel], light[pixel + 1], light[pixel + 2])
    L[at] = lab.L
    a[at] = lab.a
    b[at] = lab.b
  }
  return {
    width,
    height,
    left,
    top,
    L,
    a,
    b,
    face: shares(areas.face),
    // Where a photo is clear, there is none.
    skin: values(
      (at) => light[inPhoto(at) + 3] * (1 - Math.max(eyes[at], brows[at], nostrils[at], lips[at])),
    ),
    eyes,
    brows,
    glasses: shares(areas.glasses),
    cheeks: shares(areas.cheeks),
    nose: shares(areas.nose),
    lips,
    mouth: shares(areas.mouth),
    mouthMarks: parts.mouth.map(({ x, y }) => ({ x: x / pixelMm - left - 0.5, y: y / pixelMm - top - 0.5 })),
    open: areas.open,
    reach: (share) => Math.max(1, Math.round((share * areas.size) / pixelMm)),
    inPhoto,
    toView: ({ x, y }) => ({ x: x / pixelMm - left - 0.5, y: y / pixelMm - top - 0.5 }),
  }
}

/** Less of it lies at the edge of a cut-out. */
const SOLID = 0.99

/** Puts what was painted back into the photo. */
export function paintOver(light: Float32Array, { L, a, b, face, lips, inPhoto }: FaceView): void {
  face.forEach((share, at) => {
    const pixel = inPhoto(at)
    if ((share > 0 || lips[at] > 0) && light[pixel + 3] > SOLID) {
      light.set(lightOfLab({ L: L[at], a: a[at], b: b[at] }), pixel)
    }
  })
}

/** The mean near each place, as far as places count. */
export function softly({ width, height }: FaceView, reach: number, weights: Float32Array) {
  const near = (values: Float32Array) => blurred(values, width, height, reach, reach)
  const amount = near(weights)
  return (values: Float32Array): Float32Array =>
    near(values.map((value, at) => value * weights[at])).map((sum, at) => sum / Math.max(1e-3, amount[at]))
}

/** Colour for the light that falls on it, which is the same in light and shade. */
export const toneOf = (plane: Float32Array, { L }: FaceView): Float32Array =>
  plane.map((value, at) => value / (L[at] + 16))

export function mean(values: Float32Array, weights: Float32Array): number {
  let [sum, all] = [0, 0]
  values.forEach((value, at) => {
    sum += weights[at] * value
    all += weights[at]
  })
  return all > 0 ? sum / all : 0
}

/** Of the values that lie in an area as a whole. */
export function quantile(values: Float32Array, area: Float32Array, share: number): number {
  const within = values.filter((_, at) => area[at] === 1).sort()
  return within[Math.floor(share * within.length)] ?? 0
}
