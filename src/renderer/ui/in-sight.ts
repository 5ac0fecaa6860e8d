// Tells elements that they come into sight, and that they leave it.

type Listener = (isInSight: boolean) => void

const listeners = new WeakMap<Element, Listener>()

/** Two rows beyond the edges count too: whoever walks with the Tab key finds the next one there. */
const sight = new IntersectionObserver(
  (entries) => {
    for (const { target, isIntersecting } of entries) listeners.get(target)?.(isIntersecting)
  },
  { scrollMargin: '72px' },
)

/** Answers how to end it. */
export function watchSight(element: Element, listener: Listener): () => void {
  listeners.set(element, listener)
  sight.observe(element)
  return () => {
    listeners.delete(element)
    sight.unobserve(element)
  }
}
