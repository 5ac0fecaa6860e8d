import { useStore } from 'zustand'
import { useSelection } from '../../document/selection'
import { areMarksMade, livePaths, sharedMove } from '../../stage/objects/live-path'
import { LONGEST_PAINTING_MS } from '../../stage/pen/longest-painting'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects, withIds } from '../../view/shown-objects'
import { useViewMode } from '../../view/view-mode'
import { highlighted } from './highlight'

const HIGHLIGHT = 'rgba(255,220,50,0.9)'
const HALO_ON_FABRIC = 'rgba(255,255,255,0.85)'

/** Where so many are selected, thin lines tell them apart well enough. */
const FEW = 20

/** A line round what is selected. */
export function SelectedOutlines() {
  const shapes = useShownObjects()
  const selection = useSelection()
  const edit = useLiveEdit()
  const { accent, ...theme } = useCanvasTheme()
  const isOnFabric = useViewMode() === 'realistic'
  if (!selection.length) return null
  const halo = isOnFabric ? HALO_ON_FABRIC : theme.halo
  return (
    <Painted
      name="selection"
      paint={(pen, paintOn) => {
        const selected = withIds(shapes, selection)
        if (!edit && !areMarksMade(selected, performance.now() + LONGEST_PAINTING_MS)) return paintOn()
        const move = sharedMove(selected, edit)
        const paths = livePaths(selected, move ? null : edit)
        const isFew = paths.length <= FEW
        pen.context.translate(move?.x ?? 0, move?.y ?? 0)
        if (isFew) for (const path of paths) pen.path(path, { stroke: halo, width: 3.5 })
        for (const path of paths) pen.path(path, { stroke: accent, width: isFew ? 1.5 : 1 })
      }}
    />
  )
}

/** Objects that something has just changed. */
export function HighlightedOutlines() {
  const { ids } = useStore(highlighted)
  const shapes = useShownObjects()
  const edit = useLiveEdit()
  if (!ids.length) return null
  return (
    <Painted
      name="highlight"
      paint={(pen) => {
        for (const path of livePaths(withIds(shapes, ids), edit)) {
          pen.path(path, { stroke: HIGHLIGHT, width: 6 })
        }
      }}
    />
  )
}
