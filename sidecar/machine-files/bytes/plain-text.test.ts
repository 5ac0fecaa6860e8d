/*
 * Checks how names are respelled in plain ASCII, and how they are then cut or padded to a fixed
 * width.
 */
import { expect, it } from 'vitest'
import { plainName, plainText } from './plain-text'

it.each([
  ['Gyöngyvirág Łódź – Groß', 'Gyongyvirag Lodz - Gross'],
  ['Анна Щукина, Київ', 'Anna Shchukina, Kiiv'],
  ['Ελένη Ψυχή', 'Eleni Psychi'],
  ['Ann’s 桜 🌸', "Ann's _ _"],
])('spells %s in letters that every machine can show', (name, shown) => {
  expect(plainText(name)).toBe(shown)
})

// "Feuerwehr Gross_2.5in" has 21 signs: "_2.5in" takes 6 of the 16, which leaves 10 for the start.
it.each([
  ['Rose', 'Rose            '],
  ['Feuerwehr Unterpfaffenhofen', 'Feuerwehr Unterp'],
  ['Feuerwehr Unterpfaffenhofen-12', 'Feuerwehr Unt-12'],
  ['Feuerwehr Groß_2.5in', 'Feuerwehr _2.5in'],
  ['Feuerwehr Unterpfaffenhofen (2)', 'Feuerwehr Un (2)'],
])('writes %s so that files of a set can be told apart', (name, shown) => {
  expect(plainName(name, 16)).toBe(shown)
})
