import { expect, it } from 'vitest'
import { type DesignDocument, emptyDocument } from '../design-document'
import type { Shape } from '../shape'
import { designUpdate, updatedDesign } from './design-update'

const shape = (id: string) => ({ id, points: [] }) as unknown as Shape
const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(shape)
const base: DesignDocument = {
  ...emptyDocument(),
  shapes: [a, b, c, d],
  sourceImage: 'data:image/png;base64,AAAA',
}

it.each<[string, DesignDocument | null, DesignDocument]>([
  ['a first state', null, base],
  ['a changed object', base, { ...base, shapes: [a, { ...b, color: '#ff0000' }, c, d] }],
  ['another order, a removal and a new object', base, { ...base, shapes: [d, shape('e'), a, b] }],
  [
    'a picture that is gone and notes that are new',
    base,
    { ...base, sourceImage: null, notes: { text: 'x', inPdf: true } },
  ],
  ['notes that are gone', { ...base, notes: { text: 'x', inPdf: true } }, base],
])('brings %s to the window', (_name, before, after) => {
  const update = JSON.parse(JSON.stringify(designUpdate(before, after)))
  expect(updatedDesign(before, update)).toEqual(after)
})

it('sends only what changed and keeps the records of the rest', () => {
  const after = { ...base, shapes: [a, { ...b, name: 'Leaf' }, c, d] }
  const update = designUpdate(base, after)
  expect(update).toEqual({ fields: {}, shapes: [[0, 1], after.shapes[1], [2, 2]] })
  expect(updatedDesign(base, update).shapes[3]).toBe(d)
})
