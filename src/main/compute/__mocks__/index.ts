// Tests that say `vi.mock('../compute')` compute on their own thread.
import { type ComputeFunctions, computeFunctions } from '../functions'

export const compute = async <Name extends keyof ComputeFunctions>(
  name: Name,
  ...values: Parameters<ComputeFunctions[Name]>
) => (computeFunctions[name] as (...values: unknown[]) => unknown)(...structuredClone(values))
