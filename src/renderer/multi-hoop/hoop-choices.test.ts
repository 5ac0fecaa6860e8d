import { beforeAll, expect, it } from 'vitest'
import { grid, positions } from '../../shared/multi-hoop/layout-fixtures'
import { EMPTY_FRAME_LIBRARY, hideFrame } from '../frames/frame-library'
import { loadLaterTexts } from '../localisation'
import { type HoopedDesign, hoopChoices, startingSetup } from './hoop-choices'

beforeAll(loadLaterTexts)

const square = { width: 100, height: 100 }
const ofThreePositions = { width: 100, height: 172 }
const unmarked = grid(1, 2, { marks: false, hoopings: [...grid(1, 2).hoopings].reverse() })

function begun(design: HoopedDesign, library = EMPTY_FRAME_LIBRARY) {
  const choices = hoopChoices(design, library)
  const { kind, hoopId, settings, fixed, order } = startingSetup(design, choices)
  return { choices, begins: [kind, hoopId, settings.marks ? 'marks' : 'no marks'].join(' '), fixed, order }
}

it.each([
  ['the frame of the design', { hoopSize: square }, 'rehoop design marks'],
  ['the positions of its frame', { hoopSize: ofThreePositions }, 'multiPosition mp:brother-sa434 no marks'],
  ["the design's own layout", { hoopSize: square, layout: unmarked }, 'rehoop layout no marks'],
  [
    'a frame that was chosen',
    { hoopSize: square, hoop: { width: 130, height: 180 } },
    'rehoop session marks',
  ],
  [
    'a frame that was chosen, with the settings of the layout',
    { hoopSize: square, layout: unmarked, hoop: square },
    'rehoop session no marks',
  ],
  [
    'the positions of a frame that was chosen',
    { hoopSize: square, layout: unmarked, hoop: ofThreePositions },
    'multiPosition mp:brother-sa434 no marks',
  ],
] satisfies [string, HoopedDesign, string][])('begins with %s', (_, design, expected) => {
  expect(begun(design).begins).toBe(expected)
})

it('keeps the grid of a layout whose hoopings have an order of their own', () => {
  const { fixed, order } = begun({ hoopSize: square, layout: unmarked })
  expect(fixed).toEqual({ turned: false, rows: 1, cols: 2 })
  expect(order).toBe('rows')
})

it('offers the largest rectangle in a round frame, and no frame for caps', () => {
  const { rehoop } = begun({ hoopSize: { ...square, shape: 'circle' } }).choices
  expect(rehoop[0]).toMatchObject({
    width: 70.7,
    height: 70.7,
    label: "The design's frame · 70.7 × 70.7 mm, the largest rectangle inside",
  })
  expect(rehoop.filter(({ id }) => id.includes('cap'))).toEqual([])
})

it('offers a frame as it was measured, and none that is hidden', () => {
  const corrections = [0, 1.5].map((dx) => ({ dx, dy: 0 }))
  const calibration = { corrections, at: '2026-03-05T10:00:00.000Z' }
  const library = {
    ...hideFrame(EMPTY_FRAME_LIBRARY, 'brother-sa445'),
    calibrations: { 'brother-sa434': calibration },
  }
  const { multi } = begun({ hoopSize: square }, library).choices
  expect(multi.map(({ frameId }) => frameId)).toEqual(['brother-sa434', 'janome-ma'])
  expect(multi[0]).toMatchObject({ corrections, calibratedAt: calibration.at })
  expect(multi[1]).not.toHaveProperty('corrections')
})

it('can lay a design out anew on a frame that only its layout knows', () => {
  const corrections = [0, 1].map((dy) => ({ dx: 0, dy }))
  const hoop = { ...square, name: 'From afar' }
  const frame = { frameId: 'custom-7', positions: positions({ count: 2 }), corrections, hoop }
  const layout = grid(2, 1, { kind: 'multiPosition', ...frame })
  const { choices, begins } = begun({ hoopSize: square, layout })
  const [first, ...others] = choices.multi
  expect(begins).toBe(`multiPosition ${first.id} marks`)
  expect(first).toMatchObject({ name: 'From afar', corrections, frame: { width: 100, height: 180 } })
  expect(others.map(({ frameId }) => frameId)).not.toContain('custom-7')
})
