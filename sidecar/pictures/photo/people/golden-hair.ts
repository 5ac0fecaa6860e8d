// Blond hair is a little yellower than skin, and few threads can't tell such shades: people would look bald, older or like somebody
// else. So it gets yellower still.
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import { blurred } from '../light/blurred'
import { labsOfLight, lightOfLab } from '../light/lab-of-light'
import { placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { strangeness, type Tones, tonesOf } from '../light/tones'
import type { Portrait } from './portrait'

/** How many times as far from skin it gets. */
const FURTHER = 1.9
/** Dark hair stays as it is, and so do the dark strands of light hair. */
const LIGHT_HAIR = [38, 45]
const LIGHT_STRANDS = [25, 45]
/** How many steps yellower than skin blond hair usually is. */
const BLOND = [0, 3]
/** By how many steps of colour hair comes nearer to what grows above the forehead than to the cheeks. */
const LIKE_HAIR = [2, 7]
/** Light and shade change lightness more than colour. */
const LIGHTNESS_SHARE = 0.3
const TONES = 5
/** Hair ends softly. */
const SOFT_MM = 0.8

export function goldenHair(photo: PhotoRows, portrait: Portrait): PhotoRows {
  const cheeks = tonesAt(photo, partCells(photo, portrait.found, 'cheeks'))
  const crown = tonesAt(photo, crownCells(photo, portrait))
  if (!cheeks.length || !crown.length) return photo
  const skin = cheeks[Math.floor(cheeks.length / 2)]
  const usual = crown[Math.floor(crown.length / 2)]
  const isBlond =
    between(usual.L, LIGHT_HAIR[0], LIGHT_HAIR[1]) * between(yellower(usual, skin), BLOND[0], BLOND[1])
  // In coloured light hair may be less red than skin without being yellow.
  if (isBlond === 0 || usual.b < usual.a) return photo
  const hair = hairCells(photo, portrait, crown, cheeks)
  const light = photo.light.slice()
  labsOfLight(photo.light).forEach((lab, cell) => {
    const own = isBlond * hair[cell] * between(lab.L, LIGHT_STRANDS[0], LIGHT_STRANDS[1])
    const more = own * (FURTHER - 1) * Math.max(0, yellower(lab, skin))
    if (more > 0) light.set(lightOfLab({ ...lab, b: lab.b + more }), cell * 3)
  })
  return { ...photo, light }
}

/** How much yellower a colour is than skin in the same light; what is redder, too, is no blond. */
function yellower({ L, a, b }: Lab, skin: Lab): number {
  const lit = (L + 16) / (skin.L + 16)
  return b - lit * skin.b - Math.max(0, a - lit * skin.a)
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
function hairCells(
  photo: PhotoRows,
  { body, features }: Portrait,
  crown: Tones,
  cheeks: Tones,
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
