import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { openDesigns } from './open-designs'

vi.mock('../bridge', () => ({ appBridge: {} }))
const { getHiddenShapes, getSelection, setHiddenShapes, setSelection, withRebuiltWords } = await import(
  './selection'
)

/** "w1 w2 x": letters of the word w, and an object of its own. */
const shapes = (ids: string) =>
  ids.split(' ').map((id) => ({ id, ...(id.length > 1 && { textGroupId: id[0] }) }) as Shape)

it.each([
  [
    'a whole word follows, at the place of its first letter',
    'x w2 w1 y',
    'w1 w2 x y',
    'w3 w4 w5 x y',
    'x w3 w4 w5 y',
  ],
  ['a part of a word does not', 'w1 x', 'w1 w2 x', 'w3 w4 x', 'w1 x'],
  ['nor a word that stayed as it was', 'w1 w2', 'w1 w2 x', 'x w1 w2', 'w1 w2'],
  ['a word that is gone leaves the selection', 'w1 x', 'w1 x', 'x', 'x'],
  ['a letter that was kept is there once', 'w1 w2', 'w1 w2', 'w2 w3', 'w2 w3'],
])('%s', (_name, selected, before, after, expected) => {
  const ids = selected.split(' ')
  expect(withRebuiltWords(ids, shapes(before), shapes(after), new Set()).join(' ')).toBe(expected)
})

it('passes over hidden letters', () => {
  const followed = withRebuiltWords(['w1'], shapes('w1 w2'), shapes('w3 w2'), new Set(['w2']))
  expect(followed).toEqual(['w3'])
})

it('keeps a hidden word that is selected with its group', () => {
  const hidden = new Set(['w1', 'w2', 'w3'])
  const followed = withRebuiltWords(['x', 'w1', 'w2'], shapes('x w1 w2'), shapes('x w1 w2 w3'), hidden)
  expect(followed).toEqual(['x', 'w1', 'w2', 'w3'])
})

const show = (ids: string, tabId = 'a') =>
  openDesigns.setState({ tabId, design: { ...emptyDocument(), shapes: shapes(ids) } })

it('a hidden word stays hidden when it has other letters', () => {
  show('x w1 w2')
  setHiddenShapes(new Set(['w1', 'w2']))
  show('x w1 w2 w3')
  expect([...getHiddenShapes()]).toEqual(['w1', 'w2', 'w3'])
})

it('what was deleted while it was hidden comes back hidden, and what was shown meanwhile stays shown', () => {
  const hiddenIn = (ids: string) => {
    show(ids)
    return [...getHiddenShapes()].join(' ')
  }
  show('x y w1 w2')
  setHiddenShapes(new Set(['x', 'w1', 'w2']))
  expect(hiddenIn('y')).toBe('')
  expect(hiddenIn('y w1 w2')).toBe('w1 w2')
  expect(hiddenIn('y w3 w4')).toBe('w3 w4')
  setHiddenShapes(new Set(['y']))
  expect(hiddenIn('x y w1 w2')).toBe('y x')
})

it('a selected word that is built anew behind another design is selected whole when it comes back', () => {
  show('x w1 w2')
  setSelection(['w1', 'w2'])
  show('y', 'b')
  show('x w1 w2 w3')
  expect(getSelection()).toEqual(['w1', 'w2', 'w3'])
})
