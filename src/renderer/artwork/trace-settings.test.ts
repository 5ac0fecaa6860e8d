import { expect, it } from 'vitest'
import { DEFAULT_TRACE_SETTINGS, toTraceOptions } from './trace-settings'

it('traces a logo of a known size alike on any page', () => {
  const on = (width: number, height: number) => toTraceOptions(DEFAULT_TRACE_SETTINGS, { width, height }, 80)
  expect(on(2480, 3508)).toEqual(on(900, 600))
})
