// How much room a line leaves for what is sewn beside it: less among small teeth, on thin legs and on tight bends.
import type { Point } from '../../../src/shared/geometry/point'
import { polylineLength, polylineResampled } from '../../../src/shared/geometry/polyline'
import { BAND_STEP } from '../columns/band'

/** Around each place the line is looked at over so many wanted reaches: a single corner takes no room from anything. */
const AROUND = 3

export class LineRoom {
  readonly #step: number
  readonly #rooms: Float64Array

  /** @param wanted the most that is wanted on both sides */
  constructor(
    { points, closed }: { points: readonly Point[]; closed: boolean },
    private readonly wanted: number,
  ) {
    const line = closed ? [...points, points[0]] : points
    const length = polylineLength(line)
    const places = polylineResampled(line, Math.max(2, Math.round(length / BAND_STEP) + 1))
    this.#step = length / (places.length - 1)
    this.#rooms = roomsBeside(places, wanted)
  }

  /** The room that half of the line has. */
  get usual(): number {
    return median(this.#rooms)
  }

  /** The share of the wanted room that there is around each place of the line; nothing where it has room everywhere. */
  shares(least: number): ((along: number) => number) | null {
    const rooms = this.#rooms
    const enough = this.wanted * 0.999
    const around = Math.ceil((AROUND * this.wanted) / BAND_STEP / 2)
    const usual = rooms.map((_, i) => median(rooms.subarray(Math.max(0, i - around), i + around + 1)))
    if (usual.every((room) => room >= enough)) return null
    const shares = usual.map((_, i) => {
      const near = usual.subarray(Math.max(0, i - around), i + around + 1)
      return Math.max(least, near.reduce((sum, room) => sum + room, 0) / near.length / this.wanted)
    })
    return (along) => shares[Math.min(shares.length - 1, Math.max(0, Math.round(along / this.#step)))]
  }
}

const median = (values: Float64Array): number => values.toSorted()[values.length >> 1]

/** The radius of the largest circle that touches the line at each place, on either side, and has no other part of it inside. */
function roomsBeside(places: readonly Point[], wanted: number): Float64Array {
  const count = places.length
  const cellOf = (value: number) => Math.floor(value / (2 * wanted))
  const cells = new Map<number, number[]>()
  const keyOf = (column: number, row: number) => column * 65_536 + row
  places.forEach(({ x, y }, i) => {
    const key = keyOf(cellOf(x), cellOf(y))
    const cell = cells.get(key)
    if (cell) cell.push(i)
    else cells.set(key, [i])
  })
  const rooms = new Float64Array(count)
  for (let i = 0; i < count; i++) {
    const { x, y } = places[i]
    const before = places[Math.max(0, i - 1)]
    const after = places[Math.min(count - 1, i + 1)]
    const length = Math.hypot(after.x - before.x, after.y - before.y) || 1
    const rightX = -(after.y - before.y) / length
    const rightY = (after.x - before.x) / length
    let room = wanted
    for (let column = cellOf(x) - 1; column <= cellOf(x) + 1; column++) {
      for (let row = cellOf(y) - 1; row <= cellOf(y) + 1; row++) {
        for (const k of cells.get(keyOf(column, row)) ?? []) {
          const dx = places[k].x - x
          const dy = places[k].y - y
          const beside = Math.abs(dx * rightX + dy * rightY)
          const distance = dx * dx + dy * dy
          if (beside > 1e-6 && distance < 2 * beside * room) room = distance / (2 * beside)
        }
      }
    }
    rooms[i] = room
  }
  return rooms
}
