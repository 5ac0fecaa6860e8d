/*
 * Checks that parseNextObject replaces a bad field by its default and keeps the good ones beside
 * it.
 */
import { expect, it } from 'vitest'
import { parseNextObject } from './next-object'

const thread = { hex: '#AABBCC', chart: 'isacord', code: '1800', name: 'Wildfire' }

// A colour of three digits drops the whole thread, while an extra key such as more is merely left
// out.
it.each([
  [null, 'fill', true, null],
  ['[1]', 'fill', true, null],
  ['null', 'fill', true, null],
  [
    JSON.stringify({ stitch: 'zigzag', border: 'yes', thread: { ...thread, hex: '#abc' } }),
    'fill',
    true,
    null,
  ],
  [JSON.stringify({ stitch: 'run', border: false, thread: { ...thread, more: 1 } }), 'run', false, thread],
])('reads %s field by field', (text, stitch, border, pinned) => {
  expect(parseNextObject(text)).toEqual({ stitch, border, thread: pinned })
})
