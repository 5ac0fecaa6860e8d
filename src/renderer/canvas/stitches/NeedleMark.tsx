import { usePlaybackState } from '../../player/player-store'
import { usePlaybackSequence } from '../../player/shown-sequence'
import { Painted } from '../../stage/pen/Painted'

const NEEDLE = '#06b6d4'
const RADIUS = 5

/** Where the stitch player is. */
export function NeedleMark() {
  const sequence = usePlaybackSequence()
  const { progress } = usePlaybackState()
  if (!sequence) return null
  const sewn = Math.min(sequence.total, Math.floor(progress))
  if (sewn < 1) return null
  const at = { x: sequence.points[sewn * 2 - 2], y: sequence.points[sewn * 2 - 1] }
  return (
    <Painted
      name="needle"
      paint={(pen) => {
        const arm = RADIUS * 1.8
        pen.dot(at, RADIUS, { stroke: NEEDLE, width: 1.6 })
        pen.line([pen.beside(at, -arm, 0), pen.beside(at, arm, 0)], { stroke: NEEDLE })
        pen.line([pen.beside(at, 0, -arm), pen.beside(at, 0, arm)], { stroke: NEEDLE })
      }}
    />
  )
}
