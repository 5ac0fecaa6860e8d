import { expect, it } from 'vitest'
import { type Placement, placePopup } from './place-popup'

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
