// Tests that say `vi.mock('../compute')` compute on their own thread.
import { vi } from 'vitest'
import { computeFunctions, copyFunctions, designFileFunctions, planningFunctions } from '../functions'

// biome-ignore lint/suspicious/noExplicitAny: any signature may stand in the table
const onOwnThread = (functions: Record<string, (...values: any[]) => unknown>) =>
  vi.fn(async (name: string, ...values: unknown[]) => functions[name](...structuredClone(values)))

export const compute = onOwnThread(computeFunctions)
export const plan = onOwnThread(planningFunctions)
export const copies = onOwnThread(copyFunctions)
export const designFiles = onOwnThread(designFileFunctions)
export const planUntil = (_signal: AbortSignal | null, name: string, ...values: unknown[]) =>
  plan(name, ...values)
