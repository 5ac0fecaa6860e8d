// Compression keeps the border between two close tones only in steps, as long as its blocks.
import type { ColourAreas } from '../colours/colour-areas'
import type { BorderPiece } from './border-pieces'
import type { PartDifference } from './part-difference'

/** Colours that differ by less are close tones. */
const CLOSE = 6
/** In pixels of the picture. */
const STEP = 8

/** How long the steps in a piece of border are, in pixels of the working size; 0 where it is clear. */
export function stepsOfFaintBorders(
  { isExact, picture, raster }: ColourAreas,
  difference: PartDifference,
): (piece: BorderPiece) => number {
  if (isExact || !picture.isJpeg) return () => 0
  const step = STEP * (raster.width / picture.view.width)
  return ({ left, right }) => (difference(left, right) < CLOSE ? step : 0)
}
