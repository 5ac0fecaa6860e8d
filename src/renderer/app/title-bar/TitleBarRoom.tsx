import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

const room = createStore<{ element: HTMLElement | null }>(() => ({ element: null }))

/** Called by the title bar with what lies beside its menus. */
export const offerTitleBarRoom = (element: HTMLElement | null) => room.setState({ element })

/** Puts a part of the editor into the title bar, where it takes no height from the canvas. */
export function InTitleBar({ children }: { children: ReactNode }) {
  const { element } = useStore(room)
  return element && createPortal(children, element)
}
