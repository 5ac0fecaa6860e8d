import { columnRails } from '../document/satin-column'
import type { Shape } from '../document/shape'
import type { Point } from '../geometry/point'
import { polylineAt, polylineStations } from '../geometry/polyline'

/**
 * The rails of a satin column, so that the points of one lie across from those of the other as they are sewn; null without
 * any. Rails that have different numbers of points share out their lengths.
 */
export function stationRails(
  shape: Pick<Shape, 'points' | 'railSplit'>,
): { railA: Point[]; railB: Point[] } | null {
  const rails = columnRails(shape)
  if (!rails) return null
  const { railA, railB } = rails
  if (railA.length === railB.length) return { railA: [...railA], railB: [...railB] }
  const shares = [...sharesOf(railA), ...sharesOf(railB)].sort((a, b) => a - b)
  const stations = shares.filter((share, i) => i === 0 || share - shares[i - 1] > 1e-6)
  const at = (rail: readonly Point[]) => {
    const length = polylineStations(rail).at(-1)!
    return stations.map((share) => polylineAt(rail, share * length))
  }
  return { railA: at(railA), railB: at(railB) }
}

function sharesOf(rail: readonly Point[]): number[] {
  const stations = polylineStations(rail)
  const length = stations[stations.length - 1]
  return length > 0 ? Array.from(stations, (station) => station / length) : [0]
}
