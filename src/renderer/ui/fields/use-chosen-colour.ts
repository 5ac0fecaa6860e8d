import { useEffect, useRef, useState } from 'react'
import { useLatest } from '../use-latest'

/**
 * For a colour input: tells of the colour with which its picker closes. React tells of every movement in it, and only the
 * browser's own event of the choice.
 */
export function useClosedPicker(onClosed: (color: string) => void) {
  const ref = useRef<HTMLInputElement>(null)
  const latest = useLatest(onClosed)
  useEffect(() => {
    const input = ref.current!
    const tell = () => latest.current(input.value)
    input.addEventListener('change', tell)
    return () => input.removeEventListener('change', tell)
  }, [latest])
  return ref
}

/** For a colour input that is to tell of a colour once, when it is chosen. */
export function useChosenColour(value: string, onCommit: (color: string) => void) {
  const [picked, setPicked] = useState<string | null>(null)
  const ref = useClosedPicker((color) => {
    setPicked(null)
    onCommit(color)
  })
  return { ref, value: picked ?? value, onPick: setPicked }
}
