/** In so many steps a time runs out. A computer that sleeps meanwhile takes one of them, however long it sleeps. */
const STEPS = 10

export interface TimeLimit {
  /** The whole time is there again. */
  restart(): void
  end(): void
}

/** Gives work so much time, in which the computer is awake. */
export function timeLimit(ms: number, onOver: () => void): TimeLimit {
  let steps = 0
  const timer = setInterval(() => {
    if (++steps < STEPS) return
    clearInterval(timer)
    onOver()
  }, ms / STEPS)
  return {
    restart() {
      steps = 0
      timer.refresh()
    },
    end: () => clearInterval(timer),
  }
}
