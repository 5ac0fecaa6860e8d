import { type PointerEvent, type RefObject, useState } from 'react'
import type { Box } from '../../../shared/geometry/box'
import { isAdding, NONE, type Selection, withTouched } from '../selection'
import { type Card, cardKey, isFolder } from './card'

/** A press that moves less than this chooses nothing. */
const LEAST_PX = 4

/**
 * Chooses cards by a rectangle that is drawn over them; a press beside them chooses nothing. `touched` answers the cards
 * under a rectangle of their own pixels. `onChosen` gets the first of them: keys are for what is chosen.
 */
export function useMarquee(
  cards: RefObject<HTMLElement | null>,
  { selection, select }: { selection: Selection; select: (selection: Selection) => void },
  touched: (box: Box) => readonly Card[],
  onChosen: (first: Card) => void,
) {
  const [box, setBox] = useState<Box | null>(null)
  const begin = (event: PointerEvent) => {
    const isOnCard = (event.target as Element).closest('[role="option"]')
    if (event.button !== 0 || isOnCard) return
    const stays = isAdding(event)
    const place = ({ clientX, clientY }: { clientX: number; clientY: number }) => {
      const area = cards.current!
      const { left, top } = area.getBoundingClientRect()
      const zoom = area.currentCSSZoom ?? 1
      return { x: (clientX - left) / zoom, y: (clientY - top) / zoom }
    }
    const start = place(event)
    let isDrawn = false
    let first: Card | undefined
    const move = (moved: globalThis.PointerEvent) => {
      const { x, y } = place(moved)
      isDrawn ||= Math.abs(x - start.x) >= LEAST_PX || Math.abs(y - start.y) >= LEAST_PX
      if (!isDrawn) return
      const box = {
        minX: Math.min(start.x, x),
        minY: Math.min(start.y, y),
        maxX: Math.max(start.x, x),
        maxY: Math.max(start.y, y),
      }
      setBox(box)
      const under = touched(box)
      first = under[0]
      const files = under.filter((card) => !isFolder(card)).map(cardKey)
      select(withTouched(selection, stays, files, under.filter(isFolder).map(cardKey)))
    }
    const end = () => {
      window.removeEventListener('pointermove', move)
      window.removeEventListener('pointerup', end)
      window.removeEventListener('pointercancel', end)
      setBox(null)
      if (!isDrawn && !stays) select(NONE)
      if (first) onChosen(first)
    }
    window.addEventListener('pointermove', move)
    window.addEventListener('pointerup', end)
    window.addEventListener('pointercancel', end)
  }
  const style = box && {
    left: box.minX,
    top: box.minY,
    width: box.maxX - box.minX,
    height: box.maxY - box.minY,
  }
  return { begin, style }
}
