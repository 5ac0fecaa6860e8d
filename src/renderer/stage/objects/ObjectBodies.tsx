import type { Shape } from '../../../shared/document/shape'
import { getStitches, stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { entryDrawable, needlePointCount } from '../../stitches/stitch-entry'
import { useDraft } from '../../tools'
import { type LiveEdit, useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'
import type { ViewMode } from '../../view/view-mode'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/pen'
import { isCapturing } from '../view/pictures'
import { bodyLook, bordersHoles } from './body-look'
import { areaPath, bandsPath, bodyPath, pathTransformed, rimPath } from './body-paths'
import { paintLineMarks } from './line-marks'
import { drawnOutline } from './outline'

/** Document units: in a small picture of a design, its outlines are thin. */
const LINE_WIDTH = 1.5
const THINNEST_PX = 1
const THICKEST_PX = 2.5
const MITER_LIMIT = 3
const FEED_DASH = [8, 5]
const LINE_MARK_OPACITY = 0.85
const UNFINISHED_DASH = [7, 5]

interface ObjectBodiesProps {
  mode: ViewMode
  /** Objects that are still being drawn, or were left so, lie over all others. */
  areFinished: boolean
  /** Pictures that are taken of the canvas wait for the stitches. */
  areStandIns?: boolean
}

/** The objects as geometry, wherever their stitches don't stand for them. */
export function ObjectBodies({ mode, areFinished, areStandIns }: ObjectBodiesProps) {
  const shapes = useShownObjects()
  const edit = useLiveEdit()
  const draft = useDraft()
  useStitches(stitchVersion)
  // The one that is being drawn is drawn up to the pointer, by its tool.
  const isDrafted = ({ id }: Shape) => draft?.kind === 'outline' && draft.shapeId === id
  return (
    <Painted
      name={areStandIns ? 'stand-ins' : areFinished ? 'finished-objects' : 'unfinished-objects'}
      paint={(pen) => {
        if (areStandIns && isCapturing()) return
        for (const shape of shapes)
          if (shape.closed === areFinished && !isDrafted(shape)) paintBody(pen, shape, mode, edit)
      }}
    />
  )
}

function lineWidth(pen: Pen, mode: ViewMode): number {
  if (mode === 'wireframe') return pen.length(LINE_WIDTH)
  return Math.min(pen.length(THICKEST_PX), Math.max(pen.length(THINNEST_PX), LINE_WIDTH))
}

function paintBody(pen: Pen, stored: Shape, mode: ViewMode, edit: LiveEdit | null): void {
  const isDragged = edit?.shapes.has(stored)
  const transform = isDragged ? edit!.transform : undefined
  const shape = isDragged && !transform ? edit!.change(stored) : stored
  const entry = getStitches(shape.id)
  const sewn = entryDrawable(entry, shape) ? entry : null
  const bands = sewn?.cornerBorder
  const look = bodyLook(shape, mode, !!sewn && needlePointCount(sewn) >= 2, !!bands?.length)
  if (!look || drawnOutline(shape).length < 2) return

  const placed = (path: Path2D) => (transform ? pathTransformed(path, transform) : path)
  const { context } = pen
  context.globalAlpha = look.opacity
  context.lineJoin = look.isRound ? 'round' : 'miter'
  context.miterLimit = MITER_LIMIT
  context.setLineDash(shape.type === 'feedPattern' ? FEED_DASH : shape.closed ? [] : UNFINISHED_DASH)
  if (look.fill) {
    context.fillStyle = look.fill
    context.fill(placed(areaPath(shape)), 'evenodd')
  }
  context.strokeStyle = look.stroke
  const isRimmed = look.ribbonWidth > 0 && !bordersHoles(shape)
  if (isRimmed) {
    context.lineWidth = look.ribbonWidth
    context.stroke(placed(rimPath(shape)))
  }
  context.lineWidth = (!isRimmed && look.ribbonWidth) || lineWidth(pen, mode)
  context.stroke(placed(bodyPath(shape)))
  if (look.bandWidth && bands) {
    context.lineWidth = look.bandWidth
    context.stroke(placed(bandsPath(bands)))
  }
  context.setLineDash([])
  context.globalAlpha = 1
  paintLineMarks(pen, transform ? edit!.change(stored) : shape, LINE_MARK_OPACITY * look.opacity)
}
