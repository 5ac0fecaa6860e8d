import type { EngineFailure, EngineResponse } from '../../src/shared/engine/messages'
import { TangledOutlines } from '../../src/shared/geometry/regions/noding'
import { EngineError } from './engine-error'

/** The line that answers a request, in a buffer of its own. */
export const resultLine = (id: number, result: unknown) => encodeLine({ id, result: result ?? null })

export const failureLine = (id: number, failure: unknown) => encodeLine({ id, error: failureOf(failure) })

/** What callers are told of whatever was thrown. */
export function failureOf(failure: unknown): EngineFailure {
  const known = failure instanceof TangledOutlines ? new EngineError('outlinesTangled') : failure
  const { code, message, problem, values } = known instanceof EngineError ? known : internalError(known)
  return { code, message, problem, values }
}

function internalError(failure: unknown) {
  const reason = failure instanceof Error ? failure.message : String(failure)
  // People read it in dialogs and result rows: one line of it.
  return new EngineError('internal', { reason: reason.split(/\r?\n/, 1)[0] })
}

const encodeLine = (response: EngineResponse): Uint8Array<ArrayBuffer> =>
  new TextEncoder().encode(`${JSON.stringify(response)}\n`)

// Left alone, a typed array is written as a record of its indices.
Object.defineProperty(Object.getPrototypeOf(Uint8Array).prototype, 'toJSON', {
  value(this: ArrayLike<number>) {
    return Array.from(this)
  },
})
