// While a screen or a question of the window works on the design in front, the designs stay as they are: the main
// process refuses to open, close or switch tabs, and tells the user what to finish first.
import { useEffect } from 'react'
import { createStore } from 'zustand/vanilla'
import { appBridge } from '../bridge'
import { t } from '../localisation'

/** What may hold the designs, by the text that names it. The first of the list is named when several do. */
const HOLDERS = [
  'app.app.theImportScreen',
  'app.app.exportDesignScreen',
  'app.app.exportAsSetScreen',
  'app.app.designInfoPDFScreen',
  'app.app.rebuildDesignSCheck',
  'app.app.embroideryFileSQuestion',
  'app.app.theUngroupQuestion',
  'app.app.multiHoopScreen',
  'app.app.theMonogramScreen',
  'app.app.photoStitchScreen',
] as const

export type DesignsHolder = (typeof HOLDERS)[number]

const held = createStore<readonly DesignsHolder[]>(() => [])

/** Answers the function that frees the designs again. */
function holdDesigns(holder: DesignsHolder): () => void {
  held.setState([...held.getState(), holder], true)
  return () => {
    const rest = [...held.getState()]
    rest.splice(rest.indexOf(holder), 1)
    held.setState(rest, true)
  }
}

/** Holds the designs while the calling screen is open. */
export const useDesignsHold = (holder: DesignsHolder): void => useEffect(() => holdDesigns(holder), [holder])

/** Tells the main process, while the editor is mounted. */
export function followDesignsHold(): () => void {
  const tell = () => {
    const holder = HOLDERS.find((one) => held.getState().includes(one))
    appBridge.setTabsHold(holder ? t(holder) : null)
  }
  tell()
  const stop = held.subscribe(tell)
  return () => {
    stop()
    appBridge.setTabsHold(null)
  }
}
