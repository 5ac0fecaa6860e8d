import { expect, it } from 'vitest'
import type { LibraryGroup } from './library'
import { searchLibrary, wordForms } from './search'

const shape = (id: string, label: string, ...keywords: string[]) => ({
  id,
  label,
  keywords,
  get parts(): never {
    throw new Error('A search draws nothing')
  },
})

const LIBRARY: readonly LibraryGroup[] = [
  {
    id: 'nature',
    label: 'Plants & Garden',
    sections: [
      { id: 'foliage', label: 'Leaves & Foliage', shapes: [shape('fern', 'Fern'), shape('oak', 'Oak leaf')] },
      {
        id: 'garden',
        label: 'Garden',
        shapes: [
          shape('xmasTreeStep', 'Crème brûlée'),
          shape('star4', '4-Point Star'),
          shape('engine', 'Fire Engine'),
          shape('asterias', 'Starfish'),
          shape('orca', 'Whale'),
        ],
      },
    ],
  },
  {
    id: 'animals',
    label: 'Animals',
    sections: [{ id: 'dogs', label: 'Dogs', shapes: [shape('pug', 'Pug and cat', 'looking back')] }],
  },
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
  ['oak', null, 'oak'],
  ['eng', null, 'blueprint'],
  ['engines', 'garden', 'engine'],
  ['fern', 'foliage', 'fern'],
  ['frame', null, 'frame'],
  ['dahlia', null, undefined],
])('tells which shape is called by the very words %s, and where it is', (query, section, id) => {
  const shapes = [shape('blueprint', 'Engineer'), shape('frame', 'Frame of fern')]
  const before = {
    id: 'animals',
    label: 'Animals',
    sections: [{ id: 'birds', label: 'Birds', shapes }],
  } as const
  const finds = searchLibrary([before, ...LIBRARY], query)
  expect([finds?.nearest, finds?.meant?.id]).toEqual([section, id])
})

it('begins at what a foreign word means, not at what only begins with it', () => {
  const castles = { id: 'buildings', label: 'Buildings', shapes: [shape('castle', 'Castle')] } as const
  const groups = [{ id: 'places', label: 'Places', sections: [castles] }, ...LIBRARY] as never
  expect(searchLibrary(groups, 'chat', 'fr')).toMatchObject({
    count: 2,
    nearest: 'dogs',
    meant: { id: 'pug' },
  })
  expect(searchLibrary(groups, 'château', 'fr')?.meant?.id).toBe('castle')
})

it('begins where there are many of a kind, not behind them at a single one with just the name', () => {
  const section = (id: string, ...labels: string[]) => ({
    id,
    label: id,
    shapes: labels.map((label) => shape(label, label)),
  })
  const sections = [
    section('ocean', 'Butterflyfish'),
    section(
      'butterflies',
      ...['Monarch', 'Peacock', 'Morpho', 'Glasswing'].map((kind) => `${kind} butterfly`),
    ),
    section('symbols', 'Butterfly'),
    section('badges', ...['Red', 'Blue', 'Round', 'Square', 'Tiny'].map((kind) => `${kind} butterfly`)),
  ]
  const groups = [{ id: 'nature', label: 'Nature', sections }] as never
  expect(searchLibrary(groups, 'butterfly')?.nearest).toBe('butterflies')
})
