// Tests that say `vi.mock('../compute')` compute on their own thread.
import { vi } from 'vitest'
import { FUNCTIONS, type ThreadName } from '../functions'

const onOwnThread = (thread: ThreadName) =>
  vi.fn(async (name: string, ...values: unknown[]) => {
    const functions: Record<string, (...values: never[]) => unknown> = await FUNCTIONS[thread]()
    return functions[name](...(structuredClone(values) as never[]))
  })

export const compute = onOwnThread('compute')
export const plan = onOwnThread('plan')
export const copies = onOwnThread('copies')
export const designFiles = onOwnThread('designFiles')
export const planUntil = (_signal: AbortSignal | null, name: string, ...values: unknown[]) =>
  plan(name, ...values)
