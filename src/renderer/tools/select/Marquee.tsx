import { useStore } from 'zustand'
import { boxRing } from '../../../shared/geometry/box'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { marquee } from './drawing-marquee'

export function Marquee() {
  const { box } = useStore(marquee)
  const { accent } = useCanvasTheme()
  if (!box) return null
  const ring = [boxRing(box)]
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
