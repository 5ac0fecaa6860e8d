import { useStore } from 'zustand'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useDraft } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import { sketch } from './drawing-stroke'
import type { SketchDraft } from './sketching'

export function SketchStroke() {
  const { stroke } = useStore(sketch)
  const { accent, halo } = useCanvasTheme()
  const isRegion = draftOf<SketchDraft>(useDraft(), 'sketch')?.isRegion
  if (stroke.length < 2) return null
  return (
    <Painted
      name="sketch"
      halo={halo}
      paint={(pen) => {
        const ink = { stroke: accent, width: 1.5, dash: [6, 4] }
        if (isRegion) pen.rings([stroke], ink)
        else pen.line(stroke, ink)
      }}
    />
  )
}
