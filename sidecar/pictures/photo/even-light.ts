// The light on a face is evened out, as a portrait painter does: few threads can't show a shaded half, a bright one and the eyes
// in both. Large shades are lifted, bright halves calmed, and patches in coloured light come nearer to the skin at large: the more,
// the less evenly the face is lit. Eyes, nose, lips and beards stay as they are.
import type { Lab } from '../../../src/shared/threads/colour'
import { blurred } from './blurred'
import { filled, reachOf } from './extremes'
import { between, skinLikeness } from './face-colours'
import { type Face, faceCells } from './faces'
import { labsOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { LightField } from './resampled'

/** Half as high as an eye, in heights of a face: shades are larger. */
const FEATURE = 0.06
/** How far shades are told from the light beside them, and by how many steps of lightness an edge differs from noise. */
const AREA = 0.12
const EDGE = 8
/** How much of their distance from the usual light shades and bright halves lose. */
const LIFTED = 0.6
const CALMED = 0.45
/** So many steps below the usual light, shades begin to pass into hair and beard; from the second on, nothing is lifted. */
const HAIR = [32, 62]
/** So much of a face's skin is darker than its usual light. */
const USUAL = 0.6
const TONED = 0.5
/** How much a face's light differs from place to place, in steps of lightness: up to the first it is left alone. */
const UNEVEN = [5, 20]
/** Mean colourfulness of faces in photos without colours. */
const GREY = 4
const [DARKEST, LIGHTEST] = [2, 98]

export const evenLight = (photo: PhotoRows, faces: readonly Face[]): PhotoRows =>
  faces.reduce(evenFace, photo)

function evenFace(photo: PhotoRows, face: Face): PhotoRows {
  const { rows, columns, inside } = photo
  const shares = faceCells(photo, [face])
  const labs = labsOfLight(photo.light)
  const reach = (share: number) => reachOf(photo, share * face.height)
  const soft = (values: Float32Array) => blurred(values, columns, rows, ...reach(AREA))

  const skin = skinOf(labs, shares)
  const body = filled(skin, columns, rows, reach(FEATURE))
  const lightness = Float32Array.from(labs, ({ L }) => L)
  const shade = shades(filled(lightness, columns, rows, reach(FEATURE)), soft)
  const usual = usualLight(shade, skin, shares)
  const middle = mean(shade, skin, shares)
  const spread = Math.sqrt(
    mean(
      shade.map((value) => (value - middle) ** 2),
      skin,
      shares,
    ),
  )
  const strength = between(spread, UNEVEN[0], UNEVEN[1])

  // Colour for the light that falls on it, which is the same in light and shade.
  const toneOf = (channel: 'a' | 'b') => {
    const own = Float32Array.from(labs, (lab) => lab[channel] / (lab.L + 16))
    const near = soft(own.map((value, cell) => value * skin[cell]))
    const all = mean(own, skin, shares)
    return { own, near, all }
  }
  const [a, b, amount] = [toneOf('a'), toneOf('b'), soft(skin)]

  const light = Float32Array.from(photo.light)
  for (let cell = 0; cell < inside.length; cell++) {
    const share = strength * shares[cell] * body[cell]
    if (!inside[cell] || share === 0) continue
    const L = Math.max(DARKEST, Math.min(LIGHTEST, labs[cell].L + share * change(shade[cell] - usual)))
    const toned = ({ own, near, all }: typeof a) =>
      (own[cell] + share * TONED * (all - near[cell] / amount[cell])) * (L + 16)
    light.set(lightOfLab({ L, a: toned(a), b: toned(b) }), cell * 3)
  }
  return { ...photo, light }
}

/** Below this share of full light, noise would be lifted too. */
const LEAST_LIGHT = 0.004

/** The photo before it was laid in rows, in the light that its rows have now. */
export function inLightOf(
  field: LightField,
  before: PhotoRows,
  after: PhotoRows,
  pixelMm: number,
): LightField {
  if (before === after) return field
  const { rows, columns, rowMm, cellMm, inRows } = after
  const light = Float32Array.from(field.light)
  for (let pixel = 0, at = 0; at < light.length; pixel++, at += 4) {
    const x = pixel % field.width
    const place = inRows((x + 0.5) * pixelMm, (Math.floor(pixel / field.width) + 0.5) * pixelMm)
    const [row, column] = [Math.floor(place.y / rowMm), Math.floor(place.x / cellMm)]
    if (row < 0 || row >= rows || column < 0 || column >= columns) continue
    const cell = (row * columns + column) * 3
    for (let channel = 0; channel < 3; channel++) {
      const gain = (after.light[cell + channel] + LEAST_LIGHT) / (before.light[cell + channel] + LEAST_LIGHT)
      light[at + channel] = Math.min(1, light[at + channel] * gain)
    }
  }
  return { ...field, light }
}

/** By how much light is changed that is so far from the usual one. */
function change(off: number): number {
  if (off > 0) return -CALMED * off
  const [first, last] = HAIR
  return LIFTED * (off > -first ? -off : first * between(off, -last, -first))
}

/** How much of each cell is skin. Without colours, everything may be. */
export function skinOf(labs: readonly Lab[], shares: Float32Array): Float32Array {
  const colourful = Float32Array.from(labs, ({ a, b }) => Math.hypot(a, b))
  const isGrey = mean(colourful, shares, shares) < GREY
  return Float32Array.from(labs, (lab) =>
    isGrey ? between(lab.L, 8, 22) * between(lab.L, 98, 93) : skinLikeness(lab),
  )
}

function mean(values: Float32Array, weights: Float32Array, others: Float32Array): number {
  let [sum, all] = [0, 0]
  for (let i = 0; i < values.length; i++) {
    const weight = weights[i] * others[i]
    sum += weight * values[i]
    all += weight
  }
  return all > 0 ? sum / all : 0
}

/** The light without what is small: soft within areas, and sharp where two of them meet, or there would be halos. */
function shades(lightness: Float32Array, soft: (values: Float32Array) => Float32Array): Float32Array {
  const means = soft(lightness)
  const squares = soft(lightness.map((value) => value ** 2))
  const edges = means.map((value, i) => {
    const variance = Math.max(0, squares[i] - value ** 2)
    return variance / (variance + EDGE ** 2)
  })
  const [kept, added] = [soft(edges), soft(means.map((value, i) => value * (1 - edges[i])))]
  return lightness.map((value, i) => kept[i] * value + added[i])
}

function usualLight(shade: Float32Array, skin: Float32Array, shares: Float32Array): number {
  const amounts = new Float64Array(101)
  shade.forEach((value, cell) => {
    // Shades count less: they are what is to be changed.
    amounts[Math.round(Math.max(0, Math.min(100, value)))] +=
      shares[cell] * skin[cell] * Math.min(1, value / 50)
  })
  const all = amounts.reduce((sum, amount) => sum + amount, 0)
  let usual = 0
  for (let sum = 0; usual < 100 && sum < USUAL * all; usual++) sum += amounts[usual]
  return usual
}
