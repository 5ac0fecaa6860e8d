import { expect, test } from 'vitest'
import {
  decimalText,
  LANGUAGE_IDS,
  localeOf,
  percentText,
  pseudoResources,
  registerSharedI18n,
  sharedT,
  writeNumbersAs,
  writtenNumber,
} from '.'

test('shared texts answer null until a lookup is there, and for keys that it lacks', () => {
  expect(sharedT('threads.count', { count: 2 })).toBeNull()
  const texts = new Map([['threads.count_other', 'threads']])
  registerSharedI18n(
    (key, values) => `${values?.count} ${texts.get(`${key}_other`)}`,
    (key) => texts.has(key),
  )
  expect(sharedT('threads.count', { count: 2 })).toBe('2 threads')
  expect(sharedT('threads.colour')).toBeNull()
  registerSharedI18n(String, () => false)
})

test('the pseudo-locale lengthens texts and leaves their placeholders alone', () => {
  expect(
    pseudoResources({
      save: 'Save',
      about: { version: 'Version {{version}}', count: '{{count, number}}' },
      none: '',
    }),
  ).toEqual({
    save: '⟦Sávé~~⟧',
    about: { version: '⟦Vérsíón {{version}}~~~~~~⟧', count: '⟦{{count, number}}~~~~~⟧' },
    none: '',
  })
})

test.each(LANGUAGE_IDS)('decimals and shares are marked as %s marks them', (language) => {
  const written = (style: 'decimal' | 'percent') =>
    new Intl.NumberFormat(localeOf(language), { style, minimumFractionDigits: 1 }).format(0.5)
  writeNumbersAs(language)
  expect([decimalText(0.5, 1), percentText(0.5, 1)]).toEqual([written('decimal'), written('percent')])
  writeNumbersAs('en')
})

test.each(LANGUAGE_IDS)('whole numbers are written as %s writes them', (language) => {
  const numbers = [0, 7, 999, 1000, 9999, 10_000, 123_456, 999_999, 1_000_000, -2500, 1234.5]
  const { format } = new Intl.NumberFormat(localeOf(language))
  expect(numbers.map((number) => writtenNumber(number, language))).toEqual(numbers.map(format))
})
