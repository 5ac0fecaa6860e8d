/*
 * Checks which drag beginDrag answers for a press, with the real tools and one object. A press
 * takes up a tool, then hands a made-up pointer to beginDrag; kindOf moves the drag that comes
 * back and reads from the tools' stores and the live edit what it set going. Those stores outlive
 * a case, so kindOf ends its drag before the next one.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { shapes as BASIC_SHAPES } from '../../../shape-library/sections/geometry/basics'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { shapeTransformed } from '../../../shared/document/edits/moved'
import { transformScale } from '../../../shared/geometry/transform'
import { setSelection } from '../../document/selection'
import { armTool } from '../../tool-kit/armed-tool'
import { getToolState } from '../../tool-kit/current-state'
import type { Drag } from '../../tool-kit/drag'
import { takeSent } from '../../tool-kit/fake-bridge'
import type { ToolId } from '../../tool-kit/tool-id'
import { cornerDrag } from '../../tools/corners/dragging-corner'
import { ghost } from '../../tools/drag-out/dragging-out'
import { followTools } from '../../tools/follow-tools'
import { drawHole } from '../../tools/hole/drawing-hole'
import { placeHoles } from '../../tools/hole/placing-hole'
import { measure } from '../../tools/measure/measuring'
import { placeShape } from '../../tools/place-shape/placing-shape'
import { marquee } from '../../tools/select/drawing-marquee'
import { resize } from '../../tools/select/resizing'
import { rotation } from '../../tools/select/rotating'
import { sketch } from '../../tools/sketch/drawing-stroke'
import { allSent, pointerAt, show } from '../../tools/tool-fixtures'
import { getLiveEdit, showEdit, showTransform } from '../../view/live-edit'
import { beginDrag } from './begin-drag'

vi.mock('../../bridge', () => import('../../tool-kit/fake-bridge'))

const leaf = sampleShape({ id: 'leaf', directionLines: [{ a: { x: 20, y: 50 }, b: { x: 80, y: 50 } }] })

let stop: () => void
beforeAll(() => {
  show([leaf])
  stop = followTools()
})
afterAll(() => stop())

/** What changes while the pointer moves on. */
function kindOf(drag: Drag | null): string | null {
  if (!drag) return null
  // Moves the drag directly, so the distance that followPointer asks for before a press counts as
  // a drag plays no part here.
  drag.move(pointerAt(170, 190))
  const edit = getLiveEdit()
  const edited = edit?.change(leaf)
  // The order counts, as the first entry that holds names the drag. A changed direction line
  // yields an edited leaf too, so directionLine has to stand before node. The last entry holds for
  // whatever no other claims, and so the search below never comes back empty.
  const shown = {
    place: ghost.getState().outlines.length > 0,
    measure: measure.getState().line,
    sketch: sketch.getState().stroke.length > 0,
    corner: cornerDrag.getState().drag,
    rotate: rotation.getState().now,
    resize: resize.getState().now,
    marquee: marquee.getState().box,
    move: edit?.transform,
    directionLine: edited && edited.directionLines !== leaf.directionLines,
    node: edited,
    pan: true,
  }
  // Comes after the stores are read, since ending may empty them. A live edit left behind would
  // make beginDrag put off the next press of a tool that drags objects.
  drag.end(null, false)
  showEdit(null)
  return Object.entries(shown).find(([, isShown]) => isShown)![0]
}

/**
 * Answers a function, because the table of cases is built before beforeAll has shown the leaf;
 * press calls it when the case runs.
 */
const take = (tool: ToolId | null) => () => {
  armTool(tool)
  setSelection(['leaf'])
}

const BODY = [50, 30] as const
const BESIDE = [150, 150] as const
const ROTATE_HANDLE = [50, -28] as const
/** In reach of a node too. */
const RESIZE_HANDLE = [104, 104] as const
/**
 * Just inside the right edge, in reach of a resize handle, yet the body wins: select answers a
 * move here, and a resize at RESIZE_HANDLE outside the corner.
 */
const HANDLE_OVER_BODY = [98, 50] as const
const NODE = [1, 1] as const
const LINE_END = [20, 50] as const

