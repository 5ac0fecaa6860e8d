import { expect, it } from 'vitest'
import { namedLanguages } from './system-languages'

it.each([
  [{ LANG: 'de_DE.UTF-8' }, ['de-DE']],
  [{ LANG: 'en_US.UTF-8', LC_MESSAGES: 'fr_CA@euro', LC_ALL: '' }, ['fr-CA']],
  [{ LANG: 'de_AT.UTF-8', LANGUAGE: 'it:de_AT:de' }, ['it', 'de-AT', 'de', 'de-AT']],
  [{ LANG: 'C.UTF-8', LANGUAGE: 'de' }, []],
  [{}, []],
])('reads the languages of %j', (env, languages) => {
  expect(namedLanguages(env)).toEqual(languages)
})
