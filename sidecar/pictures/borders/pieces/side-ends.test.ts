/*
 * Nodes are written as strings in which an exclamation mark makes a corner, and the indices of the
 * corners after `withSideEnds` are compared.
 */
import { expect, it } from 'vitest'
import { withSideEnds } from './side-ends'

it.each([
  ['in a corner that is rounded a little', '0,0! 58,0 59.5,0.5! 60,2 60,60!', [0, 1, 2, 3, 4]],
  ['but no stroke at its round end', '0,0! 58,0 60,2! 58,4 0,4!', [0, 2, 4]],
  ['and no curve that runs into a corner', '0,0! 30,20 58,2 59.5,0.5! 60,2 60,60!', [0, 3, 5]],
])('ends straight sides at corners of their own, %s', (_, drawn, expected) => {
  const places = drawn.split(' ')
  const nodes = places.map((place) => {
    const [x, y] = place.split(',').map(Number.parseFloat)
    return { x, y }
  })
  const corners = places.map((place) => place.endsWith('!'))
  // A `nearest` of 2 lets a round reach 5 pixels: the first case has about 1.6, beside sides of
  // 58.
  const found = withSideEnds({ nodes, corners }, false, 2).corners
  expect(found.flatMap((isCorner, i) => (isCorner ? i : []))).toEqual(expected)
})
