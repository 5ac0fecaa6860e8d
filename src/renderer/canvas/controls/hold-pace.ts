// How fast things move while an arrow on the canvas is held: the longer, the faster. Pixels of the screen and seconds.

export interface Pace {
  readonly start: number
  /** What is added each second. */
  readonly gain: number
  readonly most: number
}

export const PAN_PACE: Pace = { start: 240, gain: 1200, most: 2400 }
export const MOVE_PACE: Pace = { start: 70, gain: 500, most: 1200 }

export const paceAfter = ({ start, gain, most }: Pace, seconds: number): number =>
  Math.min(most, start + gain * seconds)
