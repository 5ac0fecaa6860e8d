import { useEffect, useState } from 'react'
import type { MultiHoopDesignInput } from '../../bridge/multi-hoop'
import { appBridge } from '../bridge'
import { plainMessage } from '../notices/plain-message'

/** The needle points of the design in front, which stays as it is while the screen is open. */
export function useDesignInput(): { design: MultiHoopDesignInput | null; error: string | null } {
  const [design, setDesign] = useState<MultiHoopDesignInput | null>(null)
  const [error, setError] = useState<string | null>(null)
  useEffect(() => {
    let isOpen = true
    appBridge.multiHoopDesign().then(
      (answer) => isOpen && setDesign(answer),
      (reason) => isOpen && setError(plainMessage(reason)),
    )
    return () => {
      isOpen = false
    }
  }, [])
  return { design, error }
}
