// What the skin of a face usually looks like: its cheeks tell.
import { median } from '../../../../src/shared/repairs/shape-measures'
import type { Lab } from '../../../../src/shared/threads/colour'
import { labsOfLight } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { partCells } from './face-areas'
import type { KnownFace } from './known-faces'

/** A colour whose red and yellow stay the same in light and shade. */
export interface Tint {
  readonly L: number
  readonly red: number
  readonly yellow: number
}

export const tintOf = ({ L, a, b }: Lab): Tint => ({ L, red: a / (L + 16), yellow: b / (L + 16) })

export const tintsOf = (photo: PhotoRows): Tint[] => labsOfLight(photo.light).map(tintOf)

/** Null when its parts aren't known. */
export function usualSkin(photo: PhotoRows, face: KnownFace, tints: readonly Tint[]): Tint | null {
  if (!face.parts) return null
  const cheeks = partCells(photo, [face], 'cheeks')
  const features = partCells(photo, [face], 'eyes', 'lips')
  const sure = tints.filter((_, cell) => cheeks[cell] === 1 && features[cell] === 0)
  const usual = (of: keyof Tint) => median(sure.map((tint) => tint[of]))
  return { L: usual('L'), red: usual('red'), yellow: usual('yellow') }
}

/** How much of the tint of skin a colour hasn't. */
export const missing = ({ red, yellow }: Tint, skin: Tint) =>
  Math.hypot(Math.max(0, skin.red - red), Math.max(0, skin.yellow - yellow)) /
  Math.hypot(skin.red, skin.yellow)
