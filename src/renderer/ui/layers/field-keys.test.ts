import { expect, it } from 'vitest'
import { keyBelongsToField } from './field-keys'

it.each([
  ['TEXTAREA', undefined, 'z', true],
  ['INPUT', 'text', 'Delete', true],
  ['INPUT', 'number', 'z', true],
  ['INPUT', 'checkbox', ' ', true],
  ['INPUT', 'checkbox', 'v', false],
  ['INPUT', 'range', 'ArrowLeft', true],
  ['INPUT', 'range', 'Delete', false],
  ['BUTTON', 'button', 'Enter', false],
])('in %s %s the key "%s" is the field’s own: %s', (tagName, type, key, own) => {
  const target = { tagName, type } as unknown as EventTarget
  expect(keyBelongsToField({ target, key, keyCode: 0, code: key })).toBe(own)
})

it('leaves undo to the editor while nothing is typed in a field', () => {
  const undo = (unedited?: string) => {
    const target = { tagName: 'INPUT', type: 'text', dataset: { unedited } } as unknown as EventTarget
    return keyBelongsToField({ target, key: 'z', keyCode: 90, code: 'KeyY', ctrlKey: true })
  }
  expect([undo(), undo('true')]).toEqual([true, false])
})
