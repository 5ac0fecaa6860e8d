import { expect, it } from 'vitest'
import { type Placement, placeAtPoint, placePopup } from './place-popup'

const room = { left: 8, top: 48, right: 992, bottom: 792 }
const box = (left: number, top: number, width = 100, height = 28) => ({
  left,
  top,
  right: left + width,
  bottom: top + height,
})

it.each<[string, ReturnType<typeof box>, [number, number], Placement, [number, number, number]]>([
  ['below its button', box(100, 100), [200, 300], {}, [100, 132, 660]],
  ['moved in from the right edge', box(950, 100, 40), [200, 300], {}, [792, 132, 660]],
  ['above when there is no room below', box(100, 700), [200, 300], {}, [100, 396, 648]],
  ['shortened where there is most room', box(100, 300), [200, 900], {}, [100, 332, 460]],
  [
    'to the left of a button at the right edge',
    box(950, 100, 40),
    [200, 60],
    { side: 'right', align: 'centre' },
    [746, 84, 744],
  ],
  ['not over the title bar', box(100, 44), [200, 200], { side: 'right', align: 'centre' }, [204, 48, 744]],
])('stands %s', (_, anchor, [width, height], placement, [left, top, maxHeight]) => {
  expect(placePopup(anchor, { width, height }, room, placement)).toEqual({ left, top, maxHeight })
})

it.each([
  ['where there is room', [500, 300], [200, 300], [500, 300]],
  ['to the left near the right edge', [900, 300], [200, 300], [700, 300]],
  ['inside a narrow window', [100, 300], [950, 300], [8, 300]],
  ['further up near the foot', [500, 700], [200, 300], [500, 492]],
  ['as high as it goes', [500, 700], [200, 2000], [500, 48]],
])('opens at the pointer %s', (_, [x, y], [width, height], [left, top]) => {
  expect(placeAtPoint({ x, y }, { width, height }, room)).toEqual({ left, top, maxHeight: 744 })
})
