import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { type HoopingNumbering, hoopingColour, hoopingInk } from '../../../shared/multi-hoop/colours'
import { hoopingText } from '../../../shared/multi-hoop/hooping-texts'
import { joinBands, territoryCentre } from '../../../shared/multi-hoop/joins'
import { hoopingRect, layoutArea, type Rect, usableRect } from '../../../shared/multi-hoop/layout'
import { Painted } from '../pen/Painted'
import type { Pen } from '../pen/pen'
import { isSameJoin, type JoinPlace, joinLines, type LaidSplit, straightJoin } from './join-lines'

interface HoopingsProps {
  layout: MultiHoopLayout
  /** Null until the layout's split is known. */
  split: LaidSplit | null
  numberOf: HoopingNumbering
  /** Those that sew nothing stand back: the design matters more than its layout. */
  fadesUnsewn?: boolean
  /** The place in the layout of the one that is looked at alone. */
  focus?: number | null
  /** The join under the pointer. */
  hovered?: JoinPlace | null
  /** The join that is moved, and where it is. */
  dragged?: (JoinPlace & { readonly value: number }) | null
}

const NOT_SEWN = '#8a8f98'
const HALO = 'rgba(255,255,255,0.85)'
const JOIN = { stroke: '#1f2328', width: 1.8, dash: [9, 6] }
const JOIN_HELD = { stroke: '#e8590c', width: 2.5, dash: [9, 6] }
/** Room for a join: seen on light cloth and on dark. */
const BAND = { fill: 'rgba(232,89,12,0.16)' }
const FAINT = 0.35
const HALF = 0.5
const BADGE_RADIUS = 15
const LEAST_MARK = 6

/**
 * How a design is divided over several hoopings: the field of each with the margin in it, the joins, the crosses by which
 * the fabric is lined up, and the numbers in sewing order.
 */
export function Hoopings(props: HoopingsProps) {
  return (
    <Painted
      name="hoopings"
      isOnScreenOnly
      paint={(pen) => {
        paintFields(pen, props)
        paintJoins(pen, props)
        paintMarks(pen, props)
        // The number of an only one would lie on the middle of the design.
        if (props.layout.hoopings.length > 1) paintNumbers(pen, props)
      }}
    />
  )
}

function colourOf({ numberOf }: HoopingsProps, index: number): string {
  const number = numberOf(index)
  return number ? hoopingColour(number - 1) : NOT_SEWN
}

const ring = ({ x, y, w, h }: Rect) => [
  { x, y },
  { x: x + w, y },
  { x: x + w, y: y + h },
  { x, y: y + h },
]

function paintFields(pen: Pen, props: HoopingsProps): void {
  const { layout, numberOf, focus = null, fadesUnsewn } = props
  layout.hoopings.forEach((hooping, index) => {
    const stroke = colourOf(props, index)
    const isFocused = index === focus
    const isSeen = focus === null || isFocused
    const opacity = !isSeen ? FAINT : fadesUnsewn && !numberOf(index) ? HALF : 1
    const field = ring(hoopingRect(layout, hooping))
    if (isFocused) pen.rings([field], { fill: stroke, opacity: 0.07 })
    const dash = numberOf(index) ? undefined : [6, 5]
    pen.rings([field], { stroke, width: isFocused ? 3 : 2, dash, opacity })
    pen.rings([ring(usableRect(layout, hooping))], { stroke, dash: [4, 4], opacity: 0.6 * opacity })
  })
}

function paintJoins(pen: Pen, { layout, split, hovered = null, dragged }: HoopingsProps): void {
  const area = layoutArea(layout)
  const { context } = pen
  context.save()
  context.beginPath()
  context.rect(area.x, area.y, area.w, area.h)
  context.clip()
  const band = dragged && joinBands(layout)[dragged.axis][dragged.index]
  if (band) {
    const [from, to] = band
    const room =
      dragged.axis === 'x' ? { ...area, x: from, w: to - from } : { ...area, y: from, h: to - from }
    pen.rings([ring(room)], BAND)
  }
  const paint = (path: Parameters<Pen['line']>[0], ink: typeof JOIN) => {
    pen.line(path, { stroke: HALO, width: ink.width + 3 })
    pen.line(path, ink)
  }
  for (const line of joinLines(layout, split)) {
    if (!dragged || !isSameJoin(line, dragged)) paint(line.path, isSameJoin(line, hovered) ? JOIN_HELD : JOIN)
  }
  if (dragged) paint(straightJoin(area, dragged.axis, dragged.value), JOIN_HELD)
  context.restore()
}

function paintMarks(pen: Pen, props: HoopingsProps): void {
  const { layout, split, focus = null } = props
  const half = Math.max(pen.length(LEAST_MARK), (layout.markSizeMm * UNITS_PER_MM) / 2)
  for (const { x, y, aligns, sewnBy } of split?.marks ?? []) {
    if (focus !== null && focus !== aligns && focus !== sewnBy) continue
    const arms = [
      [
        { x: x - half, y },
        { x: x + half, y },
      ],
      [
        { x, y: y - half },
        { x, y: y + half },
      ],
    ]
    const stroke = colourOf(props, aligns)
    for (const arm of arms) pen.line(arm, { stroke: HALO, width: 4 })
    for (const arm of arms) pen.line(arm, { stroke, width: 2 })
    pen.dot({ x, y }, 0.45 * half * pen.scale, { stroke, width: 2 })
  }
}

function paintNumbers(pen: Pen, props: HoopingsProps): void {
  const { layout, numberOf, focus = null } = props
  layout.hoopings.forEach((hooping, index) => {
    if (focus !== null && focus !== index) return
    const at = territoryCentre(layout, hooping)
    const number = numberOf(index)
    pen.dot(at, BADGE_RADIUS, { fill: colourOf(props, index), opacity: number ? 0.92 : 0.7 })
    pen.dot(at, BADGE_RADIUS, { stroke: HALO, width: 2 })
    if (number) pen.text(String(number), at, { fill: hoopingInk(number - 1), size: 15, bold: true })
    else pen.text(hoopingText('none'), at, { fill: '#ffffff', size: 10, bold: true })
  })
}
