import { useRef } from 'react'

const PAUSE_MS = 700

/** Gathers the letters that are typed in a row into the beginning of a name; a pause starts a new one. */
export function useTyped(): (letter: string) => string {
  const last = useRef({ text: '', time: 0 })
  return (letter) => {
    const now = performance.now()
    const text = now - last.current.time < PAUSE_MS ? last.current.text + letter : letter
    last.current = { text, time: now }
    return text
  }
}
