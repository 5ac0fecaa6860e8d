import { useStore } from 'zustand'
import { type Draft, useDraft } from '../../tools'
import { useHover } from '../gestures/hover'
import { useDrawnObjects, useSelectedObjects } from '../objects/shown-objects'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/pen'
import { useCanvasTheme } from '../theme'
import type { DraftOf, DraftScene } from './draft-scene'
import { cornerDrag } from './dragging-corner'
import { paintCorners } from './paint-corners'
import { paintDirectionLines } from './paint-direction'
import { paintOutline } from './paint-outline'
import { paintBoundary, paintGuide, paintHole } from './paint-points'
import { paintBlockSides, paintColumn } from './paint-rails'
import { paintCut } from './paint-slice'

const PAINTERS: {
  readonly [Kind in Draft['kind']]?: (pen: Pen, draft: DraftOf<Kind>, scene: DraftScene) => void
} = {
  outline: paintOutline,
  satinColumn: paintColumn,
  punch: paintBlockSides,
  slice: paintCut,
  stitchDirection: paintDirectionLines,
  corners: paintCorners,
  angleGuide: paintGuide,
  hole: paintHole,
  applique: paintBoundary,
}

/** What the tool in hand has gathered so far, up to where the pointer is. */
export function DraftMarks() {
  const draft = useDraft()
  return draft && <DraftPainting draft={draft} />
}

function DraftPainting({ draft }: { draft: Draft }) {
  const pointer = useHover()
  const shapes = useDrawnObjects()
  const selected = useSelectedObjects()
  const { drag: corner } = useStore(cornerDrag)
  const { accent, halo } = useCanvasTheme()
  const scene = { cursor: pointer?.point ?? null, pointer, shapes, selected, corner, accent }
  const paint = PAINTERS[draft.kind] as ((pen: Pen, draft: Draft, scene: DraftScene) => void) | undefined
  return paint && <Painted name="draft" halo={halo} paint={(pen) => paint(pen, draft, scene)} />
}
