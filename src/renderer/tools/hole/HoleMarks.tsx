import { DraftMarks } from '../../tool-kit/marks/DraftMarks'
import { HOLE } from '../../tool-kit/marks/inks'
import { paintRing } from '../../tool-kit/marks/paint-points'
import { GhostOutlines } from '../drag-out/GhostOutlines'
import type { HoleDraft } from './drawing-hole'

const paint = paintRing(HOLE, [6, 4])
const DrawnHole = () => <DraftMarks<HoleDraft> kind="hole" paint={paint} />

export const HoleMarks = () => (
  <>
    <DrawnHole />
    <GhostOutlines />
  </>
)
