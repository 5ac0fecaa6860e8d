// The lines that words are set along. They don't sew; while the word is selected, their nodes can be dragged.
import type { TextObject } from '../../../shared/document/text-object'
import { smoothCurvedOutline } from '../../../shared/geometry/curved-outline'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { getDesign } from '../../document/open-designs'
import { getSelection } from '../../document/selection'
import { isPlayerArmed } from '../../player/shown-sequence'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { getViewMode } from '../../view/view-mode'

export interface BaseLine {
  readonly word: TextObject
  /** In document units. */
  readonly nodes: readonly Point[]
}

const REACH_PX = 8

export const baseLines = (words: readonly TextObject[]): readonly BaseLine[] =>
  words.flatMap((word) => {
    const { path, direction } = word
    if (!path || direction === 'vertical') return []
    return [{ word, nodes: path.points.map(({ x, y }) => ({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM })) }]
  })

/** As it runs between its nodes. */
export function lineThrough({ path }: TextObject, nodes: readonly Point[]): readonly Point[] {
  const { curved, cornerNodes, cornersExplicit } = path!
  return curved && nodes.length > 2 ? smoothCurvedOutline(nodes, false, cornerNodes, cornersExplicit) : nodes
}

/** None where the canvas doesn't show the lines: there the press is meant for the word. */
export function baseNodeUnder({ point, aim }: CanvasPointer): { line: BaseLine; node: number } | null {
  if (getViewMode() === 'realistic' || isPlayerArmed()) return null
  const { textObjects, shapes } = getDesign()
  const lines = baseLines(textObjects)
  if (!lines.length) return null
  const selection = new Set(getSelection())
  const selected = new Set(shapes.flatMap(({ id, textGroupId }) => (selection.has(id) ? textGroupId : [])))
  for (const line of lines) {
    if (!selected.has(line.word.id)) continue
    const node = line.nodes.findIndex(({ x, y }) => Math.hypot(x - point.x, y - point.y) <= REACH_PX * aim)
    if (node >= 0) return { line, node }
  }
  return null
}
