// Where people show skin, and what it usually looks like in each face. In coloured light and under paint much is skin, lids too; eyes,
// lips, brows, hair and glasses are none.
import { remembered, rememberedOfTwo } from '../../../../src/shared/remembered'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import { rimCells } from '../faces/glasses'
import type { KnownFace } from '../faces/known-faces'
import { hasColours, missing, type Tint, tintOf, tintStrength, usualSkin } from '../faces/usual-skin'
import { blurred } from '../light/blurred'
import { reachOf } from '../light/extremes'
import { labOfCell } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { gingerCells } from './ginger-beards'
import { hairAndSkin, hairCells, usualTone } from './hair-cells'
import type { Portrait } from './portrait'

/** A colour is pale when so much of the usual skin's tint is missing. */
export const PALE = [0.5, 0.8]
/** How far hair and paint are from skin in hue, as a share of its tint. */
const OTHER_HUE = [0.2, 0.4]
/** Within a face even grey is skin, but not what is further from its tint. */
const OTHER_TINT = [1.2, 1.6]
/** What has less of the usual skin's lightness is hair or shade. */
export const DARK = [0.5, 0.7]
/** The same in the middle of skin, and in brows, which may be light. */
const DARK_LINES = [0.4, 0.6]
const DARK_BROWS = [0.6, 0.8]
/** What has so much skin round it is skin, too, however it shines. In heights of a face, and as a share. */
const NEAR = 0.06
const SURROUNDED = [0.1, 0.4]
/** Paint on lids that is lighter than the usual skin would look like the white of an eye: there threads cost so many times as much. */
const SHINING = [0.95, 1.1]
const SHINING_PRICE = 3
/** What is paler than the usual skin and lighter shines. */
const PALER = [0.95, 0.85]
const LIGHTER = [1, 1.08]

export interface SeenSkin {
  /** Of each face. */
  readonly usual: readonly Tint[]
  /** How much of each cell is skin, but for eyes with their lids. */
  readonly skin: Float32Array
  /** How many times as much as on other skin a thread costs that looks like none. Lids are skin here. */
  readonly times: Float32Array
}

/** What skin usually looks like in each face, and how much of each cell is skin. */
export const seenSkin = rememberedOfTwo((photo: PhotoRows, known: Portrait): SeenSkin => {
  const found = seemingFaces(known.found)
  const portrait = { ...known, found, features: partCells(photo, found, 'eyes', 'lips') }
  const usual = usualSkins(photo, known)
  return { usual, ...skinCells(photo, portrait, usual) }
})

/** Of the cheeks of each face, unless the photo has no colours. */
export const usualSkins = (photo: PhotoRows, { found }: Portrait): Tint[] =>
  seemingFaces(found).flatMap((face) => {
    const skin = usualSkin(photo, face)
    return skin && hasColours(skin) ? [skin] : []
  })

/** In profiles and behind dark glasses parts lie where they seem to be. */
export const seemingFaces = remembered((faces: readonly KnownFace[]): readonly KnownFace[] =>
  faces.some(({ parts, seeming }) => !parts && seeming)
    ? faces.map((face) => ({ ...face, parts: face.parts ?? face.seeming ?? null }))
    : faces,
)

/** Faces and what looks like skin elsewhere, however it shines, but not glasses nor what is dark or of another colour in it. */
function skinCells(
  photo: PhotoRows,
  portrait: Portrait,
  usual: readonly Tint[],
): Pick<SeenSkin, 'skin' | 'times'> {
  const { found, body, features } = portrait
  const most = (cell: number, likeness: typeof skinLikeness) => {
    const tint = tintOf(labOfCell(photo.light, cell))
    return usual.reduce((highest, skin) => Math.max(highest, likeness(tint, skin)), 0)
  }
  const alike = body.map((share, cell) => (share === 0 ? 0 : share * most(cell, skinLikeness)))
  const reach = reachOf(photo, NEAR * Math.max(...found.map(({ height }) => height)))
  const [faces, brows, lids] = (['face', 'brows', 'lids'] as const).map((part) =>
    partCells(photo, found, part),
  )
  const bare = partCells(photo, found, 'eyeballs', 'lips')
  const rims = rimCells(photo, found)
  const beards = gingerCells(photo, found)
  const hair = hairBesideSkin(photo, portrait, usual)
  const times = new Float32Array(alike.length)
  const skin = blurred(alike, photo.columns, photo.rows, ...reach).map((share, cell) => {
    const near = Math.max(faces[cell], between(share, SURROUNDED[0], SURROUNDED[1]) * body[cell])
    if (near === 0 || rims[cell] !== 0) return 0
    const dark = brows[cell] > 0.5 ? DARK_BROWS : DARK_LINES
    const own =
      near *
      (1 - Math.max(beards[cell], hair[cell])) *
      most(cell, (tint, skin) => shineLikeness(tint, skin, dark))
    const shining =
      near * lids[cell] * most(cell, ({ L }, skin) => between(L / skin.L, SHINING[0], SHINING[1]))
    times[cell] = (1 - bare[cell]) * Math.max(own, SHINING_PRICE * shining)
    return (1 - features[cell]) * own
  })
  return { skin, times }
}

/**
 * How much of each cell is hair by its colour: that of a fringe, or above a high forehead. Skin that shines is pale and light, as grey
 * hair seldom is; where that is above the forehead, too, the head is bald. Shades on cheeks and chins may have the colour of hair.
 */
function hairBesideSkin(photo: PhotoRows, portrait: Portrait, usual: readonly Tint[]): Float32Array {
  const tones = hairAndSkin(photo, portrait)
  if (!tones) return new Float32Array(photo.inside.length)
  const shines = (tint: Tint) =>
    usual.reduce(
      (most, skin) =>
        Math.max(
          most,
          between(tintStrength(tint) / tintStrength(skin), PALER[0], PALER[1]) *
            between(tint.L / skin.L, LIGHTER[0], LIGHTER[1]),
        ),
      0,
    )
  const hasHair = 1 - shines(tintOf(usualTone(tones.crown)))
  const bare = partCells(photo, portrait.found, 'cheeks', 'lids', 'beard')
  return hairCells(photo, portrait, tones).map((share, cell) => {
    const own = share * hasHair * (1 - bare[cell])
    return own === 0 ? 0 : own * (1 - shines(tintOf(labOfCell(photo.light, cell))))
  })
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
  const off = Math.hypot(tint.red - skin.red, tint.yellow - skin.yellow) / tintStrength(skin)
  return between(off, OTHER_TINT[1], OTHER_TINT[0]) * between(tint.L / skin.L, dark[0], dark[1])
}
