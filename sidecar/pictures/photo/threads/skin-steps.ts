// While threads are chosen any two may be mixed, but on skin rows of two that are far apart would be scratches. So a face whose light
// side and shade have no thread between them falls in two. The thread that is missed least gives way to one in the middle.
import { median } from '../../../../src/shared/median'
import { type Lab, labDistance } from '../../../../src/shared/threads/colour'
import type { CalmPhoto } from '../grounds/calm-grounds'
import { labOfCell, labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import {
  freeThreads,
  nearestThread,
  PORTRAIT_PARTS,
  partAt,
  type SewnThread,
  type ThreadWishes,
} from './chosen-threads'
import { SKIN_PRICE, skinPrices } from './skin-prices'

/** By how many steps of lightness the next thread of skin is darker where a face falls in two. */
const WIDE = 18
/** At least so much of the skin lies in the middle half between them. */
const MUCH = 0.1
/** How much of a cell is skin at least to count for it. */
const CLEARLY = 0.5
/** A thread whose red and yellow are so far from those of all others sews something with a colour of its own, as a shirt or lips. */
const OWN_COLOUR = 16
/** How many times more the new thread must help than the old one is missed. */
const BETTER = 1.6
/** How much more eyes and lips count than what is round them. */
const FEATURES_COUNT = 6
/** The most that a colour may be missed, in squared steps. */
const MOST_MISSED = 2500

export function withSkinSteps(
  threads: readonly SewnThread[],
  wishes: ThreadWishes,
  { photo, portrait, grounds, clothes }: CalmPhoto,
): readonly SewnThread[] {
  const { prices, skin } = skinPrices(photo, portrait, threads)
  const gap = widestGap(
    labsWhere(photo, (cell) => skin[cell] > CLEARLY),
    threads.filter((_, i) => prices[i] < SKIN_PRICE),
  )
  const others = freeThreads(wishes).filter(({ code }) => threads.every((thread) => thread.code !== code))
  if (!gap || !others.length) return threads
  const step = nearestThread(others, gap.middle)
  const kept = [...gap.ends, ...[...grounds, ...clothes].map((colour) => nearestThread(threads, colour))]
  const missed = threads.map((thread) =>
    thread.isLocked || kept.includes(thread) || hasOwnColour(thread, [...threads, step]) ? Infinity : 0,
  )
  let helps = 0
  for (const [cell, weight] of weightsOf(photo, portrait).entries()) {
    if (!photo.inside[cell]) continue
    const lab = labOfCell(photo.light, cell)
    const off = threads.map((thread, i) =>
      Math.min(MOST_MISSED, labDistance(thread.lab, lab) ** 2 + skin[cell] * prices[i]),
    )
    const least = Math.min(...off)
    const nearest = off.indexOf(least)
    const stepOff = labDistance(step.lab, lab) ** 2
    helps += weight * Math.max(0, least - stepOff)
    off[nearest] = MOST_MISSED
    missed[nearest] += weight * Math.max(0, Math.min(stepOff, ...off) - least)
  }
  const least = Math.min(...missed)
  const leaves = missed.indexOf(least)
  // Few cells need the lightest and the darkest, but those are teeth, pupils and strands of hair.
  const isOutermost = leaves === 0 || leaves === threads.length - 1
  if (isOutermost || helps < BETTER * least) return threads
  return threads.with(leaves, step).toSorted((a, b) => b.lab.L - a.lab.L)
}

const hasOwnColour = (thread: SewnThread, threads: readonly SewnThread[]) =>
  threads.every(
    (other) =>
      other === thread || Math.hypot(other.lab.a - thread.lab.a, other.lab.b - thread.lab.b) > OWN_COLOUR,
  )

interface Gap {
  readonly ends: readonly SewnThread[]
  /** The usual colour of the skin between them. */
  readonly middle: Lab
}

/** Where two threads of skin leave out most of it. */
function widestGap(skin: readonly Lab[], threads: readonly SewnThread[]): Gap | null {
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

/** Faces, hair with hands, and the rest count as much as when threads are chosen. */
export function weightsOf({ inside }: PhotoRows, portrait: CalmPhoto['portrait']): Float32Array {
  const sizes = { face: 0, person: 0, rest: 0 }
  for (const [cell, share] of inside.entries()) sizes[partAt(portrait, cell)] += share
  return portrait.features.map((share, cell) => {
    const part = partAt(portrait, cell)
    return (PORTRAIT_PARTS[part].share / Math.max(1, sizes[part])) * (1 + FEATURES_COUNT * share)
  })
}
