/*
 * Checks how a list of saved monograms grows, survives storage and turns up as tiles of the
 * gallery. Lists are made with addMyMonogram, written and read through a small store in memory,
 * and handed to monogramTiles. The last test looks at the gallery's texts instead of at saved
 * monograms.
 */
import { expect, it } from 'vitest'
import { defaultMonogramSettings } from '../../shared/monogram/settings'
import { loadLaterTexts } from '../localisation'
import { currentTile, monogramTiles } from './gallery/tiles'
import { addMyMonogram, loadMyMonograms, type MyMonogram, saveMyMonograms } from './saved-monograms'

/**
 * Answers with one text whatever key is asked for, so a test can plant damaged content without
 * knowing the key. Null is what storage gives for a key that was never written.
 */
const storeOf = (text: string | null = null) => {
  const store = {
    text,
    getItem: () => store.text,
    setItem(_key: string, value: string) {
      store.text = value
    },
  }
  return store
}
const settings = defaultMonogramSettings('crest')

it('keeps the newest first, each name once and sixty at most', () => {
  let mine: readonly MyMonogram[] = []
  // The 61st entry pushes out Towel 0. TOWEL 30 then replaces Towel 30, since names are trimmed
  // and compared without case: 59 others and the new one make 60. A blank name leaves the list as
  // it was.
  for (let i = 0; i < 61; i++) mine = addMyMonogram(mine, `Towel ${i}`, settings, i)
  mine = addMyMonogram(mine, '  TOWEL 30 ', settings, 99)
  mine = addMyMonogram(mine, '   ', settings, 100)
  expect(mine.map(({ name }) => name).slice(0, 2)).toEqual(['TOWEL 30', 'Towel 60'])
  expect(mine).toHaveLength(60)
  const store = storeOf()
  saveMyMonograms(mine, store)
  expect(loadMyMonograms(store)).toEqual(mine)
})

it('reads what it can of a damaged store', () => {
  const long = 'x'.repeat(50)
  // The first three lack a text as id or name, and the fourth has a name that trims to nothing, so
  // one entry is left.
  const entries = [null, 7, { name: 'no id' }, { id: 'a', name: ' ' }, { id: 'b', name: long, settings: 3 }]
  const read = loadMyMonograms(storeOf(JSON.stringify({ mine: entries })))
  expect(read).toEqual([{ id: 'b', name: 'x'.repeat(40), settings: defaultMonogramSettings() }])
  for (const text of [null, '{', '{"mine":{}}', '7']) expect(loadMyMonograms(storeOf(text))).toEqual([])
})

it('takes its letters from the screen, and is the current one while nothing else differs', () => {
  const mine = addMyMonogram([], 'Towels', { ...settings, colors: { frame: '#112233' } }, 1)
  const tiles = monogramTiles(mine)
  // The initials stay Q as on the screen, while the saved 5x7 replaces the 4x4.
  const chosen = tiles[0].settings({ ...settings, initials: 'Q', size: '4x4' })
  expect(chosen).toMatchObject({ initials: 'Q', size: '5x7', colors: { frame: '#112233' } })
  expect(currentTile(tiles, chosen)).toBe(tiles[0].key)
  expect(currentTile(tiles, { ...chosen, size: '6x10' })).toBe('t:crest')
})

it('every template of the gallery has a name and a hint', async () => {
  await loadLaterTexts()
  const texts = monogramTiles([]).flatMap(({ label, hint }) => [label, hint])
  expect(texts.filter((text) => text.startsWith('monogramGallery.'))).toEqual([])
})
