// Whether the library is open. The ribbon's button shows it; other places of the window may open it, too.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'

const store = createStore<{ isOpen: boolean }>(() => ({ isOpen: false }))

export const useIsLibraryOpen = (): boolean => useStore(store, ({ isOpen }) => isOpen)
export const openLibrary = (): void => store.setState({ isOpen: true })
export const closeLibrary = (): void => store.setState({ isOpen: false })
