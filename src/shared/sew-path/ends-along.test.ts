import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { defaultConnectorSettings } from '../document/settings/connector-settings'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import { flatPoints } from '../geometry/flat-points'
import { endsAlong } from './ends-along'
import type { PathObject } from './path-object'

/** A satin bar of 4 by 12 mm, which the engine sews from its top to its foot. */
function bar(id: string, left: number, more: Partial<PathObject> = {}): PathObject {
  const [right, foot] = [left + 40, 120]
  const points = [
    { x: left, y: 0 },
    { x: right, y: 0 },
    { x: right, y: foot },
    { x: left, y: foot },
  ]
  const rows = Array.from({ length: 61 }, (_, i) => ({ x: i % 2 ? right : left, y: 2 * i }))
  const sewAttributes = { ...defaultSewAttributes('straightBlock'), sewType: 'satin' as const }
  return {
    shape: sampleShape({ id, points, sewAttributes }),
    stitches: {
      stitches: flatPoints(rows),
      borderStitches: new Float64Array(),
      underlayCount: 0,
      verdict: {},
    },
    isFree: true,
    ...more,
  }
}

it('lets satin begin and end where its neighbours lie', () => {
  const path = [bar('a', 0), bar('b', 48), bar('c', 96)]
  const { ends, cuts } = endsAlong(path, defaultConnectorSettings())
  expect(cuts).toEqual([false, false, false])
  const place = (i: number, node: number | null) => path[i].shape.points[node!]
  expect(place(0, ends.a.exitPointIndex)).toMatchObject({ x: 40 })
  expect(place(1, ends.b.entryPointIndex)).toMatchObject({ x: 48 })
  expect(place(1, ends.b.exitPointIndex)).toMatchObject({ x: 88 })
  // the engine begins it there anyway
  expect(ends.c).toBeUndefined()
})

it('leaves ends alone that a person chose, and wide gaps', () => {
  const fixed = [bar('a', 0, { isFree: false }), bar('b', 52, { isFree: false })]
  expect(endsAlong(fixed, defaultConnectorSettings())).toEqual({ ends: {}, cuts: [false, true] })
  const apart = [bar('a', 0), bar('b', 90)]
  expect(endsAlong(apart, defaultConnectorSettings())).toEqual({ ends: {}, cuts: [false, true] })
})
