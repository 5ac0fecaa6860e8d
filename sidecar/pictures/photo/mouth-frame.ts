// Places of a mouth as lengths along and across it, however a head leans.
import { type Point, pointDistance } from '../../../src/shared/geometry/point'

export interface MouthFrame {
  readonly width: number
  /** From the left corner: x along the mouth, y down across it. */
  readonly inside: (place: Point) => Point
  readonly outside: (place: Point) => Point
  /** Where the lips end that far along. */
  readonly upper: (x: number) => number
  readonly lower: (x: number) => number
}

/** `marks` go round the inside of a mouth, from its left corner over the upper lip. */
export function mouthFrame(marks: readonly Point[]): MouthFrame {
  const [from, to] = [marks[0], marks[4]]
  const width = pointDistance(from, to)
  const along = { x: (to.x - from.x) / width, y: (to.y - from.y) / width }
  const inside = ({ x, y }: Point): Point => ({
    x: (x - from.x) * along.x + (y - from.y) * along.y,
    y: (y - from.y) * along.x - (x - from.x) * along.y,
  })
  const outside = ({ x, y }: Point): Point => ({
    x: from.x + x * along.x - y * along.y,
    y: from.y + x * along.y + y * along.x,
  })
  const line = (...places: readonly number[]) => {
    const own = places.map((i) => inside(marks[i]))
    return (x: number) => heightAt(own, x)
  }
  return { width, inside, outside, upper: line(0, 1, 2, 3, 4), lower: line(0, 7, 6, 5, 4) }
}

function heightAt(line: readonly Point[], x: number): number {
  const next = line.findIndex((place, i) => i > 0 && (x <= place.x || i === line.length - 1))
  const [from, to] = [line[next - 1], line[next]]
  const share = Math.max(0, Math.min(1, (x - from.x) / (to.x - from.x || 1)))
  return from.y + share * (to.y - from.y)
}
