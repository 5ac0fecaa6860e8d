import { expect, it } from 'vitest'
import {
  sampleApplique,
  sampleBlock,
  sampleBorder,
  sampleColumn,
  samplePuff,
} from '../../bench/sewing/sample-shapes'
import { sampleColumns, sampleOutlines } from '../../bench/sewing/samples'
import { SEW_TYPES } from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import { sewnRecord } from '../../src/shared/stitches/sewn-record'
import { generateStitches } from './generate-stitches'

const [outline] = Object.values(sampleOutlines)
const [column] = Object.values(sampleColumns)

/** What the main process leaves out of a request may not change a stitch. */
it('sews an object the same without the fields that are not sent', () => {
  const objects: Shape[] = [
    ...SEW_TYPES.map((sewType) => sampleBlock(outline, sewType)),
    sampleColumn(column),
    sampleBorder(outline, 'satin'),
    sampleApplique(outline),
    samplePuff(sampleBlock(outline, 'satin')),
  ]
  for (const object of objects) {
    const shape = {
      ...object,
      name: 'Petal',
      rotationDeg: 30,
      glyphIndex: 2,
      autoEnds: true,
      groupId: 'group',
    } as const
    expect(generateStitches({ shape: sewnRecord(shape) })).toEqual(generateStitches({ shape }))
  }
})
