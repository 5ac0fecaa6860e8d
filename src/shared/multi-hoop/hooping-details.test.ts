/*
 * Checks the small parts that hoopings are sewn and described with: running stitches, crosses and
 * basting boxes, colours and inks, and the sentences made from problems of a split. The sentence
 * tests pass places in the layout through the numbering, so the numbers expected in a text differ
 * from those in the problem.
 */
import { describe, expect, it } from 'vitest'
import { HOOPING_COLOURS, hoopingColour, hoopingInk, hoopingNumbers } from './colours'
import { problemTexts } from './problem-text'
import { bastingStitches, markStitches, runAlong } from './stitches'

const at = (...xs: number[]) => xs.map((x) => ({ x, y: 0 }))

// In the last case repeated points add no stitch, and 30 units at a stitch of 20 become two even
// stitches of 15 instead of 20 and 10.
it.each([
  ['a point', at(5), 20, at(5)],
  ['two stitch lengths', at(0, 40), 20, at(0, 20, 40)],
  ['half a stitch length', at(0, 10), 20, at(0, 10)],
  ['a path that stands still', at(0, 0, 30, 30), 20, at(0, 15, 30)],
])('stitches along %s', (_, path, stitch, expected) => {
  expect(runAlong(path, stitch)).toEqual(expected)
})

it('sews a cross from its middle and back, and no basting box where there is no room', () => {
  const centre = { x: 100, y: 50 }
  const cross = markStitches(centre, 80, 20)
  // One of the five visits to the middle is the start and one the end.
  expect(cross.filter(({ x, y }) => x === 100 && y === 50)).toHaveLength(5)
  expect([cross[0], cross.at(-1)]).toEqual([centre, centre])
  expect(bastingStitches({ x: 0, y: 0, w: 100, h: 60 }, 30, 40)).toEqual([])
})

it('writes in an ink that can be read on the colour of a hooping', () => {
  const light = '#ffffff'
  const dark = '#1a1a1a'
  expect(HOOPING_COLOURS.map((_, index) => hoopingInk(index))).toEqual([
    light,
    dark,
    dark,
    light,
    light,
    dark,
    dark,
    light,
  ])
  // Indexes wrap round the eight colours both ways: 8 gives the first, -1 the last.
  expect([hoopingColour(8), hoopingColour(-1)]).toEqual([HOOPING_COLOURS[0], HOOPING_COLOURS[7]])
})

describe('a problem of the split', () => {
  // Places 1, 3 and 4 get the numbers 1, 2 and 3. Place 2 sews nothing and has no number: it is
  // told as "?" when alone and left out of lists, so that places 2 and 1 leave a single number and
  // the text names just "a join".
  const numbers = hoopingNumbers([3, 1, 4])
  const tooBig = 'too big to fit one hooping and may not be cut'
  it.each([
    [
      { message: 'outside its hooping', id: 'a', hooping: 3 },
      'The leaf reaches outside the field of hooping 2.',
    ],
    [{ message: 'outside its hooping', hooping: 2 }, 'An object reaches outside the field of hooping ?.'],
    [{ message: tooBig, id: 'a', hoopings: [3, 1] }, 'The leaf crosses the 1-2 join and'],
    [{ message: tooBig, id: 'a', hoopings: [4, 3, 2, 1] }, 'crosses the joins between hoopings 1, 2, 3 and'],
    [{ message: tooBig, id: 'a', hoopings: [2, 1] }, 'The leaf crosses a join and'],
    [{ message: 'something else.' }, 'Something else.'],
    [{ message: 'something else' }, 'Something else.'],
  ])('%j is told in a sentence', (problem, expected) => {
    const [text] = problemTexts([problem], () => 'the leaf', numbers)
    expect(text).toContain(expected)
    expect(text).not.toContain('..')
  })

  it('is told once of several hoopings that lack the same', () => {
    // With the numbering below, places 1, 4, 6 and 5 are numbers 1, 3, 5 and 4, told in rising
    // order with the run shortened to 3–5. The other message is put between them to show that
    // equal ones are gathered even when they don't follow each other.
    const few = [1, 4, 6, 5].map((hooping) => ({ message: 'no room in its overlap for two marks', hooping }))
    const none = { message: 'no room in its overlap for any mark', hooping: 3 }
    const texts = problemTexts([few[0], none, ...few.slice(1)], () => '', hoopingNumbers([1, 3, 4, 5, 6]))
    expect(texts).toEqual([
      expect.stringMatching(/^Hoopings 1, 3–5 have room for one/),
      expect.stringMatching(/^Hooping 2 has no room for a registration mark/),
    ])
    const outside = [3, 1].map((hooping) => ({ message: 'outside its hooping', id: 'a', hooping }))
    expect(problemTexts(outside, () => 'the leaf', numbers)).toEqual([
      'The leaf reaches outside the fields of hoopings 1–2.',
    ])
  })

  it('is told once of a letter that has several strokes', () => {
    // The ids differ but both get the same name, so the sentences would be equal.
    const strokes = ['a', 'b'].map((id) => ({ message: tooBig, id, hoopings: [1] }))
    expect(problemTexts(strokes, () => 'the "E"', numbers)).toHaveLength(1)
  })
})
