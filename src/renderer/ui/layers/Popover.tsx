import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { classes } from '../classes'
import { useLatest } from '../use-latest'
import { Layer } from './Layer'
import { passTab, useModalFocus } from './modal-focus'
import styles from './Popover.module.css'
import { type Placement, placeAtPoint, placePopup, type WindowBox } from './place-popup'

/** The control that a popup belongs to, or a place in the window, such as the pointer's. */
export type Anchor = Element | { x: number; y: number }

export interface PopoverProps extends Placement {
  anchor: Anchor
  onClose: () => void
  /** The accessible name. */
  label?: string
  /** Takes the keyboard focus when it opens, and gives it back; unless told, when it was opened by a key. */
  takesFocus?: boolean
  padded?: boolean
  /** A press elsewhere leaves it open: what it shows goes by the selection, which is changed meanwhile. */
  stays?: boolean
  className?: string
  children: ReactNode
}

/**
 * A small panel beside what opened it. Escape and a press elsewhere close it; the editor keeps its other keys.
 *
 *     const [anchor, setAnchor] = useState<Element | null>(null)
 *     <Button onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}>Guide picture</Button>
 *     {anchor && <Popover anchor={anchor} onClose={() => setAnchor(null)}>…</Popover>}
 */
export function Popover({
  anchor,
  onClose,
  label,
  takesFocus,
  padded = true,
  stays,
  className,
  children,
  ...placement
}: PopoverProps) {
  const panel = useRef<HTMLDivElement>(null)
  const [isByKey] = useState(() => anchor instanceof Element && anchor.matches(':focus-visible'))
  usePlace(panel, anchor, placement)
  useModalFocus(panel, { active: takesFocus ?? isByKey, focus: 'first' })
  return (
    <Layer
      ref={panel}
      className={classes(styles.popover, padded && styles.padded, className)}
      anchor={anchor instanceof Element ? anchor : null}
      sharesKeys
      onKey={(event) =>
        takesFocus !== false && anchor instanceof HTMLElement && passTab(event, panel.current, anchor)
      }
      onEscape={onClose}
      onPressOutside={() => !stays && onClose()}
      role="dialog"
      aria-label={label}
      tabIndex={-1}
    >
      {children}
    </Layer>
  )
}

/**
 * Keeps a popup at its anchor while either of them or the window changes its size, and when the anchor scrolls. A bar
 * along an edge sets `data-popup-side`: what opens from within stands on that side of the bar and covers none of it.
 */
export function usePlace(
  popup: RefObject<HTMLElement | null>,
  anchor: Anchor,
  placement: Placement,
  bars = '[data-popup-side]',
): void {
  const place = () => {
    const element = popup.current
    if (!element) return
    // Boxes come in pixels of the window, styles count in pixels of the zoomed interface.
    const zoom = element.currentCSSZoom ?? 1
    element.style.minHeight = ''
    const { width } = element.getBoundingClientRect()
    const height = (element.scrollHeight + element.offsetHeight - element.clientHeight) * zoom
    const size = { width, height }
    const bar = anchor instanceof Element ? anchor.closest<HTMLElement>(bars) : null
    const side = placement.side ?? sideOf(bar)
    const at =
      anchor instanceof Element
        ? placePopup(openerBox(anchor, bar, side), size, roomFor(anchor), { ...placement, side })
        : placeAtPoint(anchor, size, roomFor(anchor))
    element.style.left = `${at.left / zoom}px`
    element.style.top = `${at.top / zoom}px`
    element.style.maxHeight = `${at.maxHeight / zoom}px`
    // The line at the foot of the window is covered as a whole or not at all.
    const foot = document.querySelector('[data-foot]')?.getBoundingClientRect().top
    const bottom = at.top + Math.min(height, at.maxHeight)
    if (element.role === 'dialog' && foot && bottom > foot) {
      element.style.minHeight = `${(roomFor(anchor).bottom - at.top) / zoom}px`
    }
  }
  const latest = useLatest(place)
  useLayoutEffect(place)
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => latest.current())
    observer.observe(document.documentElement)
    observer.observe(popup.current!)
    if (anchor instanceof Element) observer.observe(anchor)
    const follow = (event: Event) => popup.current?.contains(event.target as Node) || latest.current()
    document.addEventListener('scroll', follow, true)
    return () => {
      observer.disconnect()
      document.removeEventListener('scroll', follow, true)
    }
  }, [popup, anchor, latest])
}

const sideOf = (bar: HTMLElement | null) =>
  (bar?.dataset.popupSide ?? bar?.dataset.tipSide) as Placement['side']

/** The box of what opens a popup, as deep as the bar that it lies in. */
function openerBox(anchor: Element, bar: HTMLElement | null, side: Placement['side']): WindowBox {
  const { left, right, top, bottom } = anchor.getBoundingClientRect()
  if (!bar) return { left, right, top, bottom }
  const whole = bar.getBoundingClientRect()
  return side === 'above' || side === 'below'
    ? { left, right, top: whole.top, bottom: whole.bottom }
    : { left: whole.left, right: whole.right, top, bottom }
}

const MARGIN = 8

/**
 * Popups keep away from the window's edges and the title bar. The menus of the bar hang from it, though, and a
 * sub-menu may stand as high as its menu.
 */
function roomFor(anchor: Anchor): WindowBox {
  const { right, bottom } = document.documentElement.getBoundingClientRect()
  const opener = anchor instanceof Element ? anchor : null
  const top =
    opener?.closest('[data-title-bar]')?.getBoundingClientRect().bottom ??
    opener?.closest('[role="menu"]')?.getBoundingClientRect().top ??
    highestPopupTop()
  return {
    left: MARGIN,
    top: Math.min(top, highestPopupTop()),
    right: right - MARGIN,
    bottom: bottom - MARGIN,
  }
}

/** The highest place that a popup may take, in pixels of the window. */
export const highestPopupTop = (): number =>
  (document.querySelector('[data-title-bar]')?.getBoundingClientRect().bottom ?? 0) + MARGIN
