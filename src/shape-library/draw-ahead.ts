import type { LibraryShapeDef } from './model'

/** Runs `work` when there is time, with a function that tells the milliseconds left; answers how to call it off. */
export type Schedule = (work: (timeLeft: () => number) => void) => () => void

/** A drawing takes a millisecond or more. */
const LEAST_TIME = 1

/**
 * Draws shapes before anybody looks at them, a few whenever there is time. `done` tells how many had their turn; a drawing
 * that fails tells it to whoever looks at it.
 */
export function drawAhead(
  shapes: readonly LibraryShapeDef[],
  schedule: Schedule,
): { cancel: () => void; done: Promise<number> } {
  let finish = (_count: number) => {}
  const done = new Promise<number>((resolve) => {
    finish = resolve
  })
  let next = 0
  let callOff = () => {}
  const slice = (timeLeft: () => number) => {
    do {
      try {
        void shapes[next].parts
      } catch {}
      next++
    } while (next < shapes.length && timeLeft() > LEAST_TIME)
    go()
  }
  const go = () => {
    if (next < shapes.length) callOff = schedule(slice)
    else finish(next)
  }
  go()
  return {
    done,
    cancel() {
      callOff()
      finish(next)
    },
  }
}
