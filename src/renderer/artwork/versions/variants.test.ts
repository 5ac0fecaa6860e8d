import { expect, it, vi } from 'vitest'
import type { Segmentation } from '../../../shared/tracing/traced/traced-picture'
import type { ImportSession } from '../import-session'
import { DEFAULT_TRACE_SETTINGS } from '../trace-settings'
import { followColours, followedMerges } from './follow-colours'
import { buildVariants } from './variants'

vi.mock('../../bridge', () => ({ appBridge: {} }))

const colours = (...hexes: string[]) =>
  hexes.map((hex, i) => ({ hex, percentage: 50 - i, edge_share: hex === '#ffffff' ? 1 : 0 }))
const segmentation = (...hexes: string[]): Segmentation => ({
  colors: colours(...hexes),
  preview: '',
  image_width: 100,
  image_height: 100,
})
const session = (own: Segmentation, more: Partial<ImportSession> = {}) =>
  ({
    maxColors: 8,
    segmentation: own,
    colorStyles: { '#ffffff': 'ignore', '#cc0000': 'satin' },
    merges: {},
    droppedPaths: [],
    trace: DEFAULT_TRACE_SETTINGS,
    targetWidthMm: 90,
    targetHeightMm: 60,
    fabric: 'page',
    ...more,
  }) as ImportSession

it('tries each background, number of colours and trace once', () => {
  const own = segmentation('#ffffff', '#cc0000', '#0000cc')
  const fewer = segmentation('#ffffff', '#ca0202')
  const variants = buildVariants(session(own), [fewer, own])
  expect(variants.map(({ id, background, settings }) => [id, background, settings.trace.sizeAware])).toEqual([
    ['v1', 'unsewn', false],
    ['v2', 'unsewn', true],
    ['v3', 'unsewn', false],
    ['v4', 'unsewn', true],
    ['v5', 'stitched', false],
    ['v6', 'stitched', true],
    ['v7', 'stitched', false],
    ['v8', 'stitched', true],
  ])
  // The user's style goes with the colour, and the page is sewn where it was left out.
  expect(variants[6].colorStyles).toMatchObject({ '#ffffff': 'fill', '#ca0202': 'satin' })
})

it('sews one background where the picture has none', () => {
  const variants = buildVariants(session(segmentation('#cc0000')), [])
  expect(variants.map(({ background }) => background)).toEqual(['unsewn', 'unsewn'])
})

it('carries merges over to the colours that took the place of merged ones, and none into a merged colour', () => {
  const own = colours('#cc0000', '#00cc00', '#0000cc')
  const follow = followColours(own, colours('#ca0202', '#02ca02', '#0202ca', '#ffff00'))
  expect([...follow.keys()]).toEqual(['#ca0202', '#02ca02', '#0202ca'])
  const merges = { '#cc0000': '#00cc00', '#00cc00': '#0000cc' }
  expect(followedMerges(merges, follow)).toEqual({ '#02ca02': '#0202ca' })
})
