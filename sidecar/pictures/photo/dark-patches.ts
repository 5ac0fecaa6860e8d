// Two threads that are nearly black look alike in hair and clothes, and so a patch of one within the other looks like a hole.
import type { Lab } from '../../../src/shared/threads/colour'
import { NO_THREAD, type PhotoRows } from './photo-rows'

const NEARLY_BLACK = 20
/** How much of a patch's edge lies within the other thread. A head before a black wall has less. */
const ROUND = 0.8
/** Of two areas that lie round each other, only one that is so many times smaller is a patch. */
const SMALLER = 2

interface Area {
  readonly cells: readonly number[]
  edge: number
  /** How much of the edge it shares with each other area. */
  readonly shared: Map<number, number>
}

/** `tones` has the colour of each thread. */
export function withoutDarkPatches(
  labels: Uint8Array,
  { columns, rows }: PhotoRows,
  tones: readonly Lab[],
): void {
  const isDark = (thread: number) => thread !== NO_THREAD && tones[thread].L < NEARLY_BLACK
  const beside = (cell: number): number[] => {
    const [column, row] = [cell % columns, Math.floor(cell / columns)]
    return [
      ...(column > 0 ? [cell - 1] : []),
      ...(column < columns - 1 ? [cell + 1] : []),
      ...(row > 0 ? [cell - columns] : []),
      ...(row < rows - 1 ? [cell + columns] : []),
    ]
  }
  const areas: Area[] = []
  const areaOf = new Int32Array(labels.length).fill(-1)
  for (const [first, thread] of labels.entries()) {
    if (areaOf[first] >= 0 || !isDark(thread)) continue
    const cells = [first]
    areaOf[first] = areas.length
    for (const cell of cells) {
      for (const next of beside(cell)) {
        if (labels[next] !== thread || areaOf[next] >= 0) continue
        areaOf[next] = areas.length
        cells.push(next)
      }
    }
    areas.push({ cells, edge: 0, shared: new Map() })
  }
  for (const [own, area] of areas.entries()) {
    for (const cell of area.cells) {
      for (const next of beside(cell)) {
        if (areaOf[next] === own) continue
        area.edge++
        area.shared.set(areaOf[next], (area.shared.get(areaOf[next]) ?? 0) + 1)
      }
    }
  }
  for (const { cells, edge, shared } of areas.toSorted(
    (one, other) => one.cells.length - other.cells.length,
  )) {
    for (const [other, length] of shared) {
      const round = areas[other]
      if (!round || length < ROUND * edge || round.cells.length < SMALLER * cells.length) continue
      for (const cell of cells) labels[cell] = labels[round.cells[0]]
    }
  }
}
