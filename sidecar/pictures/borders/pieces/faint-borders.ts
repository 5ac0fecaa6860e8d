// Compression keeps the border between two close tones only in steps, as long as its blocks.
import type { ColourAreas } from '../../colours/colour-areas'
import { colourDistance } from '../../colours/pixels/colour-distance'
import type { PartLabs } from '../parts/part-difference'
import { GROUND } from '../parts/parts'
import type { BorderPiece } from './border-pieces'

/** Colours that differ by less are close tones. */
const CLOSE = 6
/** In pixels of the picture. */
const STEP = 8
/** Hues are kept in blocks twice as long. What is so pale on the page differs from it by nothing else. */
const HUE_STEP = 16
const PALE = { light: 3, distance: 16 }

/** How long the steps in a piece of border are, in pixels of the working size; 0 where it is clear. */
export function stepsOfFaintBorders(
  { isExact, picture, raster }: ColourAreas,
  labs: PartLabs,
): (piece: BorderPiece) => number {
  if (isExact || !picture.isJpeg) return () => 0
  const scale = raster.width / picture.view.width
  return ({ left, right }) => {
    const [one, other] = [labs[left], labs[right]]
    if (!one || !other) return 0
    const distance = colourDistance(one, other)
    if (distance < CLOSE) return STEP * scale
    const isOnPage = left === GROUND || right === GROUND
    const isPale = distance < PALE.distance && Math.abs(one.L - other.L) < PALE.light
    return isOnPage && isPale ? HUE_STEP * scale : 0
  }
}
