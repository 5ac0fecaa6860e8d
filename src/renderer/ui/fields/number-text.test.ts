/*
 * Pins down, case by case, how typed text becomes a number, how a number is shown and how it is
 * fitted into a range.
 */
import { expect, it } from 'vitest'
import { fitNumber, numberText, readNumber } from './number-text'

it.each([
  ['1,5', 1.5],
  [' 2, ', 2],
  ['\u22122', -2],
  ['\u20133,5', -3.5],
  ['+3', 3],
  ['.5', 0.5],
  ['1e3', null],
  ['1,000.5', null],
  ['0x10', null],
  ['-', null],
  ['', null],
  ['Infinity', null],
])('reads "%s" as %s', (text, value) => {
  expect(readNumber(text)).toBe(value)
})

// Without decimals, a separator before three digits groups thousands; with two, the same text is a
// fraction.
it.each([
  ['1.000', 0, 1000],
  ['1,000', 0, 1000],
  ['1 234 567', 0, 1_234_567],
  ['1.5', 0, 1.5],
  ['1.000', 2, 1],
])('reads "%s" in a field with %s decimals as %s', (text, decimals, value) => {
  expect(readNumber(text, decimals)).toBe(value)
})

// Another length unit is converted to the field's: 4 inches are 4 × 25.4 = 101.6 mm. Degrees have
// no such conversion, so the answer is null.
it.each([
  ['250mm', 'mm', 250],
  ['2,5 MM', 'mm', 2.5],
  ['90°', '°', 90],
  ['25cm', 'mm', 250],
  ['1 in', 'cm', 2.54],
  ['4"', 'mm', 101.6],
  ['4 \u2033', 'in', 4],
  ['2.5 inches', 'mm', 63.5],
  ['25cm', '°', null],
  ['4"', '°', null],
  ['mm', 'mm', null],
])('reads "%s" in a field of %s as %s', (text, unit, value) => {
  expect(readNumber(text, 2, unit)).toBe(value)
})

// Halves round upwards, also below zero, and no minus is left on a zero.
it.each([
  [0.125, 2, '0.13'],
  [-0.125, 2, '-0.12'],
  [2.5, 2, '2.5'],
  [-0.001, 1, '0'],
])('shows %s with %s decimals as %s', (value, decimals, text) => {
  expect(numberText(value, decimals)).toBe(text)
})

// With wrapAt, 370 becomes 370 - 360 = 10; without it, the nearest limit is taken.
it.each([
  [600, { min: 1, max: 500 }, 500],
  [-3.5, { min: 0, max: 10 }, 0],
  [370, { min: 0, max: 359, wrapAt: 360 }, 10],
  [-10, { min: 0, max: 359, wrapAt: 360 }, 350],
  [12.3456, { decimals: 2 }, 12.35],
])('fits %s into %o', (value, range, fitted) => {
  expect(fitNumber(value, range)).toBe(fitted)
})
