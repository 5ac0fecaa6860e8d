/*
 * Cuts the incoming bytes into lines and reads just enough of each to know its id and method.
 * Quick methods are answered on this thread; the others are queued in their lane, which is opened
 * at its first request. Failures on the way there are written as answers too.
 */
import type { Worker } from 'node:worker_threads'
import { cutLines } from '../../src/shared/engine/lines'
import { failureLine } from './answer'
import { EngineError } from './engine-error'
import { openLane } from './lane'
import type { LaneSettings, MethodContext, MethodEntry } from './method'
import { readRequest, requestHead } from './request'
import { answerRequest } from './thread'

export interface Service<Lane extends string> {
  lanes: Record<Lane, LaneSettings>
  methods: Record<string, MethodEntry<Lane>>
  startThread(): Worker
  context: MethodContext
  write(answer: Uint8Array): void
}

/** Takes the bytes of requests, and writes one line for each request, in whatever order the work gets done. */
export function serveRequests<Lane extends string>(service: Service<Lane>) {
  const { methods, context, write } = service
  const lanes = new Map<string, ReturnType<typeof openLane>>()

  function laneOf(name: Lane) {
    const lane = lanes.get(name) ?? openLane(service.lanes[name], service.startThread)
    lanes.set(name, lane)
    return lane
  }

  return cutLines((line) => {
    if (isBlank(line)) return
    const head = requestHead(line)
    // Without an id there is nobody to answer, so it only goes to the log.
    if (!head) return context.report('A line that is no request was passed over.')
    const { id, method } = head
    try {
      const entry = Object.hasOwn(methods, method) ? methods[method] : null
      if (!entry) throw new EngineError('methodUnknown', { method })
      if (entry.lane === 'atOnce') {
        // Needs no catch: `answerRequest` turns what a method throws into a failure line.
        void answerRequest(methods, line, context).then(write)
        return
      }
      // Only methods with `newestOnly` have their whole line parsed on this thread. The topic
      // starts with the method's name, as in "newest a", so different methods never supersede each
      // other.
      const about = entry.newestOnly?.(readRequest(line).params as never)
      laneOf(entry.lane).add({
        id,
        line,
        topic: about === undefined ? null : `${method} ${about}`,
        answer: write,
      })
    } catch (failure) {
      write(failureLine(id, failure))
    }
  })
}

/**
 * Bytes up to 32 are spaces, tabs, line ends and other control characters.
 */
const isBlank = (line: Uint8Array) => line.length < 100 && line.every((byte) => byte <= 32)
