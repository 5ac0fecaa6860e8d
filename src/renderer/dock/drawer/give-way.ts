import { getToolState } from '../../tool-kit/current-state'

/**
 * For what lies over the canvas and lets the pointer through: it turns see-through while something is drawn or dragged
 * under it. Given as the `ref` of the element.
 */
export function giveWay(element: HTMLElement): () => void {
  const follow = ({ clientX: x, clientY: y, buttons, target }: PointerEvent) => {
    const isAtWork = buttons > 0 || getToolState().canFinish !== undefined
    const { left, right, top, bottom } = element.getBoundingClientRect()
    const isUnder = x >= left && x <= right && y >= top && y <= bottom && !element.contains(target as Node)
    element.toggleAttribute('data-gives-way', isAtWork && isUnder)
  }
  window.addEventListener('pointermove', follow, { passive: true })
  return () => window.removeEventListener('pointermove', follow)
}
