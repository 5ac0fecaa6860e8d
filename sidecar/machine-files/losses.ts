// What a file can't hold of a design, for the user.
import { boxHeight, boxWidth } from '../../src/shared/geometry/box'
import type { Size } from '../../src/shared/geometry/size'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import {
  colourCount,
  designBox,
  lead,
  type MachineDesign,
} from '../../src/shared/machine-files/machine-design'
import type { FileWarnings } from '../../src/shared/machine-files/written-file'
import { EngineError } from '../protocol/engine-error'
import type { RecordedDesign } from './needle'
import type { StitchFormat } from './stitch-format'
import { shownOtherwise } from './thread-table'

/** More threads would be a wall of names. */
const MOST_NAMED = 8

type NamedFormat = StitchFormat & { name: string }

/**
 * What will be other at the machine than the user has reason to expect of the format. Nobody expects colours of a design that
 * only has them so that its threads can be told apart.
 */
export function surprisesOf(
  design: MachineDesign,
  format: NamedFormat,
  { hasColours = true, hoop }: { hasColours?: boolean; hoop?: Size } = {},
): EngineError[] {
  const { name, colours, palette, ownColours = 0, needles, knownInPart, hasStops } = format
  const { largestHoop, uprightHoop } = format
  const surprises: EngineError[] = []
  if (knownInPart) surprises.push(new EngineError('experimentalFormat', { format: name }))
  if (hasColours && colours === 'first' && design.threads.slice(1).some(({ standsIn }) => !standsIn)) {
    surprises.push(new EngineError('otherColoursShown'))
  }
  const areShown = !hasColours || colourCount(design.threads) <= ownColours
  const others = palette && !areShown ? shownOtherwise(design.threads, palette) : []
  if (others.length) {
    const rest = others.length - MOST_NAMED
    const threads = [...others.slice(0, MOST_NAMED), ...(rest > 0 ? [`+${rest}`] : [])].join(', ')
    surprises.push(
      new EngineError('nearestColoursShown', { format: name, colours: palette!.length, threads }),
    )
  }
  // One just before another thread is no surprise: that is changed anyway.
  const stops = design.leads
    .subarray(0, design.count)
    .filter((how) => (how & (lead.stop | lead.threadChange)) === lead.stop).length
  if (stops && !hasStops) {
    surprises.push(
      stops === 1
        ? new EngineError('stopBecomesChange', { format: name })
        : new EngineError('stopsBecomeChanges', { format: name, stops }),
    )
  }
  const has = colourCount(design.threads)
  if (needles && has > needles)
    surprises.push(new EngineError('fewerNeedles', { format: name, needles, has }))
  if (largestHoop && !liesWithin(design, largestHoop)) {
    const box = designBox(design)
    const fits =
      boxWidth(box) <= largestHoop.width * UNITS_PER_MM && boxHeight(box) <= largestHoop.height * UNITS_PER_MM
    const problem = fits ? 'farFromMiddle' : 'largerThanHoops'
    surprises.push(new EngineError(problem, { format: name, ...largestHoop }))
  }
  if (uprightHoop && hoop && !liesWithin(design, uprightHoop)) {
    const across = { width: uprightHoop.height, height: uprightHoop.width }
    if (hoop.width <= across.width && hoop.height <= across.height && liesWithin(design, across)) {
      surprises.push(new EngineError('liesAcrossHoop', { format: name, ...uprightHoop }))
    }
  }
  return surprises
}

/** Whether a hoop of this size, in millimetres, can sew the design where it lies. */
function liesWithin(design: MachineDesign, { width, height }: Size): boolean {
  const { minX, minY, maxX, maxY } = designBox(design)
  const [reachX, reachY] = [(width * UNITS_PER_MM) / 2, (height * UNITS_PER_MM) / 2]
  return Math.max(-minX, maxX) <= reachX && Math.max(-minY, maxY) <= reachY
}

/** What is lost when a file of another format becomes one of this. */
export function lossesOf(design: RecordedDesign, format: NamedFormat): EngineError[] {
  const { name } = format
  const { hasColours } = design
  const losses = surprisesOf(design, format, { hasColours })
  if (hasColours && format.colours === 'none' && design.threads.length > 1) {
    losses.push(new EngineError('noThreadColours', { format: name }))
  }
  if (!format.holdsThreadNames && design.threads.some((thread) => thread.name)) {
    losses.push(new EngineError('noThreadNames', { format: name }))
  }
  const leads = design.leads.subarray(0, design.count)
  if (format.cuts === false && leads.some((how) => how & lead.trim)) {
    losses.push(new EngineError('noCuts', { format: name }))
  }
  return losses
}

/** How an answer carries them: in English, and by name for whoever knows another language. */
export const asWarnings = (losses: readonly EngineError[]): Required<FileWarnings> => ({
  warnings: losses.map(({ message }) => message),
  warning_problems: losses.map(({ problem, values }) => ({ problem, values })),
})
