import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'

/** The maker's web site; null while it has no address. A window that is opened to it stands in the browser. */
export function useWebSite(): string | null {
  const [address, setAddress] = useState<string | null>(null)
  useEffect(() => void appBridge.getWebSite().then(setAddress, () => {}), [])
  return address
}
