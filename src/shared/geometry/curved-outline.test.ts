/*
 * Runs small outlines through the smoothing and mostly compares point counts, which show how many
 * steps each segment took and which nodes were corners.
 */
import { describe, expect, it } from 'vitest'
import { smoothCurvedOutline } from './curved-outline'
import type { Point } from './point'
import { regularRing } from './point-fixtures'

const line = (...xs: number[]): Point[] => xs.map((x) => ({ x, y: 0 }))
const square: Point[] = [
  { x: 0, y: 0 },
  { x: 100, y: 0 },
  { x: 100, y: 100 },
  { x: 0, y: 100 },
]

describe('smoothCurvedOutline', () => {
  // An open line adds its last node: 100 long wants 17 steps, is held to 12, and gives 2 * 12 + 1
  // = 25; 3 long is raised to 2 steps and gives 5. A closed ring adds none.
  it.each([
    ['two nodes are a straight line', line(0, 100), false, 2],
    ['three nodes of which two repeat are one too', line(0, 100, 100), false, 2],
    ['each side of a square runs from corner to corner', square, true, 4],
    ['a closing node is not a node of its own', [...square, square[0]], true, 4],
    ['long segments take 12 steps', line(0, 100, 200), false, 25],
    ['short segments take 2', line(0, 3, 6), false, 5],
    ['16 nodes turn too little for a corner', regularRing(16, 10), true, 32],
    ['10 nodes turn enough', regularRing(10, 10), true, 10],
    ['a node without a finite place is left out', [...square, { x: Number.NaN, y: 50 }], true, 4],
  ])('%s', (_, points, closed, count) => {
    expect(smoothCurvedOutline(points, closed)).toHaveLength(count)
  })

  it('passes through every node and stays near the circle that they lie on', () => {
    const nodes = regularRing(16, 100)
    const curve = smoothCurvedOutline(nodes, true)
    // Each segment's step 0 gives its start node full weight, so nodes recur exactly.
    for (const node of nodes) expect(curve).toContainEqual(node)
    for (const point of curve) expect(Math.abs(Math.hypot(point.x, point.y) - 100)).toBeLessThan(0.5)
  })

  it('bends through every node of an explicit outline but the named ones', () => {
    expect(smoothCurvedOutline(square, true, null, true)).toHaveLength(48)
    // The side between the two corners gives one point, the other three 12 each: 37. Index 99
    // names no node, so all four sides stay curved.
    expect(smoothCurvedOutline(square, true, [0, 1], true)).toHaveLength(37)
    expect(smoothCurvedOutline(square, true, [99], true)).toHaveLength(48)
  })
})
