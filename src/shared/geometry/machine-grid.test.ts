/*
 * Pins how coordinates round to whole units, with exact halves going to the even neighbour on both
 * sides of zero, and how two points compare once rounded.
 */
import { expect, it } from 'vitest'
import { machineGrid, sameMachineHole } from './machine-grid'

it.each([
  [0.5, 0],
  [1.5, 2],
  [2.5, 2],
  [2.4999, 2],
  [2.5001, 3],
  [12.51, 13],
  [13.5, 14],
  [-0.5, 0],
  [-1.5, -2],
  [-2.5, -2],
  [-0.3, 0],
])('machineGrid(%d) is %d', (value, grid) => {
  // `toBe` tells -0 from 0, so -0.5 and -0.3 must come out as plain 0.
  expect(machineGrid(value)).toBe(grid)
})

it('tells holes apart by the grid, not by the distance', () => {
  expect(sameMachineHole({ x: 12.48, y: 0 }, { x: 12.52, y: 0 })).toBe(false)
  expect(sameMachineHole({ x: 12.6, y: 0 }, { x: 13.4, y: 0 })).toBe(true)
})
