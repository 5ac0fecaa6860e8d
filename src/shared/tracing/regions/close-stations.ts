import { type Point, pointBetween, pointDistance } from '../../geometry/point'
import type { PairedRails } from '../traced/region-columns'

/** The same column with stations no farther apart on either rail. */
export function closeStations(
  { railA, railB }: PairedRails,
  apart: number,
): { railA: Point[]; railB: Point[] } {
  const close = { railA: [railA[0]], railB: [railB[0]] }
  for (let i = 1; i < railA.length; i++) {
    const way = Math.max(pointDistance(railA[i - 1], railA[i]), pointDistance(railB[i - 1], railB[i]))
    const steps = Math.max(1, Math.ceil(way / apart))
    for (let step = 1; step <= steps; step++) {
      close.railA.push(pointBetween(railA[i - 1], railA[i], step / steps))
      close.railB.push(pointBetween(railB[i - 1], railB[i], step / steps))
    }
  }
  return close
}

/** Nobody sees so little, in document units. */
const EVEN = 0.2

/** The same column without the stations that lie evenly between others. */
export function fewStations({ railA, railB }: PairedRails): PairedRails {
  const kept = [0]
  const isEven = (rail: readonly Point[], from: number, to: number) =>
    rail
      .slice(from, to)
      .every((point, i) => pointDistance(point, pointBetween(rail[from], rail[to], i / (to - from))) < EVEN)
  for (let at = 1; at < railA.length - 1; at++) {
    const from = kept[kept.length - 1]
    if (!isEven(railA, from, at + 1) || !isEven(railB, from, at + 1)) kept.push(at)
  }
  kept.push(railA.length - 1)
  return { railA: kept.map((at) => railA[at]), railB: kept.map((at) => railB[at]) }
}
