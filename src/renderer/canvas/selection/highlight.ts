// Objects that the canvas points out for a moment, as those that a repair has changed.
import { createStore } from 'zustand/vanilla'

const NOTHING: readonly string[] = []
const HIGHLIGHT_MS = 1800

export const highlighted = createStore<{ ids: readonly string[] }>(() => ({ ids: NOTHING }))

let timer: ReturnType<typeof setTimeout> | undefined

export function highlightObjects(ids: readonly string[]): void {
  clearTimeout(timer)
  highlighted.setState({ ids })
  if (ids.length) timer = setTimeout(() => highlightObjects(NOTHING), HIGHLIGHT_MS)
}
