import { expect, it } from 'vitest'
import { sampleShape, sampleText } from '../../../shared/document/design-fixtures'
import { handleAt, resizeHandlePoint, stretchOf } from './handles'
import { selectionRotationDeg } from './selection-angle'
import { turnOf, turnText } from './turns'

const box = { minX: 0, minY: 0, maxX: 500, maxY: 200 }

it('finds the nearest handle, whose reach is one of the screen', () => {
  const scale = 0.5
  const at = resizeHandlePoint(box, 'se', scale)
  expect(at).toEqual({ x: 512, y: 212 })
  expect(handleAt({ x: at.x + 19, y: at.y }, box, scale)).toBe('se')
  expect(handleAt({ x: at.x + 21, y: at.y }, box, scale)).toBeNull()
  const small = { minX: 0, minY: 0, maxX: 0, maxY: 0 }
  expect(handleAt({ x: 0, y: 0 }, small, 1)).toBe('w')
})

it.each([
  ['a side', 'e', { x: 750, y: 999 }, true, 1.5, 1],
  ['a corner', 'se', { x: 250, y: 400 }, false, 0.5, 2],
  ['a corner in proportion', 'se', { x: 1000, y: 400 }, true, 2, 2],
  ['a side past the other one, which mirrors nothing', 'w', { x: 505, y: 0 }, false, 0.02, 1],
] as const)('stretches by %s', (_name, handle, to, isEven, scaleX, scaleY) => {
  const stretch = stretchOf(handle, box, to, isEven)
  expect([stretch.scaleX, stretch.scaleY]).toEqual([expect.closeTo(scaleX), expect.closeTo(scaleY)])
})

it.each([
  ['objects at 10° snap to upright', 78, 10, false, 80, '90°'],
  ['objects that differ snap to a quarter turn', 88, null, false, 90, '+90°'],
  ['just beside the snap', 87, null, false, 87, '+87°'],
  ['finer steps', 14, null, true, 15, '+15°'],
  ['backwards', -12.46, null, false, -12.46, '−12.5°'],
  ['nothing', -1, null, false, 0, '0°'],
  ['half a turn', 180, 0, false, 180, '-180°'],
] as const)('%s', (_name, dragged, common, isFine, degrees, text) => {
  const turn = turnOf(dragged, common, isFine)
  expect([turn.degrees, turnText(turn)]).toEqual([degrees, text])
})

it('knows the rotation that all have, a letter that of its word', () => {
  const turned = (rotationDeg: number) => sampleShape({ rotationDeg })
  const letter = sampleShape({ textGroupId: 'rose', rotationDeg: 3 })
  expect(selectionRotationDeg([turned(179.98), turned(-179.98)], [])).toBe(179.98)
  expect(selectionRotationDeg([turned(10), turned(10.06)], [])).toBeNull()
  expect(selectionRotationDeg([turned(40), letter], [sampleText({ id: 'rose', rotateDeg: 40 })])).toBe(40)
})
