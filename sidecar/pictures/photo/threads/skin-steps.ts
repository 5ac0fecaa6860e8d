// While threads are chosen any two may be mixed, but on skin rows of two that are far apart would be scratches. So a face whose light
// side and shade have no thread between them falls in two. The thread that is missed least gives way to one in the middle.
import { median } from '../../../../src/shared/median'
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import type { CalmPhoto } from '../grounds/calm-grounds'
import { labsWhere } from '../light/lab-of-light'
import { type ChosenThread, nearestThread, otherThreads, type ThreadWishes } from './chosen-threads'
import { sewnPlaces, withInPlace } from './sewn-places'
import { SKIN_PRICE, skinPrices } from './skin-prices'

/** By how many steps of lightness the next thread of skin is darker where a face falls in two. */
const WIDE = 18
/** At least so much of the skin of faces lies in the middle half between them: necks in the shade are no gap. */
const MUCH = 0.1
/** How much of a cell is skin at least to count for it. */
const CLEARLY = 0.5
/** A thread whose red and yellow are so far from those of all others sews something with a colour of its own, as a shirt or lips. */
const OWN_COLOUR = 16
/** What sews so much of the photo is a wall, a coat or hair, and stays, too. */
const MUCH_OF_PHOTO = 0.1
/** How many times more the new thread must help than the old one is missed. */
const BETTER = 1.6

export function withSkinSteps(
  threads: readonly ChosenThread[],
  wishes: ThreadWishes,
  { photo, portrait, grounds, clothes }: CalmPhoto,
): readonly ChosenThread[] {
  const onSkin = skinPrices(photo, portrait, threads)
  const faces = partCells(photo, portrait.found, 'face')
  const gap = widestGap(
    labsWhere(photo, (cell) => Math.min(onSkin.skin[cell], faces[cell]) > CLEARLY),
    threads.filter((_, i) => onSkin.prices[i] < SKIN_PRICE),
  )
  const others = otherThreads(wishes, threads)
  if (!gap || !others.length) return threads
  const step = nearestThread(others, gap.middle)
  const kept = [...gap.ends, ...[...grounds, ...clothes].map((colour) => nearestThread(threads, colour))]
  const places = sewnPlaces(photo, portrait, threads, onSkin)
  const sews = threads.map((_, i) => places.filter(({ thread }) => thread === i).length)
  return withInPlace(
    step,
    threads,
    places,
    (thread, i) =>
      kept.includes(thread) ||
      sews[i] > MUCH_OF_PHOTO * places.length ||
      hasOwnColour(thread, [...threads, step]),
    (helps) => helps / BETTER,
  )
}

const hasOwnColour = (thread: ChosenThread, threads: readonly ChosenThread[]) =>
  threads.every(
    (other) =>
      other === thread || Math.hypot(other.lab.a - thread.lab.a, other.lab.b - thread.lab.b) > OWN_COLOUR,
  )

interface Gap {
  readonly ends: readonly ChosenThread[]
  /** The usual colour of the skin between them. */
  readonly middle: Lab
}

/** Where two threads of skin leave out most of it. */
function widestGap(skin: readonly Lab[], threads: readonly ChosenThread[]): Gap | null {
  let most = MUCH * skin.length
  let widest: Gap | null = null
  for (const [i, dark] of threads.slice(1).entries()) {
    const light = threads[i]
    const width = light.lab.L - dark.lab.L
    if (width < WIDE) continue
    const between = skin.filter(({ L }) => L > dark.lab.L + width / 4 && L < light.lab.L - width / 4)
    if (between.length <= most) continue
    most = between.length
    const usual = (of: keyof Lab) => median(between.map((lab) => lab[of]))
    widest = { ends: [light, dark], middle: { L: usual('L'), a: usual('a'), b: usual('b') } }
  }
  return widest
}
