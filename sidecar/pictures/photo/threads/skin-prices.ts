// The thread of a wall, a shirt or lips may come nearest to skin that shines, reddens or lies in the shade. People see a sticker, a
// rash or dirt there: here it is told where skin is, and which threads look like none that the photo's faces have.
import { median } from '../../../../src/shared/repairs/shape-measures'
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import { blurred } from '../light/blurred'
import { reachOf } from '../light/extremes'
import { labsOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from '../people/portrait'
import type { SewnThread } from './chosen-threads'

/** What a thread costs on skin that it is too pale for. */
const PALE_PRICE = 900
/** A colour is pale when so much of the usual skin's tint is missing. */
const PALE = [0.5, 0.8]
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
/** Threads that cost less pass for skin. */
const SKIN_PRICE = 100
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
/** How far hair and paint are from skin in hue, as a share of its tint. */
const OTHER_HUE = [0.2, 0.4]
/** Within a face even grey is skin, but not what is further from its tint. */
const OTHER_TINT = [1.2, 1.6]
/** What has less of the usual skin's lightness is hair or shade. */
const DARK = [0.5, 0.7]
/** The same in the middle of skin, and in brows, which may be light. */
const DARK_LINES = [0.4, 0.6]
const DARK_BROWS = [0.6, 0.8]
/** What has so much skin round it is skin, too, however it shines. In heights of a face, and as a share. */
const NEAR = 0.06
const SURROUNDED = [0.1, 0.4]
/** Photos with less tint in their skin have no colours. */
const LEAST_TINT = 0.07

export interface SkinPrices {
  /** How much of each cell is skin. */
  readonly skin: Float32Array
  /** What each thread costs there, because no skin looks like it. */
  readonly prices: readonly number[]
}

export function skinPrices(photo: PhotoRows, portrait: Portrait, threads: readonly SewnThread[]): SkinPrices {
  const { tints, usual, skin } = skinSeen(photo, portrait)
  const sure = tints.filter((_, cell) => skin[cell] > SURE)
  if (sure.length === 0) return { skin, prices: threads.map(() => 0) }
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
    prices: prices.map((price, i) => (isFromElsewhere[i] ? Math.max(price, ELSEWHERE_PRICE) : price)),
  }
}

/** What skin usually looks like in each face, and how much of each cell is skin. */
export function skinSeen(
  photo: PhotoRows,
  portrait: Portrait,
): { readonly tints: readonly Tint[]; readonly usual: readonly Tint[]; readonly skin: Float32Array } {
  const tints = labsOfLight(photo.light).map(tintOf)
  const usual = usualSkins(photo, portrait, tints)
  return { tints, usual, skin: skinCells(photo, portrait, tints, usual) }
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
  const tint = ({ red, yellow }: Tint) => Math.hypot(red, yellow)
  return threads.map(
    (thread, i) =>
      thread.L > darkest &&
      cells[i] < HARDLY_SKIN * skin.length &&
      threads.some(
        (other, j) =>
          prices[j] < SKIN_PRICE &&
          cells[j] > cells[i] &&
          Math.abs(other.L - thread.L) < AS_LIGHT &&
          tint(other) > GREYER * tint(thread),
      ),
  )
}

/** A colour whose red and yellow stay the same in light and shade. */
export interface Tint {
  readonly L: number
  readonly red: number
  readonly yellow: number
}

const tintOf = ({ L, a, b }: Lab): Tint => ({ L, red: a / (L + 16), yellow: b / (L + 16) })

/** The figure that this share of all is less than. */
function nthOf(tints: readonly Tint[], share: number, figure: (tint: Tint) => number): number {
  return Float32Array.from(tints, figure).sort()[Math.floor(share * tints.length)]
}

/** Of the cheeks of each face whose parts are known. */
function usualSkins(photo: PhotoRows, { found, features }: Portrait, tints: readonly Tint[]): Tint[] {
  return found
    .map((face) => {
      const cheeks = partCells(photo, [face], 'cheeks')
      const sure = tints.filter((_, cell) => cheeks[cell] === 1 && features[cell] === 0)
      const usual = (of: keyof Tint) => median(sure.map((tint) => tint[of]))
      return { L: usual('L'), red: usual('red'), yellow: usual('yellow') }
    })
    .filter(({ red, yellow }) => Math.hypot(red, yellow) > LEAST_TINT)
}

/** Faces and what looks like skin elsewhere, however it shines, but not what is dark or of another colour in it. */
function skinCells(
  photo: PhotoRows,
  { found, body, features }: Portrait,
  tints: readonly Tint[],
  usual: readonly Tint[],
): Float32Array {
  const most = (cell: number, likeness: typeof skinLikeness) =>
    usual.reduce((most, skin) => Math.max(most, likeness(tints[cell], skin)), 0)
  const alike = body.map((share, cell) => (share === 0 ? 0 : share * most(cell, skinLikeness)))
  const reach = reachOf(photo, NEAR * Math.max(...found.map(({ height }) => height)))
  const faces = partCells(photo, found, 'face')
  const brows = partCells(photo, found, 'brows')
  return blurred(alike, photo.columns, photo.rows, ...reach).map((share, cell) => {
    const skin = Math.max(faces[cell], between(share, SURROUNDED[0], SURROUNDED[1]) * body[cell])
    if (skin === 0) return 0
    const dark = brows[cell] > 0.5 ? DARK_BROWS : DARK_LINES
    return skin * (1 - features[cell]) * most(cell, (tint, own) => shineLikeness(tint, own, dark))
  })
}

/** How much of the tint of skin a colour hasn't. */
const missing = ({ red, yellow }: Tint, skin: Tint) =>
  Math.hypot(Math.max(0, skin.red - red), Math.max(0, skin.yellow - yellow)) /
  Math.hypot(skin.red, skin.yellow)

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

function noticed({ a, b }: Lab): number {
  const grey = between(Math.hypot(a, b), COLOURFUL[0], COLOURFUL[1])
  const red = between(a - RED_IN_BROWN * b, RED[0], RED[1])
  return 1 + (NOTICED - 1) * Math.max(grey, red)
}

function skinLikeness(tint: Tint, skin: Tint): number {
  const otherHue =
    Math.abs(tint.red * skin.yellow - tint.yellow * skin.red) / (skin.red ** 2 + skin.yellow ** 2)
  return (
    between(otherHue, OTHER_HUE[1], OTHER_HUE[0]) *
    between(missing(tint, skin), PALE[1], PALE[0]) *
    between(tint.L / skin.L, DARK[0], DARK[1])
  )
}

/** Of skin that may shine or be grey. */
function shineLikeness(tint: Tint, skin: Tint, dark: readonly number[]): number {
  const off = Math.hypot(tint.red - skin.red, tint.yellow - skin.yellow) / Math.hypot(skin.red, skin.yellow)
  return between(off, OTHER_TINT[1], OTHER_TINT[0]) * between(tint.L / skin.L, dark[0], dark[1])
}
