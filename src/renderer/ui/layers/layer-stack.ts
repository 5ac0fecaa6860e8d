// What lies over the editor: screens, dialogs, menus, popovers, each above the ones opened before it. The top one
// takes Escape, and all but popovers keep every key from the editor below. This is the only place of the window that
// listens for Escape; a control that needs the key itself, such as a text field, cancels it or stops it.
import { createStore } from 'zustand/vanilla'
import { keyBelongsToField } from './field-keys'

export interface LayerRecord {
  /** Whether a key or a press was aimed at this layer. Without it, the layer is a part of the editor's page. */
  holds?(target: EventTarget | null): boolean
  onEscape?(): void
  /** Sees every key before any control does; true when it used the key up. */
  onKey?(event: KeyboardEvent): boolean
  /** Closes a popup at a press elsewhere. Layers without it hear of no press, nor do those under them. */
  onPressOutside?(): void
  /** A popover leaves the editor its keys, Escape excepted. */
  sharesKeys?: boolean
  /** The layer that this one belongs to lies under it, even when both open at once. */
  parent?: LayerRecord | null
}

export const layerStack = createStore<readonly LayerRecord[]>(() => [])

const topLayer = () => layerStack.getState().at(-1)

const belongsTo = (layer: LayerRecord, ancestor: LayerRecord): boolean =>
  layer.parent === ancestor || (!!layer.parent && belongsTo(layer.parent, ancestor))

/** Puts a layer on top; answers the function that takes it away again. */
export function openLayer(layer: LayerRecord): () => void {
  const layers = [...layerStack.getState()]
  const firstChild = layers.findIndex((other) => belongsTo(other, layer))
  layers.splice(firstChild < 0 ? layers.length : firstChild, 0, layer)
  layerStack.setState(layers, true)
  return () =>
    layerStack.setState(
      layerStack.getState().filter((other) => other !== layer),
      true,
    )
}

/** The screen, dialog or menu that has the keys. */
export const keyOwner = (): LayerRecord | undefined =>
  layerStack.getState().findLast((layer) => !layer.sharesKeys)
export const editorHasKeys = (): boolean => !keyOwner()

type KeyListener = (event: KeyboardEvent) => void

const editorListeners = new Map<KeyListener, { inFields?: boolean }>()

/**
 * Hears the keys that neither the focused control nor a layer took; those typed in a field only with `inFields`. A
 * listener that acts on a key cancels its default; the listeners after it then don't hear the key.
 */
export function onEditorKey(listener: KeyListener, options: { inFields?: boolean } = {}): () => void {
  const own: KeyListener = (event) => listener(event)
  editorListeners.set(own, options)
  return () => editorListeners.delete(own)
}

/** Called once by the window's entry, before anything else listens. `isEditor` tells what lies under every layer. */
export function listenForLayers(
  window: EventTarget,
  isEditor: (target: EventTarget | null) => boolean,
): void {
  const consume = (event: Event) => {
    event.preventDefault()
    event.stopImmediatePropagation()
  }

  const holds = (layer: LayerRecord, target: EventTarget | null) => layer.holds?.(target) ?? isEditor(target)

  // Dialogs that the desktop draws over the window look after their own keys.
  const isOurs = ({ target }: Event) =>
    isEditor(target) || layerStack.getState().some((layer) => holds(layer, target))

  // Before the focused control: a menu's keys, and keys aimed at what lies under a dialog.
  const beforeControls = (event: KeyboardEvent) => {
    const top = topLayer()
    if (!top || !isOurs(event)) return
    const isUnder = !top.sharesKeys && event.key !== 'Escape' && !holds(top, event.target)
    if (top.onKey?.(event) || isUnder) consume(event)
  }

  // After the focused control: Escape for the top layer, every other key for the editor.
  const afterControls = (event: KeyboardEvent) => {
    if (event.defaultPrevented || !isOurs(event)) return
    const top = topLayer()
    if (event.key === 'Escape' && top) {
      consume(event)
      top.onEscape?.()
    } else if (editorHasKeys()) {
      const isTyped = keyBelongsToField(event)
      for (const [listener, { inFields }] of [...editorListeners]) {
        if (!isTyped || inFields) listener(event)
        if (event.defaultPrevented) return
      }
    }
  }

  const pressed = (event: Event) => {
    for (const layer of [...layerStack.getState()].reverse()) {
      if (holds(layer, event.target) || !layer.onPressOutside) return
      layer.onPressOutside()
    }
  }

  window.addEventListener('keydown', beforeControls as EventListener, true)
  window.addEventListener('keydown', afterControls as EventListener)
  window.addEventListener('pointerdown', pressed, true)
}
