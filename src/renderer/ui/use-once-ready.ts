import { useEffect, useState } from 'react'

interface OnceReady {
  /** It was asked for and is still being waited for. */
  readonly isWanted: boolean
  readonly ask: () => void
  readonly forget: () => void
}

/** For a button whose work needs something that is still being made: a press counts, and is done as soon as that is ready. */
export function useOnceReady(isReady: boolean, act: () => unknown): OnceReady {
  const [isWanted, setIsWanted] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else is waited for
  useEffect(() => {
    if (!isWanted || !isReady) return
    setIsWanted(false)
    act()
  }, [isWanted, isReady])
  return { isWanted, ask: () => setIsWanted(true), forget: () => setIsWanted(false) }
}
