/*
 * Fits nodes to a closed crescent and to straight open lines; the first is judged by laying a
 * curve through the nodes and probing it, the second by node count alone.
 */
import { expect, it } from 'vitest'
import { fitCurve } from './curve-fit'
import { smoothCurvedOutline } from './curved-outline'
import { polylineResampled } from './polyline'
import { ringContains, ringLength } from './ring'

it('keeps the bay of a small shape, though its nodes lie close together', () => {
  const arc = (x: number, y: number, radius: number, from: number, to: number) =>
    Array.from({ length: 20 }, (_, i) => {
      const angle = from + ((to - from) * i) / 19
      return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) }
    })
  const eye = [
    ...arc(0, 0, 25, 0, Math.PI),
    ...arc(-16, 0, 9, -Math.PI, 0),
    ...arc(0, 0, 7, Math.PI, 0),
    ...arc(16, 0, 9, -Math.PI, 0),
  ]
  const line = polylineResampled([...eye, eye[0]], Math.round(ringLength(eye)) + 1).slice(0, -1)
  const nodes = fitCurve(line, true, { tolerance: 1, turn: 0.65, nearest: 5 })
  const outline = smoothCurvedOutline(nodes, true, [], true)
  // Both points lie about 5.4 from the origin, inside the bay's radius of 7, so a curve that cut
  // the bay short would contain them.
  for (const x of [-5, 5]) expect(ringContains(outline, { x, y: 2 })).toBe(false)
})

// For (-1, -1) the dot product at the ends is -0, which atan2 would read as half a turn.
it.each([
  [1, 1],
  [1, -1],
  [-1, 1],
  [-1, -1],
])('needs no nodes but its ends for a straight line, whichever way it goes (%i, %i)', (x, y) => {
  const line = Array.from({ length: 100 }, (_, i) => ({ x: i * x, y: i * 0.1 * y }))
  expect(fitCurve(line, false, { tolerance: 0.5, turn: 0.65, nearest: 1 })).toHaveLength(2)
})
