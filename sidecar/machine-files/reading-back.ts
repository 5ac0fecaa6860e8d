import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'
import { JUMP_BREAK } from '../../src/shared/machine-files/needle-points'
import { EngineError } from '../protocol/engine-error'
import type { RecordedDesign } from './needle'

/** The grids of the formats lie at most this far from ours. */
const GRID = 1

const halts = (how: number) => (how & (lead.stop | lead.threadChange)) !== 0

/** On another grid the longest stitches may pass for moves, and the shortest moves for stitches. */
function mayPass({ x, y, leads }: MachineDesign, i: number): boolean {
  const way = Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1])
  return way > JUMP_BREAK - 3 * GRID || (leads[i] === lead.jump && way < 2 * GRID)
}

/**
 * What went wrong in a file, given the design that was written and the one read from it; null for a sound file. A
 * machine may tell stops from thread changes, and jumps from cuts, only by what it has codes for.
 */
export function faultOf(written: MachineDesign, read: RecordedDesign): EngineError | null {
  if (read.stitchCount !== written.count) {
    return new EngineError('cameOutCounted', { read: read.stitchCount, written: written.count })
  }
  const { x, y, leads } = written
  for (let i = 0; i < read.count; i++) {
    if (Math.abs(read.x[i] - x[i]) > GRID || Math.abs(read.y[i] - y[i]) > GRID) {
      return new EngineError('cameOutMoved')
    }
    const alike = (leads[i] === lead.sewn) === (read.leads[i] === lead.sewn)
    if (halts(leads[i]) !== halts(read.leads[i]) || !(alike || mayPass(written, i))) {
      return new EngineError('cameOutChanged')
    }
  }
  return null
}
