// Tools that need more than one row stand in rows of much the same length.
import { type RefObject, useLayoutEffect } from 'react'

/** How many rows things of some widths take. */
function rowCount(widths: readonly number[], width: number): number {
  let rows = 1
  let taken = 0
  for (const one of widths) {
    if (taken && taken + one > width) {
      rows++
      taken = 0
    }
    taken += one
  }
  return rows
}

/** The least width in which they take no more rows. */
export function evenWidth(widths: readonly number[], width: number): number {
  const rows = rowCount(widths, width)
  const ends = widths.flatMap((_, from) => {
    let sum = 0
    return widths.slice(from).map((one) => {
      sum += one
      return sum
    })
  })
  const widest = Math.max(...widths)
  return Math.min(width, ...ends.filter((end) => end >= widest && rowCount(widths, end) <= rows))
}

export function useEvenRows(row: RefObject<HTMLElement | null>, families: string): void {
  useLayoutEffect(() => {
    const element = row.current!
    const room = element.parentElement!.parentElement!
    const arrange = () => {
      element.style.maxWidth = ''
      if (getComputedStyle(element).flexWrap === 'nowrap') return
      const widths = [...element.querySelectorAll<HTMLElement>(families)].map((one) => one.offsetWidth)
      const width = element.clientWidth
      if (rowCount(widths, width) > 1) element.style.maxWidth = `${evenWidth(widths, width)}px`
    }
    arrange()
    const observer = new ResizeObserver(arrange)
    observer.observe(room)
    // What stands beside the tools leaves them less room when its words become longer.
    for (const beside of element.parentElement!.children) if (beside !== element) observer.observe(beside)
    for (const family of element.querySelectorAll(families)) observer.observe(family)
    return () => observer.disconnect()
  }, [row, families])
}
