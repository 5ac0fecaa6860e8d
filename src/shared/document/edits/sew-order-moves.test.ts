import { expect, it } from 'vitest'
import { sampleShape, square } from '../design-fixtures'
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

it('never parts an appliqué, and passes the whole of one that lies beside', () => {
  const badge = (name: string, x: number): Shape[] => {
    const line = (kind: string, haltAfter?: Shape['haltAfter']) =>
      sampleShape({ id: `smart-${kind}-${name}-0`, points: square(100, x), haltAfter })
    const motif = sampleShape({ id: `motif-${name}`, points: square(20, x + 40, 40) })
    return [line('placement', 'layFabric'), motif, line('cutline', 'cutFabric'), line('border')]
  }
  const [a, b] = [badge('a', 0), badge('b', 300)]
  const beside = sampleShape({ id: 'beside', points: square(20, 200) })
  const onto = sampleShape({ id: 'onto', points: square(20, 10, 10) })
  const all = [...a, ...b, beside, onto]
  const ids = (shapes: readonly Shape[]) => shapes.map(({ id }) => id)
  expect(moveInSewOrder(all, ids(b), 'earlier')).toEqual(ids([...b, ...a, beside, onto]))
  expect(moveInSewOrder(all, ['beside'], 'earlier')).toEqual(ids([...a, beside, ...b, onto]))
  expect(moveInSewOrder(all, ['beside'], 'first')).toEqual(ids([beside, ...a, ...b, onto]))
  expect(moveInSewOrder(all, ['onto'], 'first')).toEqual(ids([...a, onto, ...b, beside]))
  for (const move of ['first', 'last'] as const) expect(moveInSewOrder(all, ['motif-a'], move)).toBeNull()
  // Fabric that is laid and cut at once is sewn line by line.
  const together = [...a.flatMap((line, i) => [line, b[i]]), beside, onto]
  expect(moveInSewOrder(together, ['beside'], 'first')).toEqual(ids([beside, ...together.slice(0, -2), onto]))
  expect(moveInSewOrder(together, ['onto'], 'first')).toEqual(ids([...together.slice(0, -2), onto, beside]))
})
