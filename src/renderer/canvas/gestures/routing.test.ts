/*
 * Checks the order in which gestureOf decides, and which gestures endsOutside lets go at the edge.
 * Each row of the table names only what differs from a plain primary press with Select over
 * nothing, and route() fills in the rest. Rows that put several things under the pointer at once
 * show which of them wins. A null result means that the press starts no gesture.
 */
import { expect, it } from 'vitest'
import { endsOutside, type GestureKind, gestureOf, type Press, type UnderPointer } from './routing'

/**
 * Typed in full, so a field added to UnderPointer has to be given its resting value here before
 * the rows can leave it out.
 */
const NOTHING: UnderPointer = {
  object: null,
  isOnSelection: false,
  rotateHandle: false,
  resizeHandle: false,
  node: null,
  cornerHandle: false,
  directionEnd: false,
}
const OBJECT = { object: 'leaf' }
/**
 * Several claims on the same press. With Select the rotate handle wins; with it and the node taken
 * away, the selected body gives 'move' although a resize handle is in reach.
 */
const HANDLES = { ...OBJECT, isOnSelection: true, rotateHandle: true, resizeHandle: true, node: 2 }

const route = (press: Partial<Press>, under: Partial<UnderPointer>) =>
  gestureOf({
    button: 'primary',
    isSpaceHeld: false,
    alt: false,
    tool: 'select',
    isHolePreset: false,
    ...press,
    under: { ...NOTHING, ...under },
  })

it.each<[string, Partial<Press>, Partial<UnderPointer>, GestureKind | null]>([
  ['the middle button, with any tool', { button: 'middle', tool: 'slice' }, OBJECT, 'pan'],
  ['Space, over a handle too', { isSpaceHeld: true }, HANDLES, 'pan'],
  ['the right button', { button: 'secondary' }, OBJECT, null],
  ['no tool in hand', { tool: null }, OBJECT, null],
  ['Alt on an object while drawing', { alt: true, tool: 'freehandShape' }, OBJECT, null],
  ['Alt beside the objects while drawing', { alt: true, tool: 'freehandShape' }, {}, 'sketch'],
  ['a shape of the library', { tool: 'presetShape' }, OBJECT, 'place'],
  ['a ready hole', { tool: 'hole', isHolePreset: true }, OBJECT, 'place'],
  ['a hole that is clicked', { tool: 'hole' }, OBJECT, null],
  ['a distance', { tool: 'measure' }, OBJECT, 'measure'],
  ['a sketched line', { tool: 'freehandLine' }, {}, 'sketch'],
  ['the handle of a corner', { tool: 'corners' }, { cornerHandle: true }, 'corner'],
  ['no handle of a corner', { tool: 'corners' }, OBJECT, null],
  ['the end of a direction line', { tool: 'stitchDirection' }, { directionEnd: true }, 'directionLine'],
  ['a tool that is clicked', { tool: 'straightBlock' }, HANDLES, null],
  ['the rotate handle before all else', {}, HANDLES, 'rotate'],
  ['a resize handle beside the object', {}, { resizeHandle: true, node: 2 }, 'resize'],
  ['a resize handle over the object’s body', {}, { ...HANDLES, rotateHandle: false, node: null }, 'move'],
  ['a node before the object under it', {}, { ...OBJECT, node: 0 }, 'node'],
  ['an object', {}, OBJECT, 'move'],
  ['an empty spot', {}, {}, 'marquee'],
  ['Edit Nodes, which has no handles', { tool: 'reshape' }, { ...HANDLES, node: null }, 'move'],
  ['Edit Nodes on an empty spot', { tool: 'reshape' }, {}, null],
])('a press with %s', (_name, press, under, kind) => {
  expect(route(press, under)).toBe(kind)
})

it('ends a drag where the pointer leaves the canvas, but not what is drawn', () => {
  const kinds: GestureKind[] = ['move', 'resize', 'marquee', 'place', 'measure', 'sketch', 'corner']
  // The filter keeps the order of the list, so the expected kinds stand in that order. The three
  // that drop out, 'measure', 'sketch' and 'corner', go on outside.
  expect(kinds.filter(endsOutside)).toEqual(['move', 'resize', 'marquee', 'place'])
})
