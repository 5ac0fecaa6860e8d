/*
 * Checks which fill the drawn part of a thumbnail gets when its one shape is a filled area, a
 * finished line or an appliqué.
 */
import { expect, it } from 'vitest'
import { defaultAppliqueAttributes } from '../document/applique-attributes'
import { emptyDocument } from '../document/design-document'
import { sampleShape } from '../document/design-fixtures'
import type { Shape } from '../document/shape'
import { buildThumbnailSvg } from './design-thumbnail'

const applique = { ...defaultAppliqueAttributes(), fabricColor: '#abcdef' }

it.each<[string, Partial<Shape>, string]>([
  ['an area in its thread', {}, 'fill="#112233"'],
  ['a finished line as a line', { type: 'runningPattern' }, 'fill="none"'],
  ['an appliqué as its fabric', { type: 'straightBlock', appliqueAttributes: applique }, 'fill="#abcdef"'],
])('draws %s', (_, more, fill) => {
  const shapes = [sampleShape({ color: '#112233', closed: true, ...more })]
  const svg = buildThumbnailSvg({ ...emptyDocument(), shapes })!
  // The search starts at the first group, so a fill that is set before it can't satisfy the check.
  // Without a group only the last character would be left, and the test fails.
  expect(svg.slice(svg.indexOf('<g'))).toContain(fill)
})
