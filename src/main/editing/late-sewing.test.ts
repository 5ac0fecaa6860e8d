/*
 * Runs settleSewing against a real CommandBus. Objects are placed, then edited by commands, and
 * only then does the sewing found for their first state arrive. The tests read the present state
 * and walk the history, since the sewing has to reach the states that undo and redo lead to as
 * well.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { CommandBus } from '../document/command-bus'
import { settleSewing } from './late-sewing'

it('gives objects their sewing wherever they lie by now, in no step of its own', () => {
  const bus = new CommandBus()
  const directed = { ...sampleShape().sewAttributes, direction: 30 }
  const [turned, changed] = ['turned', 'changed'].map((id) => sampleShape({ id, sewAttributes: directed }))
  bus.addMade([turned, changed], 'place')
  const satin = { ...turned.sewAttributes, sewType: 'satin' } as const
  const rows = { ...changed.sewAttributes, direction: 70 }
  bus.dispatch({ type: 'RotateShapes', payload: { shapeIds: ['turned'], degrees: 90, pivotX: 0, pivotY: 0 } })
  bus.dispatch({ type: 'SetSewAttributes', payload: { shapeId: 'changed', sewAttributes: rows } })
  // Takes back the new rows of the second object, so that state can now be reached only by redo.
  bus.undo()

  const directionLines = [{ a: { x: 10, y: 0 }, b: { x: 20, y: 0 } }]
  settleSewing(
    bus,
    [turned, changed].map((placed) => ({ placed, sewAttributes: satin, directionLines })),
  )
  // The first object was turned about the origin by 90 degrees, so the line from (10, 0) to (20,
  // 0) has to run from (0, 10) to (0, 20).
  expect(bus.getState().shapes.map(({ sewAttributes }) => sewAttributes)).toEqual([satin, satin])
  expect(bus.getState().shapes[0].directionLines).toEqual([{ a: { x: 0, y: 10 }, b: { x: 0, y: 20 } }])
  // Here the direction is 70 and no longer the 30 it was placed with, though the object was not
  // turned, so the user's choice stays.
  expect(bus.redo()?.shapes[1]).toMatchObject({ sewAttributes: rows })
  bus.undo()
  expect(bus.undo()?.shapes[0].directionLines).toEqual(directionLines)
})

it('gives it to copies that were made meanwhile, but to no others of the shape', () => {
  const bus = new CommandBus()
  const placed = sampleShape({ id: 'placed', name: 'Flame' })
  const before = sampleShape({ id: 'before', name: 'Flame' })
  // Nothing but its size keeps "large" from being taken for a copy: it isn't among the others
  // named below.
  bus.addMade([before, placed, sampleShape({ id: 'large', name: 'Flame', points: square(300) })], 'place')
  bus.dispatch({
    type: 'DuplicateShapes',
    payload: { shapeIds: ['placed'], newIds: ['copy'], dx: 20, dy: 0 },
  })
  const sewAttributes = { ...placed.sewAttributes, sewType: 'satin' } as const
  settleSewing(bus, [{ placed, sewAttributes, directionLines: [] }], ['before'])
  expect(bus.getState().shapes.map((shape) => [shape.id, shape.sewAttributes.sewType])).toEqual([
    ['before', 'fill'],
    ['placed', 'satin'],
    ['large', 'fill'],
    ['copy', 'satin'],
  ])
})
