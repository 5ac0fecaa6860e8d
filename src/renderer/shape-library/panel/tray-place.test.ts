import { expect, it } from 'vitest'
import { dockedPlace, floatingPlace, reachable, resized } from './tray-place'

const WINDOW = { width: 1280, height: 800 }

it.each([
  ['under its button', { left: 300, bottom: 100 }, null, WINDOW, [300, 104, 860, 520]],
  ['moved in from the right edge', { left: 700, bottom: 100 }, null, WINDOW, [408, 104, 860, 520]],
  [
    'as the user left it',
    { left: 300, bottom: 100 },
    { width: 500, height: 400 },
    WINDOW,
    [300, 104, 500, 400],
  ],
  [
    'smaller than it was left on a larger screen',
    { left: 300, bottom: 100 },
    { width: 1800, height: 1000 },
    WINDOW,
    [12, 104, 1256, 692],
  ],
  ['in a low window', { left: 8, bottom: 100 }, null, { width: 600, height: 400 }, [12, 104, 576, 292]],
])('hangs %s', (_, button, size, window, place) => {
  const { left, top, width, height } = dockedPlace(button, size, window)
  expect([left, top, width, height]).toEqual(place)
})

it('keeps the head of the floating tray within reach, and its grip in the window', () => {
  expect(reachable({ x: 5000, y: -50 }, 860, WINDOW)).toEqual({ x: 1220, y: 44 })
  expect(reachable({ x: -5000, y: 5000 }, 860, WINDOW)).toEqual({ x: -800, y: 760 })
  const place = floatingPlace({ x: 100, y: 100 }, null, WINDOW)
  expect(resized(place, { width: 10, height: 10 }, WINDOW)).toEqual({ width: 340, height: 220 })
  expect(resized(place, { width: 5000, height: 5000 }, WINDOW)).toEqual({ width: 1168, height: 688 })
})
