// The node that is selected in the one selected object.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { getSelection, setSelection } from '../../document/selection'

const store = createStore<{ node: number | null }>(() => ({ node: null }))

export const getSelectedNode = (): number | null => store.getState().node
export const useSelectedNode = (): number | null => useStore(store, ({ node }) => node)

export function selectNode(shapeId: string, node: number): void {
  if (getSelection().length !== 1 || getSelection()[0] !== shapeId) setSelection([shapeId])
  store.setState({ node })
}

export const deselectNode = (): void => store.setState({ node: null })
