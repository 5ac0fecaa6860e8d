// Where a dragged tab lands. The gaps between the tabs count from 0, the one before the first.

/** Horizontal travel, in pixels, from which a press is a drag. */
export const DRAG_START_PX = 6

/** The gap under the pointer; null when the tab would stay where it is. `middles` are those of all tabs. */
export function dropGap(middles: readonly number[], x: number, from: number): number | null {
  const next = middles.findIndex((middle) => middle > x)
  const gap = next < 0 ? middles.length : next
  return gap === from || gap === from + 1 ? null : gap
}

/** The tab's place once it has left its old one. */
export const placeInGap = (gap: number, from: number): number => (gap > from ? gap - 1 : gap)
