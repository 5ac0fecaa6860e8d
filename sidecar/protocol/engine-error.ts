/** What an error answer says about the failure. */
export const errorCode = {
  /** The request can't be carried out; the message says why. */
  refused: 1,
  unknownMethod: 2,
  badParameters: 3,
  superseded: 4,
  internal: 5,
} as const

export type ErrorCode = (typeof errorCode)[keyof typeof errorCode]

/**
 * An expected failure. Users read the message in dialogs and result rows: one short, plain English sentence,
 * without paths of folders. Anything else that is thrown is answered as an "Internal error: …".
 */
export class EngineError extends Error {
  constructor(
    message: string,
    readonly code: ErrorCode = errorCode.refused,
  ) {
    super(message)
    this.name = 'EngineError'
  }
}
