/*
 * Checks the catalogue's data together with the functions that tell frames apart. Frames are
 * looked up by id in the real catalogue, so a changed size or order there can fail a test here.
 */
import { expect, it } from 'vitest'
import { FRAME_BRANDS, FRAME_CATALOGUE } from './catalogue'
import { type CatalogueFrame, frameKind, sameFrame } from './frame'

const frame = (id: string): CatalogueFrame => FRAME_CATALOGUE.find((one) => one.id === id)!

it('lists every frame once, by its maker', () => {
  // A set drops repeated ids, so its size falls short if two frames share one.
  expect(new Set(FRAME_CATALOGUE.map(({ id }) => id)).size).toBe(FRAME_CATALOGUE.length)
  const makers = FRAME_CATALOGUE.map(({ brand }) => brand)
  // Keeps a brand only where it differs from the one before: a maker whose frames were split up
  // would appear twice.
  expect(makers.filter((brand, at) => brand !== makers[at - 1])).toEqual(FRAME_BRANDS)
})

it.each([
  ['brother-sa434', 36],
  ['brother-sa445', 60],
  ['janome-ma', 80],
])('spaces the positions of %s evenly over the frame', (id, stepMm) => {
  expect(frame(id).positions).toMatchObject({ axis: 'vertical', stepMm, inferred: true })
})

it.each([
  ['tajima-cap-270', 'cap'],
  ['brother-round-100', 'round'],
  ['bernina-large-oval', 'oval'],
  ['brother-sa434', 'rectangle'],
  ['janome-c', 'square'],
])('%s is of the kind "%s"', (id, kind) => {
  expect(frameKind(frame(id))).toBe(kind)
})

it('knows a frame by its field', () => {
  const first = (hoop: Parameters<typeof sameFrame>[0]) =>
    FRAME_CATALOGUE.find((one) => sameFrame(one, hoop))?.id
  expect(first({ width: 100, height: 100, name: 'Mine' })).toBe('100x100')
  // The missing shape above counts as 'rect'; a circle of the same size is another field.
  expect(first({ width: 100, height: 100, shape: 'circle' })).toBe('brother-round-100')
  expect(first({ width: 101, height: 100 })).toBeUndefined()
})
