// Chains of small crosses from patch to patch, where a region is too narrow for larger ones: its stems, legs and necks.
import { JoinedSets } from '../joined-sets'
import type { CrossField, CrossPatch } from './cross-patches'

/** How the search came to a corner of the fine grid. */
interface Step {
  /** The tree of patches that it came from, and how many crosses lie between. */
  tree: number
  steps: number
  /** The corner before, and the cross between the two. */
  from: number
  cell: number
}

/**
 * The crosses of the shortest chains: from all patches at the same time the search goes on, cross by cross, until two meet.
 * @param parts so many of them lie along each side of an ordinary cross
 */
export function chainCrosses(
  { grid, hasSmall }: CrossField,
  parts: number,
  trees: readonly (readonly CrossPatch[])[],
): [column: number, row: number][] {
  const width = grid.columns * parts + 1
  const reached = new Map<number, Step>()
  trees.forEach((patches, tree) => {
    for (const cell of patches.flatMap(({ cells }) => cells)) {
      for (const corner of grid.cornersOf(cell)) {
        const { column, row } = grid.corner(corner)
        reached.set((row * width + column) * parts, { tree, steps: 0, from: -1, cell: -1 })
      }
    }
  })
  const room = new Map<number, boolean>()
  const isFree = (cell: number): boolean => {
    let free = room.get(cell)
    if (free === undefined) {
      const [column, row] = [cell % width, Math.floor(cell / width)]
      const isTaken = grid.has(Math.floor(row / parts) * grid.width + Math.floor(column / parts))
      free = !isTaken && hasSmall(parts, column, row)
      room.set(cell, free)
    }
    return free
  }

  const meetings: { ends: [number, number]; cell: number; steps: number }[] = []
  const queue = [...reached.keys()]
  for (const at of queue) {
    const here = reached.get(at)!
    for (const cell of [at, at - 1, at - width, at - width - 1]) {
      if (cell < 0 || !isFree(cell)) continue
      for (const corner of [cell, cell + 1, cell + width, cell + width + 1]) {
        const there = reached.get(corner)
        if (!there) {
          reached.set(corner, { tree: here.tree, steps: here.steps + 1, from: at, cell })
          queue.push(corner)
        } else if (there.tree !== here.tree) {
          meetings.push({ ends: [at, corner], cell, steps: here.steps + there.steps })
        }
      }
    }
  }

  const joined = new JoinedSets(trees.length)
  const chosen = new Set<number>()
  for (const { ends, cell } of meetings.sort((one, other) => one.steps - other.steps)) {
    if (!joined.join(reached.get(ends[0])!.tree, reached.get(ends[1])!.tree)) continue
    chosen.add(cell)
    for (const end of ends) {
      for (let at = reached.get(end)!; at.from >= 0; at = reached.get(at.from)!) chosen.add(at.cell)
    }
  }
  return [...chosen].map((cell) => [cell % width, Math.floor(cell / width)])
}
