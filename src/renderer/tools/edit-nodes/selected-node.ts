// The node that is selected in the one selected object.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { onTabSwitch } from '../../document/open-designs'
import { getSelection, onSelectionChanged, setSelection } from '../../document/selection'
import { onToolChanged } from '../armed-tool'

const store = createStore<{ node: number | null }>(() => ({ node: null }))

export const getSelectedNode = (): number | null => store.getState().node
export const useSelectedNode = (): number | null => useStore(store, ({ node }) => node)

export function selectNode(shapeId: string, node: number): void {
  if (getSelection().length !== 1 || getSelection()[0] !== shapeId) setSelection([shapeId])
  store.setState({ node })
}

export const deselectNode = (): void => store.setState({ node: null })

onSelectionChanged(deselectNode)
onTabSwitch(deselectNode)
onToolChanged((tool) => tool !== 'select' && tool !== 'reshape' && deselectNode())
