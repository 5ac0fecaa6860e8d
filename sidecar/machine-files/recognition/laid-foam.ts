// Where foam is laid while the machine waits: from there on all is satin, so dense that it cuts the foam. A stop just before
// a change of thread is one with it in a file, and foam is often raised in a thread of its own.
import { lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { type Section, sectionsOf } from './laid-fabric'
import type { Surface } from './lie'
import type { Stretch } from './stretches'

/** In tenths of a millimetre from row to row. Satin on cloth is opener. */
const CUTTING_PITCH = 1.5
/** Foam tears out from under narrower satin. */
const LEAST_WIDTH = 25
/** The share of such stitches in a section over foam, beside those that lie under them. On cloth it is a tenth of that. */
const CUTTING_SHARE = 0.35
/** Less satin is an eye or a dot. Nobody lays foam for it. */
const FEWEST_STITCHES = 100

/** The needle point before which foam is laid, of those before which the machine halts; undefined for none. */
export function foamHalt(design: MachineDesign, stretches: readonly Stretch[]): number | undefined {
  const sections = sectionsOf(design, stretches, lead.threadChange | lead.stop)
  const flat = sections.findLastIndex((section) => !isRaised(stretches, section))
  const first = sections[flat + 1]
  return flat < 0 || !first || design.count - first.from < FEWEST_STITCHES ? undefined : first.from
}

function isRaised(stretches: readonly Stretch[], { first, last, from, to }: Section): boolean {
  let cutting = 0
  for (const stretch of stretches.slice(first, last))
    if (stretch.kind === 'satin' && cutsFoam(stretch)) cutting += stretch.to - stretch.from
  return cutting > CUTTING_SHARE * (to - from)
}

const cutsFoam = ({ pitch, rows }: Surface): boolean =>
  pitch <= CUTTING_PITCH && rows.reduce((sum, { length }) => sum + length, 0) >= LEAST_WIDTH * rows.length
