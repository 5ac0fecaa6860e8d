import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { shapeTransformed } from '../../../shared/document/edits/moved'
import type { Shape } from '../../../shared/document/shape'
import { boxRing, boxWidth } from '../../../shared/geometry/box'
import { transformRotation } from '../../../shared/geometry/transform'
import { liveBox } from './boxes'

it('the box round an object that is being turned fits it', () => {
  const square = sampleShape({ points: boxRing({ minX: 0, minY: 0, maxX: 100, maxY: 100 }) })
  const onCorner = shapeTransformed(square, transformRotation(45))
  const transform = transformRotation(-45)
  const change = (shape: Shape) => shapeTransformed(shape, transform)
  const box = liveBox([onCorner], { shapes: new Set([onCorner]), transform, change })!
  expect(boxWidth(box)).toBeCloseTo(100)
})
