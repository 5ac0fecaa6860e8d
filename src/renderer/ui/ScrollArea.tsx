import { type HTMLAttributes, type PointerEvent, type RefObject, useEffect, useRef } from 'react'
import { classes } from './classes'
import styles from './ScrollArea.module.css'

interface ScrollAreaProps extends HTMLAttributes<HTMLDivElement> {
  ref?: RefObject<HTMLDivElement | null>
}

const SHORTEST_THUMB = 28

/**
 * Fills the room that is left and scrolls what doesn't fit; a soft shadow shows where there is more. The bar lies over
 * the content, so that nothing moves aside when it comes.
 */
export function ScrollArea({ ref, className, children, ...native }: ScrollAreaProps) {
  const own = useRef<HTMLDivElement>(null)
  const view = ref ?? own
  const thumb = useRef<HTMLDivElement>(null)
  const dragged = useRef<{ y: number; scrollTop: number } | null>(null)

  useEffect(() => {
    const area = view.current!
    const place = () => {
      const { clientHeight, scrollHeight, scrollTop } = area
      const { style } = thumb.current!
      const length = Math.max(SHORTEST_THUMB, clientHeight ** 2 / scrollHeight)
      const way = (clientHeight - length) / (scrollHeight - clientHeight)
      style.display = scrollHeight > clientHeight ? '' : 'none'
      style.height = `${length}px`
      style.translate = `0 ${scrollTop * way}px`
    }
    const observer = new ResizeObserver(place)
    observer.observe(area)
    observer.observe(area.firstElementChild!)
    area.addEventListener('scroll', place, { passive: true })
    return () => {
      observer.disconnect()
      area.removeEventListener('scroll', place)
    }
  }, [view])

  const drag = (event: PointerEvent<HTMLDivElement>) => {
    if (!dragged.current) return
    const area = view.current!
    const zoom = area.currentCSSZoom ?? 1
    const way = area.clientHeight - event.currentTarget.offsetHeight
    const moved = (event.clientY - dragged.current.y) / zoom / way
    area.scrollTop = dragged.current.scrollTop + moved * (area.scrollHeight - area.clientHeight)
  }

  return (
    <div className={styles.frame}>
      <div {...native} ref={view} className={classes(styles.view, className)}>
        <div>{children}</div>
      </div>
      <div
        ref={thumb}
        className={styles.thumb}
        onPointerDown={(event) => {
          event.preventDefault()
          event.currentTarget.setPointerCapture(event.pointerId)
          dragged.current = { y: event.clientY, scrollTop: view.current!.scrollTop }
        }}
        onPointerMove={drag}
        onLostPointerCapture={() => {
          dragged.current = null
        }}
      />
    </div>
  )
}
