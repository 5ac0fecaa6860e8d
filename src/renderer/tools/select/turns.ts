// How far a selection is turned while its handle is dragged, and how that is written. Degrees, clockwise on screen.
import { normalDeg } from '../../../shared/document/settings/angles'
import { valueText } from '../../../shared/localisation'

const SNAP_WITHIN = 2.5
const QUARTER = 90
const FINE_STEP = 15

/** The nearest multiple of the step when it is near enough, else the angle itself. */
function snapDeg(angle: number, step: number, within = SNAP_WITHIN): number {
  const nearest = Math.round(angle / step) * step
  return Math.abs(nearest - angle) > within ? angle : nearest + 0
}

export interface Turn {
  /** By how much the objects turn. */
  readonly degrees: number
  /** The rotation that they then have, when they share one. */
  readonly absolute: number | null
}

/**
 * Objects with a common rotation snap to upright and the quarter turns, others to quarter turns from where they are; with
 * `isFine`, to every 15 degrees.
 */
export function turnOf(dragged: number, common: number | null, isFine: boolean): Turn {
  const step = isFine ? FINE_STEP : QUARTER
  if (common === null) return { degrees: snapDeg(dragged, step), absolute: null }
  const absolute = normalDeg(snapDeg(normalDeg(common + dragged), step))
  return { degrees: absolute - common, absolute }
}

/** To a tenth, from −180 to 180. */
const rounded = (degrees: number) => Math.round(((((degrees % 360) + 540) % 360) - 180) * 10) / 10 + 0

/** "12.5°" for the rotation that the objects have, "+12.5°" or "−12.5°" for a change. */
export function turnText({ degrees, absolute }: Turn): string {
  if (absolute !== null) return `${valueText(rounded(absolute))}°`
  const change = rounded(degrees)
  return `${change > 0 ? '+' : change < 0 ? '−' : ''}${valueText(Math.abs(change))}°`
}
