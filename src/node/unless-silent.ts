// A disk may give no answer at all: a network drive that sleeps, a stick that dies. Nothing that was asked of it can be
// called back, and each question holds one of the process's file threads until it is answered.

import { timeLimit } from './time-limit'

/** Disks that wake up, and slow ones that write, answer within this time. */
const PATIENCE_MS = 15_000

export class DiskSilent extends Error {
  readonly code = 'ETIMEDOUT'

  constructor(readonly place: string) {
    super(`ETIMEDOUT: the disk gives no answer, ${place}`)
  }
}

/** What was given up and is still not answered. */
const silent = new Set<string>()

/**
 * Works on a file or folder, as long as its disk answers. The work says so after each step; once it was given up, that
 * throws, so that no step is done that nobody waits for. What is silent isn't asked again: threads are left for other disks.
 */
export function unlessSilent<T>(
  place: string,
  work: (answered: () => void) => Promise<T>,
  patienceMs = PATIENCE_MS,
): Promise<T> {
  if (silent.has(place)) return Promise.reject(new DiskSilent(place))
  return new Promise((resolve, reject) => {
    let isGivenUp = false
    const limit = timeLimit(patienceMs, () => {
      isGivenUp = true
      silent.add(place)
      reject(new DiskSilent(place))
    })
    const answered = () => {
      if (isGivenUp) throw new DiskSilent(place)
      limit.restart()
    }
    work(answered)
      .then(resolve, reject)
      .finally(() => {
        limit.end()
        if (isGivenUp) silent.delete(place)
      })
  })
}
