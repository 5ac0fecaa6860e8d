/*
 * Tests the repair of fills whose rows are shorter than a stitch. Each case puts such a fill in a
 * fresh draft, makes sure that the trouble is there, runs the step directly and expects the new
 * settings with the trouble gone.
 */
import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { ResolveDraft } from './draft'
import { OBJECT_STEPS } from './object-steps'

// Vitest lifts this above the imports, so the modules load with the folders mocked.
vi.mock('../folders')

/** So many prongs beside one another, in millimetres. */
const fork = (prongs: number, broad: number, high: number) => [
  { x: 0, y: high * 10 },
  ...Array.from({ length: prongs }, (_, i) => i * (broad + 1) * 10)
    .flatMap((x) => [
      { x, y: 0 },
      { x: x + broad * 10, y: 0 },
      { x: x + broad * 10, y: high * 8 },
      { x: x + (broad + 1) * 10, y: high * 8 },
    ])
    .slice(0, -2),
  { x: (prongs * (broad + 1) - 1) * 10, y: high * 10 },
]

// One prong is a plain stroke of 3 by 20 mm. Three make a comb 11 mm wide, with gaps of 1 by 16
// mm.
it.each([
  ['is sewn as satin where its stitches stay whole', fork(1, 3, 20), { sewType: 'satin' }],
  ['has its rows turned where a satin would be split', fork(3, 3, 20), { sewType: 'fill', direction: null }],
])('a fill whose rows are shorter than a stitch %s', async (_, points, settings) => {
  const shape = sampleShape({ points })
  const fill = { ...shape, sewAttributes: { ...shape.sewAttributes, sewType: 'fill' as const, direction: 0 } }
  const draft = new ResolveDraft({ ...emptyDocument(), shapes: [fill] }, '')
  const code = 'fill-rows-too-short'
  expect(draft.hasTrouble(fill.id, code)).toBe(true)
  await OBJECT_STEPS[code]({
    code,
    findings: [],
    draft,
    targets: [fill],
    signal: new AbortController().signal,
    repair: vi.fn(),
  })
  expect(draft.shape(fill.id)!.sewAttributes).toMatchObject(settings)
  expect(draft.hasTrouble(fill.id, code)).toBe(false)
})
