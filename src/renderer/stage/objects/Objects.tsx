import { useRef } from 'react'
import type { Shape } from '../../../shared/document/shape'
import { transformIsMove } from '../../../shared/geometry/transform'
import { LONGEST_POINT } from '../../../shared/outlines/corners/longest-point'
import { rimColour } from '../../../shared/thread-look/rim'
import { isFlat, type ViewMode } from '../looks'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/pen'
import { useCanvasTheme } from '../theme'
import { bodyLook } from './body-look'
import { areaPath, bodyPath, ribbonPaths } from './body-paths'
import { type KeptPicture, withPictureOf } from './kept-picture'
import { paintLineMarks } from './line-marks'
import { type LiveEdit, pathTransformed } from './live-path'
import { drawnOutline } from './outline'
import type { StitchesOf } from './sewn-objects'

/** Document units: in a small picture of a design, its outlines are thin. */
const LINE_WIDTH = 1.5
const THINNEST_PX = 1
const THICKEST_PX = 2.5
/** By how much the rim of what vanishes on the canvas is wider than its line. */
const RIM_PX = 2
const FEED_DASH = [8, 5]
const LINE_MARK_OPACITY = 0.85
const UNFINISHED_DASH = [7, 5]
/** From so many objects on, it pays to keep their picture. */
const MANY = 200

interface BodyProps {
  mode: ViewMode
  /** Where an object has stitches, they stand for it in the looks that show them. */
  stitchesOf?: StitchesOf
  edit?: LiveEdit | null
  /** Whoever draws them has laid something under those that would vanish on the canvas. */
  areSetOff?: boolean
}

interface ObjectsProps extends BodyProps {
  name?: string
  shapes: readonly Shape[]
  /** Which of the open designs they are from. */
  design?: string
  /** Pictures that are taken of the stage go without them. */
  areOnScreenOnly?: boolean
  /** Once this is another one, nothing is kept of other designs. */
  keptWhile?: unknown
}

/** Objects as geometry, wherever their stitches don't stand for them. */
export function Objects({
  name = 'objects',
  shapes,
  design,
  areOnScreenOnly,
  keptWhile,
  ...props
}: ObjectsProps) {
  const { background } = useCanvasTheme()
  const pictures = useRef<readonly KeptPicture[]>([])
  const keptSo = useRef(keptWhile)
  const { mode, edit, stitchesOf } = props
  const paint = (pen: Pen, shape: Shape, edit = props.edit) =>
    paintBody(pen, shape, background, { ...props, edit })
  return (
    <Painted
      name={name}
      isOnScreenOnly={areOnScreenOnly}
      paint={(pen, paintOn) => {
        if (!isFlat(mode)) pictures.current = []
        if (keptSo.current !== keptWhile)
          pictures.current = pictures.current.filter((picture) => picture.design === design)
        keptSo.current = keptWhile
        // Other canvases are painted once: pictures for files, and for a view that moves.
        if (shapes.length < MANY || !isFlat(mode) || !pen.context.canvas.isConnected) {
          for (const shape of shapes) paint(pen, shape)
          return
        }
        // The stitches of machine files come later than their objects, and stand for them.
        const unsewn = shapes.filter((shape) => !shape.manualStitches || !hasStitch(stitchesOf?.(shape)))
        pictures.current = withPictureOf(design, pictures.current)
        const painting = { shapes: unsewn, edit, look: `${mode} ${background}`, paint }
        if (!pictures.current[0].paint(pen, painting)) paintOn()
      }}
    />
  )
}

/** Two needle points make one. */
const hasStitch = (sewn: ReturnType<StitchesOf>): boolean =>
  !!sewn && sewn.stitches.length + sewn.borderStitches.length >= 4

function lineWidth(pen: Pen, mode: ViewMode): number {
  if (mode === 'wireframe') return pen.length(LINE_WIDTH)
  return Math.min(pen.length(THICKEST_PX), Math.max(pen.length(THINNEST_PX), LINE_WIDTH))
}

function paintBody(
  pen: Pen,
  stored: Shape,
  ground: string,
  { mode, stitchesOf, edit, areSetOff }: BodyProps,
): void {
  const isDragged = edit?.shapes.has(stored)
  const transform = isDragged ? edit!.transform : undefined
  if (transform && transformIsMove(transform)) {
    pen.context.save()
    pen.context.translate(transform.e, transform.f)
    paintBody(pen, stored, ground, { mode, stitchesOf, areSetOff })
    pen.context.restore()
    return
  }
  const shape = isDragged && !transform ? edit!.change(stored) : stored
  const sewn = stitchesOf?.(shape)
  const look = bodyLook(shape, mode, hasStitch(sewn))
  if (!look || drawnOutline(shape).length < 2) return

  const placed = (path: Path2D) => (transform ? pathTransformed(path, transform) : path)
  const { context } = pen
  context.globalAlpha = look.opacity
  context.lineJoin = 'miter'
  context.miterLimit = LONGEST_POINT
  context.setLineDash(shape.type === 'feedPattern' ? FEED_DASH : shape.closed ? [] : UNFINISHED_DASH)
  const ribbon = look.ribbonWidth > 0 ? ribbonPaths(shape) : null
  // A band hides what was laid under its line.
  const rim = (!areSetOff || ribbon) && rimColour([look.fill ?? look.stroke, look.stroke], ground)
  if (rim) {
    context.strokeStyle = rim
    context.lineWidth = (ribbon ? look.ribbonWidth : lineWidth(pen, mode)) + pen.length(RIM_PX)
    context.stroke(placed(ribbon ? ribbon.line : bodyPath(shape)))
  }
  if (look.fill) {
    context.fillStyle = look.fill
    context.fill(placed(areaPath(shape)), 'evenodd')
  }
  context.strokeStyle = look.stroke
  if (!ribbon?.hidesOutline) {
    context.lineWidth = lineWidth(pen, mode)
    context.stroke(placed(bodyPath(shape)))
  }
  if (ribbon) {
    context.lineWidth = look.ribbonWidth
    context.stroke(placed(ribbon.line))
    context.fillStyle = look.stroke
    context.fill(placed(ribbon.points))
  }
  context.setLineDash([])
  context.globalAlpha = 1
  paintLineMarks(pen, transform ? edit!.change(stored) : shape, LINE_MARK_OPACITY * look.opacity)
}
