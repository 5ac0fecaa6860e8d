// Skin keeps to the thread that most of a face is sewn with. Its shades lie between two threads, and would become dark patches that
// add years: only what is clearly darker, such as nostrils and beards, takes the darker one. Where it shines it would become a white
// or grey patch when there is no lighter thread for skin.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { skinOf } from './even-light'
import { between } from './face-colours'
import { labsOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** On the way from one thread to a darker one, skin takes the lighter one up to the first place, and the darker one from the second. */
const STEP = [0.4, 0.75]
/** The same on the way from a lighter thread to the one that most of the face is sewn with. */
const STEP_TO_USUAL = [0.25, 0.6]
/** Threads for skin are at most so much more colourful than it is: lips have others. Bright skin may be paler by that share. */
const STRANGE = 12
const PALEST = 0.45
const GREYISH = 3
/** What faces are sewn with besides skin: dark threads and greys. A blue one is no step from light skin to dark. */
const DARK = 30
const GREY = 8

/** `threads` from the lightest to the darkest. `faces` tells how much of each cell is a face without its eyes and lips. */
export function freshSkin(photo: PhotoRows, threads: readonly SewnThread[], faces: Float32Array): PhotoRows {
  const labs = labsOfLight(photo.light)
  const likely = skinOf(labs, faces)
  const skin = faces.map((share, cell) => share * likely[cell])
  const tones = skinTones(threads, labs, skin)
  if (!tones) return photo
  const light = Float32Array.from(photo.light)
  skin.forEach((share, cell) => {
    if (share === 0) return
    const { L, a, b } = labs[cell]
    const calm = L <= tones.usual ? calmed(L, tones.steps, STEP) : calmed(L, tones.skins, STEP_TO_USUAL)
    light.set(lightOfLab({ L: L + share * (calm - L), a, b }), cell * 3)
  })
  return { ...photo, light }
}

interface SkinTones {
  /** The lightness of the threads for skin, from the lightest to the darkest. */
  readonly skins: readonly number[]
  /** That of these and of the other threads in a face. */
  readonly steps: readonly number[]
  /** That of the thread which most of the skin is sewn with. */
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
  const isSkin = ({ L, a, b }: Lab) =>
    L >= DARK && isLike(a, (red / all) * (L + 16)) && isLike(b, (yellow / all) * (L + 16))
  const tones = threads.map(({ lab }) => lab)
  const skins = tones.filter(isSkin).map(({ L }) => L)
  if (!skins.length) return null
  const isStep = (lab: Lab) => isSkin(lab) || lab.L < DARK || Math.hypot(lab.a, lab.b) < GREY
  const amounts = skins.map(() => 0)
  skin.forEach((share, cell) => {
    if (share) amounts[nearest(skins, labs[cell].L)] += share
  })
  return {
    skins,
    steps: tones.filter(isStep).map(({ L }) => L),
    usual: skins[amounts.indexOf(Math.max(...amounts))],
  }
}

const nearest = (values: readonly number[], wanted: number): number =>
  values.reduce(
    (best, value, i) => (Math.abs(value - wanted) < Math.abs(values[best] - wanted) ? i : best),
    0,
  )

/** Nearer to one thread, or to the next darker one where there is no lighter. */
function calmed(L: number, threads: readonly number[], step: readonly number[]): number {
  const next = threads.findIndex((thread) => thread < L)
  if (next < 0) return L
  if (next === 0) return threads[0]
  const [lighter, darker] = [threads[next - 1], threads[next]]
  return lighter - between((lighter - L) / (lighter - darker), step[0], step[1]) * (lighter - darker)
}
