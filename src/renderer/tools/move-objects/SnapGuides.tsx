import { useStore } from 'zustand'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { snapGuides } from './moving'
import type { SnapGuide } from './snap-drag'

/** The lines that pull the objects that are being moved. */
export function SnapGuides() {
  const { guides } = useStore(snapGuides)
  if (!guides.length) return null
  return (
    <Painted
      name="snap-guides"
      paint={(pen) => {
        for (const guide of guides) paintGuide(pen, guide)
      }}
    />
  )
}

const GUIDE_INK = {
  object: { stroke: '#e94560', width: 1.5 },
  grid: { stroke: 'rgba(96,165,250,0.9)', dash: [4, 4] },
}

function paintGuide(pen: Pen, { axis, pos, kind, from, to }: SnapGuide): void {
  const beyond = kind === 'object' ? (to - from) * 0.06 + 8 : 0
  const line = [from - beyond, to + beyond].map((end) =>
    axis === 'x' ? { x: pos, y: end } : { x: end, y: pos },
  )
  const ink = GUIDE_INK[kind]
  pen.line(line, { ...ink, stroke: 'rgba(0,0,0,0.25)', width: 3 })
  pen.line(line, ink)
}
