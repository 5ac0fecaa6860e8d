import { expect, it } from 'vitest'
import { teethForm } from './teeth-form'

/** The inside of an open mouth, 100 pixels wide, and lips 40 apart in its middle. */
const MARKS = [
  [0, 50],
  [25, 35],
  [50, 30],
  [75, 35],
  [100, 50],
  [75, 65],
  [50, 70],
  [25, 65],
].map(([x, y]) => ({ x, y }))

const isUpperRow = (y: number) => y > 30 && y < 48
/** The third of three teeth is missing, the left half lies in the shade, and below them there is a lower row. */
const seen = ({ x, y }: { x: number; y: number }) =>
  x > 50 && x < 85 && !(x > 60 && x < 64) && (isUpperRow(y) || (y > 62 && y < 66)) ? 1 : 0

it.each([
  ['teeth that are seen', 70, 42, 1],
  ['a gap between them', 62, 42, 1],
  ['teeth in the shade', 25, 43, 1],
  ['the corner of the mouth', 4, 49, 0],
  ['what lies below the upper row', 70, 56, 0],
  ['a lower row further down', 70, 64, 0],
])('tells %s', (_, x, y, share) => {
  expect(teethForm(MARKS, seen, () => 1)?.({ x, y })).toBe(share)
})

it('ends where a mouth is dark', () => {
  const form = teethForm(MARKS, seen, ({ x }) => (x > 40 ? 1 : 0))

  expect(form?.({ x: 25, y: 43 })).toBe(0)
  expect(form?.({ x: 45, y: 42 })).toBe(1)
})

it('finds none where none are seen', () => {
  const none = teethForm(
    MARKS,
    () => 0,
    () => 1,
  )
  expect(none).toBeNull()
})
