import { expect, it } from 'vitest'
import type { ToolClick } from '../../tool-kit/clicked-path'
import { satinRails } from './rails'

type Place = readonly [x: number, y: number]
const clicks = (places: readonly Place[], curved = false): ToolClick[] =>
  places.map(([x, y]) => ({ p: { x, y }, curved }))
const rounded = (rail: readonly { x: number; y: number }[]) =>
  rail.map(({ x, y }) => [Math.round(x), Math.round(y)])

const outer: Place[] = [
  [0, 0],
  [100, 0],
  [100, 100],
]
const inner: Place[] = [
  [0, 20],
  [80, 20],
  [80, 100],
]

const ofThree: Place[] = [
  [0, 0],
  [85, 240],
  [100, 250],
  [115, 240],
  [200, 0],
]
const crotch: Place[] = [
  [35, 0],
  [100, 190],
  [165, 0],
]

it.each<[string, Place[], Place[], Place[], Place[]]>([
  [
    'another click on a leg gets a point opposite',
    outer,
    [
      [0, 20],
      [40, 20],
      [80, 20],
      [80, 100],
    ],
    [
      [0, 0],
      [50, 0],
      [100, 0],
      [100, 100],
    ],
    [
      [0, 20],
      [40, 20],
      [80, 20],
      [80, 100],
    ],
  ],
  [
    'a flat tip faces the crotch',
    [
      [0, 0],
      [90, 0],
      [100, 10],
      [100, 100],
    ],
    inner,
    [
      [0, 0],
      [95, 5],
      [100, 100],
    ],
    inner,
  ],
  ['a tip of three clicks is as it was drawn', ofThree, crotch, ofThree, crotch],
  [
    'two flat tips face a crotch each, though both rails have as many clicks',
    [
      [0, 0],
      [190, 0],
      [200, 10],
      [100, 180],
      [200, 180],
    ],
    [
      [0, 30],
      [150, 30],
      [50, 200],
      [60, 210],
      [200, 210],
    ],
    [
      [0, 0],
      [195, 5],
      [100, 180],
      [200, 180],
    ],
    [
      [0, 30],
      [150, 30],
      [55, 205],
      [200, 210],
    ],
  ],
])('%s', (_, a, b, railA, railB) => {
  const rails = satinRails(clicks(a), clicks(b.toReversed()))
  expect([rounded(rails.railA), rounded(rails.railB)]).toEqual([railA, railB])
})

it('both rails of a ring run the same way round, though one has more clicks and laps a little', () => {
  const ring = (radius: number, count: number, lap: number) =>
    Array.from({ length: count }, (_, i): Place => {
      const angle = ((6.2 + 2 * lap) * i) / (count - 1) - lap
      return [radius * Math.cos(angle), radius * Math.sin(angle)]
    })
  const { railA, railB } = satinRails(clicks(ring(100, 9, 0), true), clicks(ring(80, 10, 0.08), true))
  expect(railA[3].y * railB[3].y).toBeGreaterThan(0)
})

it('a long curved leg beside one of fewer clicks stays as smooth as it was clicked', () => {
  const bow = (radius: number): ToolClick[] => [
    ...Array.from({ length: 5 }, (_, i) => {
      const angle = (i * Math.PI) / 4
      return { p: { x: radius * Math.cos(angle), y: radius * Math.sin(angle) }, curved: i % 4 > 0 }
    }),
    { p: { x: -radius, y: -600 }, curved: false },
    { p: { x: 600, y: -600 - radius }, curved: false },
  ]
  const straight: ToolClick = { p: { x: -400, y: -300 }, curved: false }
  const { railA } = satinRails(bow(400), bow(360).toSpliced(5, 0, straight))
  expect(railA.length).toBeGreaterThan(40)
})