const press = (
  takeUp: () => void,
  [x, y]: readonly [number, number],
  { button = 0, space = false, alt = false } = {},
) => {
  takeUp()
  return beginDrag(button, space, pointerAt(x, y, { alt }))
}

it.each<[string, string | null, ...Parameters<typeof press>]>([
  ['the middle button, with any tool', 'pan', take('slice'), BODY, { button: 1 }],
  ['Space, over a handle too', 'pan', take('select'), ROTATE_HANDLE, { space: true }],
  ['the right button', null, take('select'), BODY, { button: 2 }],
  ['no tool in hand', null, take(null), BODY],
  ['Alt on an object while drawing', null, take('freehandShape'), BODY, { alt: true }],
  ['Alt beside the objects while drawing', 'sketch', take('freehandShape'), BESIDE, { alt: true }],
  ['a shape of the library', 'place', () => placeShape(BASIC_SHAPES[0]), BODY],
  ['a ready hole', 'place', () => placeHoles('leaf', 'circle'), BODY],
  ['a hole that is clicked', null, () => drawHole('leaf'), BODY],
  ['a distance', 'measure', take('measure'), BODY],
  ['a sketched line', 'sketch', take('freehandLine'), BESIDE],
  ['the handle of a corner', 'corner', take('corners'), NODE],
  ['no handle of a corner', null, take('corners'), BODY],
  ['the end of a direction line', 'directionLine', take('stitchDirection'), LINE_END],
  ['a tool that is clicked', null, take('straightBlock'), RESIZE_HANDLE],
  ['the rotate handle before all else', 'rotate', take('select'), ROTATE_HANDLE],
  ['a resize handle beside the object', 'resize', take('select'), RESIZE_HANDLE],
  ['a resize handle over the object’s body', 'move', take('select'), HANDLE_OVER_BODY],
  ['a node before the object under it', 'node', take('select'), NODE],
  ['an object', 'move', take('select'), BODY],
  ['an empty spot', 'marquee', take('select'), BESIDE],
  ['Edit Nodes, which has no handles', 'move', take('reshape'), HANDLE_OVER_BODY],
  ['Edit Nodes on an empty spot', null, take('reshape'), ROTATE_HANDLE],
])('a press with %s', (_name, kind, ...how) => {
  expect(kindOf(press(...how))).toBe(kind)
})

it('takes the handle that is seen while the design still takes over the drag before it', async () => {
  const twice = transformScale(2, 2, { x: 0, y: 0 })
  // With a live edit shown, beginDrag does not press the tool at once but answers a drag that
  // waits. The move and the end below are kept, and played back when the edit is cleared.
  showTransform(new Set([leaf]), twice)
  const drag = press(take('select'), [204, 204])!
  expect(getToolState().grip?.(pointerAt(204, 204))).toBe('nwse-resize')
  drag.move(pointerAt(304, 304))
  drag.end(null, true)
  // The doubled leaf has to be in the design before the edit is cleared, since clearing it makes
  // the waiting press look for its handle at once.
  show([shapeTransformed(leaf, twice)])
  showEdit(null)
  await allSent()
  // The doubled leaf reaches to 200, and the pointer goes 100 farther, from 204 to 304: 300 / 200
  // = 1.5.
  expect(takeSent().payload).toMatchObject({ anchorX: 0, anchorY: 0, scaleX: 1.5, scaleY: 1.5 })
  show([leaf])
})

it('ends a drag where the pointer leaves the canvas, but not what is drawn', () => {
  const drags = [
    press(take('select'), BODY),
    press(take('select'), RESIZE_HANDLE),
    press(take('select'), BESIDE),
    press(() => placeShape(BASIC_SHAPES[0]), BODY),
    press(take('measure'), BODY),
    press(take('freehandLine'), BODY),
    press(take('corners'), NODE),
  ]
  // The negation counts a drag that leaves goesOnOutside unset as one that stops at the edge, just
  // as followPointer does. Measuring, sketching and corners go on.
  expect(drags.map((drag) => !drag!.goesOnOutside)).toEqual([true, true, true, true, false, false, false])
})
