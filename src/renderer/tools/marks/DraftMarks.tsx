import { useStore } from 'zustand'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useCanvasTheme } from '../../stage/theme'
import { useDrawnObjects, useSelectedObjects } from '../../view/shown-objects'
import { type Draft, useDraft } from '..'
import { cornerDrag } from '../corners/dragging-corner'
import { paintCorners } from '../corners/paint-corners'
import { useHover } from '../hover'
import { paintOutline } from '../outline/paint-outline'
import { paintBlockSides, paintColumn } from '../satin-column/paint-rails'
import { paintCut } from '../slice/paint-slice'
import { paintDirectionLines } from '../stitch-direction/paint-direction'
import type { DraftOf, DraftScene } from './draft-scene'
import { paintBoundary, paintGuide, paintHole } from './paint-points'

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
