// How well a thread stands for a colour that was drawn. Seldom is there one that can't be told from it, and then the eye forgives
// a lighter or darker one, but no blue for a lilac and no tint in a grey.
import { type Lab, labDistance, type Rgb, rgbToHex, rgbToLab, rgbToOklab, seenDistance } from './colour'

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
/** A vivid pink looks harsh in a thread that is so much more vivid, and so many times worse. */
const HARSH = { from: 0.8, times: 1.2 }
/** What is forgiven, and the plain difference, each catch what the other one takes for near. */
const SHARES = { look: 0.5, seen: 0.8 }
/** Threads that look so much less alike than the nearest one aren't compared any closer. */
const FAR = 20

export interface SeenColour {
  readonly hex: string
  /** Here distances tell how well one colour stands for another, however far apart they are. */
  readonly look: Lab
  readonly lab: Lab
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
    lab: rgbToLab(rgb),
    chroma,
  }
}

/** How badly the thread stands for the colour: 0 for the very same. */
function unlikeness(drawn: SeenColour, thread: SeenColour): number {
  const { a, b } = drawn.look
  const vivid = Math.max(0, Math.min(1, (drawn.chroma - VIVID.from) / (VIVID.fully - VIVID.from)))
  const faded = b > Math.abs(a) ? FADED * vivid * Math.max(0, drawn.chroma - thread.chroma) : 0
  const harsh =
    a > Math.abs(b) ? HARSH.times * vivid * Math.max(0, thread.chroma - drawn.chroma - HARSH.from) : 0
  const look = labDistance(drawn.look, thread.look) + faded
  return SHARES.look * look + SHARES.seen * seenDistance(drawn.lab, thread.lab) + harsh
}

export interface LikeThread {
  readonly thread: SeenColour
  /** 0 for the very same colour. */
  readonly distance: number
}

/** The threads that stand for the colour best, the best one first. */
export function mostAlike(drawn: SeenColour, threads: readonly SeenColour[], count: number): LikeThread[] {
  const looks = threads.map(({ look }) => labDistance(drawn.look, look))
  const farthest = Math.min(...looks) + FAR
  return threads
    .filter((_, i) => looks[i] <= farthest)
    .map((thread) => ({ thread, distance: unlikeness(drawn, thread) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, count)
}
