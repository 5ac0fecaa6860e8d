import {
  createContext,
  type HTMLAttributes,
  type RefObject,
  type SyntheticEvent,
  use,
  useLayoutEffect,
  useRef,
} from 'react'
import { createPortal } from 'react-dom'
import { useStore } from 'zustand'
import { classes } from '../classes'
import { useLatest } from '../use-latest'
import styles from './Layer.module.css'
import { type LayerRecord, layerStack, openLayer } from './layer-stack'

const ParentLayer = createContext<LayerRecord | null>(null)

type Handlers = Pick<LayerRecord, 'onEscape' | 'onKey' | 'onPressOutside' | 'sharesKeys'>

interface LayerProps extends Handlers, HTMLAttributes<HTMLDivElement> {
  /** The control that opened the layer: a press on it doesn't count as one elsewhere. */
  anchor?: Element | null
  ref?: RefObject<HTMLDivElement | null>
}

/**
 * Draws its content over the window for as long as it is mounted, in the order of the layer stack, and takes the
 * keys. Dialog, Screen, Popover and Menu stand on it; use those where they fit.
 */
export function Layer({
  ref,
  anchor,
  sharesKeys,
  onEscape,
  onKey,
  onPressOutside,
  children,
  ...native
}: LayerProps) {
  const own = useRef<HTMLDivElement>(null)
  const element = ref ?? own
  const layer = useLayer({ element, anchor, sharesKeys, onEscape, onKey, onPressOutside })
  const place = useStore(layerStack, (layers) => layers.indexOf(layer))
  return createPortal(
    <ParentLayer value={layer}>
      <div
        ref={element}
        {...native}
        {...pressesInside(native)}
        className={classes(styles.layer, native.className)}
        style={{ ...native.style, zIndex: 100 + place }}
      >
        {children}
      </div>
    </ParentLayer>,
    document.body,
  )
}

/** A press in a popup is none on the row or the canvas that the popup belongs to. */
function pressesInside(native: HTMLAttributes<HTMLDivElement>) {
  const kept =
    <E extends SyntheticEvent>(handler?: (event: E) => void) =>
    (event: E) => {
      event.stopPropagation()
      handler?.(event)
    }
  return {
    onClick: kept(native.onClick),
    onContextMenu: kept(native.onContextMenu),
    onDoubleClick: kept(native.onDoubleClick),
    onMouseDown: kept(native.onMouseDown),
    onPointerDown: kept(native.onPointerDown),
  }
}

interface LayerOptions extends Handlers {
  /** Not given for what is a part of the editor's page. */
  element?: RefObject<Element | null>
  anchor?: Element | null
}

/** Stands in the layer stack while mounted; the handlers may change from one drawing to the next. */
export function useLayer(options: LayerOptions): LayerRecord {
  const latest = useLatest(options)
  const parent = use(ParentLayer)
  const record = useRef<LayerRecord>(null)
  record.current ??= {
    parent,
    get sharesKeys() {
      return latest.current.sharesKeys
    },
    holds:
      options.element &&
      ((target) => {
        const { element, anchor } = latest.current
        const node = target as Node | null
        return !!element?.current?.contains(node) || !!anchor?.contains(node)
      }),
    onEscape: () => latest.current.onEscape?.(),
    onKey: (event) => latest.current.onKey?.(event) ?? false,
    onPressOutside: options.onPressOutside && (() => latest.current.onPressOutside?.()),
  }
  const layer = record.current
  useLayoutEffect(() => openLayer(layer), [layer])
  return layer
}
