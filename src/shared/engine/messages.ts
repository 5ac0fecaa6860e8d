// What goes between the main process and the stitch engine: one JSON object a line, answers in any order.

export interface EngineRequest {
  id: number
  method: string
  params: object
}

export type EngineResponse = { id: number; result: unknown } | { id: number; error: EngineFailure | null }

export interface EngineFailure {
  code: number
  message: string
}
