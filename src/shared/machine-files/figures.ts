// The figures of a design as the machine sews it: the same wherever they are shown, and those of its files.
import type { Box } from '../geometry/box'
import type { LaidDesign } from './lay-blocks'
import { colourCount, designBox, trimCount } from './machine-design'
import { type SewingStep, sewingSteps } from './sewing-steps'

export interface DesignFigures {
  readonly stitches: number
  readonly steps: readonly SewingStep[]
  /** Different thread colours. */
  readonly colourCount: number
  /** As machines count them: how often it waits, for another thread or for something else. */
  readonly colourChanges: number
  /** How often that is for something else, too. */
  readonly stops: number
  readonly trims: number
  /** The room that it all takes; null when nothing is sewn. */
  readonly extents: Box | null
  /** The first needle point that is sewn over foam. */
  readonly puffFrom?: number
}

export function designFigures(design: LaidDesign): DesignFigures {
  const { count } = design
  const steps = sewingSteps(design)
  return {
    stitches: count,
    steps,
    colourCount: colourCount(steps),
    colourChanges: Math.max(0, steps.length - 1),
    stops: steps.filter(({ tasks, from }) => tasks && from).length,
    trims: trimCount(design),
    extents: count ? designBox(design) : null,
  }
}

/** What several files of one design come to, each of which lies in its own place. */
export function figuresTogether(files: readonly DesignFigures[]): Omit<DesignFigures, 'extents'> {
  const sum = (figure: 'stitches' | 'colourChanges' | 'stops' | 'trims') =>
    files.reduce((total, file) => total + file[figure], 0)
  const steps = files.flatMap((file) => file.steps)
  return {
    stitches: sum('stitches'),
    steps,
    colourCount: colourCount(steps),
    colourChanges: sum('colourChanges'),
    stops: sum('stops'),
    trims: sum('trims'),
  }
}
