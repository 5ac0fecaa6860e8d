// Follows the borders of an area round to rings.
import type { Borders } from './borders'
import type { NodedEdges } from './noding'
import { USUAL_ROOM, withRoom } from './working-lists'

/** Places and borders in turn: each border leads from its place to the next. A loop is the end of both lists. */
export interface TracedWay {
  places: Int32Array
  borders: Int32Array
}

const way: TracedWay = { places: new Int32Array(USUAL_ROOM), borders: new Int32Array(USUAL_ROOM) }
/** The first border that leads away from each place, and the next one after each border. */
let leaving = new Int32Array(USUAL_ROOM)
let nextLeaving = new Int32Array(USUAL_ROOM)
/** Where on the way a place stands; −1 for one that doesn't. */
let placeOnWay = new Int32Array(USUAL_ROOM)

/**
 * Tells the loops round an area, which lies to their right on screen. Parts that only meet in a point have loops of their
 * own, and so have holes that touch the outline.
 *
 * @param side tells for each border on which side of it the area lies: 1 below it on screen, −1 above it, 0 neither
 * @param tell is given the way, and where on it the loop begins and ends; the lists hold until it returns
 */
export function traceLoops(
  { count, from, to }: Borders,
  { places: placeCount, x, y }: NodedEdges,
  side: Int32Array,
  tell: (way: TracedWay, first: number, end: number) => void,
): void {
  const startOf = (border: number) => (side[border] > 0 ? from[border] : to[border])
  const endOf = (border: number) => (side[border] > 0 ? to[border] : from[border])

  way.places = withRoom(way.places, count + 1)
  way.borders = withRoom(way.borders, count + 1)
  leaving = withRoom(leaving, placeCount)
  nextLeaving = withRoom(nextLeaving, count)
  placeOnWay = withRoom(placeOnWay, placeCount)
  leaving.fill(-1, 0, placeCount)
  placeOnWay.fill(-1, 0, placeCount)
  for (let border = count - 1; border >= 0; border--) {
    if (side[border] === 0) continue
    const start = startOf(border)
    nextLeaving[border] = leaving[start]
    leaving[start] = border
  }

  const { places, borders } = way
  for (let first = 0; first < count; first++) {
    if (side[first] === 0 || !take(first)) continue
    let length = 1
    places[0] = startOf(first)
    borders[0] = first
    placeOnWay[places[0]] = 0
    while (length > 0) {
      const border = borders[length - 1]
      const place = endOf(border)
      const met = placeOnWay[place]
      if (met >= 0) {
        // back at a place of the way: what lies between is a loop
        for (let i = met; i < length; i++) placeOnWay[places[i]] = -1
        tell(way, met, length)
        length = met
        continue
      }
      const next = nextBorder(startOf(border), place)
      if (next < 0) break
      take(next)
      placeOnWay[place] = length
      places[length] = place
      borders[length++] = next
    }
    for (let i = 0; i < length; i++) placeOnWay[places[i]] = -1
  }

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
