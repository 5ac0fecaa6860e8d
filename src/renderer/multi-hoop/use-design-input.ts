import { useEffect, useState } from 'react'
import type { MultiHoopDesignInput } from '../../bridge/multi-hoop'
import { appBridge } from '../bridge'
import { useEngineRestarts } from '../notices/engine'
import { plainMessage } from '../notices/plain-message'

/** The needle points of the design in front, which stays as it is while the screen is open. */
export function useDesignInput(): { design: MultiHoopDesignInput | null; error: string | null } {
  const [design, setDesign] = useState<MultiHoopDesignInput | null>(null)
  const [error, setError] = useState<string | null>(null)
  const restarts = useEngineRestarts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: an engine that was started anew is asked again
  useEffect(() => {
    if (design) return
    let isOpen = true
    setError(null)
    appBridge.multiHoopDesign().then(
      (answer) => isOpen && setDesign(answer),
      (reason) => isOpen && setError(plainMessage(reason)),
    )
    return () => {
      isOpen = false
    }
  }, [restarts])
  return { design, error }
}
