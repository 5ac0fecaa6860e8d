import { expect, it } from 'vitest'
import { sampleShape } from '../document/design-fixtures'
import { defaultSewAttributes } from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { ledLetters } from './led-letters'

/** A stroke of 1.4 mm as artwork draws it, straight from one place to another. */
function stroke(id: string, from: [number, number], to: [number, number], more: Partial<Shape> = {}): Shape {
  const isUpright = from[0] === to[0]
  const beside = ([x, y]: [number, number], by: number) => (isUpright ? { x: x + by, y } : { x, y: y + by })
  return sampleShape({
    id,
    type: 'satinColumn',
    points: [beside(from, 7), beside(to, 7), beside(to, -7), beside(from, -7)],
    railSplit: 2,
    railsPaired: true,
    provenance: 'auto',
    sewAttributes: defaultSewAttributes('satinColumn'),
    ...more,
  })
}

const F = [
  stroke('stem', [7, 0], [7, 65]),
  stroke('top', [14, 7], [45, 7]),
  stroke('middle', [14, 33], [42, 33]),
]

/** Where thread leaves each stroke and where it comes to the next one, with the strokes in their new order. */
function joins(shapes: readonly Shape[]) {
  const commands = ledLetters(shapes)
  const points = new Map(
    commands.flatMap(({ type, payload }) =>
      type === 'SetSatinColumnRails'
        ? [[payload.shapeId, [...payload.railA, ...payload.railB.toReversed()]] as const]
        : [],
    ),
  )
  const path = commands.find(({ type }) => type === 'ApplySewPath') as Extract<
    (typeof commands)[number],
    { type: 'ApplySewPath' }
  >
  const { order, ends = {} } = path.payload
  const place = (id: string, node: number | null) => node !== null && points.get(id)![node]
  return {
    order,
    joins: order.slice(1).map((id, i) => ({
      exit: place(order[i], ends[order[i]].exitPointIndex),
      entry: place(id, ends[id].entryPointIndex),
    })),
  }
}

it('leads the thread through a drawn F along its stem, not from arm to arm', () => {
  const led = joins(F)
  expect([...led.order].sort()).toEqual(['middle', 'stem', 'top'])
  for (const { exit, entry } of led.joins) {
    expect(exit).toMatchObject({ x: expect.closeTo(14, 3) })
    expect(entry).toMatchObject({ x: expect.closeTo(14, 3) })
  }
})

it.each([
  ['what a person drew', F.map((shape): Shape => ({ ...shape, provenance: 'user' }))],
  ['strokes whose ends a person chose', F.map((shape): Shape => ({ ...shape, exitPointIndex: 1 }))],
  ['strokes of several colours', F.map((shape, i): Shape => ({ ...shape, color: `#00000${i}` }))],
  ['strokes that stand alone', [F[0], stroke('far', [90, 0], [90, 65])]],
])('leaves %s as it is', (_, shapes) => {
  expect(ledLetters(shapes)).toEqual([])
})
