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

it.each([
  ['something is typed', {}, 'z', true],
  ['nothing is typed', { unedited: 'true' }, 'z', false],
  ['the design has the text already', { undo: 'design' }, 'z', false],
  ['the design has the text already', { undo: 'design' }, 'b', true],
])('while %s in a field (%o), Ctrl+%s is its own: %s', (_, dataset, key, own) => {
  const target = { tagName: 'INPUT', type: 'text', dataset } as unknown as EventTarget
  expect(keyBelongsToField({ target, key, keyCode: 0, code: '', ctrlKey: true })).toBe(own)
})

it.each([
  ['a letter in place of the number', 't', {}, false],
  ['a unit behind the number', 'm', { selectionStart: 2 }, true],
  ['a letter while something is typed', 't', { dataset: {} }, true],
  ['a digit', '5', {}, true],
  ['Ctrl+C', 'c', { ctrlKey: true }, true],
  ['Ctrl+D', 'd', { ctrlKey: true }, false],
])(
  'of an entered number, %s (%s) is kept as it should be',
  (_, key, { ctrlKey, ...more }: Record<string, unknown>, own) => {
    const field = { value: '15', selectionStart: 0, selectionEnd: 2, dataset: { unedited: 'true' }, ...more }
    const target = { tagName: 'INPUT', type: 'text', ...field } as unknown as EventTarget
    expect(keyBelongsToField({ target, key, keyCode: 0, code: key, ctrlKey: !!ctrlKey })).toBe(own)
  },
)
