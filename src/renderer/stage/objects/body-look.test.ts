import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { defaultBorderSewAttributes } from '../../../shared/document/settings/border-attributes'
import type { Shape } from '../../../shared/document/shape'
import type { ViewMode } from '../looks'
import { type BodyLook, bodyLook } from './body-look'

const border = { ...defaultBorderSewAttributes(), enabled: true, widthMm: 4 }
const EDGE = '#9e0000'

it.each<[string, Partial<Shape>, ViewMode, boolean, Partial<BodyLook> | null]>([
  ['a region', {}, 'solid', true, { fill: '#ff0000', stroke: EDGE, ribbonWidth: 0, opacity: 1 }],
  ['a region as a wire', {}, 'wireframe', true, { fill: undefined, stroke: '#ff0000', opacity: 1 }],
  ['a region that its stitches stand for', {}, 'stitch', true, null],
  ['a region whose stitches are still to come', {}, 'realistic', false, { fill: undefined, opacity: 0.25 }],
  ['an object that is being drawn', { closed: false }, 'stitch', false, { fill: undefined, opacity: 1 }],
  ['a satin border', { borderAttributes: border }, 'solid', true, { ribbonWidth: 40 }],
  [
    'an appliqué',
    { appliqueAttributes: defaultAppliqueAttributes() },
    'solid',
    true,
    { fill: undefined, stroke: '#ff0000', ribbonWidth: 20 },
  ],
  ['a machine file', { manualStitches: true }, 'solid', true, null],
])('draws %s', (_name, shape, mode, hasStitches, look) => {
  const drawn = bodyLook(sampleShape(shape), mode, hasStitches)
  if (look) expect(drawn).toMatchObject(look)
  else expect(drawn).toBeNull()
})
