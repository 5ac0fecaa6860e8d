import { expect, it } from 'vitest'
import type { Command } from '../../../shared/document/commands'
import { sampleShape, sampleText, square } from '../../../shared/document/design-fixtures'
import { buildPaste, copySelection } from '../../../shared/document/edits/paste'
import { shadowId } from '../../../shared/document/edits/shadows'
import type { Shape } from '../../../shared/document/shape'
import { designAfter } from './command-fixtures'

const letter = (id: string, x: number, textGroupId = 'text-1', more: Partial<Shape> = {}): Shape =>
  sampleShape({ id, points: square(40, x), textGroupId, glyphIndex: 0, ...more })
const shadow = (of: string, x: number) =>
  letter(shadowId(7, of), x, 'shadowtext-7-text-1', { color: '#000000', groupId: 'shade' })

/** "Ab" with its shadow 10 to the right, and an object between them. */
const design = {
  shapes: [shadow('a', 10), shadow('b', 60), sampleShape({ id: 'between' }), letter('a', 0), letter('b', 50)],
  textObjects: [sampleText()],
}
const reworded = (id: string): Command => {
  const { points, color, sewAttributes, borderAttributes } = letter('', 5)
  const type = 'straightBlock' as const
  const shapes = [{ id: `${id}-g0`, type, points, color, sewAttributes, borderAttributes, glyphIndex: 0 }]
  return { type: 'EditText', payload: { ...sampleText({ id, text: 'X' }), shapes } }
}
const places = (shapes: readonly Shape[]) =>
  shapes.map(({ id, color, points }) => [id, color, Math.round(points[0].x)])

it('a word has the shadow of its own letters, whatever it says', () => {
  const { shapes } = designAfter(design, reworded('text-1'))
  expect(places(shapes)).toEqual([
    ['shadow-7-text-1-g0', '#000000', 15],
    ['between', '#ff0000', 0],
    ['text-1-g0', '#ff0000', 5],
  ])
  expect(shapes[0]).toMatchObject({ textGroupId: 'shadowtext-7-text-1', groupId: 'shade' })
})

it('a shadow keeps its distance though the thread enters it elsewhere', () => {
  const [first, ...others] = design.shapes
  const turned = { ...first, points: first.points.toReversed() }
  const { shapes } = designAfter({ ...design, shapes: [turned, ...others] }, reworded('text-1'))
  expect(shapes[0].points[0]).toEqual({ x: 15, y: 0 })
})

it('a shadow has the shadow of what it says now', () => {
  const ofShadow = letter(shadowId(8, shadowId(7, 'a')), 20, 'shadowtext-8-shadowtext-7-text-1')
  const { shapes } = designAfter({ ...design, shapes: [ofShadow, ...design.shapes] }, reworded('text-1'))
  expect(places(shapes).slice(0, 2)).toEqual([
    ['shadow-8-shadow-7-text-1-g0', '#ff0000', 25],
    ['shadow-7-text-1-g0', '#000000', 15],
  ])
})

it('the shadow of a deleted letter goes when the word is written anew', () => {
  const left = letter(shadowId(7, 'text-1-g0'), 60, 'shadowtext-7-text-1')
  const { shapes } = designAfter({ ...design, shapes: [left, ...design.shapes] }, reworded('text-1'))
  expect(shapes.map(({ id }) => id)).toEqual(['shadow-7-text-1-g0', 'between', 'text-1-g0'])
})

it.each([
  ['a copy of all', design.shapes.map(({ id }) => id)],
  ['a copy of the word alone', ['a', 'between', 'b']],
])('so has %s, and the original keeps its own', (_, ids) => {
  const { newIds, ...payload } = buildPaste(copySelection(design.shapes, design.textObjects, ids), 9, 100, 0)
  expect(payload.shapes[0].textGroupId).toBe('shadowtext-7-text-9-p0')
  const { shapes } = designAfter(design, { type: 'PasteShapes', payload }, reworded('text-9-p0'))
  expect(places(shapes.slice(0, 5))).toEqual(places(design.shapes))
  expect(places(shapes.slice(5))).toEqual([
    ['shadow-7-text-9-p0-g0', '#000000', 15],
    ['dup-9-2', '#ff0000', 100],
    ['text-9-p0-g0', '#ff0000', 5],
  ])
})

it.each<[string, Command, number[]]>([
  [
    'goes with what throws it',
    { type: 'TranslateShapes', payload: { shapeIds: ['a', 'b'], dx: 100, dy: 0 } },
    [110, 160, 0, 100, 150],
  ],
  [
    'is moved once when both are',
    { type: 'TranslateShapes', payload: { shapeIds: ['a', shadowId(7, 'a')], dx: 100, dy: 0 } },
    [110, 60, 0, 100, 50],
  ],
  [
    'is moved by itself',
    { type: 'TranslateShapes', payload: { shapeIds: [shadowId(7, 'a')], dx: 100, dy: 0 } },
    [110, 60, 0, 0, 50],
  ],
  [
    'keeps its distance when all is aligned',
    { type: 'AlignShapes', payload: { shapeIds: design.shapes.map(({ id }) => id), mode: 'alignRight' } },
    [20, 70, 0, 10, 60],
  ],
])('a shadow %s', (_, command, expected) => {
  expect(designAfter(design, command).shapes.map(({ points }) => points[0].x)).toEqual(expected)
})
