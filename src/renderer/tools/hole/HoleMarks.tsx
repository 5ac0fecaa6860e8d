import { GhostOutlines } from '../frame/GhostOutlines'
import { DraftMarks } from '../marks/DraftMarks'
import { HOLE } from '../marks/inks'
import { paintRing } from '../marks/paint-points'
import type { HoleDraft } from './drawing-hole'

const paint = paintRing(HOLE, [6, 4])
const DrawnHole = () => <DraftMarks<HoleDraft> kind="hole" paint={paint} />

export const HoleMarks = () => (
  <>
    <DrawnHole />
    <GhostOutlines />
  </>
)
