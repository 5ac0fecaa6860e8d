/*
 * Checks that a small face using each kind of line reads alike with either line ending.
 */
import { expect, it } from 'vitest'
import { readLetters } from './letters-text'

it('reads the same letters whatever ends the lines', () => {
  const text = 'capitals 100\nties on stitches\nblank 40\nA 80\n  0,0 40,100 80,0\nÁ 80 =A 0,0\nkern AV -5'
  const face = readLetters(text)
  // The blank counts too: space, A and Á make 3.
  expect(face).toMatchObject({ capHeight: 100, lockOnStitch: true, letters: { size: 3 } })
  expect(readLetters(text.replaceAll('\n', '\r\n'))).toEqual(face)
})
