// Where an area runs out to a point between two others, its widened tip would end in a bar. It keeps its point.
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'
import type { BorderPiece } from './border-pieces'

/** In floors: so far along them, its two borders are no farther apart than this. */
const ALONG = 1
const TIP_WIDTH = 0.5
/** It reaches its full width over so many floors. */
const TIP_LENGTH = 3

type Line = readonly Point[]

/** The widened lines, which narrow towards such tips as they were drawn. `floor` is the least width of a stroke. */
export function withPointedTips(
  pieces: readonly BorderPiece[],
  drawn: readonly Line[],
  widened: readonly Line[],
  floor: number,
): Line[] {
  const meeting = new Map<number, number[]>()
  pieces.forEach(({ from, to }, piece) => {
    if (from === null || to === null || from === to) return
    for (const end of [from, to]) meeting.set(end, [...(meeting.get(end) ?? []), piece])
  })
  /** The place on a piece that is so far from its end. */
  const placeFrom = (end: number, piece: number): Point => {
    const line = drawn[piece]
    const steps = Math.min(line.length - 1, Math.ceil(ALONG * floor))
    return line[pieces[piece].from === end ? steps : line.length - 1 - steps]
  }
  const isTip = (end: number | null, piece: number): boolean =>
    end !== null &&
    drawn[piece].length > ALONG * floor &&
    (meeting.get(end) ?? []).some(
      (other) =>
        other !== piece && pointDistance(placeFrom(end, piece), placeFrom(end, other)) < TIP_WIDTH * floor,
    )
  return widened.map((line, piece) => {
    const { from, to } = pieces[piece]
    if (line === drawn[piece] || from === to) return line
    const [fromStart, fromEnd] = [isTip(from, piece), isTip(to, piece)]
    if (!fromStart && !fromEnd) return line
    return line.map((point, i) => {
      const steps = Math.min(fromStart ? i : Infinity, fromEnd ? line.length - 1 - i : Infinity)
      return pointBetween(drawn[piece][i], point, Math.min(1, steps / (TIP_LENGTH * floor)))
    })
  })
}
