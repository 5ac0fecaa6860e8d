/*
 * Checks which kinds an object counts as, joined into one text so that their order is tested too:
 * the body stands before the border.
 */
import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { defaultBorderSewAttributes } from '../document/settings/border-attributes'
import type { SewType } from '../document/settings/sew-types'
import type { Shape } from '../document/shape'
import { shapeStitchKinds } from './stitch-kinds'

const sewn = (sewType: SewType): Partial<Shape> => ({
  sewAttributes: { ...sampleShape().sewAttributes, sewType },
})
/**
 * Switched on explicitly; its default type is satin, hence "border:satin" below.
 */
const border = { borderAttributes: { ...defaultBorderSewAttributes(), enabled: true } }

// Columns and lines carry the border as well, but it counts for blocks alone. Both groups of
// manual stitches have a group id, so provenance tells photo from import. The letter has manual
// stitches too, which shows that lettering is asked first.
it.each<[string, Partial<Shape>, string]>([
  ['an area', sewn('waveFill'), 'body:waveFill'],
  ['an area and its border', { ...sewn('fill'), ...border }, 'body:fill border:satin'],
  ['a border alone', { ...sewn('notSewn'), ...border }, 'border:satin'],
  ['what is not sewn at all', sewn('notSewn'), 'body:notSewn'],
  ['a satin column', { type: 'satinColumn', ...border }, 'column'],
  ['a line', { type: 'runningPattern', ...sewn('triple'), ...border }, 'body:triple'],
  ['stitches of a machine file', { manualStitches: true, groupId: 'g', provenance: 'user' }, 'imported'],
  ['stitches of a photo', { manualStitches: true, groupId: 'g', provenance: 'auto' }, 'photo'],
  ['a letter, however it is sewn', { textGroupId: 'rose', manualStitches: true }, 'lettering'],
])('%s', (_name, shape, kinds) => {
  expect(shapeStitchKinds(sampleShape(shape)).join(' ')).toBe(kinds)
})
