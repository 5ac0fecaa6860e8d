import { expect, it } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { SewType } from '../../../shared/document/settings/sew-types'
import { borderSpacingText, spacingText, stitchesPerUnit } from './density-fields'

it.each<[SewType, string | undefined]>([
  ['fill', '0.22 mm apart'],
  ['satin', '0.3 mm apart'],
  ['motifFill', undefined],
  ['honeycomb', undefined],
])('tells how far apart the stitches of an area lie that is sewn as %s', (sewType, expected) => {
  const shape = sampleShape({ sewAttributes: { ...defaultSewAttributes('straightBlock'), sewType } })
  expect(spacingText(4.5, stitchesPerUnit(shape))).toBe(expected)
})

it('tells no distance for a border of figures', () => {
  expect(borderSpacingText(0.5, 'evStitch')).toBe('2.00 mm apart')
  expect(borderSpacingText(0.5, 'chain')).toBeUndefined()
})
