// The sizes of the resize dialog. A side that has no length yet, as of a line that runs straight, can't tell a scale.

import type { Size } from '../../../shared/geometry/size'

const ratio = (wanted: number, current: number) => (current > 0 ? wanted / current : null)

/** How much larger the sides become. Where both scale together, the width decides. */
export function scaleTo(current: Size, wanted: Size, isFree: boolean): { x: number; y: number } {
  const [x, y] = [ratio(wanted.width, current.width), ratio(wanted.height, current.height)]
  const both = x ?? y ?? 1
  return isFree ? { x: x ?? both, y: y ?? both } : { x: both, y: both }
}

/** The size with one side typed, in any unit; the other side follows unless the sides are free. */
export function withSide(
  size: Size,
  side: keyof Size,
  typed: number,
  current: Size,
  isFree: boolean,
  rounded: (length: number) => number,
): Size {
  const value = rounded(typed)
  const aspect = current.height > 0 ? current.width / current.height : 1
  if (isFree || aspect === 0) return { ...size, [side]: value }
  return side === 'width'
    ? { width: value, height: rounded(value / aspect) }
    : { width: rounded(value * aspect), height: value }
}
