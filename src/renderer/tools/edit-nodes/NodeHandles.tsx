import type { Shape } from '../../../shared/document/shape'
import { representativeNode } from '../../../shared/geometry/curve-corners'
import { outlineCornerSet } from '../../../shared/outlines/corners/node-kind'
import { remembered } from '../../../shared/remembered'
import { useSelection } from '../../document/selection'
import { Painted } from '../../stage/pen/Painted'
import type { Pen } from '../../stage/pen/pen'
import { useSelectedObjects, useShownObjects, withIds } from '../../view/shown-objects'
import { hasNodes, nodeRadius } from './reach'
import { useSelectedNode } from './selected-node'

/** Document units: of a machine file's needle points, one in each such square is shown. */
const CELL = 20

/** The nodes that are drawn: of raw stitches far fewer than there are, but always the selected one. */
function nodesDrawn({ points, manualStitches }: Shape, selected: number | null): Iterable<number> {
  if (!manualStitches) return points.keys()
  const first = new Map<string, number>()
  points.forEach(({ x, y }, node) => {
    const cell = `${Math.floor(x / CELL)} ${Math.floor(y / CELL)}`
    if (!first.has(cell)) first.set(cell, node)
  })
  return new Set([...first.values(), ...(selected !== null && selected < points.length ? [selected] : [])])
}

const cornersOf = remembered((shape: Shape) => outlineCornerSet(shape) ?? new Set<number>())

/** Their white rims are seen on white objects too. */
const HALO = 'rgba(20,20,36,0.5)'

interface NodeHandlesProps {
  areEdited?: boolean
}

/** The nodes of the one selected object: corners are square, smooth nodes round. */
export function NodeHandles(props: NodeHandlesProps) {
  const selected = withIds(useShownObjects(), useSelection())
  return selected.length === 1 && <HandlesOfOne {...props} />
}

function HandlesOfOne({ areEdited = false }: NodeHandlesProps) {
  const [shape] = useSelectedObjects()
  const node = useSelectedNode()
  return (
    <Painted
      name="nodes"
      halo={HALO}
      paint={(pen) => {
        if (hasNodes(shape, pen.scale, areEdited))
          paintNodes(pen, shape, node, nodeRadius(shape, pen.scale, areEdited))
      }}
    />
  )
}

function paintNodes(pen: Pen, shape: Shape, selected: number | null, radius: number): void {
  const { points, closed, color } = shape
  const corners = cornersOf(shape)
  for (const node of nodesDrawn(shape, selected)) {
    const isSelected = node === selected
    const ink = isSelected
      ? { fill: '#ffffff', stroke: color, width: 2 }
      : { fill: color, stroke: '#ffffff', width: 1 }
    const size = isSelected ? radius + 1 : radius
    if (corners.has(representativeNode(points, closed, node))) pen.square(points[node], size * 1.75, ink)
    else pen.dot(points[node], size, ink)
  }
}
