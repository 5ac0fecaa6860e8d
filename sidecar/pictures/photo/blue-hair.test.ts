import { expect, it } from 'vitest'
import type { Lab } from '../../../src/shared/threads/colour'
import { withoutBlueHair } from './blue-hair'
import { MIDDLE, PARTS } from './test-face'
import { rowsOf } from './test-rows'

const face = { ...MIDDLE, height: 48, parts: PARTS }
const [navy, brown] = [
  { L: 25, a: 0, b: -15 },
  { L: 35, a: 8, b: 10 },
]

it.each([
  { what: 'dark hair goes from blue thread to brown', hair: { L: 25, a: 1, b: 0 }, wanted: 1 },
  { what: 'a blue hat stays blue', hair: { L: 25, a: 0, b: -12 }, wanted: 0 },
])('$what', ({ hair, wanted }: { hair: Lab; wanted: number }) => {
  const photo = rowsOf(60, () => hair)
  const labels = new Uint8Array(60 * 60)
  withoutBlueHair(labels, photo, [face], new Float32Array(60 * 60), [navy, brown])
  expect(labels[2 * 60 + 30]).toBe(wanted)
})
