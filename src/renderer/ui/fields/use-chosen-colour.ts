import { useEffect, useRef, useState } from 'react'
import { useLatest } from '../use-latest'

/**
 * For a colour input that is to tell of a colour once, when the picker closes: React tells of every movement in it, and
 * only the browser's own event of the choice.
 */
export function useChosenColour(value: string, onCommit: (color: string) => void) {
  const ref = useRef<HTMLInputElement>(null)
  const [picked, setPicked] = useState<string | null>(null)
  const latest = useLatest(onCommit)
  useEffect(() => {
    const input = ref.current!
    const choose = () => {
      setPicked(null)
      latest.current(input.value)
    }
    input.addEventListener('change', choose)
    return () => input.removeEventListener('change', choose)
  }, [latest])
  return { ref, value: picked ?? value, onPick: setPicked }
}
