import { useStore } from 'zustand'
import { Painted } from '../../stage/pen/Painted'
import { measure } from './measuring'

const INK = '#06b6d4'

export function MeasureLine() {
  const { line } = useStore(measure)
  if (!line) return null
  const { from, to } = line
  return (
    <Painted
      name="measure"
      paint={(pen) => {
        pen.line([from, to], { stroke: INK, width: 1.5, dash: [8, 4] })
        for (const end of [from, to]) pen.dot(end, 3, { fill: INK })
      }}
    />
  )
}
