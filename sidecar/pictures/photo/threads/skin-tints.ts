// The thread that comes nearest to skin in a certain light may be grey or olive, as on a bald head or in the shade of a cheek. There it
// looks like a cap or like dirt, so another one as light takes its place, which has the tint of skin.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Tint } from '../faces/usual-skin'
import type { CalmPhoto } from '../grounds/calm-grounds'
import type { PhotoPlace } from '../light/photo-places'
import { goldenHair } from '../people/golden-hair'
import { seenSkin, usualSkins } from '../people/seen-skin'
import {
  type ChosenThread,
  fromLightest,
  nearestThread,
  otherThreads,
  type ThreadWishes,
} from './chosen-threads'
import { sewnPlaces } from './sewn-places'

/** What has less colour than this is grey, and what has less than this share of the red of skin is olive. */
const GREY = 13
const OLIVE = 0.5
/** How colourful such a thread is to be, if skin is. */
const COLOURFUL = 18
/** Skin that shines may be pale. What is much darker than usual skin is hair or a beard. */
const SHINE = 70
const DARK = 0.4
/** How yellow skin is at least beside its red: pink threads are seen sooner. */
const YELLOW = 0.8
/** The thread must sew so much of the skin, and so much of what it sews must be skin. */
const LEAST_OF_SKIN = 0.08
const MOSTLY_SKIN = 0.5

export function withSkinTints(
  threads: readonly ChosenThread[],
  wishes: ThreadWishes,
  { photo, portrait }: Pick<CalmPhoto, 'photo' | 'portrait'>,
): readonly ChosenThread[] {
  const [usual] = usualSkins(photo, portrait)
  // Blond hair is nearly as yellow as olive skin: its thread is right.
  if (!usual || goldenHair(photo, portrait) !== photo) return threads
  const isOff = ({ lab: { L, a, b }, isLocked }: ChosenThread) =>
    !isLocked &&
    L <= SHINE &&
    L >= DARK * usual.L &&
    (Math.hypot(a, b) < GREY || a < OLIVE * usual.red * (L + 16))
  if (!threads.some(isOff)) return threads
  const { skin } = seenSkin(photo, portrait)
  const places = sewnPlaces(photo, portrait, threads, { skin, prices: threads.map(() => 0) })
  const all = skinOf(places, skin)
  const sewn = [...threads]
  for (const [i, thread] of threads.entries()) {
    const own = places.filter((place) => place.thread === i)
    const ofSkin = skinOf(own, skin)
    if (!isOff(thread) || ofSkin <= MOSTLY_SKIN * own.length || ofSkin <= LEAST_OF_SKIN * all) continue
    sewn[i] = nearestThread([thread, ...otherThreads(wishes, sewn)], inTheTintOf(usual, thread.lab))
  }
  return fromLightest(sewn)
}

const skinOf = (places: readonly PhotoPlace[], skin: Float32Array) =>
  places.reduce((sum, { cells }) => sum + skin[cells[0]], 0)

/** As light, and as colourful as it is, but at least as far as skin is. */
function inTheTintOf(skin: Tint, { L, a, b }: Lab): Lab {
  const yellow = Math.max(skin.yellow, YELLOW * skin.red)
  const tint = Math.hypot(skin.red, yellow)
  const colour = Math.max(Math.hypot(a, b), Math.min(COLOURFUL, tint * (L + 16)))
  return { L, a: (skin.red / tint) * colour, b: (yellow / tint) * colour }
}
