import { useStore } from 'zustand'
import { boxRing } from '../../../shared/geometry/box'
import { useViewMode } from '../../view/view-mode'
import { isClosedRegion, markedOutline } from '../objects/outline'
import { useDrawnObjects, useSelectedObjects } from '../objects/shown-objects'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/Pen'
import { useCanvasTheme } from '../theme'
import { highlighted } from './highlight'
import { marquee } from './marquee'

const HIGHLIGHT = 'rgba(255,220,50,0.9)'
/** Sets the line off from whatever lies under it. */
const HALO_ON_DARK = 'rgba(0,0,0,0.45)'
const HALO_ON_LIGHT = 'rgba(255,255,255,0.85)'

type Outlined = Parameters<typeof markedOutline>[0]

function paintAround(pen: Pen, shape: Outlined, stroke: string, width: number): void {
  const outline = markedOutline(shape)
  if (isClosedRegion(shape)) pen.rings([outline], { stroke, width })
  else pen.line(outline, { stroke, width })
}

/** A line round every selected object. */
export function SelectedOutlines() {
  const selected = useSelectedObjects()
  const { accent, isDark } = useCanvasTheme()
  const isOnFabric = useViewMode() === 'realistic'
  if (!selected.length) return null
  const halo = isDark && !isOnFabric ? HALO_ON_DARK : HALO_ON_LIGHT
  return (
    <Painted
      name="selection"
      paint={(pen) => {
        for (const shape of selected) paintAround(pen, shape, halo, 3.5)
        for (const shape of selected) paintAround(pen, shape, accent, 1.5)
      }}
    />
  )
}

/** Objects that something has just changed. */
export function HighlightedOutlines() {
  const { ids } = useStore(highlighted)
  const shapes = useDrawnObjects()
  if (!ids.length) return null
  return (
    <Painted
      name="highlight"
      paint={(pen) => {
        for (const shape of shapes) if (ids.includes(shape.id)) paintAround(pen, shape, HIGHLIGHT, 6)
      }}
    />
  )
}

export function Marquee() {
  const { frame } = useStore(marquee)
  const { accent } = useCanvasTheme()
  if (!frame) return null
  const ring = [boxRing(frame)]
  return (
    <Painted
      name="marquee"
      paint={(pen) => {
        pen.rings(ring, { fill: accent, opacity: 0.12 })
        pen.rings(ring, { stroke: accent, opacity: 0.9, dash: [6, 4] })
      }}
    />
  )
}
