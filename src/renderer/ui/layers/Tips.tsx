import { useEffect, useId, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { classes } from '../classes'
import { shortcutLabel } from '../keys'
import { layerStack } from './layer-stack'
import { walksByKey } from './lost-focus'
import { usePlace } from './Popover'
import styles from './Tips.module.css'
import { forgetTip, tellTip } from './told-tip'

const WAIT_MS = 450
/** After a press, a hand that trembles doesn't ask for a tip, which would cover what was just opened. In pixels. */
const MOVED = 6
/** Soon after one tip, the next comes at once. */
const WARM_MS = 400

/**
 * Shows the tip of whatever carries `data-tip` and is pointed at or reached by key. Drawn once, by the window's root. A panel
 * whose rows have long tips sets `data-tip-side`: they stand on that side of it and cover none of its rows.
 */
export function Tips() {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  const told = useRef<HTMLSpanElement>(null)
  const toldId = useId()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let pointed: HTMLElement | null = null
    let lastSeen = -WARM_MS
    let isShown = false
    let pressedAt: { x: number; y: number } | null = null

    const hide = () => {
      clearTimeout(timer)
      // React keeps every wish that changes nothing until the next tip is drawn.
      if (!isShown) return
      isShown = false
      lastSeen = performance.now()
      setAnchor(null)
    }
    const show = (target: EventTarget | null) => {
      const element = target instanceof Element ? target.closest<HTMLElement>('[data-tip]') : null
      if (element === pointed) return
      pointed = element
      hide()
      if (!element) return
      const wait = performance.now() - lastSeen < WARM_MS ? 0 : WAIT_MS
      timer = setTimeout(() => {
        isShown = element.isConnected
        if (isShown) setAnchor(element)
      }, wait)
    }
    const enter = (event: PointerEvent) => event.buttons === 0 && !pressedAt && show(event.target)
    const press = ({ clientX, clientY }: PointerEvent) => {
      pressedAt = { x: clientX, y: clientY }
      hide()
    }
    const move = (event: PointerEvent) => {
      if (
        !pressedAt ||
        event.buttons ||
        Math.hypot(event.clientX - pressedAt.x, event.clientY - pressedAt.y) < MOVED
      )
        return
      pressedAt = null
      // What it still lies on has been used, and needs no explanation.
      if (!(event.target instanceof Element) || event.target.closest('[data-tip]') !== pointed)
        show(event.target)
    }
    const focus = (event: FocusEvent) => {
      if (told.current) tellTip(event.target as HTMLElement, told.current)
      if (walksByKey() && (event.target as Element).matches?.(':focus-visible:not(input, textarea)'))
        show(event.target)
    }
    const leave = () => {
      pointed = null
      hide()
    }
    const blur = (event: FocusEvent) => {
      if (told.current) forgetTip(event.target as HTMLElement, told.current)
      leave()
    }
    const listeners = [
      ['pointerover', enter],
      ['pointerdown', press],
      ['pointermove', move],
      ['focusin', focus],
      ['focusout', blur],
      ['keydown', hide],
      ['scroll', hide],
      ['wheel', hide],
    ] as [string, EventListener][]
    const root = document.documentElement
    for (const [name, listener] of listeners)
      root.addEventListener(name, listener, { capture: true, passive: true })
    root.addEventListener('pointerleave', leave)
    const stopLayers = layerStack.subscribe((layers, last) => layers.length > last.length && hide())
    return () => {
      stopLayers()
      clearTimeout(timer)
      for (const [name, listener] of listeners) root.removeEventListener(name, listener, true)
      root.removeEventListener('pointerleave', leave)
    }
  }, [])

  return createPortal(
    <>
      <span ref={told} id={toldId} hidden />
      {anchor && <Tip anchor={anchor} />}
    </>,
    document.body,
  )
}

function Tip({ anchor }: { anchor: HTMLElement }) {
  const tip = useRef<HTMLDivElement>(null)
  const picture = anchor.dataset.tipPicture ? anchor.querySelector('svg') : null
  usePlace(tip, anchor, { align: 'centre', gap: 6 }, '[data-popup-side], [data-tip-side]')
  return (
    <div ref={tip} className={classes(styles.tip, picture && styles.pictured)} role="tooltip">
      {picture && (
        <span className={styles.picture} ref={(box) => box?.replaceChildren(picture.cloneNode(true))} />
      )}
      <TipBody text={anchor.dataset.tip ?? ''} />
      {anchor.dataset.tipKeys && <kbd className={styles.keys}>{shortcutLabel(anchor.dataset.tipKeys)}</kbd>}
    </div>
  )
}

/** The first line is the tip; the rest tells why the control can't be used. */
export function TipBody({ text }: { text: string }) {
  const [tip, ...reason] = text.split('\n')
  return (
    <span className={styles.body}>
      {tip}
      {reason.length > 0 && <span className={styles.reason}>{reason.join('\n')}</span>}
    </span>
  )
}
