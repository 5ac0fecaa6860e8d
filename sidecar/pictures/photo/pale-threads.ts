// Shining skin is nearly white, and the thread of a shirt or a wall may come nearest to it. People see a sticker there, not light:
// here it is told which threads are paler than any skin of the photo's faces.
import { median } from '../../../src/shared/repairs/shape-measures'
import type { Lab } from '../../../src/shared/threads/colour'
import { blurred } from './blurred'
import type { SewnThread } from './chosen-threads'
import { reachOf } from './extremes'
import { partCells } from './face-areas'
import { between } from './face-colours'
import { labsOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { Portrait } from './portrait'

/** A colour is pale when so much of the usual skin's tint is missing. */
const PALE = [0.5, 0.8]
/** A pale thread still sews the light side of a face, unless its lightness is so many steps off or it is grey. */
const UNLIKE = [6, 11]
const GREY = [0.75, 0.9]
/** How much of what is surely skin is darker than its light side. */
const SURE = 0.8
const LIGHT_SIDE = 0.85
/** How far hair and paint are from skin in hue, as a share of its tint. */
const OTHER_HUE = [0.2, 0.4]
/** What has less of the usual skin's lightness is hair or shade. */
const DARK = [0.5, 0.7]
/** What has so much skin round it is skin, too, however it shines. In heights of a face, and as a share. */
const NEAR = 0.06
const SURROUNDED = [0.1, 0.4]
/** Photos with less tint in their skin have no colours. */
const LEAST_TINT = 0.07

/** For each thread, how much of each cell is skin that it is too pale for. */
export function paleOnSkin(
  photo: PhotoRows,
  portrait: Portrait,
  threads: readonly SewnThread[],
): Float32Array[] {
  const { found, body, features } = portrait
  const tints = labsOfLight(photo.light).map(tintOf)
  const usual = usualSkins(photo, portrait, tints)
  const alike = body.map((share, cell) =>
    share === 0 ? 0 : share * Math.max(0, ...usual.map((skin) => skinLikeness(tints[cell], skin))),
  )
  const reach = reachOf(photo, NEAR * Math.max(...found.map(({ height }) => height)))
  const skin = blurred(alike, photo.columns, photo.rows, ...reach).map(
    (share, cell) => between(share, SURROUNDED[0], SURROUNDED[1]) * body[cell] * (1 - features[cell]),
  )
  const lightness = Float32Array.from(
    tints.filter((_, cell) => skin[cell] > SURE),
    ({ L }) => L,
  )
  if (lightness.length === 0) return threads.map(() => skin.fill(0))
  const lightSide = lightness.sort()[Math.floor(LIGHT_SIDE * lightness.length)]
  return threads.map(({ lab }) => {
    const paleness = Math.min(1, ...usual.map((own) => threadPaleness(tintOf(lab), own, lightSide)))
    return skin.map((share) => share * paleness)
  })
}

/** A colour whose red and yellow stay the same in light and shade. */
interface Tint {
  readonly L: number
  readonly red: number
  readonly yellow: number
}

const tintOf = ({ L, a, b }: Lab): Tint => ({ L, red: a / (L + 16), yellow: b / (L + 16) })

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

function skinLikeness(tint: Tint, skin: Tint): number {
  const otherHue =
    Math.abs(tint.red * skin.yellow - tint.yellow * skin.red) / (skin.red ** 2 + skin.yellow ** 2)
  return (
    between(otherHue, OTHER_HUE[1], OTHER_HUE[0]) *
    between(missing(tint, skin), PALE[1], PALE[0]) *
    between(tint.L / skin.L, DARK[0], DARK[1])
  )
}
