import type { LibraryShapeDef, Ring } from '../../shape-library/model'
import { ringSimplified } from '../../shared/geometry/polyline-simplified'
import { remembered } from '../../shared/remembered'

/** The icon's box runs from 0 to 16; the shape keeps off its edges. Wide shapes are as flat as a click places them. */
const MIDDLE = 8
const REACH = 6.4
const WIDE_REACH = 4.2
/** What nobody sees in an icon, in the frame of the shape. A library of icons is drawn several times faster without it. */
const UNSEEN = 0.01

/** The outlines of a shape as the path of an icon. */
export const iconPath = remembered(({ parts, open, wide }: LibraryShapeDef): string => {
  const place = (value: number, reach: number) => (MIDDLE + reach * value).toFixed(2)
  const down = wide ? WIDE_REACH : REACH
  const ringPath = (ring: Ring) => {
    const seen = open ? ring : ringSimplified(ring, UNSEEN)
    return `M${seen.map(({ x, y }) => `${place(x, REACH)} ${place(y, down)}`).join('L')}${open ? '' : 'Z'}`
  }
  return parts.flatMap(({ outline, holes = [] }) => [outline, ...holes].map(ringPath)).join('')
})
