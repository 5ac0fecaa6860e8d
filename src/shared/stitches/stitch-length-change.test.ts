import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { stitchLengthChange } from './stitch-length-change'

/** Rows of 3 mm stitches with others at their ends, from their file but for the scale. */
function filled(scale: number) {
  let x = 0
  const points = Array.from({ length: 3000 }, (_, i) => {
    x += scale * [50, 30, 30, 30, 30, 5, 5][i % 7]
    return { x, y: 0 }
  })
  return sampleShape({ manualStitches: true, importedStitchLenMm: 3, points })
}

/** Stitches of one length, in document units, from a file whose stitches were 2 mm long. */
const sewn = (step: number, count = 2000) =>
  sampleShape({
    manualStitches: true,
    importedStitchLenMm: 2,
    points: Array.from({ length: count }, (_, i) => ({ x: i * step, y: 0 })),
  })

it.each([
  ['as in their file', [sewn(20)], null],
  ['a little longer', [sewn(21.9)], null],
  ['much longer', [sewn(22.4)], '+12'],
  ['of wide satin, shorter', [{ ...sewn(84), importedStitchLenMm: 12 }], '−30'],
  ['shorter in one object', [sewn(22.4), sewn(15)], '−25'],
  ['of rows, longer by 30 %', [filled(1.3)], '+30'],
  ['of rows, much shorter', [filled(0.1)], '−90'],
  ['too few to tell', [sewn(40, 7)], null],
])('tells of stitches %s', (_, shapes, change) => {
  expect(stitchLengthChange(shapes)).toBe(change)
})
