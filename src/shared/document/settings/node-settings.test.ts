import { describe, expect, it } from 'vitest'
import { points } from '../../geometry/point-fixtures'
import {
  cornerNodeCount,
  cornersAtDeleted,
  cornersAtInserted,
  cornersAtMoved,
  cornersAtSet,
} from './node-settings'

describe('settings of single nodes', () => {
  const bevel = { shape: 'bevel', radiusMm: 2 } as const
  const at = (...nodes: number[]) => nodes.map((node) => ({ node, ...bevel }))

  it('are set and taken back', () => {
    const round = { shape: 'round', radiusMm: null } as const
    expect(cornersAtSet(at(1), [3, 1, 3], round)).toEqual([
      { node: 1, ...round },
      { node: 3, ...round },
    ])
    expect(cornersAtSet(at(1), [1], null)).toBeUndefined()
  })

  it('keep their node when others come and go', () => {
    expect(cornersAtInserted(at(1, 2), 2)).toEqual(at(1, 3))
    expect(cornersAtDeleted(at(1, 2, 4), 2)).toEqual(at(1, 3))
    expect(cornersAtDeleted(at(2), 2)).toBeUndefined()
  })

  it.each([
    ['half a unit is the same node', at(1), points(0, 0, 100, 0.5), at(1)],
    ['more is another', at(1), points(0, 0, 100, 0.6), undefined],
    ['the first of two takes the only node', at(1, 2), points(100, 0.2), at(0)],
    ['of equally near nodes the later', at(0), points(0.25, 0, -0.25, 0), at(1)],
    ['a setting without a node goes', at(9), points(0, 0), undefined],
  ])('follow a replaced outline: %s', (_, list, after, expected) => {
    expect(cornersAtMoved(list, points(0, 0, 100, 0, 100, 0.4), after)).toEqual(expected)
  })

  it('name the stations of a satin column', () => {
    const square = points(0, 0, 100, 0, 100, 100, 0, 100)
    expect(cornerNodeCount({ type: 'satinColumn', points: square, railSplit: 2 })).toBe(2)
    expect(cornerNodeCount({ type: 'straightBlock', points: square })).toBe(4)
  })
})
