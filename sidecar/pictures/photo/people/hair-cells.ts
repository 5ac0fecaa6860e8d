// Which cells are hair by their colour: it is like what people have above their foreheads, and unlike their cheeks.
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import { blurred } from '../light/blurred'
import { placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { strangeness, type Tones, tonesOf } from '../light/tones'
import type { Portrait } from './portrait'

/** By how many steps of colour hair comes nearer to what grows above the forehead than to the cheeks. */
const LIKE_HAIR = [2, 7]
/** Light and shade change lightness more than colour. */
const LIGHTNESS_SHARE = 0.3
const TONES = 5
/** Hair ends softly. */
const SOFT_MM = 0.8

/** From the darkest to the lightest. */
export interface HairAndSkin {
  readonly crown: Tones
  readonly cheeks: Tones
}

export const usualTone = (tones: Tones) => tones[Math.floor(tones.length / 2)]

/** Null where one of them isn't seen. */
export function hairAndSkin(photo: PhotoRows, portrait: Portrait): HairAndSkin | null {
  const cheeks = tonesAt(photo, partCells(photo, portrait.found, 'cheeks'))
  const crown = tonesAt(photo, crownCells(photo, portrait))
  return cheeks.length && crown.length ? { crown, cheeks } : null
}

const tonesAt = (photo: PhotoRows, shares: Float32Array): Tones =>
  tonesOf(
    placesOf(photo).filter(({ cells }) => shares[cells[0]] > 0.5),
    TONES,
  )

/** What people have above their foreheads. */
function crownCells(photo: PhotoRows, { found, body }: Portrait): Float32Array {
  const faces = partCells(photo, found, 'face')
  return partCells(photo, found, 'crown').map((share, cell) => share * body[cell] * (1 - faces[cell]))
}

/** How much of each cell has the colours of hair and not of skin. */
export function hairCells(
  photo: PhotoRows,
  { body, features }: Portrait,
  { crown, cheeks }: HairAndSkin,
): Float32Array {
  const hair = new Float32Array(photo.inside.length)
  for (const { cells, lab } of placesOf(photo)) {
    const nearer = strangeness(cheeks, lab, LIGHTNESS_SHARE) - strangeness(crown, lab, LIGHTNESS_SHARE)
    const share = between(nearer, LIKE_HAIR[0], LIKE_HAIR[1])
    for (const cell of cells) hair[cell] = share * body[cell]
  }
  const reach = [photo.cellMm, photo.rowMm].map((mm) => Math.round(SOFT_MM / mm / 2))
  return blurred(hair, photo.columns, photo.rows, reach[0], reach[1]).map(
    (share, cell) => share * (1 - features[cell]),
  )
}
