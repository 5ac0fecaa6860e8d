import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { Unwritten } from '../../bridge/files'
import { appBridge } from '../bridge'

const store = createStore<{ unwritten: Unwritten | null }>(() => ({ unwritten: null }))

export const useUnwritten = (): Unwritten | null => useStore(store, ({ unwritten }) => unwritten)

export const followUnwritten = (): (() => void) =>
  appBridge.onUnwritten((unwritten) => store.setState({ unwritten }))
