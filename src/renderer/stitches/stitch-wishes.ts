// Tells the main process whose stitches the user waits for: those of the selected objects, or all.
import { appBridge } from '../bridge'
import { onTabSwitch } from '../document/open-designs'
import { getSelection, onSelectionChanged } from '../document/selection'
import { getViewMode, onViewModeChanged } from '../view/view-mode'
import { takeStitches } from './stitch-cache'

/** How many screens need every object's stitches whatever the canvas shows. */
let needs = 0

const showsStitches = () => ['stitch', 'realistic'].includes(getViewMode())
const wish = () => appBridge.wishForStitches({ selected: getSelection(), all: needs > 0 || showsStitches() })

/** For a screen that needs the stitches of every object; answers the function that ends the need. */
export function needStitches(): () => void {
  needs++
  wish()
  let ended = false
  return () => {
    if (ended) return
    ended = true
    needs--
    wish()
  }
}

/** Keeps the stitches up to date while the editor is mounted. */
export function followStitches(): () => void {
  const stops = [
    appBridge.onStitches(takeStitches),
    onSelectionChanged(wish),
    onViewModeChanged(wish),
    onTabSwitch(wish),
  ]
  wish()
  appBridge.readStitches()
  return () => {
    for (const stop of stops) stop()
  }
}
