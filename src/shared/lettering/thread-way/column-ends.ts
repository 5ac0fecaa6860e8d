// The rungs of a column at which it is entered and left.
import type { PlanPoint, TextColumn } from '../text-plan'
import type { StrokePlace } from './stroke'

/** A place so near to a rung is taken for it, in millimetres. */
const SAME_RUNG = 0.08

/** The column with nodes where thread comes to it and leaves it; it gets rungs there when it has none. */
export function columnWithEnds(drawn: TextColumn, entry?: StrokePlace, exit?: StrokePlace): TextColumn {
  const last = drawn.railA.length - 1
  const isTurned = entry && entry.onB === undefined ? entry.at > 0 : exit?.onB === undefined && exit?.at === 0
  const column = isTurned ? turned(drawn) : drawn
  const places = [entry, exit].map((place) => {
    if (!place || place.onB === undefined) return undefined
    const { at, onB } = place
    return { at: onRung(column[onB ? 'railB' : 'railA'], isTurned ? last - at : at), onB }
  })
  const added = [
    ...new Set(places.flatMap((place) => (place && !Number.isInteger(place.at) ? place.at : []))),
  ]
  added.sort((a, b) => a - b)
  const filled = (rail: readonly PlanPoint[]): PlanPoint[] => {
    const points = [...rail]
    for (const at of added.toReversed()) {
      const before = Math.floor(at)
      points.splice(before + 1, 0, between(rail[before], rail[before + 1], at - before))
    }
    return points
  }
  const [from, to] = places.map(
    (place): TextColumn['entry'] =>
      place && [Math.ceil(place.at) + added.filter((at) => at < place.at).length, place.onB],
  )
  return {
    ...column,
    railA: filled(column.railA),
    railB: filled(column.railB),
    ...(from && { entry: from }),
    ...(to && { exit: to }),
  }
}

const turned = ({ railA, railB, butt, ...column }: TextColumn): TextColumn => ({
  ...column,
  railA: railA.toReversed(),
  railB: railB.toReversed(),
  ...(butt && { butt: [butt[1], butt[0]] }),
})

const between = (a: PlanPoint, b: PlanPoint, share: number): PlanPoint => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
]

function onRung(rail: readonly PlanPoint[], at: number): number {
  const before = Math.min(rail.length - 2, Math.floor(at))
  const length = Math.hypot(rail[before + 1][0] - rail[before][0], rail[before + 1][1] - rail[before][1])
  const share = at - before
  return Math.min(share, 1 - share) * length < SAME_RUNG ? Math.round(at) : at
}
