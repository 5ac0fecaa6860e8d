/*
 * Builds the canvas path of one shape element in the element's own units, untransformed.
 * Rectangles, rounds and lines depend on the size passed in and are built on each call; paths and
 * point lists depend on the element alone, so they go through `remembered`.
 */
import { Path2D } from '@napi-rs/canvas'
import { remembered } from '../../../src/shared/remembered'
import { lengthOf, numbersOf } from './lengths'
import type { Element } from './xml-tree'

export interface Size {
  readonly width: number
  readonly height: number
}

export const SHAPES = new Set(['path', 'rect', 'circle', 'ellipse', 'line', 'polyline', 'polygon'])

const pathOfNodes = remembered(({ name, attributes }: Element): Path2D | null => {
  if (name === 'path') return new Path2D(attributes.get('d') ?? '')
  const numbers = numbersOf(attributes.get('points'))
  if (numbers.length < 4) return null
  const path = new Path2D()
  // The first `lineTo` on an empty path only sets its start. An odd last number is dropped: `0 0 5
  // 5 9` gives two points.
  for (let i = 0; i + 1 < numbers.length; i += 2) path.lineTo(numbers[i], numbers[i + 1])
  if (name === 'polygon') path.closePath()
  return path
})

/** The path of a shape; null when there is nothing of it. */
export function figurePath(element: Element, within: Size): Path2D | null {
  const { name, attributes } = element
  const x = (key: string) => lengthOf(attributes.get(key), within.width)
  const y = (key: string) => lengthOf(attributes.get(key), within.height)
  const path = new Path2D()
  if (name === 'rect') {
    const [width, height] = [x('width') ?? 0, y('height') ?? 0]
    if (!(width > 0 && height > 0)) return null
    // A missing radius takes the other's value before each is capped at half its side: 10 by 40
    // with only `rx` 8 gives 5 and 8.
    const radiusX = Math.min(width / 2, Math.max(0, x('rx') ?? y('ry') ?? 0))
    const radiusY = Math.min(height / 2, Math.max(0, y('ry') ?? x('rx') ?? 0))
    if (radiusX * radiusY > 0)
      path.roundRect(x('x') ?? 0, y('y') ?? 0, width, height, { x: radiusX, y: radiusY })
    else path.rect(x('x') ?? 0, y('y') ?? 0, width, height)
    return path
  }
  if (name === 'circle' || name === 'ellipse') {
    // `r` belongs to neither axis, so it is measured against the diagonal over √2: about 354
    // within 300 by 400.
    const radius = lengthOf(attributes.get('r'), Math.hypot(within.width, within.height) / Math.SQRT2)
    const [radiusX, radiusY] = name === 'circle' ? [radius, radius] : [x('rx') ?? y('ry'), y('ry') ?? x('rx')]
    if (!radiusX || !radiusY || radiusX < 0 || radiusY < 0) return null
    path.ellipse(x('cx') ?? 0, y('cy') ?? 0, radiusX, radiusY, 0, 0, 2 * Math.PI)
    path.closePath()
    return path
  }
  if (name === 'line') {
    path.moveTo(x('x1') ?? 0, y('y1') ?? 0)
    path.lineTo(x('x2') ?? 0, y('y2') ?? 0)
    return path
  }
  return pathOfNodes(element)
}
