// What the skin of a face usually looks like: its cheeks tell.

import { median } from '../../../../src/shared/median'
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import type { Lab } from '../../../../src/shared/threads/colour'
import { labOfCell } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { partCells } from './face-areas'
import type { KnownFace } from './known-faces'

/** Photos with less tint in their skin have no colours. */
const LEAST_TINT = 0.07

/** A colour whose red and yellow stay the same in light and shade. */
export interface Tint {
  readonly L: number
  readonly red: number
  readonly yellow: number
}

export const tintOf = ({ L, a, b }: Lab): Tint => ({ L, red: a / (L + 16), yellow: b / (L + 16) })

/** How far it is from grey. */
export const tintStrength = ({ red, yellow }: Tint) => Math.hypot(red, yellow)

export const hasColours = (skin: Tint) => tintStrength(skin) > LEAST_TINT

/** Null when its parts aren't known, or its cheeks lie outside the photo. */
export const usualSkin = rememberedOfTwo((photo: PhotoRows, face: KnownFace): Tint | null => {
  if (!face.parts) return null
  const cheeks = partCells(photo, [face], 'cheeks')
  const features = partCells(photo, [face], 'eyes', 'lips')
  const sure: Tint[] = []
  for (const [cell, share] of cheeks.entries()) {
    if (share === 1 && features[cell] === 0) sure.push(tintOf(labOfCell(photo.light, cell)))
  }
  if (!sure.length) return null
  const usual = (of: keyof Tint) => median(sure.map((tint) => tint[of]))
  return { L: usual('L'), red: usual('red'), yellow: usual('yellow') }
})

/** How much of the tint of skin a colour hasn't. */
export const missing = ({ red, yellow }: Tint, skin: Tint) =>
  Math.hypot(Math.max(0, skin.red - red), Math.max(0, skin.yellow - yellow)) / tintStrength(skin)
