import type { Lab } from '../../../../src/shared/threads/colour'
import { labOfCell, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

/**
 * The photo with other colours where there is a share of something. What gets null keeps its own to the last digit: colours that go to
 * Lab and back don't.
 */
export function recoloured(
  photo: PhotoRows,
  shares: Float32Array,
  colour: (own: Lab, share: number, cell: number) => Lab | null,
): PhotoRows {
  const light = photo.light.slice()
  for (const [cell, share] of shares.entries()) {
    const wanted = share === 0 ? null : colour(labOfCell(photo.light, cell), share, cell)
    if (wanted) light.set(lightOfLab(wanted), cell * 3)
  }
  return { ...photo, light }
}
