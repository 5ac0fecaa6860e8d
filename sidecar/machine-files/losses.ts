// What a file can't hold of a design, for the user.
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
export function surprisesOf(design: MachineDesign, format: NamedFormat, hasColours = true): EngineError[] {
  const { name, colours, palette, ownColours = 0, needles, largestHoop, knownInPart, hasStops } = format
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
  if (largestHoop) {
    const { width, height } = largestHoop
    const { minX, minY, maxX, maxY } = designBox(design)
    if (Math.max(-minX, maxX) > width * 5 || Math.max(-minY, maxY) > height * 5) {
      surprises.push(new EngineError('largerThanHoops', { format: name, width, height }))
    }
  }
  return surprises
}

/** What is lost when a file of another format becomes one of this. */
export function lossesOf(design: RecordedDesign, format: NamedFormat): EngineError[] {
  const { name } = format
  const { hasColours } = design
  const losses = surprisesOf(design, format, hasColours)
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
