import { useMemo } from 'react'
import { useStore } from 'zustand'
import { boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { pointTransformed, transformRotation } from '../../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { percentText } from '../../../shared/localisation'
import { useSelection } from '../../document/selection'
import { liveBox } from '../../stage/objects/boxes'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useGrip } from '../../tool-kit/hover'
import { formatSize } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { useLiveEdit } from '../../view/live-edit'
import { useReshapedObjects, withIds } from '../../view/shown-objects'
import { ALL_HANDLES, RESIZE_HANDLE_SIZE_PX, resizeHandlePoint, rotateHandlePoint } from './handles'
import { resize } from './resizing'
import { rotation } from './rotating'
import { turnText } from './turns'

const HANDLE = 'rgba(96,165,250,0.95)'
const HANDLE_EDGE = 'rgba(20,20,36,0.85)'
const HELD = '#ffffff'
/** Of the rotate handle, while the pointer is on it. */
const HOVERED = { handle: 'rgb(147,197,253)', halo: 'rgba(96,165,250,0.35)' }

/** The handles round the selection, and what a drag at them makes of it. */
export function SelectionBox() {
  const shapes = useReshapedObjects()
  const selection = useSelection()
  const edit = useLiveEdit()
  const { now: resized } = useStore(resize)
  const { now: turned } = useStore(rotation)
  const unit = useUnitSystem()
  const isHovered = useGrip() === 'grab'
  const selected = useMemo(() => withIds(shapes, selection), [shapes, selection])
  const box = turned?.box ?? resized?.box ?? liveBox(selected, edit)
  if (!selected.length || !box) return null

  return (
    <Painted
      name="selection-box"
      paint={(pen) => {
        // The handles turn with the objects.
        const turn = transformRotation(turned?.degrees ?? 0, boxCentre(box))
        const place = (point: Point) => pointTransformed(point, turn)
        const rotateAt = turned?.at ?? rotateHandlePoint(box, pen.scale)
        const handles = ALL_HANDLES.map((handle) => place(resizeHandlePoint(box, handle, pen.scale)))
        pen.rings([handles], { stroke: HANDLE, opacity: 0.55 })
        pen.line([handles[ALL_HANDLES.indexOf('n')], rotateAt], { stroke: HANDLE })
        handles.forEach((at, i) => {
          const fill = resized?.handle === ALL_HANDLES[i] ? HELD : HANDLE
          pen.square(at, RESIZE_HANDLE_SIZE_PX, { fill, stroke: HANDLE_EDGE })
        })
        paintRotateHandle(pen, rotateAt, !!turned, isHovered)
        if (turned) pen.badge(turnText(turned), pen.beside(rotateAt, 12, 0), 'right')
        if (resized) {
          const size = formatSize(boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM, unit)
          const below = pen.beside({ x: boxCentre(box).x, y: box.maxY }, 0, 14)
          pen.badge(`${size} · ${stretchText(resized)}`, below, 'under')
        }
      }}
    />
  )
}

/** "120%", or "150% × 80%" */
function stretchText({ scaleX, scaleY }: { scaleX: number; scaleY: number }): string {
  const [x, y] = [scaleX, scaleY].map((scale) => percentText(scale))
  return x === y ? x : `${x} × ${y}`
}

/** A disc with an arrow that runs three quarters round it. */
function paintRotateHandle(pen: Pen, at: Point, isHeld: boolean, isHovered: boolean): void {
  const { context } = pen
  if (isHovered && !isHeld) pen.dot(at, 9.5, { fill: HOVERED.halo })
  pen.dot(at, 6.5, { fill: isHeld ? HELD : isHovered ? HOVERED.handle : HANDLE, stroke: HANDLE_EDGE })
  context.save()
  context.translate(at.x, at.y)
  context.scale(1 / pen.scale, 1 / pen.scale)
  context.strokeStyle = context.fillStyle = isHeld ? '#2563eb' : HANDLE_EDGE
  context.lineWidth = 1.4
  context.beginPath()
  context.arc(0, 0, 3.2, 0, 1.5 * Math.PI)
  context.stroke()
  context.beginPath()
  context.moveTo(0, -5.3)
  context.lineTo(0, -1.1)
  context.lineTo(2.6, -3.2)
  context.fill()
  context.restore()
}
