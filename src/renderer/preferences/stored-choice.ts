// A choice that the window remembers from one start to the next. Keys stay as they are, also those that begin with an earlier name of
// the application: under another key, what its users chose would be lost.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

export interface StoredChoice<T> {
  get(): T
  set(value: T): void
  use(): T
  subscribe(listener: () => void): () => void
}

/** `parse` makes a sound value of whatever text is stored, or of none. */
export function storedChoice<T>(
  key: string,
  parse: (text: string | null) => T,
  write: (value: T) => string,
): StoredChoice<T> {
  const read = () => {
    try {
      return parse(localStorage.getItem(key))
    } catch {
      return parse(null)
    }
  }
  const store = createStore<{ value: T }>(() => ({ value: read() }))
  return {
    get: () => store.getState().value,
    set(value) {
      store.setState({ value })
      try {
        localStorage.setItem(key, write(value))
      } catch {
        // The choice then lasts until the window closes.
      }
    },
    use: () => useStore(store, ({ value }) => value),
    subscribe: (listener) => store.subscribe(listener),
  }
}

export const storedSwitch = (key: string): StoredChoice<boolean> =>
  storedChoice(
    key,
    (text) => text === '1',
    (on) => (on ? '1' : '0'),
  )
