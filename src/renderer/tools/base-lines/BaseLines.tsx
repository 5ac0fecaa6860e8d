/*
 * Draws a dashed line for each word that is set along a path, leaving out vertical words. The
 * design gives the words, the selection decides which lines turn blue and get handles, and
 * draggedLine puts its own nodes in place of the stored ones for the word it names.
 */
import { useMemo } from 'react'
import { useStore } from 'zustand'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { Painted } from '../../stage/pen/Painted'
import { baseLines, lineThrough } from './base-lines'
import { draggedLine } from './dragging-base-node'

const DASH = [6, 4]
const QUIET = { stroke: '#94a3b8', width: 1, dash: DASH }
const SELECTED = { stroke: '#3b82f6', width: 1.5, dash: DASH }
const NODE = { fill: '#ffffff', stroke: '#3b82f6', width: 1.5 }
const NODE_PX = 5

/** The lines that words are set along, with handles where the word is selected. */
export function BaseLines() {
  const words = useDesign((design) => design.textObjects)
  const lines = useMemo(() => baseLines(words), [words])
  return lines.length > 0 && <Lines lines={lines} />
}

function Lines({ lines }: { lines: ReturnType<typeof baseLines> }) {
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  const dragged = useStore(draggedLine)
  const selected = useMemo(() => {
    const ids = new Set(selection)
    // Selected ids are those of shapes, but a line knows only its word: one selected letter is
    // enough to mark the whole line.
    return new Set(shapes.flatMap(({ id, textGroupId }) => (ids.has(id) ? textGroupId : [])))
  }, [shapes, selection])
  return (
    <Painted
      name="text-paths"
      paint={(pen) => {
        for (const { word, nodes: stored } of lines) {
          const isSelected = selected.has(word.id)
          // Also holds while the word is rebuilt after a drag, so the line doesn't jump back
          // meanwhile.
          const nodes = dragged.textId === word.id ? dragged.nodes : stored
          pen.line(lineThrough(word, nodes), isSelected ? SELECTED : QUIET)
          if (isSelected) pen.dots(nodes, NODE_PX, NODE)
        }
      }}
    />
  )
}
