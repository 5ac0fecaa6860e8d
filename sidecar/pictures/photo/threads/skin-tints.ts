// The thread that comes nearest to skin in a certain light may be grey or olive, as on a bald head or in the shade of a cheek. There it
// looks like a cap or like dirt, so another one as light takes its place, which has the tint of skin.
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import type { Tint } from '../faces/usual-skin'
import { labOfCell } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { seenSkin, usualSkins } from '../people/seen-skin'
import { freeThreads, nearestThread, type SewnThread, type ThreadWishes } from './chosen-threads'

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
  threads: readonly SewnThread[],
  wishes: ThreadWishes,
  photo: PhotoRows,
  portrait: Portrait,
): readonly SewnThread[] {
  const [own] = usualSkins(photo, portrait)
  if (!own) return threads
  const isOff = ({ lab: { L, a, b }, isLocked }: SewnThread) =>
    !isLocked &&
    L <= SHINE &&
    L >= DARK * own.L &&
    (Math.hypot(a, b) < GREY || a < OLIVE * own.red * (L + 16))
  if (!threads.some(isOff)) return threads
  const isForSkin = threadsForSkin(threads, photo, seenSkin(photo, portrait).skin)
  const sewn = [...threads]
  for (const [i, thread] of threads.entries()) {
    if (!isForSkin[i] || !isOff(thread)) continue
    const wanted = inTheTintOf(own, thread.lab)
    const others = freeThreads(wishes).filter(
      ({ code }) => !sewn.some((other, j) => j !== i && other.code === code),
    )
    sewn[i] = nearestThread(others, wanted)
  }
  return sewn.sort((a, b) => b.lab.L - a.lab.L)
}

/** Which threads sew mostly skin, and enough of it. */
function threadsForSkin(threads: readonly SewnThread[], photo: PhotoRows, skin: Float32Array): boolean[] {
  const cells = threads.map(() => 0)
  const ofSkin = threads.map(() => 0)
  for (const [cell, share] of skin.entries()) {
    if (!photo.inside[cell]) continue
    const lab = labOfCell(photo.light, cell)
    const distances = threads.map((thread) => labDistance(thread.lab, lab))
    const nearest = distances.indexOf(Math.min(...distances))
    cells[nearest]++
    ofSkin[nearest] += share
  }
  const all = ofSkin.reduce((sum, share) => sum + share, 0)
  return ofSkin.map((share, i) => share > MOSTLY_SKIN * cells[i] && share > LEAST_OF_SKIN * all)
}

/** As light, and as colourful as it is, but at least as far as skin is. */
function inTheTintOf(skin: Tint, { L, a, b }: Lab): Lab {
  const yellow = Math.max(skin.yellow, YELLOW * skin.red)
  const tint = Math.hypot(skin.red, yellow)
  const colour = Math.max(Math.hypot(a, b), Math.min(COLOURFUL, tint * (L + 16)))
  return { L, a: (skin.red / tint) * colour, b: (yellow / tint) * colour }
}
