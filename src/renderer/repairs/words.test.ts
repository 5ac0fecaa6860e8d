/*
 * Checks that ranges follow the number language, which is shared state and so is set back to
 * English after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { writeNumbersAs } from '../../shared/localisation'
import { rangeText } from './words'

afterEach(() => writeNumbersAs('en'))

test('both ends of a range have the decimal mark of the language', () => {
  writeNumbersAs('de')
  expect([rangeText([5, 4.5]), rangeText([8, 5.2, 6], 1), rangeText([0.4])]).toEqual([
    '4,5–5',
    '5,2–8,0',
    '0,4',
  ])
})
