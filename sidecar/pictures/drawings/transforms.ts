import { radians } from '../../../src/shared/geometry/angle'
import {
  type Transform,
  transformMove,
  transformRotation,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import { numbersOf } from './lengths'
import type { Element } from './xml-tree'

const skewed = (a: number, b: number): Transform => ({ a: 1, b, c: a, d: 1, e: 0, f: 0 })

const kinds: Record<string, (numbers: readonly number[]) => Transform> = {
  matrix: ([a = 1, b = 0, c = 0, d = 1, e = 0, f = 0]) => ({ a, b, c, d, e, f }),
  translate: ([x = 0, y = 0]) => transformMove(x, y),
  scale: ([x = 1, y = x]) => transformScale(x, y),
  rotate: ([angle = 0, x = 0, y = 0]) => transformRotation(angle, { x, y }),
  skewx: ([angle = 0]) => skewed(Math.tan(radians(angle)), 0),
  skewy: ([angle = 0]) => skewed(0, Math.tan(radians(angle))),
}

/** What a transform attribute does: its last step comes first. */
export function transformOf(text: string | undefined): Transform {
  const steps = [...(text ?? '').matchAll(/\b(\w+)\s*\(([^)]*)\)/g)]
  return transformSequence(
    transformMove(0, 0),
    ...steps
      .reverse()
      .map(([, kind, numbers]) => kinds[kind.toLowerCase()]?.(numbersOf(numbers)) ?? transformMove(0, 0)),
  )
}

export interface Viewport {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
}

/** How what an element with these attributes holds is laid into a viewport. */
export function portTransform(into: Viewport, attributes: Element['attributes']): Transform {
  const view = viewBoxOf(attributes.get('viewBox'))
  if (!view) return transformMove(into.x, into.y)
  const aspect = attributes.get('preserveAspectRatio') ?? ''
  let [scaleX, scaleY] = [into.width / view.width, into.height / view.height]
  if (!aspect.includes('none')) {
    scaleX = scaleY = aspect.includes('slice') ? Math.max(scaleX, scaleY) : Math.min(scaleX, scaleY)
  }
  const share = (axis: string) =>
    aspect.includes(`${axis}Min`) ? 0 : aspect.includes(`${axis}Max`) ? 1 : 0.5
  const restX = (into.width - view.width * scaleX) * share('x')
  const restY = (into.height - view.height * scaleY) * share('Y')
  return {
    a: scaleX,
    b: 0,
    c: 0,
    d: scaleY,
    e: into.x + restX - view.x * scaleX,
    f: into.y + restY - view.y * scaleY,
  }
}

export function viewBoxOf(text: string | undefined): Viewport | null {
  const [x, y, width, height] = numbersOf(text)
  return width > 0 && height > 0 ? { x, y, width, height } : null
}
