/*
 * Checks that removeSpecks weighs a spot by `shown`, not by its size alone.
 */
import { expect, it } from 'vitest'
import { rowRuns } from './row-runs'
import { removeSpecks } from './specks'

const [SKIN, WHITE] = [0, 1]
const COLUMNS = 40
const IN_EYE = 6
const ON_CHEEK = 30

it('keeps the white of an eye, and gives as small a spot on a cheek to the skin beside it', () => {
  const labels = new Uint8Array(COLUMNS).fill(SKIN)
  for (const spot of [IN_EYE, ON_CHEEK]) labels.fill(WHITE, spot, spot + 4)
  // Each spot has 4 cells, 40 steps from skin: 4 * 40 * 4 = 640 reaches the limit of 600, 4 * 40 *
  // 1 = 160 doesn't.
  const shown = Float32Array.from(labels, (_, cell) => (cell < COLUMNS / 2 ? 4 : 1))
  const steps = (one: number, other: number) => (one === other ? 0 : 40)
  removeSpecks(labels, COLUMNS, rowRuns(labels, COLUMNS, 4), 600, new Set(), steps, shown)
  expect([labels[IN_EYE], labels[ON_CHEEK]]).toEqual([WHITE, SKIN])
})
