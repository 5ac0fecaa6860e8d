import { type ReactNode, startTransition, useEffect, useState } from 'react'

let isStarted = false

/**
 * What lies below the edge of a panel when the window opens: it is drawn as soon as the window's first picture has been
 * painted, and later on at once.
 */
export function AfterStart({ children }: { children: ReactNode }) {
  const [isDrawn, setDrawn] = useState(isStarted)
  useEffect(() => {
    const draw = () => {
      isStarted = true
      startTransition(() => setDrawn(true))
    }
    // What is told in a frame is heard when that has been painted.
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = draw
    const frame = requestAnimationFrame(() => port2.postMessage(null))
    return () => {
      cancelAnimationFrame(frame)
      port1.close()
    }
  }, [])
  return isDrawn && children
}
