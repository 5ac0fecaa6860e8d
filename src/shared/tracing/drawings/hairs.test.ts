/*
 * Checks which points of a ring survive, in order.
 */
import { expect, it } from 'vitest'
import { withoutHairs } from './hairs'

it('cuts hairs off an outline, and leaves its corners and thin tips', () => {
  const pairs = (text: string) => text.split(' ').map((pair) => pair.split(',').map(Number))
  const cut = (text: string) =>
    withoutHairs(pairs(text).map(([x, y]) => ({ x, y }))).map(({ x, y }) => [x, y])
  expect(cut('0,0 50,0 50,-2 50.05,-2 50.05,20 0,20')).toEqual(pairs('0,0 50,0 50.05,20 0,20'))
  // The tip at 50 turns with a cosine of about -0.987, just short of `BACK`.
  const star = '0,0 50,4 0,8 -30,4'
  expect(cut(star)).toEqual(pairs(star))
})
