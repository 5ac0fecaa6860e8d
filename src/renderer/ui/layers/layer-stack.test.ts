import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import {
  editorHasKeys,
  type LayerRecord,
  layerStack,
  listenForLayers,
  onEditorKey,
  openLayer,
} from './layer-stack'

const window = new EventTarget()
let aimedAt: unknown = 'editor'
listenForLayers(window, () => aimedAt === 'editor')

const heard: string[] = []
let stopEditor: () => unknown

beforeEach(() => {
  heard.length = 0
  aimedAt = 'editor'
  stopEditor = onEditorKey((event) => heard.push(event.key))
})
afterEach(() => {
  stopEditor()
  layerStack.setState([], true)
})

/** True when the key was used up. */
const press = (key: string) =>
  !window.dispatchEvent(Object.assign(new Event('keydown', { cancelable: true }), { key }))

const layer = (name: string, more: Partial<LayerRecord> = {}): LayerRecord => ({
  holds: () => aimedAt === name,
  onEscape: () => heard.push(`${name} escapes`),
  ...more,
})

it('gives Escape to the top layer only, then to the one below', () => {
  openLayer(layer('screen'))
  const close = openLayer(layer('dialog'))
  press('Escape')
  close()
  press('Escape')
  expect(heard).toEqual(['dialog escapes', 'screen escapes'])
})

it('keeps keys from the editor under a dialog, and from whatever has the focus there', () => {
  const close = openLayer(layer('dialog'))
  expect(press('Delete')).toBe(true)
  aimedAt = 'dialog'
  expect(press('Enter')).toBe(false)
  expect(editorHasKeys()).toBe(false)
  close()
  aimedAt = 'editor'
  press('Delete')
  expect(heard).toEqual(['Delete'])
})

it('leaves the editor its keys under a popover, but for Escape', () => {
  openLayer(layer('popover', { sharesKeys: true }))
  press('v')
  press('Escape')
  expect(heard).toEqual(['v', 'popover escapes'])
})

it('leaves keys alone that are aimed at what is no part of the window', () => {
  openLayer(layer('dialog'))
  aimedAt = "the desktop's own dialog"
  expect(press('Escape')).toBe(false)
  expect(press('Enter')).toBe(false)
  expect(heard).toEqual([])
})

it('lets the editor act on a key once', () => {
  const tool = vi.fn((event: KeyboardEvent) => event.preventDefault())
  const command = vi.fn()
  const stops = [onEditorKey(tool), onEditorKey(command)]
  press('c')
  for (const stop of stops) stop()
  expect(tool).toHaveBeenCalledOnce()
  expect(command).not.toHaveBeenCalled()
})

it('shows a menu every key first', () => {
  openLayer(layer('menu', { onKey: ({ key }) => heard.push(`menu: ${key}`) > 0 }))
  press('Escape')
  press('z')
  expect(heard).toEqual(['menu: Escape', 'menu: z'])
})

it('keeps a child above its parent when the child opens first', () => {
  const screen = layer('screen')
  const dialog = layer('dialog', { parent: screen })
  openLayer(dialog)
  openLayer(screen)
  expect(layerStack.getState()).toEqual([screen, dialog])
})

it('closes the popups that a press falls outside of, down to the first that holds it', () => {
  const close = (name: string) => ({ onPressOutside: () => heard.push(`${name} closes`) })
  openLayer(layer('panel', close('panel')))
  openLayer(layer('dialog'))
  openLayer(layer('popover', close('popover')))
  openLayer(layer('menu', close('menu')))
  aimedAt = 'popover'
  window.dispatchEvent(new Event('pointerdown'))
  expect(heard).toEqual(['menu closes'])
  aimedAt = 'editor'
  window.dispatchEvent(new Event('pointerdown'))
  expect(heard).toEqual(['menu closes', 'menu closes', 'popover closes'])
})
