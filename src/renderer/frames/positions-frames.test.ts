import { beforeAll, expect, it } from 'vitest'
import type { MultiPositionSpec } from '../../shared/document/multi-hoop-layout'
import { loadLaterTexts } from '../localisation'
import { correctedBy } from './calibrations'
import { EMPTY_FRAME_LIBRARY } from './frame-library'
import { addPositionsFrame, positionsProblem } from './positions-frames'
import { readFrameLibrary, writtenFrameLibrary } from './stored-frames'

beforeAll(loadLaterTexts)

const threePositions: MultiPositionSpec = {
  field: { width: 100, height: 100 },
  count: 3,
  axis: 'vertical',
  stepMm: 36,
}

it('keeps a frame with several positions once, and can read it back', () => {
  const added = addPositionsFrame(EMPTY_FRAME_LIBRARY, ' ', threePositions, 'custom-1')
  expect(added.frame).toMatchObject({ name: 'Multi-position 100 × 172', width: 100, height: 172 })
  expect(readFrameLibrary(writtenFrameLibrary(added.library)).custom).toEqual([added.frame])
  expect(addPositionsFrame(added.library, '', threePositions, 'custom-2')).toEqual(added)
  const turned = { ...threePositions, rotating: true }
  expect(addPositionsFrame(added.library, '', turned, 'custom-2').library.custom).toHaveLength(2)
})

it.each([
  [{}, null],
  [{ field: { width: 0, height: 100 } }, 'Enter the field one position sews'],
  [{ field: { width: 2001, height: 100 } }, 'larger than any machine frame'],
  [{ count: 1 }, 'has 2 to 10 positions'],
  [{ count: 11 }, 'has 2 to 10 positions'],
  [{ stepMm: 0 }, 'how far the frame moves'],
  [{ stepMm: 100 }, 'a step of 100 mm leaves no fabric that two positions share (the field is 100 mm'],
  [{ field: { width: 100, height: 900 }, stepMm: 600 }, 'larger than any machine frame'],
])('a frame with %j is refused for what is wrong', (change, problem) => {
  const told = positionsProblem({ ...threePositions, ...change })
  expect(told).toEqual(problem && expect.stringContaining(problem))
})

it('adds what a sew-out misses to the corrections that it was sewn with', () => {
  const right = (...dxs: number[]) => dxs.map((dx) => ({ dx, dy: 0 }))
  const once = correctedBy(undefined, right(9, 1, 0.5), 3)
  expect(once).toEqual(right(0, 1, 1.5))
  expect(correctedBy(once, right(0, 1, 0.5), 3)).toEqual(right(0, 2, 3))
})
