// What goes between the main process and the stitch engine: one JSON object a line, answers in any order.
import type { ProblemName } from './problems'

export interface EngineRequest {
  id: number
  method: string
  params: object
}

export type EngineAnswer<Result = unknown> = { result: Result } | { error: EngineFailure | null }
export type EngineResponse = { id: number } & EngineAnswer

export interface EngineFailure {
  code: number
  /** One line in English, for logs and for callers that don't know the problem. */
  message: string
  problem?: ProblemName
  values?: Readonly<Record<string, string | number>>
}
