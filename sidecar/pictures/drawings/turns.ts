import { type Transform, transformMove, transformSequence } from '../../../src/shared/geometry/transform'
import { figurePath, SHAPES, type Size } from './figure-path'
import { lengthOf } from './lengths'
import type { Style } from './styles'
import { transformOf } from './transforms'
import type { Element } from './xml-tree'

const ORIGINS: Record<string, string> = {
  left: '0%',
  top: '0%',
  center: '50%',
  right: '100%',
  bottom: '100%',
}

/** What an element's transform does, about its origin. */
export function turnOf(element: Element, style: Style, within: Size): Transform {
  const turn = transformOf(style.transform)
  const origin = style['transform-origin'].split(/[\s,]+/)
  if (!style.transform || !origin[0]) return turn
  if (/^(top|bottom)$/.test(origin[0]) || /^(left|right)$/.test(origin[1])) origin.reverse()
  const isOwn = style['transform-box'] === 'fill-box' && SHAPES.has(element.name)
  const bounds = isOwn && figurePath(element, within)?.computeTightBounds()
  const [left, top, right, bottom] = bounds || [0, 0, within.width, within.height]
  const [x = 0, y = 0] = [right - left, bottom - top].map((size, axis) => {
    const place = origin[axis] ?? 'center'
    return lengthOf(ORIGINS[place] ?? place, size) ?? 0
  })
  return transformSequence(transformMove(-left - x, -top - y), turn, transformMove(left + x, top + y))
}
