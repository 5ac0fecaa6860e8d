import { expect, test } from 'vitest'
import { sampleBlock } from '../../bench/sewing/sample-shapes'
import { sampleOutlines } from '../../bench/sewing/samples'
import type { SewAttributes } from '../../src/shared/document/settings/sew-attributes'
import {
  opensUp,
  patternFamily,
  REGION_SEW_TYPES,
  type SewType,
  takesDirection,
  takesJags,
  takesPull,
} from '../../src/shared/document/settings/sew-types'
import { sewObject } from './sew-object'

/** What the user can set for a region, and for which types. */
const SETTINGS: [isOffered: (type: SewType) => boolean, change: Partial<SewAttributes>][] = [
  [() => true, { density: 2 }],
  [takesPull, { pullCompensation: 1 }],
  [takesDirection, { direction: 33 }],
  [takesJags, { jaggedSides: 'side1' }],
  [takesJags, { jaggedSides: 'side2' }],
  [takesJags, { featheredEdge: true }],
  [opensUp, { gradation: true }],
  [(type) => patternFamily(type) !== undefined, { patternId: 'diamond' }],
  [(type) => type === 'satin', { maxStitchLengthMm: 4 }],
  [(type) => type === 'gradientFill', { gradientStart: 50 }],
  [(type) => type === 'gradientFill', { gradientEnd: 50 }],
]

test.each(REGION_SEW_TYPES.filter((type) => type !== 'notSewn'))(
  'whatever can be set for %s shows in its cover',
  (type) => {
    const shape = sampleBlock(sampleOutlines.leaf, type)
    const cover = (change: Partial<SewAttributes>) => {
      const sewAttributes = { ...shape.sewAttributes, underSew: false, ...change }
      return sewObject({ ...shape, sewAttributes }).body
    }
    const plain = cover({})
    for (const [isOffered, change] of SETTINGS) {
      if (isOffered(type)) expect(cover(change), JSON.stringify(change)).not.toEqual(plain)
    }
  },
)
