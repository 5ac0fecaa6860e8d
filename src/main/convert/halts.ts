/** Lets a run that works on several files at once be paused and cancelled between them. */
export interface Halts {
  pause(paused: boolean): void
  cancel(): void
  isCancelled(): boolean
  /** Does the work of one file, once the run may go on; answers false, without any work, when it was cancelled. */
  work(file: () => Promise<void>): Promise<boolean>
}

/** `tell` hears when the pause begins, after the last file in hand, and when the run goes on. */
export function createHalts(tell: (paused: boolean) => void = () => {}): Halts {
  let isPaused = false
  let isCancelled = false
  let isTold = false
  let inHand = 0
  let waiting: (() => void)[] = []

  function tellChange() {
    const stands = waiting.length > 0 && inHand === 0
    if (stands === isTold) return
    isTold = stands
    tell(stands)
  }
  function goOn() {
    const held = waiting
    waiting = []
    tellChange()
    for (const go of held) go()
  }

  return {
    pause(paused) {
      isPaused = paused
      if (!paused) goOn()
    },
    cancel() {
      isCancelled = true
      goOn()
    },
    isCancelled: () => isCancelled,
    async work(file) {
      while (isPaused && !isCancelled) {
        await new Promise<void>((go) => {
          waiting.push(go)
          tellChange()
        })
      }
      if (isCancelled) return false
      inHand++
      try {
        await file()
      } finally {
        inHand--
        tellChange()
      }
      return true
    },
  }
}
