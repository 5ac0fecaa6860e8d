/*
 * Runs commands on a design with a flat cloth, a raised foam object and a flat detail on top of
 * it, and compares the order of the objects afterwards. New flat objects should end up before the
 * foam unless they belong on it; the table goes through the ways in which objects come to a
 * design.
 */
import { expect, it } from 'vitest'
import type { Command } from '../../shared/document/commands'
import { sampleShape, sampleText, square } from '../../shared/document/design-fixtures'
import { defaultPuffAttributes } from '../../shared/document/settings/puff-attributes'
import { designAfter } from './commands/command-fixtures'

const satin = { ...sampleShape().sewAttributes, sewType: 'satin' } as const
/**
 * Satin together with puff attributes makes an object raised. The detail has neither and lies
 * wholly within the foam, which spans 0 to 200.
 */
const raised = { sewAttributes: satin, puffAttributes: defaultPuffAttributes() }
const design = [
  sampleShape({ id: 'cloth', points: square(400) }),
  sampleShape({ id: 'foam', points: square(200), ...raised }),
  sampleShape({ id: 'detail', points: square(50, 20, 20) }),
]

const outline = { type: 'straightBlock', color: '#000000' } as const
/**
 * The outline stays open until `closed` is added, and an open one isn't moved. Without other
 * points it lies at x 300 to 400, on the cloth but clear of the foam.
 */
const drawn = (points = square(100, 300)): Command[] => [
  { type: 'CreateShape', payload: { id: 'new', ...outline } },
  { type: 'AddPointsToShape', payload: { shapeId: 'new', points } },
]
const closed: Command = { type: 'CloseShape', payload: { shapeId: 'new' } }
const word = (x: number): Command => {
  const { sewAttributes } = sampleShape()
  const letter = { ...outline, borderAttributes: null, sewAttributes, closed: true } as const
  // The letters stand 40 apart and are 30 wide. From x = 150 the second reaches from 190 to 220,
  // past the foam's edge at 200, so the whole word goes beneath. From x = 100 it ends at 170, and
  // both stay on top.
  const letters = ['a', 'b'].map((id, i) => ({ ...letter, id, points: square(30, x + 40 * i, 100) }))
  return { type: 'AddText', payload: { ...sampleText(), shapes: letters } }
}
const copies: Command = {
  type: 'DuplicateShapes',
  payload: { shapeIds: ['cloth', 'foam', 'detail'], newIds: ['cloth 2', 'foam 2', 'detail 2'], dx: 9, dy: 9 },
}
/**
 * The paste names its details, so these decide and not what the foam would hide: b stays on top, a
 * goes down.
 */
const pasted: Command = {
  type: 'PasteShapes',
  payload: { shapes: [sampleShape({ id: 'a' }), sampleShape({ id: 'b' })], details: ['b'] },
}

it.each<[string, Command[], string[]]>([
  ['is drawn lies over all', drawn(), ['cloth', 'foam', 'detail', 'new']],
  ['was drawn lies on the cloth', [...drawn(), closed], ['cloth', 'new', 'foam', 'detail']],
  [
    'was drawn wholly on foam stays there',
    [...drawn(square(50)), closed],
    ['cloth', 'foam', 'detail', 'new'],
  ],
  ['is typed beside foam lies on the cloth', [word(150)], ['cloth', 'a', 'b', 'foam', 'detail']],
  ['is typed on foam stays there', [word(100)], ['cloth', 'foam', 'detail', 'a', 'b']],
  ['is copied lies as its original', [copies], ['cloth', 'cloth 2', 'foam', 'detail', 'foam 2', 'detail 2']],
  ['is pasted lies as it did', [pasted], ['cloth', 'a', 'foam', 'detail', 'b']],
])('what %s', (_, commands, order) => {
  expect(designAfter({ shapes: design }, ...commands).shapes.map(({ id }) => id)).toEqual(order)
})

it('never puts what was drawn beneath a flat object that is sewn after the foam', () => {
  // It lies exactly where the new object is drawn. Put before the foam, the new one would be
  // buried beneath it, so it has to come after.
  const beside = sampleShape({ id: 'beside', points: square(100, 300) })
  const { shapes } = designAfter({ shapes: [...design, beside] }, ...drawn(), closed)
  expect(shapes.map(({ id }) => id)).toEqual(['cloth', 'foam', 'detail', 'beside', 'new'])
})
