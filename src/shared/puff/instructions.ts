// What the printed sheets say about the foam. They are English whatever the user's language.
import { type Shape, sewsSomething } from '../document/shape'
import { colourKey } from '../threads/colour'
import { isPuffShape } from './eligibility'
import { flatAfterPuff, foamStopIndex } from './order'

export interface PuffSummary {
  count: number
  /** Distinct thicknesses and colours of foam, in order of first appearance. */
  foamMm: number[]
  foamColors: string[]
  /** The machine stops for the foam. */
  stop: boolean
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
    stop: foamStopIndex(closed) >= 0,
    flatAfter: flatAfterPuff(shapes).length,
  }
}

export interface PuffInstructions {
  intro: string
  steps: string[]
  warning: string | null
}

export function puffInstructions(shapes: readonly Shape[]): PuffInstructions | null {
  const summary = puffSummary(shapes)
  if (!summary) return null
  const { count, stop, flatAfter } = summary
  const sewn = shapes.filter((shape) => shape.closed && sewsSomething(shape))
  const firstPuff = sewn.findIndex(isPuffShape)
  const step = colourStep(sewn, firstPuff)

  const foam = `${summary.foamMm.map((mm) => `${mm} mm`).join(' / ')} puff foam`
  const colours = summary.foamColors.map((colour) => colour.toUpperCase()).join(', ')
  const start =
    firstPuff === 0
      ? [
          'Before you start, lay the foam over the area the puff covers, a little bigger all round: the design is all puff.',
          'Sew. There is no stop, because nothing flat sews first.',
        ]
      : [
          stop
            ? `Sew the flat parts. The machine stops before colour step ${step}.`
            : `Sew the flat parts. This design does not stop for the foam: stop the machine yourself before colour step ${step}.`,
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

/** Which colour of the machine an object sews in, counted from 1. */
function colourStep(sewn: readonly Shape[], index: number): number {
  let step = 1
  for (let i = 1; i <= index; i++) if (colourKey(sewn[i].color) !== colourKey(sewn[i - 1].color)) step++
  return step
}
