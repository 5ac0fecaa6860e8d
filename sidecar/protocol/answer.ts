import type { EngineResponse } from '../../src/shared/engine/messages'
import { EngineError, errorCode } from './engine-error'

/** The line that answers a request, in a buffer of its own. */
export const resultLine = (id: number, result: unknown) => encodeLine({ id, result: result ?? null })

export function failureLine(id: number, failure: unknown) {
  const { code, message } =
    failure instanceof EngineError
      ? failure
      : {
          code: errorCode.internal,
          message: `Internal error: ${failure instanceof Error ? failure.message : String(failure)}`,
        }
  // People read the message in dialogs and result rows: one line of it.
  return encodeLine({ id, error: { code, message: message.split(/\r?\n/, 1)[0] } })
}

const encodeLine = (response: EngineResponse): Uint8Array<ArrayBuffer> =>
  new TextEncoder().encode(`${JSON.stringify(response)}\n`)

// Left alone, a typed array is written as a record of its indices.
Object.defineProperty(Object.getPrototypeOf(Uint8Array).prototype, 'toJSON', {
  value(this: ArrayLike<number>) {
    return Array.from(this)
  },
})
