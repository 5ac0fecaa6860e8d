import type { EngineRequest } from '../../src/shared/engine/messages'
import { EngineError } from './engine-error'

/** The start of a line as the main process writes it. */
const HEAD = /^\s*\{\s*"id"\s*:\s*(\d+)\s*,\s*"method"\s*:\s*"(\w+)"\s*,/
const HEAD_LENGTH = 200

/**
 * Who asks for what. The program's own thread reads no more than that of a line, so that a design of many megabytes
 * doesn't hold up the requests behind it; the thread that does the work reads the rest.
 */
export function requestHead(line: Uint8Array): { id: number; method: string } | null {
  const head = HEAD.exec(new TextDecoder().decode(line.subarray(0, HEAD_LENGTH)))
  if (head) return { id: Number(head[1]), method: head[2] }
  try {
    const { id, method } = readRequest(line)
    return typeof id === 'number' ? { id, method: String(method) } : null
  } catch {
    return null
  }
}

export function readRequest(line: Uint8Array): EngineRequest {
  try {
    const request = JSON.parse(new TextDecoder().decode(line))
    return { ...request, params: request.params ?? {} }
  } catch {
    throw new EngineError('requestUnreadable')
  }
}
