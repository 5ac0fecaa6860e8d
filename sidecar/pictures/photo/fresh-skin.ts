// Skin keeps to the thread that most of a face is sewn with. Its shades lie between two threads, and would become dark patches that
// add years: only what is clearly darker, such as nostrils and beards, takes the darker one. Where it shines it would become a white
// or grey patch when there is no lighter thread for skin. Two threads that are as light as one another would sew it in patches, too.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { skinOf } from './even-light'
import { between } from './face-colours'
import { hueDistance } from './hue-distance'
import { labsOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** On the way from one thread to a darker one, skin takes the lighter one up to the first place, and the darker one from the second. */
const STEP = [0.4, 0.75]
/** The same on the way from a lighter thread to the one that most of the face is sewn with. */
const STEP_TO_USUAL = [0.1, 0.4]
/** Threads for skin are at most so much more colourful than it is: lips have others. Bright skin may be paler by that share. */
const STRANGE = 12
const PALEST = 0.45
const GREYISH = 3
/** Eyes, brows and beards have darker threads. A grey one is no step from light skin to dark, and would be a stain on it. */
const DARK = 30
/** Threads that differ by less in lightness are one shade of skin. */
const SHADE = 9
/** So far from the colour of its thread skin takes it, and from the second distance on it's paint. */
const PAINT = [16, 26]
/** A place that is known to be a face by one in so many is one for sure. */
const SURE = 3

/**
 * `threads` from the lightest to the darkest. `faces` tells how much of each cell is a face without its eyes and lips, and `known` how
 * sure that is: the ground beside a face may have the colour of skin.
 */
export function freshSkin(
  photo: PhotoRows,
  threads: readonly SewnThread[],
  faces: Float32Array,
  known: Float32Array,
): PhotoRows {
  const labs = labsOfLight(photo.light)
  const likely = skinOf(labs, faces)
  const skin = faces.map((share, cell) => share * likely[cell])
  const tones = skinTones(threads, labs, skin)
  if (!tones) return photo
  const light = Float32Array.from(photo.light)
  skin.forEach((share, cell) => {
    if (share === 0) return
    const own = labs[cell]
    const calm =
      own.L <= tones.usual ? calmed(own, tones.steps, STEP) : calmed(own, tones.skins, STEP_TO_USUAL)
    const [a, b] = [calm.a - own.a, calm.b - own.b]
    const toned = share * Math.min(1, SURE * known[cell]) * between(Math.hypot(a, b), PAINT[1], PAINT[0])
    const L = own.L + share * (calm.L - own.L)
    light.set(lightOfLab({ L, a: own.a + toned * a, b: own.b + toned * b }), cell * 3)
  })
  return { ...photo, light }
}

interface SkinTones {
  /** The threads for skin, from the lightest to the darkest. */
  readonly skins: readonly Lab[]
  /** These and the dark ones. */
  readonly steps: readonly Lab[]
  /** The lightness of the thread which most of the skin is sewn with. */
  readonly usual: number
}

function skinTones(
  threads: readonly SewnThread[],
  labs: readonly Lab[],
  skin: Float32Array,
): SkinTones | null {
  let [red, yellow, all] = [0, 0, 0]
  skin.forEach((share, cell) => {
    if (share === 0) return
    const { L, a, b } = labs[cell]
    red += (share * a) / (L + 16)
    yellow += (share * b) / (L + 16)
    all += share
  })
  const isLike = (own: number, tone: number) => own > PALEST * tone - GREYISH && own < tone + STRANGE
  const isSkin = ({ lab: { L, a, b } }: SewnThread) =>
    L >= DARK && isLike(a, (red / all) * (L + 16)) && isLike(b, (yellow / all) * (L + 16))
  const skins = differentShades(threads.filter(isSkin), labs, skin)
  if (!skins.length) return null
  const amounts = sewnBy(skins, labs, skin, (thread, own) => Math.abs(thread.L - own.L))
  return {
    skins,
    steps: [...skins, ...threads.map(({ lab }) => lab).filter(({ L }) => L < DARK)],
    usual: skins[amounts.indexOf(Math.max(...amounts))].L,
  }
}

const isSameShade = (one: Lab, other: Lab) => Math.abs(one.L - other.L) < SHADE

/** Without those that are as light as one that comes nearest to more of the skin. */
function differentShades(threads: readonly SewnThread[], labs: readonly Lab[], skin: Float32Array): Lab[] {
  const tones = threads.map(({ lab }) => lab)
  const amounts = sewnBy(tones, labs, skin, hueDistance)
  const kept: Lab[] = []
  for (const place of [...tones.keys()].sort((one, other) => amounts[other] - amounts[one])) {
    if (!kept.some((lab) => isSameShade(lab, tones[place]))) kept.push(tones[place])
  }
  return kept.sort((one, other) => other.L - one.L)
}

/** How much of the skin comes nearest to each tone. */
function sewnBy(
  tones: readonly Lab[],
  labs: readonly Lab[],
  skin: Float32Array,
  distance: (tone: Lab, own: Lab) => number,
): number[] {
  const amounts = tones.map(() => 0)
  skin.forEach((share, cell) => {
    if (share === 0) return
    const distances = tones.map((tone) => distance(tone, labs[cell]))
    amounts[distances.indexOf(Math.min(...distances))] += share
  })
  return amounts
}

/** Nearer to one thread, or to the next darker one where there is no lighter. */
function calmed(own: Lab, threads: readonly Lab[], step: readonly number[]): Lab {
  const next = threads.findIndex(({ L }) => L < own.L)
  if (next < 0) return own
  if (next === 0) return threads[0]
  const [lighter, darker] = [threads[next - 1], threads[next]]
  const share = between((lighter.L - own.L) / (lighter.L - darker.L), step[0], step[1])
  const mixed = (channel: 'L' | 'a' | 'b') => lighter[channel] + share * (darker[channel] - lighter[channel])
  return { L: mixed('L'), a: mixed('a'), b: mixed('b') }
}
