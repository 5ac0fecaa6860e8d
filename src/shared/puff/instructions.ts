// What the printed sheets say about the foam. They are English whatever the user's language.
import type { Shape } from '../document/shape'
import type { DesignFigures } from '../machine-files/figures'
import { isPuffShape } from './eligibility'
import { flatAfterPuff } from './order'

export interface PuffSummary {
  count: number
  /** Distinct thicknesses and colours of foam, in order of first appearance. */
  foamMm: number[]
  foamColors: string[]
  /** Flat objects that sew through the foam. */
  flatAfter: number
}

/** Null when nothing puffs. */
function puffSummary(shapes: readonly Shape[]): PuffSummary | null {
  const closed = shapes.filter((shape) => shape.closed)
  const foams = closed.filter(isPuffShape).map((shape) => shape.puffAttributes!)
  if (foams.length === 0) return null
  return {
    count: foams.length,
    foamMm: [...new Set(foams.map(({ foamMm }) => foamMm))],
    foamColors: [...new Set(foams.map(({ foamColor }) => foamColor.toLowerCase()))],
    flatAfter: flatAfterPuff(shapes).length,
  }
}

export interface PuffInstructions {
  intro: string
  steps: string[]
  warning: string | null
}

/** By the colour steps of the machine. Null when nothing is sewn over foam. */
export function puffInstructions(
  shapes: readonly Shape[],
  { steps, puffFrom }: Pick<DesignFigures, 'steps' | 'puffFrom'>,
): PuffInstructions | null {
  const summary = puffSummary(shapes)
  if (!summary || puffFrom === undefined) return null
  const { count, flatAfter } = summary
  const step = steps.findLastIndex(({ from }) => from <= puffFrom)
  const halt =
    steps[step].from < puffFrom
      ? `in colour step ${step + 1}, when its flat part is sewn`
      : `before colour step ${step + 1}`

  const foam = `${summary.foamMm.map((mm) => `${mm} mm`).join(' / ')} puff foam`
  const colours = summary.foamColors.map((colour) => colour.toUpperCase()).join(', ')
  const start =
    puffFrom === 0
      ? [
          'Before you start, lay the foam over the area the puff covers, a little bigger all round: the design is all puff.',
          'Sew. There is no stop, because nothing flat sews first.',
        ]
      : [
          steps[step].tasks?.includes('layFoam')
            ? `Sew the flat parts. The machine stops ${halt}.`
            : `Sew the flat parts. This design does not stop for the foam: stop the machine yourself ${halt}.`,
          'Lay the foam over the area the puff covers, a little bigger all round (tape or spray it down).',
        ]
  return {
    intro: `${count} ${count === 1 ? 'object is' : 'objects are'} sewn over ${foam} (${colours}).`,
    steps: [
      ...start,
      'Sew the puff. Its dense satin cuts the foam along every edge.',
      'Tear away the foam outside the satin. Shrink any flecks left at the edges with a little heat (a heat gun or steam).',
    ],
    warning:
      flatAfter === 0
        ? null
        : `${flatAfter} flat ${flatAfter === 1 ? 'object sews' : 'objects sew'} after the foam is down and will sew through it. Sew the puff last.`,
  }
}
