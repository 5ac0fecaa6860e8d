import { lead, type MachineDesign } from './machine-design'

/** The grids of the formats lie at most this far from ours. */
const GRID = 1

const halts = (how: number) => (how & (lead.stop | lead.threadChange)) !== 0

/**
 * What went wrong in a file, given the design that was written and the one read from it; null for a sound file. A
 * machine may tell stops from thread changes, and jumps from cuts, only by what it has codes for.
 */
export function faultOf(written: MachineDesign, read: MachineDesign): string | null {
  if (read.count !== written.count) {
    return `The file came out with ${read.count} stitches in place of ${written.count}.`
  }
  for (let i = 0; i < read.count; i++) {
    const [from, to] = [written.leads[i], read.leads[i]]
    if (Math.abs(read.x[i] - written.x[i]) > GRID || Math.abs(read.y[i] - written.y[i]) > GRID) {
      return 'The file came out with stitches in other places.'
    }
    if ((from === lead.sewn) !== (to === lead.sewn) || halts(from) !== halts(to)) {
      return 'The file came out with other cuts or thread changes.'
    }
  }
  return null
}
