// Tests that say `vi.mock('../compute')` compute on their own thread.
import { vi } from 'vitest'
import { computeFunctions } from '../functions'

export const compute = vi.fn(async (name: keyof typeof computeFunctions, ...values: unknown[]) =>
  (computeFunctions[name] as (...values: unknown[]) => unknown)(...structuredClone(values)),
)
