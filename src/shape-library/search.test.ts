import { expect, it } from 'vitest'
import type { LibraryShapeDef } from './model'
import { type LibraryGroup, searchLibrary } from './search'
import { shapeWords } from './shape-words'
import { wordForms } from './text-words'

const shape = (id: string, label: string, ...keywords: string[]) => ({ id, label, keywords, parts: [] })

const section = (id: string, label: string, ...shapes: LibraryShapeDef[]) => ({
  id: id as never,
  shapes: shapes.map((shape) => ({ ...shape, words: shapeWords(shape, label) })),
})

const LIBRARY: readonly LibraryGroup[] = [
  {
    id: 'nature',
    sections: [
      section('foliage', 'Leaves & Foliage', shape('fern', 'Fern'), shape('oak', 'Oak leaf')),
      section(
        'garden',
        'Garden',
        shape('xmasTreeStep', 'Crème brûlée'),
        shape('star4', '4-Point Star'),
        shape('engine', 'Fire Engine'),
        shape('asterias', 'Starfish'),
        shape('orca', 'Whale'),
      ),
    ],
  },
  { id: 'animals', sections: [section('dogs', 'Dogs', shape('pug', 'Pug and cat', 'looking back'))] },
]

const found = (query: string) =>
  searchLibrary(LIBRARY, query)?.groups.flatMap(({ sections }) =>
    sections.flatMap(({ shapes }) => shapes.map(({ id }) => id)),
  )

it.each([
  ['  –  ', undefined],
  ['dog', ['pug']],
  ['Dogs and cats', ['pug']],
  ['dogs birds', []],
  ['leaf', ['fern', 'oak']],
  ['BRULEE', ['xmasTreeStep']],
  ['brûl', ['xmasTreeStep']],
  ['tree', ['xmasTreeStep']],
  ['treestep', []],
  ['4', ['star4']],
  ['tar', []],
  ['back', ['pug']],
  ['the', []],
  ['fire truck', ['engine']],
  ['fireengine', ['engine']],
  ['star fish', ['asterias']],
  ["the dog's", ['pug']],
])('finds by whole beginnings of words: %s', (query, ids) => {
  expect(found(query)).toEqual(ids)
})

it.each([
  ['Hunde', 'de', ['pug']],
  ['Katzen und Hunde', 'de', ['pug']],
  ['blätt', 'de', ['fern', 'oak']],
  ['blaetter', 'de', ['fern', 'oak']],
  ['feuille de chêne', 'fr', ['oak']],
  ['estrella', 'es', ['star4']],
  ['camion de pompiers', 'fr', ['engine']],
  ['bombeiros', 'pt', ['engine']],
  ['oak', 'de', ['oak']],
  ['étoile', 'fr', ['star4']],
  ['étoiles de mer', 'fr', ['asterias']],
  ['Wald', 'de', []],
] as const)('finds what is called %s in another language (%s)', (query, language, ids) => {
  const groups = searchLibrary(LIBRARY, query, language)!.groups
  expect(
    groups.flatMap(({ sections }) => sections.flatMap(({ shapes }) => shapes.map(({ id }) => id))),
  ).toEqual(ids)
})

it.each([
  ['leaves', ['leaves', 'leave', 'leav', 'leaf', 'leafe']],
  ['berries', ['berries', 'berrie', 'berry', 'berri']],
  ['ties', ['ties', 'tie', 'ti']],
  ['bus', ['bus']],
  ['glass', ['glass']],
  ['iris', ['iris']],
  ['cactus', ['cactus']],
])('knows what %s may be the plural of', (word, forms) => {
  expect(wordForms(word)).toEqual(forms)
})

it.each([
  ['oak', 'foliage', 'oak'],
  ['eng', 'birds', 'blueprint'],
  ['engines', 'garden', 'engine'],
  ['fern', 'foliage', 'fern'],
  ['frame', 'birds', 'frame'],
  ['dahlia', undefined, undefined],
])('begins with the shape that is called by the very words %s', (query, first, id) => {
  const birds = section('birds', 'Birds', shape('blueprint', 'Engineer'), shape('frame', 'Frame of fern'))
  const before = { id: 'animals', sections: [birds] } as const
  const finds = searchLibrary([before, ...LIBRARY], query)
  expect([finds?.groups[0]?.sections[0].id, finds?.meant?.id]).toEqual([first, id])
})

it('begins at what a foreign word means, not at what only begins with it', () => {
  const castles = section('buildings', 'Buildings', shape('castle', 'Castle'))
  const groups = [{ id: 'objects', sections: [castles] } as const, ...LIBRARY]
  expect(searchLibrary(groups, 'chat', 'fr')).toMatchObject({
    count: 2,
    groups: [{ sections: [{ id: 'dogs' }] }, { sections: [{ id: 'buildings' }] }],
    meant: { id: 'pug' },
  })
  expect(searchLibrary(groups, 'château', 'fr')?.meant?.id).toBe('castle')
})

it('begins with the section that is called so, not with a single one of just that name', () => {
  const named = (id: string, ...labels: string[]) =>
    section(id, id, ...labels.map((label) => shape(label, label)))
  const sections = [
    named('ocean', 'Butterflyfish'),
    named('butterflies', ...['Monarch', 'Peacock', 'Morpho', 'Glasswing'].map((kind) => `${kind} butterfly`)),
    named('symbols', 'Butterfly'),
    named(
      'badges',
      'Crest',
      ...['Red', 'Blue', 'Round', 'Square', 'Tiny'].map((kind) => `${kind} butterfly`),
    ),
  ]
  const groups = [{ id: 'nature', sections } as const]
  expect(searchLibrary(groups, 'butterfly')?.groups[0]?.sections.map(({ id }) => id)).toEqual([
    'butterflies',
    'symbols',
    'badges',
    'ocean',
  ])
})
