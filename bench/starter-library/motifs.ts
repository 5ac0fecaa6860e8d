// The small pieces of the starter designs that are drawn here: both sides of a satin column, in millimetres.

export type Place = readonly [x: number, y: number]

/** Of a satin column, in sewing order. */
export interface Sides {
  readonly left: readonly Place[]
  readonly right: readonly Place[]
}

const STEPS = 14
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Degrees count from twelve o'clock, clockwise. */
export const placeRound = ([x, y]: Place, radius: number, degrees: number): Place => [
  x + radius * Math.sin(radians(degrees)),
  y - radius * Math.cos(radians(degrees)),
]

interface Blade {
  readonly at: Place
  readonly length: number
  readonly width: number
  /** Where its tip points to. */
  readonly towards: number
  /** How far its middle bows to the right, as a share of its length. */
  readonly bow?: number
}

/** Widest in the middle, and pointed at both ends. */
export const leaf = (blade: Blade): Sides =>
  bladeSides(blade, (along) => 0.1 + 0.9 * Math.sin(Math.PI * along ** 0.85) ** 0.9)

/** Grows wider from its foot on, and is round at its end. */
export const petal = (blade: Blade): Sides =>
  bladeSides(blade, (along) =>
    along < 0.68 ? 0.42 + 0.58 * Math.sin((Math.PI / 2) * (along / 0.68)) : roundEnd((along - 0.68) / 0.32),
  )

const roundEnd = (along: number) => Math.max(0.2, Math.sqrt(1 - along ** 2))

/** A triangle on its foot. */
export const barb = (blade: Blade): Sides => bladeSides(blade, (along) => 1 - 0.95 * along)

/** A straight bar with square ends. */
export const bar = (blade: Blade): Sides => bladeSides(blade, () => 1)

function bladeSides({ at, length, width, towards, bow = 0 }: Blade, wide: (along: number) => number): Sides {
  const side = (sign: number) =>
    Array.from({ length: STEPS + 1 }, (_, i): Place => {
      const along = i / STEPS
      const across = (sign * width * wide(along)) / 2 + bow * length * Math.sin(Math.PI * along)
      const [x, y] = placeRound(at, length * along, towards)
      const [dx, dy] = placeRound([0, 0], across, towards + 90)
      return [x + dx, y + dy]
    })
  return { left: side(-1), right: side(1) }
}

/** A band along a circle. */
export function arc(centre: Place, radius: number, width: number, from: number, to: number): Sides {
  const steps = Math.ceil(Math.abs(to - from) / 6)
  const side = (at: number) =>
    Array.from({ length: steps + 1 }, (_, i) => placeRound(centre, at, from + ((to - from) * i) / steps))
  return { left: side(radius + width / 2), right: side(radius - width / 2) }
}

/** A band along a line of its own, as a stem has it. */
export function band(line: readonly Place[], width: number): Sides {
  const side = (sign: number) =>
    line.map(([x, y], i): Place => {
      const [ax, ay] = line[Math.max(0, i - 1)]
      const [bx, by] = line[Math.min(line.length - 1, i + 1)]
      const length = Math.hypot(bx - ax, by - ay)
      return [x + (sign * width * (by - ay)) / length / 2, y - (sign * width * (bx - ax)) / length / 2]
    })
  return { left: side(1), right: side(-1) }
}

/** A smooth line through a few places. */
export function curve(from: Place, control: Place, to: Place): Place[] {
  return Array.from({ length: STEPS + 1 }, (_, i): Place => {
    const t = i / STEPS
    const mixed = (axis: 0 | 1) =>
      (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * control[axis] + t ** 2 * to[axis]
    return [mixed(0), mixed(1)]
  })
}
