import { expect, it } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../shared/document/settings/applique-attributes'
import type { Shape } from '../../shared/document/shape'
import { buildThumbnailSvg } from './design-thumbnail'

const applique = { ...defaultAppliqueAttributes(), fabricColor: '#abcdef' }

it.each<[string, Partial<Shape>, string]>([
  ['an area in its thread', {}, 'fill="#112233"'],
  ['a finished line as a line', { type: 'runningPattern' }, 'fill="none"'],
  ['an appliqué as its fabric', { type: 'straightBlock', appliqueAttributes: applique }, 'fill="#abcdef"'],
])('draws %s', (_, more, fill) => {
  const shapes = [sampleShape({ color: '#112233', closed: true, ...more })]
  const svg = buildThumbnailSvg({ ...emptyDocument(), shapes })!
  expect(svg.slice(svg.indexOf('<g'))).toContain(fill)
})
