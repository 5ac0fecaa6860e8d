import { type RefObject, useLayoutEffect } from 'react'
import { useTranslation } from '../localisation'
import styles from './Ribbon.module.css'

/** Takes the names off the groups of a row, from its end on, until all of its buttons can be seen. */
export function useRoomForNames(row: RefObject<HTMLElement | null>): void {
  const { t } = useTranslation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: names of another language have another length
  useLayoutEffect(() => {
    const { parentElement, children } = row.current!
    const measure = () => {
      const groups = [...children].toReversed()
      for (const group of groups) group.classList.remove(styles.crowded)
      for (const group of groups) {
        if (row.current!.scrollWidth <= row.current!.clientWidth) return
        group.classList.add(styles.crowded)
      }
    }
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(parentElement!)
    observer.observe(row.current!)
    return () => observer.disconnect()
  }, [row, t])
}
