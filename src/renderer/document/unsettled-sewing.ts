// How a placed object is best sewn is found by the engine, which may be at other work. The object is there meanwhile, but whoever
// writes or checks its design waits a moment, or is told.
import type { UnsettledObject } from '../../bridge/document'

const PATIENCE_MS = 5000

interface Coming extends UnsettledObject {
  /** Resolves when the design has its sewing, or once that is late. */
  readonly inTime: Promise<unknown>
}

const coming = new Set<Coming>()

export function sewingFollows(object: UnsettledObject, settled: Promise<unknown>): void {
  const late = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))
  const one = { ...object, inTime: Promise.race([settled, late]) }
  coming.add(one)
  const end = () => void coming.delete(one)
  settled.then(end, end)
}

export const sewingSettled = (): Promise<unknown> => Promise.all([...coming].map(({ inTime }) => inTime))

/** Of all open designs. */
export const unsettledObjects = (): UnsettledObject[] =>
  [...coming].map(({ tabId, name }) => ({ tabId, name }))
