import { expect, it } from 'vitest'
import type { Shape } from '../shape'
import { moveInSewOrder, possibleMoves, type SewOrderMove } from './sew-order-moves'

/** "w1 w2 x": letters of the word w, and an object of its own. */
const shapes = (ids: string) =>
  ids.split(' ').map((id) => ({ id, ...(id.length > 1 && { textGroupId: id[0] }) }) as Shape)

it.each<[string, string, SewOrderMove, string | undefined]>([
  ['a b c d', 'b c', 'earlier', 'b c a d'],
  ['a b c d', 'b c', 'later', 'a d b c'],
  ['a b c d', 'd b', 'first', 'b d a c'],
  ['a b c d', 'a c', 'last', 'b d a c'],
  ['a b c', 'a b', 'earlier', undefined],
  ['a b c', '', 'last', undefined],
  ['a w1 w2 b', 'w2', 'earlier', 'w1 w2 a b'],
  ['a w1 w2 b', 'w1 w2', 'later', 'a b w1 w2'],
  ['w1 a w2 b', 'w1', 'later', 'a w1 w2 b'],
])('of %s moves %s %s', (all, selected, move, order) => {
  expect(moveInSewOrder(shapes(all), selected.split(' '), move)?.join(' ')).toBe(order)
  expect(possibleMoves(shapes(all), selected.split(' '))[move]).toBe(order !== undefined)
})
