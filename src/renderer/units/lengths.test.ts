import { expect, it } from 'vitest'
import { writeNumbersAs } from '../../shared/localisation'
import {
  formatHoop,
  formatLen,
  formatSize,
  formatSizeCompact,
  inchText,
  tickLabel,
  tickStepMm,
  toMm,
} from './lengths'

it.each([
  ['mm', '12.3 mm', '100.0 × 50.0 mm', '100×50\u00a0mm', '100 × 50 mm'],
  ['cm', '1.23 cm', '10.00 × 5.00 cm', '10.00×5.00\u00a0cm', '10 × 5 cm'],
  ['in', '0.49 in', '3.94 × 1.97 in', '3.94×1.97\u00a0in', '3.94 × 1.97 in'],
] as const)('writes lengths and sizes in %s', (unit, length, size, compact, hoop) => {
  expect(formatLen(12.345, unit)).toBe(length)
  expect(formatSize(100, 50, unit)).toBe(size)
  expect(formatSizeCompact(100, 50, unit)).toBe(compact)
  expect(formatHoop({ width: 100, height: 50 }, unit)).toBe(hoop)
})

it('writes inches beside other lengths as the language does', () => {
  expect(inchText(86.3)).toBe('3.4\u00a0in')
  writeNumbersAs('de')
  expect(inchText(86.3)).toBe('3,4\u00a0in')
  writeNumbersAs('en')
})

it('finds a ruler step that leaves room for its label', () => {
  expect(tickStepMm('mm', 2, 55)).toBe(50)
  expect(tickStepMm('cm', 0.01, 55)).toBe(500)
  expect(tickLabel(toMm(1 / 8, 'in'), 'in')).toBe('0.125')
})
