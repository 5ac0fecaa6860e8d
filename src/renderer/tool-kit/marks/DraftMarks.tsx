import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useCanvasTheme } from '../../stage/theme'
import { useDrawnObjects } from '../../view/shown-objects'
import { useDraft } from '../current-state'
import { type Draft, draftOf } from '../draft'
import { useHover } from '../hover'
import type { CanvasPointer } from '../pointer'

/** What lies round a draft and decides how it is drawn. */
export interface DraftScene {
  /** Where the next click would be; null while the pointer is elsewhere, or drags something. */
  readonly cursor: Point | null
  readonly pointer: CanvasPointer | null
  readonly shapes: readonly Shape[]
  readonly accent: string
}

type PaintDraft<Kind> = (pen: Pen, draft: Kind, scene: DraftScene) => void

interface DraftMarksProps<Kind extends Draft> {
  kind: Kind['kind']
  paint: PaintDraft<Kind>
}

/** What a tool has gathered so far, up to where the pointer is. */
export function DraftMarks<Kind extends Draft>({ kind, paint }: DraftMarksProps<Kind>) {
  const draft = draftOf<Kind>(useDraft(), kind)
  return draft && <DraftPainting draft={draft} paint={paint} />
}

function DraftPainting<Kind>({ draft, paint }: { draft: Kind; paint: PaintDraft<Kind> }) {
  const pointer = useHover()
  const shapes = useDrawnObjects()
  const { accent, halo } = useCanvasTheme()
  const scene = { cursor: pointer?.point ?? null, pointer, shapes, accent }
  return <Painted name="draft" halo={halo} paint={(pen) => paint(pen, draft, scene)} />
}
