import { columnRails, encodeSatinColumn } from '../../document/satin-column'
import type { Shape } from '../../document/shape'
import type { Point } from '../../geometry/point'
import { polylineAt, polylineCrossings, polylineLength, polylineStations } from '../../geometry/polyline'
import { ringArea, ringCentroid } from '../../geometry/ring'
import type { CutPiece } from './cut-piece'

interface Rails {
  railA: readonly Point[]
  railB: readonly Point[]
}

/** Stations closer together than this share of a stretch are one. */
const SAME_STATION = 1e-3
/** A piece of less area, in square document units, holds no stitches. */
const LEAST_AREA = 10

/** Both pieces of a column that is cut across; none when the cut does not cross each rail once. */
export function columnPieces(shape: Shape, cut: readonly Point[]): CutPiece[] {
  const rails = columnRails(shape)
  if (!rails) return []
  const [onA, ...moreOnA] = polylineCrossings(cut, rails.railA)
  const [onB, ...moreOnB] = polylineCrossings(cut, rails.railB)
  if (!onA || !onB || moreOnA.length + moreOnB.length > 0) return []

  const cutA = railCut(rails.railA, onA.alongPath, onA.point)
  const cutB = railCut(rails.railB, onB.alongPath, onB.point)
  const paired = shape.railsPaired === true && rails.railA.length === rails.railB.length
  const before = { railA: cutA.before, railB: cutB.before }
  const after = { railA: cutA.after, railB: cutB.after }
  const pieces = paired ? [stationsPaired(before), turned(stationsPaired(turned(after)))] : [before, after]

  const result = pieces.map(({ railA, railB }): CutPiece => {
    const column = encodeSatinColumn(railA, railB)
    const geometry = { ...column, ...(paired && { railsPaired: true }) }
    return { geometry, sewn: column.points, middle: ringCentroid(column.points) }
  })
  return result.every(({ sewn }) => ringArea(sewn) >= LEAST_AREA) ? result : []
}

function railCut(rail: readonly Point[], place: number, point: Point): { before: Point[]; after: Point[] } {
  const next = Math.ceil(place)
  return {
    before: [...rail.slice(0, next), point],
    after: [point, ...rail.slice(Math.floor(place) + 1)],
  }
}

const turned = ({ railA, railB }: Rails): Rails => ({ railA: railA.toReversed(), railB: railB.toReversed() })

/**
 * Rails that pair station by station up to a slanting cut. The stations that only one rail has left there get a partner
 * on the other, so that the stitches turn into the cut step by step.
 */
function stationsPaired({ railA, railB }: Rails): Rails {
  const common = Math.max(1, Math.min(railA.length, railB.length) - 1)
  const restA = railA.slice(common - 1)
  const restB = railB.slice(common - 1)
  const inner = [...lengthShares(restA), ...lengthShares(restB)]
    .filter((share) => share > SAME_STATION && share < 1 - SAME_STATION)
    .sort((a, b) => a - b)
  const shares = [...inner.filter((share, i) => i === 0 || share - inner[i - 1] > SAME_STATION), 1]
  const stationsOn = (rest: readonly Point[]) =>
    shares.map((share) => polylineAt(rest, share * polylineLength(rest)))
  return {
    railA: [...railA.slice(0, common), ...stationsOn(restA)],
    railB: [...railB.slice(0, common), ...stationsOn(restB)],
  }
}

/** How far along a line its inner points lie, as shares of its length. */
function lengthShares(line: readonly Point[]): number[] {
  const stations = polylineStations(line)
  const length = stations[stations.length - 1]
  return length > 0 ? Array.from(stations.subarray(1, -1), (station) => station / length) : []
}
