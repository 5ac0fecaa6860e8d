import { useMemo } from 'react'
import type { SewEnds } from '../../../shared/connectors/sewn-block'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { angleVector, vectorAngle } from '../../../shared/geometry/angle'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { vectorBetween } from '../../../shared/geometry/vector'
import { useSelection } from '../../document/selection'
import { usePreferences } from '../../preferences/preferences'
import { shapeBoxes } from '../../stage/objects/boxes'
import { livePoint } from '../../stage/objects/live-path'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useCanvasTheme } from '../../stage/theme'
import { APPLIQUE, GUIDE } from '../../tool-kit/marks/inks'
import { useGuidedId } from '../../tools/angle-guide/laying-guide'
import { useLiveEdit } from '../../view/live-edit'
import { useDrawnObjects, useReshapedObjects, useSelectedObjects } from '../../view/shown-objects'
import { useSewnEnds } from './sewn-ends'

const ENTRY = 'rgba(34,197,94,0.95)'
const EXIT = 'rgba(239,68,68,0.95)'
const EDGE = '#ffffff'
/**
 * Marks must not hide what they belong to: only the few objects that are selected have large ones, unless they look small,
 * and a tiny object has none. In pixels.
 */
const LARGE_MARK = { from: 64, radius: 5 }
const SMALL_MARK = { from: 24, radius: 2.5 }
const FEW = 5

/** Where the needle comes to each object, a green dot, and where it leaves it, a red square. */
export function EntryExitMarks() {
  const { showEntryExit } = usePreferences()
  return showEntryExit && <SewnEndMarks />
}

function SewnEndMarks() {
  const shapes = useReshapedObjects()
  const edit = useLiveEdit()
  const selection = useSelection()
  const endsOf = useSewnEnds()
  // The canvas is drawn several times for each change of the design.
  const marksAt = useMemo(() => {
    let [last, marks] = [0, new Map<number, SewnEnds[]>()]
    return (scale: number) => {
      if (scale !== last) marks = marksOf(shapes, selection, endsOf, scale)
      last = scale
      return marks
    }
  }, [shapes, selection, endsOf])
  return (
    <Painted
      name="entry-exit"
      paint={(pen) => {
        for (const [radius, ends] of marksAt(pen.scale)) {
          const entries = ends.map(({ shape, entry }) => livePoint(entry, shape, edit))
          const exits = ends.map(({ shape, exit }) => livePoint(exit, shape, edit))
          pen.dots(entries, radius, { fill: ENTRY, stroke: EDGE })
          pen.squares(exits, 2 * radius, { fill: EXIT, stroke: EDGE })
        }
      }}
    />
  )
}

interface SewnEnds extends SewEnds {
  readonly shape: Shape
}

/** The ends that have marks of each radius. */
function marksOf(
  shapes: readonly Shape[],
  selection: readonly string[],
  endsOf: (shape: Shape) => SewEnds | undefined,
  scale: number,
): Map<number, SewnEnds[]> {
  const emphasised = new Set(selection.length <= FEW ? selection : [])
  const marked = new Map<number, SewnEnds[]>([SMALL_MARK, LARGE_MARK].map(({ radius }) => [radius, []]))
  const boxes = shapeBoxes(shapes)
  shapes.forEach((shape, place) => {
    const box = boxes[place]
    const side = box ? Math.max(boxWidth(box), boxHeight(box)) * scale : 0
    if (side < SMALL_MARK.from || shape.manualStitches) return
    const { radius } = emphasised.has(shape.id) && side >= LARGE_MARK.from ? LARGE_MARK : SMALL_MARK
    const ends = endsOf(shape)
    if (ends) marked.get(radius)!.push({ shape, ...ends })
  })
  return marked
}

const isCutOut = (shape: Shape): boolean =>
  isAppliqueShape(shape) && shape.appliqueAttributes!.fabricCutMarker && shape.points.length >= 3

/** Where the fabric of an appliqué is cut. */
export function CutMarkers() {
  const shapes = useDrawnObjects(isCutOut)
  if (!shapes.length) return null
  return (
    <Painted
      name="cut-markers"
      paint={(pen) => {
        for (const { points } of shapes) pen.rings([points], { stroke: APPLIQUE, width: 1.5, dash: [10, 5] })
      }}
    />
  )
}

const isGuided = ({ angleGuides }: Shape): boolean => !!angleGuides?.length

/** The lines that steer the rows of a fill, on the selected objects and on the one that gets another. */
export function AngleGuides() {
  const guided = useSelectedObjects(isGuided)
  const target = useGuidedId()
  const { halo } = useCanvasTheme()
  if (!guided.length) return null
  return (
    <Painted
      name="angle-guides"
      halo={halo}
      paint={(pen) => {
        for (const { id, angleGuides } of guided)
          for (const guide of angleGuides!) paintAngleGuide(pen, guide, id === target ? 1 : 0.55)
      }}
    />
  )
}

function paintAngleGuide(pen: Pen, guide: readonly Point[], opacity: number): void {
  const ink = { stroke: GUIDE, width: 2, opacity }
  pen.line(guide, ink)
  const [before, end] = guide.slice(-2)
  const angle = vectorAngle(vectorBetween(before, end))
  const barb = (turn: number) => {
    const { x, y } = angleVector(angle + turn, 12)
    return pen.beside(end, x, y)
  }
  pen.line([barb(180 - 27), end, barb(180 + 27)], ink)
  for (const point of guide) pen.dot(point, 3, { fill: GUIDE, opacity })
}
