/*
 * Checks which text the lookup returns for a language, a key and its values, and how French signs
 * are rewritten. One lookup with a small English catalogue and two partial translations serves the
 * whole table of cases. Each case switches the language itself before it asks, so no case depends
 * on the one before it.
 */
import { expect, test } from 'vitest'
import { withDecimals } from '../shared/localisation'
import { keepFrenchSigns } from './french-signs'
import { createLookup } from './lookup'

/**
 * Each key stands for one rule: plural forms, a bare value, a key name filled in by default, and a
 * group that is not a text. German and French leave several of them out, so that English has to
 * stand in.
 */
const english = {
  file: 'The file',
  threads_one: '{{count, number}} thread',
  threads_other: '{{count, number}} threads',
  raw: '{{n}}',
  saves: 'Ctrl+{{key.save}} saves {{n}}',
  group: { leaf: 'Leaf' },
}
/**
 * No Mac flag is passed, so "Ctrl+" stays as written in the case that expects "Ctrl+S".
 */
const lookup = createLookup(english, {
  // The empty "file" counts as missing, because the lookup does not return empty strings: German
  // shows "The file". "raw" and "saves" are absent and fall back to English too, yet their numbers
  // are still written the German way.
  de: async () => ({
    file: '',
    threads_one: '{{count, number}} Faden',
    threads_other: '{{count, number}} Fäden',
  }),
  // There is no "many" form here, although French puts 1,000,000 in that category. The lookup asks
  // for "_other" whenever the category is not "one", which gives "fils".
  fr: async () => ({ threads_one: '{{count, number}} fil', threads_other: '{{count, number}} fils' }),
})

// Some rows need a reason. "pseudo" has no loader, so it gets an empty catalogue and the English
// text. A bare 1234 is not grouped, while "{{count, number}}" gives "1.234" in German. 2.2307… is
// cut to "2,23", but the string "0.50" passes unchanged. Braces, "$t(file)" and markup inside a
// value come out as they went in. An unknown key returns itself, with dots and colon, unless a
// default is given; a group returns its key. The French million is formatted by Intl, as its
// separator is not an ordinary blank.
test.each([
  ['en', 'threads', { count: 1 }, '1 thread'],
  ['en', 'threads', { count: 0 }, '0 threads'],
  ['en', 'threads', { count: 1.5 }, '1.5 threads'],
  ['de', 'threads', { count: 1234 }, '1.234 Fäden'],
  ['fr', 'threads', { count: 0 }, '0 fil'],
  ['fr', 'threads', { count: 1_000_000 }, `${new Intl.NumberFormat('fr').format(1_000_000)} fils`],
  ['pseudo', 'threads', { count: 1234 }, '1,234 threads'],
  ['de', 'raw', { n: 1234 }, '1234'],
  ['de', 'raw', { n: withDecimals(0.5, 2) }, '0,50'],
  ['de', 'raw', { n: 2.2307692307692304 }, '2,23'],
  ['de', 'raw', { n: '0.50' }, '0.50'],
  ['de', 'raw', {}, ''],
  ['en', 'raw', { n: 0.5 }, '0.5'],
  ['de', 'file', {}, 'The file'],
  ['en', 'raw', { n: '{{n}} $t(file) <b>&' }, '{{n}} $t(file) <b>&'],
  ['de', 'saves', { n: 2 }, 'Ctrl+S saves 2'],
  ['en', 'nowhere.to.be: found', {}, 'nowhere.to.be: found'],
  ['en', 'nowhere', { defaultValue: 'closing' }, 'closing'],
  ['en', 'group', {}, 'group'],
])('%s: %s with %o is "%s"', async (language, key, values, text) => {
  // Must be awaited: the catalogue is loaded asynchronously, and the change of language also sets
  // how numbers are written. Asking earlier could give the text or the decimal sign of the
  // previous case.
  await lookup.changeLanguage(language)
  // An exact comparison, so a wrong kind of blank between digits fails as well.
  expect(lookup.t(key, values)).toBe(text)
})

// Calls the function directly, without a lookup, so it shows only the rewriting of signs and not
// where that is applied.
test('French signs stay on the line of their word, and its apostrophes are curved', () => {
  // Five blanks become unbreakable: after «, before », and before the colon, the percent sign and
  // the question mark. The blank between the colon and 50 stays ordinary, since a line may end
  // there. The placeholder must come through unchanged, or its value would no longer be filled in.
  expect(keepFrenchSigns("Ouvrir l'image « {{name}} » : 50 % ?")).toBe(
    'Ouvrir l’image «\u00a0{{name}}\u00a0»\u00a0: 50\u00a0%\u00a0?',
  )
})
