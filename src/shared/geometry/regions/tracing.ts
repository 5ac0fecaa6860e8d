// Follows the borders of an area round to rings.
import type { Borders } from './borders'

/** Places and borders in turn: each border leads from its place to the next. */
export interface TracedLoop {
  places: number[]
  borders: number[]
}

/**
 * The loops round an area, which lies to their right on screen. Parts that only meet in a point have loops of their
 * own, and so have holes that touch the outline.
 *
 * @param side tells for each border on which side of it the area lies: 1 below it on screen, −1 above it, 0 neither
 */
export function loopsTraced(
  { from, to }: Borders,
  x: readonly number[],
  y: readonly number[],
  side: readonly number[],
): TracedLoop[] {
  const startOf = (border: number) => (side[border] > 0 ? from[border] : to[border])
  const endOf = (border: number) => (side[border] > 0 ? to[border] : from[border])

  // the borders that lead away from a place, as a row for each place
  const leaving = new Array<number>(x.length).fill(-1)
  const nextLeaving = new Array<number>(from.length).fill(-1)
  for (let border = from.length - 1; border >= 0; border--) {
    if (side[border] === 0) continue
    nextLeaving[border] = leaving[startOf(border)]
    leaving[startOf(border)] = border
  }

  const loops: TracedLoop[] = []
  const placeOnWay = new Array<number>(x.length).fill(-1)
  for (let first = 0; first < from.length; first++) {
    if (side[first] === 0 || !take(first)) continue
    const places = [startOf(first)]
    const borders = [first]
    placeOnWay[places[0]] = 0
    while (borders.length > 0) {
      const border = borders[borders.length - 1]
      const place = endOf(border)
      const met = placeOnWay[place]
      if (met >= 0) {
        // back at a place of the way: what lies between is a loop
        const loop = { places: places.splice(met), borders: borders.splice(met) }
        for (const passed of loop.places) placeOnWay[passed] = -1
        loops.push(loop)
        continue
      }
      const next = nextBorder(startOf(border), place)
      if (next < 0) break
      take(next)
      placeOnWay[place] = places.length
      places.push(place)
      borders.push(next)
    }
    for (const place of places) placeOnWay[place] = -1
  }
  return loops

  /** Takes a border off the row of its place; false when it was taken before. */
  function take(border: number): boolean {
    const place = startOf(border)
    let before = -1
    for (let other = leaving[place]; other >= 0; other = nextLeaving[other]) {
      if (other === border) {
        if (before < 0) leaving[place] = nextLeaving[border]
        else nextLeaving[before] = nextLeaving[border]
        return true
      }
      before = other
    }
    return false
  }

  /** Of the borders that lead on, the one that bounds the same part: the first from the way back through the area. */
  function nextBorder(cameFrom: number, place: number): number {
    let best = leaving[place]
    if (best < 0 || nextLeaving[best] < 0) return best
    const backX = x[cameFrom] - x[place]
    const backY = y[cameFrom] - y[place]
    const farRound = (dx: number, dy: number): boolean => {
      const turn = backX * dy - backY * dx
      return turn > 0 || (turn === 0 && backX * dx + backY * dy > 0)
    }
    let bestX = x[endOf(best)] - x[place]
    let bestY = y[endOf(best)] - y[place]
    for (let other = nextLeaving[best]; other >= 0; other = nextLeaving[other]) {
      const dx = x[endOf(other)] - x[place]
      const dy = y[endOf(other)] - y[place]
      const far = farRound(dx, dy)
      const bestFar = farRound(bestX, bestY)
      if (far === bestFar ? bestX * dy - bestY * dx <= 0 : far) continue
      best = other
      bestX = dx
      bestY = dy
    }
    return best
  }
}
