import { type RefObject, useLayoutEffect } from 'react'
import { useTranslation } from '../localisation'
import styles from './Ribbon.module.css'

/**
 * Takes the names off the groups of a row, from its end on, until all of its buttons can be seen. `groups` is another
 * value whenever there are others.
 */
export function useRoomForNames(row: RefObject<HTMLElement | null>, groups?: unknown): void {
  const { t } = useTranslation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: names of another language have another length
  useLayoutEffect(() => {
    const element = row.current!
    const fromEnd = [...element.children].toReversed()
    const measure = () => {
      for (const group of fromEnd) group.classList.remove(styles.crowded)
      for (const group of fromEnd) {
        if (element.scrollWidth <= element.clientWidth) return
        group.classList.add(styles.crowded)
      }
    }
    measure()
    const observer = new ResizeObserver(measure)
    for (const part of [element.parentElement!, element, ...fromEnd]) observer.observe(part)
    return () => observer.disconnect()
  }, [row, groups, t])
}
