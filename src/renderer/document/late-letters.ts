// The letters of a word come from the stitch engine, which may be at other work for minutes. Other edits wait only a moment
// for them, and the user is told what is still to come.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** Long enough for every word that the engine is at, also on a slow computer. */
const PATIENCE_MS = 5000

const store = createStore(() => ({ late: 0 }))
/** Who waits for one of them again has waited already. */
const known = new WeakSet<Promise<unknown>>()

/** Whether words have waited too long for their letters, and still do. */
export const useAreLettersLate = (): boolean => useStore(store, ({ late }) => late > 0)

/** Resolves with the letters, or once they are late. It never fails. */
export function unlessLate(letters: Promise<unknown>): Promise<void> {
  if (known.has(letters)) return Promise.resolve()
  return new Promise((resolve) => {
    let isLate = false
    const count = (more: number) => store.setState(({ late }) => ({ late: late + more }))
    const timer = setTimeout(() => {
      isLate = true
      known.add(letters)
      count(1)
      resolve()
    }, PATIENCE_MS)
    const end = () => {
      clearTimeout(timer)
      if (isLate) count(-1)
      resolve()
    }
    letters.then(end, end)
  })
}
