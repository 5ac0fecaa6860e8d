// Skin keeps to the thread that most of a face is sewn with. Its shades lie between two threads, and would become dark patches that
// add years: only what is clearly darker, such as nostrils and beards, takes the darker one. Where it shines it would become a white
// or grey patch when there is no lighter thread for skin.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { skinOf } from './even-light'
import { between } from './face-colours'
import { labsOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** On the way from one thread to a darker one, skin takes the lighter one up to the first place and the darker one from the second. */
const STEP = [0.45, 0.8]
/** How far from the tone of this skin its threads are at most: lips have others. */
const STRANGE = 16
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
    const calm = L <= tones.usual ? shade(L, tones.steps) : shine(L, tones.skins)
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
  const isSkin = ({ L, a, b }: Lab) =>
    L >= DARK && Math.hypot(a - (red / all) * (L + 16), b - (yellow / all) * (L + 16)) < STRANGE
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

const step = (way: number) => between(way, STEP[0], STEP[1])

function shade(L: number, steps: readonly number[]): number {
  const next = steps.findIndex((step) => step < L)
  if (next < 1) return L
  const [lighter, darker] = [steps[next - 1], steps[next]]
  return lighter - step((lighter - L) / (lighter - darker)) * (lighter - darker)
}

function shine(L: number, skins: readonly number[]): number {
  const darker = skins.find((tone) => tone < L)!
  const lighter = skins.findLast((tone) => tone >= L)
  if (lighter === undefined) return darker
  return lighter - step((lighter - L) / (lighter - darker)) * (lighter - darker)
}
