/** Round numbers lie at least so many pixels of a slider apart, and hold it within so many. */
const APART_PX = 3
const HOLD_PX = 0.75

/** 1, 2 or 5 of a power of ten, and no less than the length. */
function roundLength(least: number): number {
  const power = 10 ** Math.floor(Math.log10(least))
  return power * [1, 2, 5, 10].find((digit) => digit * power >= least * (1 - 1e-9))!
}

/**
 * The value that is meant where a slider is dragged to. Where a pixel is worth more than a step, round numbers would be
 * passed over: they hold the slider a little.
 */
export function meantValue(value: number, range: number, step: number, trackPx: number): number {
  const pixel = range / trackPx
  if (!(pixel > step)) return value
  const apart = roundLength(APART_PX * pixel)
  const round = Math.round(value / apart) * apart
  return Math.abs(round - value) <= HOLD_PX * pixel ? round : value
}
