import { expect, it } from 'vitest'
import { nearestFirst } from './nearest-first'
import type { PathCosts } from './path-cost'

/** Lines on one level, which may be sewn from either end. */
const lines = [
  [0, 10],
  [50, 60],
  [30, 12],
  [31, 48],
].map((ends) =>
  [ends, ends.toReversed()].map(([from, to]) => ({ entry: { x: from, y: 0 }, exit: { x: to, y: 0 } })),
)
const costs = { ways: lines, own: () => 0 } as unknown as PathCosts
const start = { units: lines.map((_, line) => [line]), ways: lines.map(() => 0) }

it.each([
  ['goes on to the nearest end that is left', {}, [0, 2, 3, 1]],
  [
    'never passes over what has to come first',
    { precedes: (a: number, b: number) => a === 1 && b === 2 },
    [0, 3, 1, 2],
  ],
  [
    'keeps each group in one piece, and what has none in its place',
    { groups: [7, 7, undefined, 8] },
    [0, 1, 2, 3],
  ],
])('%s', (_, limits, sequence) => {
  expect(nearestFirst(costs, start, { precedes: () => false, ...limits }).sequence).toEqual(sequence)
})
