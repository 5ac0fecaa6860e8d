// Some edits need the stitch engine, which may be at other work for minutes, and later ones wait for them.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

const PATIENCE_MS = 5000

const store = createStore(() => ({ late: 0 }))

export const useIsEditLate = (): boolean => useStore(store, ({ late }) => late > 0)

/** The edit, of which the user is told when it takes long. */
export async function toldWhenLate<T>(edit: Promise<T>): Promise<T> {
  const count = (more: number) => store.setState(({ late }) => ({ late: late + more }))
  let isLate = false
  const timer = setTimeout(() => {
    isLate = true
    count(1)
  }, PATIENCE_MS)
  try {
    return await edit
  } finally {
    clearTimeout(timer)
    if (isLate) count(-1)
  }
}
