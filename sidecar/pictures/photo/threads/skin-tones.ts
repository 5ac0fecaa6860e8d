// Threads are chosen as if any two might be mixed, skin with a white wall, too. But skin is sewn in a few threads, each nearly by itself,
// and where the lightest of them is too dark, people look brown or dull. So a thread that is clearly off from the skin that it sews
// changes places with one that has its colour.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import type { CalmPhoto } from '../grounds/calm-grounds'
import { labOfCell } from '../light/lab-of-light'
import { liftedShades } from '../people/lifted-shades'
import { usualSkins } from '../people/seen-skin'
import { type ChosenThread, freeThreads, fromLightest, type ThreadWishes } from './chosen-threads'
import { SKIN_PRICE, skinPrices } from './skin-prices'

/** The thread must sew so much of the skin, and so much of what it sews of people must be skin: walls may be a little off. */
const LEAST_OF_SKIN = 0.06
const MOSTLY_SKIN = 0.5
/** What has less of the red of skin shines, or is blond hair. */
const PALE = 0.5
/** What necks and hands count beside faces. */
const BESIDE_FACE = 0.25
/** Which part of a face's skin is its light side, from the darkest to the lightest, and how light it is at most: the rest shines. */
const LIGHT_SIDE = [0.65, 0.95]
const LIGHTEST = 80
/** How much of a cell is skin of a face at least to count for it. */
const CLEARLY = 0.8
/** By how many steps of colour another thread must come nearer. */
const NEARER = 2
/** How much more it counts when a thread is pinker than the skin or the one before, and how yellow skin is beside its red that isn't. */
const PINKER = 3
const YELLOW = 0.8
/** A thread that changes leaves some skin to others. */
const ROUNDS = 2

export function withSkinTones(
  threads: readonly ChosenThread[],
  wishes: ThreadWishes,
  { photo, portrait }: Pick<CalmPhoto, 'photo' | 'portrait'>,
): readonly ChosenThread[] {
  const [own] = usualSkins(photo, portrait)
  if (!own) return threads
  const { prices, skin } = skinPrices(photo, portrait, threads)
  const faces = partCells(photo, portrait.found, 'face')
  const { light: lit } = liftedShades(photo, portrait)
  const cells: PersonCell[] = []
  for (const [cell, share] of portrait.person.entries()) {
    const person = photo.inside[cell] * share
    if (person) cells.push({ lab: labOfCell(lit, cell), person, skin: skin[cell], face: faces[cell] })
  }
  const light = lightSide(cells)
  if (!light) return threads
  const free = freeThreads(wishes)
  const sewn = [...threads]
  for (let round = 0; round < ROUNDS; round++) {
    const tones = skinTones(sewn, prices, cells)
    // The lightest thread comes first.
    const lightest = tones.findIndex((tone) => tone !== null)
    for (const [i, tone] of tones.entries()) {
      if (!tone?.isOfSkin || tone.a < PALE * own.red * (tone.L + 16) || threads[i].isLocked) continue
      const wanted = i === lightest && light.L > tone.L ? middleOf(tone, light) : tone
      const pink = Math.min(pinkness(wanted), pinkness(sewn[i].lab))
      const off = ({ lab }: ChosenThread) =>
        Math.sqrt(labDistance(lab, wanted) ** 2 + PINKER * Math.max(0, pinkness(lab) - pink) ** 2)
      const best = free
        .filter(({ code }) => sewn.every((other) => other.code !== code))
        .reduce((best, thread) => (off(thread) < off(best) ? thread : best), sewn[i])
      if (off(best) < off(sewn[i]) - NEARER) sewn[i] = best
    }
  }
  return fromLightest(sewn)
}

const pinkness = ({ a, b }: Lab) => Math.max(0, a - YELLOW * b)

/** How much of a cell of people is what. */
interface PersonCell {
  readonly lab: Lab
  readonly person: number
  readonly skin: number
  readonly face: number
}

function lightSide(cells: readonly PersonCell[]): Lab | null {
  const sure = cells.filter(({ skin, face }) => Math.min(skin, face) > CLEARLY).map(({ lab }) => lab)
  const [from, to] = LIGHT_SIDE.map((share) => Math.floor(share * sure.length))
  const part = sure.sort((a, b) => a.L - b.L).slice(from, to)
  if (!part.length) return null
  const mean = (of: keyof Lab) => part.reduce((sum, lab) => sum + lab[of], 0) / part.length
  return { L: Math.min(LIGHTEST, mean('L')), a: mean('a'), b: mean('b') }
}

const middleOf = (one: Lab, other: Lab): Lab => ({
  L: (one.L + other.L) / 2,
  a: (one.a + other.a) / 2,
  b: (one.b + other.b) / 2,
})

/** The mean colour of the skin that a thread comes nearest to, and whether it sews mostly skin of people. */
type SkinTone = Lab & { readonly isOfSkin: boolean }

/** Null for threads that hardly sew skin. */
function skinTones(
  threads: readonly ChosenThread[],
  prices: readonly number[],
  cells: readonly PersonCell[],
): (SkinTone | null)[] {
  const sums = threads.map(() => ({ person: 0, skin: 0, weight: 0, L: 0, a: 0, b: 0 }))
  for (const { lab, person, skin, face } of cells) {
    let nearest = 0
    let least = Infinity
    for (const [i, thread] of threads.entries()) {
      const off = labDistance(thread.lab, lab) ** 2 + skin * prices[i]
      if (off >= least) continue
      least = off
      nearest = i
    }
    const sum = sums[nearest]
    const weight = skin * Math.max(BESIDE_FACE, face)
    sum.person += person
    sum.skin += skin
    sum.weight += weight
    sum.L += weight * lab.L
    sum.a += weight * lab.a
    sum.b += weight * lab.b
  }
  const all = sums.reduce((total, { weight }) => total + weight, 0)
  return sums.map(({ person, skin, weight, L, a, b }, i) =>
    prices[i] < SKIN_PRICE && weight > LEAST_OF_SKIN * all
      ? { L: L / weight, a: a / weight, b: b / weight, isOfSkin: skin > MOSTLY_SKIN * person }
      : null,
  )
}
