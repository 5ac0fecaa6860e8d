/*
 * Reads a request in full, loads its method, runs it and encodes the result or the failure. Worker
 * threads do this for each message, and the program's own thread calls the same function for quick
 * methods.
 */
import { type MessagePort, parentPort, workerData } from 'node:worker_threads'
import { failureLine, resultLine } from './answer'
import type { Method, MethodContext, MethodEntry } from './method'
import { readRequest, requestHead } from './request'

export interface ThreadData {
  resourcesFolder: string
}

/** A thread's whole life: a request's line comes in, the line that answers it goes out. */
export function answerOnThread(methods: Record<string, MethodEntry>) {
  const port = parentPort as MessagePort
  // Built anew here, since a function like `report` can't be sent to a thread.
  const context: MethodContext = {
    resourcesFolder: (workerData as ThreadData).resourcesFolder,
    report: (message) => console.error(message),
  }
  port.on('message', async (line: Uint8Array) => {
    const answer = await answerRequest(methods, line, context)
    port.postMessage(answer, [answer.buffer])
  })
}

export async function answerRequest(
  methods: Record<string, MethodEntry>,
  line: Uint8Array,
  context: MethodContext,
): Promise<Uint8Array<ArrayBuffer>> {
  // Relies on `serveRequests` having passed on only lines with a readable head and a known method.
  const { id, method } = requestHead(line) as { id: number; method: string }
  try {
    const { params } = readRequest(line)
    const run: Method = await methods[method].load()
    // Awaited inside the `try`, so that a promise that rejects later becomes a failure line as
    // well.
    return resultLine(id, await run(params as never, context))
  } catch (failure) {
    return failureLine(id, failure)
  }
}
