import { expect, it } from 'vitest'
import { cleanDirection } from './row-directions'

/** A box whose long side lies at an angle. */
function slanted(degrees: number) {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)]
  const corners = [
    [-200, -60],
    [200, -60],
    [200, 60],
    [-200, 60],
  ]
  return corners.map(([x, y]) => ({ x: x * cos - y * sin, y: x * sin + y * cos }))
}

const isBare = () => false

it('lays rows along slanted edges, which would else end in steps', () => {
  expect(cleanDirection([slanted(0)], isBare, () => true)).toBeNull()
  expect(cleanDirection([slanted(12)], isBare, () => true)).toBe(12)
  expect(cleanDirection([slanted(12)], isBare, (direction) => direction === 45)).toBe(45)
  expect(
    cleanDirection(
      [slanted(12)],
      () => true,
      () => true,
    ),
  ).toBeNull()
})
