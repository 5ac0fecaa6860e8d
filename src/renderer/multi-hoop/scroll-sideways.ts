import type { WheelEvent } from 'react'

/** A hundred hoopings don't fit side by side, and most wheels turn up and down only. */
export function scrollSideways({ currentTarget, deltaX, deltaY }: WheelEvent<HTMLElement>): void {
  if (!deltaX) currentTarget.scrollLeft += deltaY
}
