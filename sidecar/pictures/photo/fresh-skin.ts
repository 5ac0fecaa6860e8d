// Skin keeps to the thread that most of a face is sewn with. Its shades lie between two threads, and would become dark patches that
// add years: only what is clearly darker, such as eyes, nostrils and beards, takes the darker one. Where it shines it would become a
// white or grey patch when there is no lighter thread for skin.
import type { Lab } from '../../../src/shared/threads/colour'
import type { SewnThread } from './chosen-threads'
import { filled, reachOf, smallest } from './extremes'
import { between, skinLikeness } from './face-colours'
import { type Face, faceCells, mouthCells } from './faces'
import { labsOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/** The way from one thread to the next one, from 0 to 1, is raised to these powers. */
const SHADE = 2.5
const SHINE = 2
/** How far all of it takes the colour that it has on the whole. */
const ONE_TONE = 0.8
/** What faces are sewn with besides skin: dark threads and greys. A blue one is no step from light skin to dark. */
const SKIN = 0.2
const DARK = 30
const GREY = 8
/** How far shining places take the colour of skin. */
const TONED = 0.9
/** They lie within skin, and aren't beside something so much darker than it: that's the white of an eye. In heights of a face. */
const WITHIN = 0.09
const BESIDE = 0.025
const EYE = [30, 15]

/** `threads` from the lightest to the darkest. */
export function freshSkin(
  photo: PhotoRows,
  threads: readonly SewnThread[],
  found: readonly Face[],
): PhotoRows {
  const { inside } = photo
  const own = labsOfLight(photo.light)
  const faces = faceCells(photo, found)
  const skin = Float32Array.from(faces, (share, cell) => (share ? share * skinLikeness(own[cell]) : 0))
  const mouths = mouthCells(photo, found)
  const labs = inOneTone(own, skin, mouths)
  const tones = skinTones(threads, labs, skin)
  if (!tones) return photo
  const shining = shiningSkin(photo, found, labs, skin, tones.usual)
  const light = Float32Array.from(photo.light)
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell] || faces[cell] === 0) continue
    const { L, a, b } = labs[cell]
    if (L <= tones.usual) {
      if (skin[cell] === 0) continue
      const calm = L + skin[cell] * (shade(L, tones.steps) - L)
      light.set(lightOfLab({ L: calm, a, b }), cell * 3)
      continue
    }
    // Teeth shine, too.
    const share = (1 - mouths[cell]) * Math.max(skin[cell], shining[cell])
    if (share === 0) continue
    const { tone, calm } = shine(L, tones.skins)
    const toned = Math.hypot(a, b) < Math.hypot(tone.a, tone.b) ? TONED * share : 0
    const colour = { L: L + share * (calm - L), a: a + toned * (tone.a - a), b: b + toned * (tone.b - b) }
    light.set(lightOfLab(colour), cell * 3)
  }
  return { ...photo, light }
}

/** A little redder or greyer, skin would take another thread, and have blotches. Lips stay red. */
function inOneTone(labs: readonly Lab[], skin: Float32Array, mouths: Float32Array): Lab[] {
  let [red, yellow, all] = [0, 0, 0]
  skin.forEach((share, cell) => {
    if (share === 0) return
    const { L, a, b } = labs[cell]
    red += (share * a) / (L + 16)
    yellow += (share * b) / (L + 16)
    all += share
  })
  return labs.map((lab, cell) => {
    const share = ONE_TONE * skin[cell] * (1 - mouths[cell])
    if (share === 0) return lab
    const { L, a, b } = lab
    const tone = (mean: number) => (mean / all) * (L + 16)
    return { L, a: a + share * (tone(red) - a), b: b + share * (tone(yellow) - b) }
  })
}

interface SkinTones {
  /** From the lightest to the darkest. */
  readonly skins: readonly Lab[]
  /** The lightness of these and of the other threads in a face. */
  readonly steps: readonly number[]
  /** That of the thread which most of the skin is sewn with. */
  readonly usual: number
}

function skinTones(
  threads: readonly SewnThread[],
  labs: readonly Lab[],
  skin: Float32Array,
): SkinTones | null {
  const all = threads.map(({ lab }) => lab)
  const skins = all.filter((lab) => lab.L >= DARK && skinLikeness(lab) > SKIN)
  if (!skins.length) return null
  const isStep = (lab: Lab) => skins.includes(lab) || lab.L < DARK || Math.hypot(lab.a, lab.b) < GREY
  const steps = all.filter(isStep).map(({ L }) => L)
  const amounts = skins.map(() => 0)
  skin.forEach((share, cell) => {
    if (share) amounts[skins.indexOf(nearest(skins, labs[cell].L))] += share
  })
  return { skins, steps, usual: skins[amounts.indexOf(Math.max(...amounts))].L }
}

const nearest = (labs: readonly Lab[], lightness: number): Lab =>
  labs.reduce((best, lab) => (Math.abs(lab.L - lightness) < Math.abs(best.L - lightness) ? lab : best))

function shade(L: number, steps: readonly number[]): number {
  const next = steps.findIndex((step) => step < L)
  if (next < 1) return L
  const [lighter, darker] = [steps[next - 1], steps[next]]
  return lighter - ((lighter - L) / (lighter - darker)) ** SHADE * (lighter - darker)
}

function shine(L: number, skins: readonly Lab[]): { tone: Lab; calm: number } {
  const darker = skins.find((lab) => lab.L < L)!
  const lighter = skins.findLast((lab) => lab.L >= L)
  if (!lighter) return { tone: darker, calm: darker.L }
  const calm = darker.L + ((L - darker.L) / (lighter.L - darker.L)) ** SHINE * (lighter.L - darker.L)
  return { tone: nearest([darker, lighter], calm), calm }
}

/** Skin that shines has lost its colour, and is known by where it lies. */
function shiningSkin(
  photo: PhotoRows,
  found: readonly Face[],
  labs: readonly Lab[],
  skin: Float32Array,
  usual: number,
): Float32Array {
  const { rows, columns } = photo
  const height = Math.max(...found.map((face) => face.height))
  const reach = (share: number) => reachOf(photo, share * height)
  const lightness = Float32Array.from(labs, ({ L }) => L)
  const darkest = smallest(lightness, columns, rows, reach(BESIDE))
  return filled(skin, columns, rows, reach(WITHIN)).map(
    (share, cell) => share * between(darkest[cell], usual - EYE[0], usual - EYE[1]),
  )
}
