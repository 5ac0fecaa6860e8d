// The line of a cut, and the outlines that it would cut as it is now.
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { cutTakes, type SliceOutline, sliceOutline } from '../../../shared/outlines/slicing/cut'
import { remembered } from '../../../shared/remembered'
import { getSelection } from '../../document/selection'
import type { Pen } from '../../stage/pen/pen'
import { DraftMarks, type DraftScene } from '../../tool-kit/marks/DraftMarks'
import { SLICE } from '../../tool-kit/marks/inks'
import { shownObjects } from '../../view/shown-objects'
import { type CutDraft, nextOnCut } from './placing-cut'
import { sliceTargets } from './targets'

const outlineOf = remembered((shape: Shape): SliceOutline | null => sliceOutline(shape))

function outlinesCut(cut: readonly Point[]): SliceOutline[] {
  // A single point is no line yet, so nothing lights up.
  if (cut.length < 2) return []
  const shapes = shownObjects()
  // Shapes without an outline are kept as null, so sliceTargets finds their id here and does not
  // work the outline out again.
  const outlines = new Map(shapes.map((shape) => [shape.id, outlineOf(shape)]))
  const { ids } = sliceTargets(shapes, cut, getSelection(), outlines)
  // With a selection, sliceTargets names its objects even where the line misses them, so each
  // outline is tested against the cut here.
  return ids.flatMap((id) => {
    const outline = outlines.get(id)
    return outline && cutTakes(outline, cut) ? [outline] : []
  })
}

function paintCut(pen: Pen, { cut }: CutDraft, { pointer }: DraftScene): void {
  // Shows the line as a click would leave it now, angle steps included. Before the first click
  // there is nothing to extend.
  const line = cut.length && pointer ? [...cut, nextOnCut(cut, pointer)] : cut
  const lit = { stroke: SLICE, width: 2.5 }
  // Painted first, so that the dashed line and its dots lie on top.
  for (const outline of outlinesCut(line)) {
    if (outline.kind === 'region') pen.rings([outline.ring], lit)
    else
      for (const path of outline.kind === 'line' ? [outline.path] : [outline.a, outline.b])
        pen.line(path, lit)
  }
  pen.line(line, { stroke: SLICE, width: 2, dash: [8, 5] })
  // Only points already placed get a dot, not the one under the pointer.
  for (const point of cut) pen.dot(point, 3.5, { fill: SLICE })
}

export const CutMarks = () => <DraftMarks<CutDraft> kind="slice" paint={paintCut} />
