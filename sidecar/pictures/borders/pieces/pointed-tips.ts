// Where an area runs out to a point between two others, its widened tip would end in a bar. It keeps its point.
import { type Point, pointBetween, pointDistance } from '../../../../src/shared/geometry/point'
import type { BorderPiece } from './border-pieces'

/** In floors: so far along them, its two borders are no farther apart than this. */
const ALONG = 1
const TIP_WIDTH = 0.5
/** It reaches its full width over so many floors, or where it was drawn as wide, if that is no farther than the longest. */
const TIP_LENGTH = 3
const LONGEST_TIP = 16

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
  /** The place on a piece that is so many floors from its end. */
  const placeFrom = (end: number, piece: number, floors: number): Point => {
    const line = drawn[piece]
    const steps = Math.min(line.length - 1, Math.ceil(floors * floor))
    return line[pieces[piece].from === end ? steps : line.length - 1 - steps]
  }
  /** In floors; null where the piece ends otherwise. */
  const tipLength = (end: number | null, piece: number): number | null => {
    if (end === null || drawn[piece].length <= ALONG * floor) return null
    const widthAt = (other: number, floors: number) =>
      pointDistance(placeFrom(end, piece, floors), placeFrom(end, other, floors)) / floor
    const beside = (meeting.get(end) ?? []).find(
      (other) => other !== piece && widthAt(other, ALONG) < TIP_WIDTH,
    )
    if (beside === undefined) return null
    let length = TIP_LENGTH
    while (length < LONGEST_TIP && widthAt(beside, length) < 1) length++
    return length < LONGEST_TIP ? length : TIP_LENGTH
  }
  return widened.map((line, piece) => {
    const { from, to } = pieces[piece]
    if (line === drawn[piece] || from === to) return line
    const [fromStart, fromEnd] = [tipLength(from, piece), tipLength(to, piece)]
    if (fromStart === null && fromEnd === null) return line
    const share = (steps: number, length: number | null) => (length === null ? 1 : steps / (length * floor))
    return line.map((point, i) =>
      pointBetween(
        drawn[piece][i],
        point,
        Math.min(1, share(i, fromStart), share(line.length - 1 - i, fromEnd)),
      ),
    )
  })
}
