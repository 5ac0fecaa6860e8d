// An edit that needs the stitch engine may take a while on a slow computer, and later ones wait for it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

/** Who sees nothing happen for so long wants to know why. */
const PATIENCE_MS = 1000

const isLate = createStore(() => false)

export const useIsEditLate = (): boolean => useStore(isLate)

/** The edit that has its turn, of which the user is told when it takes long. */
export async function toldWhenLate<T>(edit: Promise<T>): Promise<T> {
  const timer = setTimeout(() => isLate.setState(true), PATIENCE_MS)
  try {
    return await edit
  } finally {
    clearTimeout(timer)
    isLate.setState(false)
  }
}
