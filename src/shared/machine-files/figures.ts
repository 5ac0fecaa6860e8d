// The figures of a design as the machine sews it: the same wherever they are shown, and those of its files.
import type { Shape } from '../document/shape'
import type { Box } from '../geometry/box'
import { colourKey } from '../threads/colour'
import { designBox, lead, type MachineDesign, threadSteps } from './machine-design'

/** What is sewn until the thread is changed. */
export interface ColourFigures {
  readonly color: string
  readonly thread: Shape['thread']
  readonly stitches: number
}

export interface DesignFigures {
  readonly stitches: number
  /** In sewing order; a colour that comes back stands here again. */
  readonly colours: readonly ColourFigures[]
  /** Different thread colours. */
  readonly colourCount: number
  readonly colourChanges: number
  /** Cuts of the thread, those at a change of colour too. */
  readonly trims: number
  /** The room that it all takes; null when nothing is sewn. */
  readonly extents: Box | null
}

/** @param threads the matched thread of each colour as it comes up */
export function designFigures(
  design: MachineDesign,
  threads: readonly Shape['thread'][] = [],
): DesignFigures {
  const { count, leads } = design
  const steps = count ? threadSteps(design) : []
  const colours = steps.map(({ thread: { color }, from, to }, i) => ({
    color,
    thread: threads[i],
    stitches: to - from,
  }))
  return {
    stitches: count,
    colours,
    colourCount: new Set(colours.map(({ color }) => colourKey(color))).size,
    colourChanges: Math.max(0, steps.length - 1),
    trims: leads.subarray(0, count).reduce((trims, how) => trims + (how & lead.trim ? 1 : 0), 0),
    extents: count ? designBox(design) : null,
  }
}
