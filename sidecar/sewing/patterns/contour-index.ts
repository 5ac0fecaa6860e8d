// The contours of a region, ready to be asked where lines cross them and what lies inside.
import { turnAngle } from '../../../src/shared/geometry/angle'
import { BoxGrid } from '../../../src/shared/geometry/box-grid'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import { polylineStations } from '../../../src/shared/geometry/polyline'
import { segmentNearestPoint } from '../../../src/shared/geometry/segment'
import { CORNER_DEG } from './smooth-run'

export interface ContourPlace {
  contour: number
  /** How far along the contour. */
  station: number
  point: Point
}

/** Where a segment crosses a contour. */
export interface ContourCrossing extends ContourPlace {
  /** The share of the segment that lies before it. */
  share: number
}

export class ContourIndex {
  readonly stations: Float64Array[]
  /** For each contour its vertices that are corners. */
  readonly #corners: number[][]
  readonly #contourOf: Int32Array
  readonly #first: number[] = []
  readonly #grid: BoxGrid
  readonly #minX: number
  readonly #maxX: number

  /** @param contours that don't cross: outlines, and holes in them */
  constructor(readonly contours: readonly (readonly Point[])[]) {
    this.stations = contours.map((ring) => polylineStations([...ring, ring[0]]))
    this.#corners = contours.map((ring) =>
      ring.flatMap((point, i) => {
        const turn = turnAngle(ring[(i || ring.length) - 1], point, ring[(i + 1) % ring.length])
        return Math.abs(turn) >= CORNER_DEG ? [i] : []
      }),
    )
    const count = contours.reduce((sum, ring) => sum + ring.length, 0)
    const bounds = new Float64Array(count * 4)
    this.#contourOf = new Int32Array(count)
    let edge = 0
    let minX = Infinity
    let maxX = -Infinity
    contours.forEach((ring, contour) => {
      this.#first.push(edge)
      ring.forEach((a, i) => {
        const b = ring[(i + 1) % ring.length]
        bounds.set([Math.min(a.x, b.x), Math.min(a.y, b.y), Math.max(a.x, b.x), Math.max(a.y, b.y)], edge * 4)
        minX = Math.min(minX, a.x)
        maxX = Math.max(maxX, a.x)
        this.#contourOf[edge++] = contour
      })
    })
    this.#minX = minX
    this.#maxX = maxX
    this.#grid = new BoxGrid(bounds)
  }

  #edge(edge: number): { contour: number; index: number; a: Point; b: Point } {
    const contour = this.#contourOf[edge]
    const ring = this.contours[contour]
    const index = edge - this.#first[contour]
    return { contour, index, a: ring[index], b: ring[(index + 1) % ring.length] }
  }

  /** Where a segment crosses contours, in its direction. */
  crossings(from: Point, to: Point): ContourCrossing[] {
    const found: ContourCrossing[] = []
    const wayX = to.x - from.x
    const wayY = to.y - from.y
    this.#grid.eachMeeting(
      Math.min(from.x, to.x),
      Math.min(from.y, to.y),
      Math.max(from.x, to.x),
      Math.max(from.y, to.y),
      (edge) => {
        const { contour, index, a, b } = this.#edge(edge)
        const sideA = wayX * (a.y - from.y) - wayY * (a.x - from.x)
        const sideB = wayX * (b.y - from.y) - wayY * (b.x - from.x)
        if (sideA < 0 === sideB < 0) return
        const along = sideA / (sideA - sideB)
        const x = a.x + (b.x - a.x) * along
        const y = a.y + (b.y - a.y) * along
        const share = Math.abs(wayX) > Math.abs(wayY) ? (x - from.x) / wayX : (y - from.y) / wayY
        if (share < 0 || share >= 1) return
        const station = this.stations[contour][index] + along * pointDistance(a, b)
        found.push({ share, contour, station, point: { x, y } })
      },
    )
    return found.sort((a, b) => a.share - b.share)
  }

  /** The corner of a contour within a distance of a place on it, if there is one. */
  cornerNear({ contour, station }: ContourPlace, within: number): ContourPlace | null {
    const stations = this.stations[contour]
    const length = stations[stations.length - 1]
    const ring = this.contours[contour]
    for (const corner of this.#corners[contour]) {
      const away = Math.abs(stations[corner] - station)
      if (Math.min(away, length - away) < within)
        return { contour, station: stations[corner], point: ring[corner] }
    }
    return null
  }

  /** Where a line along the x axis crosses the contours, from left to right. Behind an odd number of these it runs inside. */
  crossedAt(y: number): number[] {
    const found: number[] = []
    this.#grid.eachMeeting(this.#minX, y, this.#maxX, y, (edge) => {
      const { a, b } = this.#edge(edge)
      if (a.y > y !== b.y > y) found.push(a.x + ((y - a.y) * (b.x - a.x)) / (b.y - a.y))
    })
    return found.sort((a, b) => a - b)
  }

  contains({ x, y }: Point): boolean {
    let inside = false
    this.#grid.eachMeeting(x, y, this.#maxX, y, (edge) => {
      const { a, b } = this.#edge(edge)
      if (a.y > y !== b.y > y && x < a.x + ((y - a.y) * (b.x - a.x)) / (b.y - a.y)) inside = !inside
    })
    return inside
  }

  isNear(point: Point, distance: number): boolean {
    return this.nearest(point, distance) !== null
  }

  /**
   * For each two contours that meet the place on either where they come nearest.
   * @param counts which two are looked at, by their numbers
   */
  touches(
    within: number,
    counts: (one: number, other: number) => boolean = () => true,
  ): [ContourPlace, ContourPlace][] {
    const found = new Map<number, { distance: number; places: [ContourPlace, ContourPlace] }>()
    if (this.contours.length < 2) return []
    this.contours.forEach((ring, contour) => {
      ring.forEach((point, i) => {
        const { x, y } = point
        this.#grid.eachMeeting(x - within, y - within, x + within, y + within, (edge) => {
          const other = this.#contourOf[edge]
          if (other === contour || !counts(contour, other)) return
          const { index, a, b } = this.#edge(edge)
          const at = segmentNearestPoint(a, b, point)
          const distance = pointDistance(at, point)
          if (distance >= within) return
          const pair = Math.min(contour, other) * this.contours.length + Math.max(contour, other)
          if (distance >= (found.get(pair)?.distance ?? Infinity)) return
          const station = this.stations[other][index] + pointDistance(a, at)
          found.set(pair, {
            distance,
            places: [
              { contour, station: this.stations[contour][i], point },
              { contour: other, station, point: at },
            ],
          })
        })
      })
    })
    return Array.from(found.values(), ({ places }) => places)
  }

  /** The place on a contour nearest to a point; null when none lies within a distance. */
  nearest(point: Point, within = 1e9): ContourPlace | null {
    const { x, y } = point
    let nearest: ContourPlace | null = null
    let least = within
    this.#grid.eachMeeting(x - within, y - within, x + within, y + within, (edge) => {
      const { contour, index, a, b } = this.#edge(edge)
      const at = segmentNearestPoint(a, b, point)
      const distance = pointDistance(at, point)
      if (distance > least) return
      least = distance
      nearest = { contour, station: this.stations[contour][index] + pointDistance(a, at), point: at }
    })
    return nearest
  }
}
