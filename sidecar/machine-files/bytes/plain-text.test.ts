import { expect, it } from 'vitest'
import { plainText } from './plain-text'

it.each([
  ['Gyöngyvirág Łódź – Groß', 'Gyongyvirag Lodz - Gross'],
  ['Анна Щукина, Київ', 'Anna Shchukina, Kiiv'],
  ['Ελένη Ψυχή', 'Eleni Psychi'],
  ['Ann’s 桜 🌸', "Ann's _ _"],
])('spells %s in letters that every machine can show', (name, shown) => {
  expect(plainText(name)).toBe(shown)
})
