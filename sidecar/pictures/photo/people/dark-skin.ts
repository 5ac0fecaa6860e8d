// Dark skin shines where light falls on it, and that is far lighter than the skin itself. The lightest thread of a face would be chosen
// for it and sew most of the skin, too: people would get somebody else's. So dark skin shines less, also while threads are chosen.
// Teeth lie in the same light as the face, so they tell dark skin from pale skin in dim light.
import { median } from '../../../../src/shared/repairs/shape-measures'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { type Tint, usualSkin } from '../faces/usual-skin'
import { labsOfLight, lightOfLab } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'

/** How light usual skin is at least that isn't dark, and how light it is at most where all of this is done. */
const DARK = [68, 64]
/** Which part of a face, and of what is between its lips, is darker than its light side and the teeth. */
const LIGHT_SIDE = 0.9
/** How light teeth are at least, and by how many steps they are lighter than the light side of dark skin. */
const TEETH = 65
const LIGHTER = [13, 15]
/** What is lighter than usual skin by more steps than this lies in light from the side. */
const SIDE_LIGHT = [25, 22]
/** How much of its shine dark skin loses, and by how many steps skin is lighter than usual that has nothing but shine. */
const LOST = 0.7
const SHINE = 8
/** By how many steps people get lighter in a later step, which dark skin does without. */
const LIFTED = 2
/** How much of a cell is face at least to count for it. */
const CLEARLY = 0.8

export const dullDarkSkin = (photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows =>
  faces.reduce((shown, face) => {
    const skin = usualSkin(shown, face)
    return skin ? withLessShine(shown, face, skin) : shown
  }, photo)

function withLessShine(photo: PhotoRows, face: KnownFace, skin: Tint): PhotoRows {
  const within = partCells(photo, [face], 'face')
  const features = partCells(photo, [face], 'eyes', 'brows', 'lips')
  const mouth = partCells(photo, [face], 'mouth')
  const labs = labsOfLight(photo.light)
  const bare = labs.flatMap(({ L }, cell) => (within[cell] > CLEARLY && features[cell] === 0 ? [L] : []))
  const teeth = lightOf(labs.flatMap(({ L }, cell) => (mouth[cell] > CLEARLY ? [L] : [])))
  if (!bare.length || teeth < TEETH) return photo
  const usual = median(bare)
  const lightSide = lightOf(bare)
  const less =
    LOST *
    between(usual, DARK[0], DARK[1]) *
    between(teeth - lightSide, LIGHTER[0], LIGHTER[1]) *
    between(lightSide - usual, SIDE_LIGHT[0], SIDE_LIGHT[1])
  if (less === 0) return photo
  const light = Float32Array.from(photo.light)
  for (const [cell, share] of within.entries()) {
    const lab = labs[cell]
    const shine = lab.L - (usual - LIFTED)
    const lost = less * share * (1 - features[cell])
    if (lost === 0 || shine <= 0) continue
    const L = lab.L - lost * shine
    // Shine is pale, and would be grey with less light.
    const tinted = lost * between(shine, 0, SHINE)
    const tint = (own: number, usual: number) =>
      (L + 16) * ((1 - tinted) * (own / (lab.L + 16)) + tinted * usual)
    light.set(lightOfLab({ L, a: tint(lab.a, skin.red), b: tint(lab.b, skin.yellow) }), cell * 3)
  }
  return { ...photo, light }
}

/** How light the light side of a part is; 0 without any. */
const lightOf = (lightness: readonly number[]): number =>
  lightness.toSorted((a, b) => a - b)[Math.floor(LIGHT_SIDE * lightness.length)] ?? 0
