// The thread of a wall, a shirt or lips may come nearest to skin that shines, reddens or lies in the shade. People see a sticker, a
// rash or dirt there. So threads cost more on skin that look like none of the photo's faces.
import type { Lab } from '../../../../src/shared/threads/colour'
import { between } from '../faces/face-colours'
import { missing, type Tint, tintOf, tintStrength } from '../faces/usual-skin'
import { labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import { DARK, PALE, seenSkin } from '../people/seen-skin'
import type { ChosenThread } from './chosen-threads'

/** What a thread costs on skin that it is too pale for. */
const PALE_PRICE = 900
/** A pale thread still sews the light side of a face, unless its lightness is so many steps off or it is grey. */
const UNLIKE = [6, 11]
const GREY = [0.75, 0.9]
/** What each step of colour costs by which a thread is further than this from the skin that comes nearest to it. */
const STEP_PRICE = 200
const FOREIGN = 9
/** Shade needs its threads: dearer ones would leave black spots. */
const MOST_FOR_SHADE = 300
/**
 * A thread that comes nearest to so little of the skin belongs to something else, when another one of skin is about as light and has so
 * many times its tint: beside that it looks grey.
 */
const ELSEWHERE_PRICE = 1500
const HARDLY_SKIN = 0.08
const AS_LIGHT = 12
const GREYER = 1.35
/**
 * Red threads do so up to this share of the skin, for many a nose and ear is red: beside one that isn't red they look like a
 * rash.
 */
const FEW_RED = 0.2
/** Threads that cost less pass for skin. */
export const SKIN_PRICE = 100
/** What is darker than so much of the skin's light side passes for a beard, and beards are grey. */
const BEARD = 0.75
/** A few cells come near to any colour, so this share of the skin doesn't count. In coloured light and under paint there is more. */
const FEW = 0.05
/** Brown passes for shade. What is greyer or redder than this is noticed so many times sooner. */
const NOTICED = 2
const COLOURFUL = [12, 4]
const RED = [10, 14]
const RED_IN_BROWN = 0.8
/** How much of what is surely skin is darker than its light side. */
const SURE = 0.8
const LIGHT_SIDE = 0.85

export interface SkinPrices {
  /** How much of each cell is skin, but for eyes with their lids. */
  readonly skin: Float32Array
  /** What each thread costs on skin, because none looks like it, and how many times over in each cell. Lids are skin there. */
  readonly prices: readonly number[]
  readonly times: Float32Array
}

export function skinPrices(
  photo: PhotoRows,
  portrait: Portrait,
  threads: readonly ChosenThread[],
): SkinPrices {
  const { usual, skin, times } = seenSkin(photo, portrait)
  const sure = labsWhere(photo, (cell) => skin[cell] > SURE).map(tintOf)
  if (sure.length === 0) return { skin, times, prices: threads.map(() => 0) }
  const lightSide = nthOf(sure, LIGHT_SIDE, ({ L }) => L)
  const sewn = threads.map(({ lab }) => tintOf(lab))
  const prices = threads.map(({ lab }, i) => {
    const thread = sewn[i]
    const paleness = Math.min(1, ...usual.map((own) => threadPaleness(thread, own, lightSide)))
    const far = nthOf(sure, FEW, (own) => stepsBetween(thread, own)) * noticed(lab)
    const foreign = STEP_PRICE * Math.max(0, far - FOREIGN)
    return paleness * (PALE_PRICE + foreign) + (1 - paleness) * Math.min(MOST_FOR_SHADE, foreign)
  })
  const isFromElsewhere = threadsFromElsewhere(sure, sewn, prices, BEARD * lightSide)
  return {
    skin,
    times,
    prices: prices.map((price, i) => (isFromElsewhere[i] ? Math.max(price, ELSEWHERE_PRICE) : price)),
  }
}

/** Which threads hardly any skin needs, and look grey beside another one. */
function threadsFromElsewhere(
  skin: readonly Tint[],
  threads: readonly Tint[],
  prices: readonly number[],
  darkest: number,
): boolean[] {
  const cells = threads.map(() => 0)
  for (const own of skin) {
    const distances = threads.map((thread) => (thread.L - own.L) ** 2 + stepsBetween(thread, own) ** 2)
    cells[distances.indexOf(Math.min(...distances))]++
  }
  return threads.map(
    (thread, i) =>
      thread.L > darkest &&
      cells[i] < (isRed(thread) ? FEW_RED : HARDLY_SKIN) * skin.length &&
      threads.some(
        (other, j) =>
          prices[j] < SKIN_PRICE &&
          cells[j] > cells[i] &&
          Math.abs(other.L - thread.L) < AS_LIGHT &&
          (isRed(thread) ? !isRed(other) : tintStrength(other) > GREYER * tintStrength(thread)),
      ),
  )
}

/** The figure that this share of all is less than. */
function nthOf(tints: readonly Tint[], share: number, figure: (tint: Tint) => number): number {
  return Float32Array.from(tints, figure).sort()[Math.floor(share * tints.length)]
}

function threadPaleness(thread: Tint, skin: Tint, lightSide: number): number {
  const pale = missing(thread, skin)
  const unlike = between(Math.abs(thread.L - lightSide), UNLIKE[0], UNLIKE[1])
  return (
    Math.max(between(pale, GREY[0], GREY[1]), unlike * between(pale, PALE[0], PALE[1])) *
    between(thread.L / skin.L, DARK[0], DARK[1])
  )
}

/** Steps of colour from a thread to skin in the same light. */
const stepsBetween = (thread: Tint, skin: Tint) =>
  (thread.L + 16) * Math.hypot(thread.red - skin.red, thread.yellow - skin.yellow)

const isRed = ({ L, red, yellow }: Tint) => (L + 16) * (red - RED_IN_BROWN * yellow) > RED[1]

function noticed({ a, b }: Lab): number {
  const grey = between(Math.hypot(a, b), COLOURFUL[0], COLOURFUL[1])
  const red = between(a - RED_IN_BROWN * b, RED[0], RED[1])
  return 1 + (NOTICED - 1) * Math.max(grey, red)
}
