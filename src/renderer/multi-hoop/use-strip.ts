import { useEffect, useRef, type WheelEvent } from 'react'

/** A hundred hoopings don't fit side by side: the one that is looked at is in view, wherever it was chosen. */
export function useStrip(focus: number | null) {
  const ref = useRef<HTMLDivElement>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is marked follows the focus
  useEffect(() => {
    const chosen = ref.current!.querySelector('[aria-selected="true"], [aria-pressed="true"]')
    chosen?.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  }, [focus])
  return { ref, onWheel: scrollSideways }
}

/** Most wheels turn up and down only. */
function scrollSideways({ currentTarget, deltaX, deltaY }: WheelEvent<HTMLElement>): void {
  if (!deltaX) currentTarget.scrollLeft += deltaY
}
