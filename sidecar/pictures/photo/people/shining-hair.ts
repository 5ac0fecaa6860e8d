// Dark hair that shines before a window is as light as skin and as grey as the wall, and would get their threads: people see half a
// head. There it shines less.
import type { Lab } from '../../../../src/shared/threads/colour'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { tintOf, tintStrength } from '../faces/usual-skin'
import { placesOf } from '../light/photo-places'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'
import { hairAndSkin, usualTone } from './hair-cells'
import type { Portrait } from './portrait'

/** Dark hair is darker than skin by so many steps, and what shines isn't by more than these. */
const DARK = 20
const AS_LIGHT = 10
/** What shines has less than such a share of the tint of skin. */
const PALE = [0.7, 0.5]
/** So many directions are looked in from the middle of a face. */
const DIRECTIONS = 32
/** Nothing parts skin and wall where so much of the hair shines, and no more of it is dark. */
const SHINING = 0.5
const FEW_DARK = 0.15
/** A head is cut open when that is so in such a share of the directions. With less, it is often a hairband or a high forehead. */
const CUT_OPEN = 0.3
/** How much of its shine is left. */
const LEFT = 0.25
/** Hair ends softly, and shines right up to its outline: cells of which this share is person lose their shine like any other. */
const OUTLINE = 0.3

export function dullHair(photo: PhotoRows, portrait: Portrait): PhotoRows {
  return portrait.found.reduce((dulled, face) => dullHairOf(dulled, face, portrait), photo)
}

function dullHairOf(photo: PhotoRows, face: KnownFace, portrait: Portrait): PhotoRows {
  const tones = hairAndSkin(photo, { ...portrait, found: [face] })
  if (!tones) return photo
  const skin = usualTone(tones.cheeks)
  // The darkest tone is that of a few shades.
  const own = tones.crown[1] ?? tones.crown[0]
  if (own.L > skin.L - DARK) return photo
  const { person } = portrait
  const inFace = partCells(photo, [face], 'face')
  const crown = partCells(photo, [face], 'crown').map((share, cell) => share * (1 - inFace[cell]))
  const paleness = (lab: Lab) =>
    between(tintStrength(tintOf(lab)) / tintStrength(tintOf(skin)), PALE[0], PALE[1])
  const shines = (lab: Lab) => lab.L > skin.L - AS_LIGHT && paleness(lab) > 0.5
  if (!isCutOpen(photo, face, crown, person, skin, shines)) return photo

  return recoloured(photo, crown, (lab, share, cell) => {
    const duller = share * between(person[cell], 0, OUTLINE) * paleness(lab)
    if (duller === 0 || lab.L < own.L) return null
    const nearer = (channel: keyof Lab, most = 1) =>
      lab[channel] + most * duller * (own[channel] - lab[channel])
    return { L: nearer('L', 1 - LEFT), a: nearer('a'), b: nearer('b') }
  })
}

/** Whether one often comes from a face to a wall as light without meeting dark hair. */
function isCutOpen(
  photo: PhotoRows,
  face: KnownFace,
  crown: Float32Array,
  person: Float32Array,
  skin: Lab,
  shines: (lab: Lab) => boolean,
): boolean {
  const directions = Array.from({ length: DIRECTIONS }, () => ({
    hair: 0,
    shining: 0,
    dark: 0,
    lightWall: 0,
  }))
  for (const { x, y, lab, cells } of placesOf(photo)) {
    if (crown[cells[0]] < 0.5) continue
    const turn = Math.atan2(y - face.y, x - face.x) / (2 * Math.PI) + 0.5
    const met = directions[Math.floor(turn * DIRECTIONS) % DIRECTIONS]
    if (person[cells[0]] < 0.5) {
      met.lightWall += lab.L > skin.L - AS_LIGHT ? 1 : -1
      continue
    }
    met.hair++
    if (shines(lab)) met.shining++
    else if (lab.L < skin.L - DARK) met.dark++
  }
  const withHair = directions.filter(({ hair }) => hair > 0)
  const open = withHair.filter(
    ({ hair, shining, dark, lightWall }) =>
      lightWall > 0 && shining > SHINING * hair && dark < FEW_DARK * hair,
  )
  return open.length > CUT_OPEN * withHair.length
}
