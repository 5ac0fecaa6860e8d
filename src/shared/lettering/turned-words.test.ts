import { expect, it } from 'vitest'
import { sampleShape, square } from '../document/design-fixtures'
import type { Shape } from '../document/shape'
import type { TextObject } from '../document/text-object'
import { pointDistance } from '../geometry/point'
import { pointsTransformed, transformRotation } from '../geometry/transform'
import { isFromMiddle, withWordsLed, wordsFromMiddle } from './turned-words'

/** Upright bars, each two columns, a stitch apart. */
function lettersOf(text: string, turnedDeg = 0): Shape[] {
  const rows = text.split('\n')
  return rows
    .flatMap((row, line) => [...row].map((char, column) => ({ char, x: column * 30, y: line * 150 })))
    .flatMap(({ char, x, y }, glyphIndex) =>
      [0, 50].map((down) =>
        sampleShape({
          id: `${char}${glyphIndex}-${down}`,
          type: 'satinColumn',
          points: pointsTransformed(
            [
              { x, y: y + down },
              { x, y: y + down + 50 },
              { x: x + 15, y: y + down + 50 },
              { x: x + 15, y: y + down },
            ],
            transformRotation(turnedDeg),
          ),
          railSplit: 2,
          railsPaired: true,
          textGroupId: 'word',
          glyphIndex,
        }),
      ),
    )
    .filter(({ id }) => id[0] !== ' ')
}

const words = (text: string, rotateDeg = 0) => [{ id: 'word', text, rotateDeg } as TextObject]
const read = (shapes: readonly Shape[]) =>
  shapes
    .map(({ id }) => id[0])
    .filter((char, i, all) => char !== all[i - 1])
    .join('')

it.each([
  ['a word', 'ABCDE', 0, 'CDEBA'],
  ['two letters, whose order then tells', 'AB', 0, 'BA'],
  ['two words as one line', 'ABC DE', 0, 'CDEBA'],
  ['the lower line first', 'ABC\nDEFGH', 0, 'FGHEDCBA'],
  ['a word that stands on its head', 'ABCDE', 180, 'CDEBA'],
])('sews for caps from the middle: %s', (_, text, turnedDeg, order) => {
  const letters = lettersOf(text, turnedDeg)
  const turned = wordsFromMiddle(letters, words(text, turnedDeg))
  expect(read(turned)).toBe(order)
  expect([letters, turned].map((shapes) => isFromMiddle(shapes))).toEqual([false, true])
  expect(wordsFromMiddle(turned, words(text, turnedDeg))).toEqual(turned)
})

it('sews words beside the middle of the design away from it', () => {
  const letters = lettersOf('ABC')
  const beside = (x: number) => [...letters, sampleShape({ id: 'logo', points: square(400, x) })]
  expect(read(wordsFromMiddle(letters, words('ABC'), beside(100)))).toBe('CBA')
  expect(read(wordsFromMiddle(letters, words('ABC'), beside(-410)))).toBe('ABC')
})

it('leads one thread to either side, and back again through a word that is sewn as it is read', () => {
  const letters = lettersOf('ABCDE')
  const jumps = (shapes: readonly Shape[]) =>
    shapes.slice(1).filter(({ points, entryPointIndex, stitchLeadKind }, i) => {
      const { exitPointIndex, points: before } = shapes[i]
      const isNear = pointDistance(before[exitPointIndex ?? 0], points[entryPointIndex ?? 0]) <= 15.1
      return stitchLeadKind === 'trim' || !isNear
    }).length
  const turned = wordsFromMiddle(letters, words('ABCDE'))
  expect(jumps(turned)).toBe(1)
  const back = turned.toSorted((a, b) => a.glyphIndex! - b.glyphIndex!)
  expect(jumps(back)).toBeGreaterThan(1)
  expect(jumps(withWordsLed(back, turned, words('ABCDE')))).toBe(0)
})
