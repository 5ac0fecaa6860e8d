/** What of an AbortSignal every program knows. */
interface StopSignal {
  readonly aborted: boolean
  readonly reason: unknown
  addEventListener(type: 'abort', listener: () => void, options: { once: true }): void
}

/** Rejects as soon as the signal says so, whatever the answer still waits for. */
export function unlessStopped<T>(signal: StopSignal, answer: Promise<T>): Promise<T> {
  const stopped = new Promise<never>((_, reject) => {
    const stop = () => reject(signal.reason)
    if (signal.aborted) stop()
    signal.addEventListener('abort', stop, { once: true })
  })
  return Promise.race([answer, stopped])
}
