import { readdirSync } from 'node:fs'
import { afterAll, expect, it, vi } from 'vitest'
import { setMainLanguage } from '../localisation'
import { loadQndl } from './design-file'

vi.mock('../folders')
afterAll(() => setMainLanguage('en'))

const FOLDER = 'resources/starter-library/My Templates'

it.each(readdirSync(FOLDER))('%s is read in the language of the window', async (file) => {
  const [english, spanish] = [await textsOf(file, 'en'), await textsOf(file, 'es')]
  expect(spanish).toHaveLength(english.length)
  expect(spanish.filter((text) => english.includes(text))).toEqual([])
})

async function textsOf(file: string, language: 'en' | 'es') {
  await setMainLanguage(language)
  const { name, notes, shapes } = (await loadQndl(`${FOLDER}/${file}`)).design
  return [name, notes?.text, ...shapes.flatMap((shape) => shape.name ?? [])]
}
