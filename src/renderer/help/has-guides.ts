import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'

/** Whether there are learning guides on the web; no, until the main process has said so. */
export function useHasGuides(): boolean {
  const [hasGuides, setHasGuides] = useState(false)
  useEffect(() => void appBridge.hasGuides().then(setHasGuides, () => {}), [])
  return hasGuides
}
