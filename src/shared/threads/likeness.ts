// How well a thread stands for a colour that was drawn. Seldom is there one that can't be told from it, and then the eye forgives
// a lighter or darker one, but no blue for a lilac and no tint in a grey.
import { type Lab, labDistance, type Rgb, rgbToHex, rgbToOklab } from './colour'

/** Of a pale or greyish colour any change of hue is seen, of a bright one much less: its strength counts by a logarithm. */
const HUE_WEIGHT = 45
const HALF_STRENGTH = 10
/** Colours darker than this show less of their hue, and black so much of it. */
const FULLY_SEEN = 45
const LEAST_SEEN = 0.6
/** Nobody sees how black a black is. */
const BLACK = 18
/** A vivid orange or yellow looks like skin or mustard in a thread that is less vivid. */
const FADED = 2
const VIVID = { from: 14, fully: 17 }

export interface SeenColour {
  readonly hex: string
  /** Here distances tell how well one colour stands for another, however far apart they are. */
  readonly look: Lab
  /** How far it is from a grey. */
  readonly chroma: number
}

export function seenColour(rgb: Rgb): SeenColour {
  const { L, a, b } = rgbToOklab(rgb)
  const lightness = 100 * L
  const chroma = 100 * Math.hypot(a, b)
  const seen = Math.min(1, LEAST_SEEN + ((1 - LEAST_SEEN) * lightness) / FULLY_SEEN)
  const strength = HUE_WEIGHT * Math.log1p(chroma / HALF_STRENGTH) * seen
  const hue = Math.atan2(b, a)
  return {
    hex: rgbToHex(rgb),
    look: {
      L: Math.max(lightness, BLACK),
      a: strength * Math.cos(hue),
      b: strength * Math.sin(hue),
    },
    chroma,
  }
}

/** 0 for the very same colour. */
export function unlikeness(drawn: SeenColour, thread: SeenColour): number {
  const { a, b } = drawn.look
  const vivid = Math.max(0, Math.min(1, (drawn.chroma - VIVID.from) / (VIVID.fully - VIVID.from)))
  const faded = b > Math.abs(a) ? FADED * vivid * Math.max(0, drawn.chroma - thread.chroma) : 0
  return labDistance(drawn.look, thread.look) + faded
}
