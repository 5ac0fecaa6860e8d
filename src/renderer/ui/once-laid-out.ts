/**
 * Calls back once the window is laid out and before it is painted: now, or when the element comes into sight. Whoever
 * measures right after a change has the window laid out for that alone.
 */
export function onceLaidOut(element: Element, measure: () => void): () => void {
  const observer = new ResizeObserver(() => {
    observer.disconnect()
    measure()
  })
  observer.observe(element)
  return () => observer.disconnect()
}
