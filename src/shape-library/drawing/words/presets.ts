// Well-known outlines that fill the frame from -1 to 1.
import { degrees, radians } from '../../../shared/geometry/angle'
import { heartSpot } from '../../../shared/geometry/figures'
import { Piece } from '../piece'
import { arc, capsule, discsOutline } from './curves'
import { k } from './polygons'
import { polar } from './stars'

/** Its tip is up. */
export const teardrop = (): Piece => {
  const touch = degrees(Math.acos(0.6 / 1.4))
  return k`0 -1, ${arc(0.6, touch - 90, 270 - touch, 26, 0, 0.4)}`.fitted()
}

/** It opens to the right. */
export const crescent = (): Piece => {
  const inner = arc(0.82, -80.2, -279.8, 24, 0.45).nodes.slice(1, -1)
  return k`${arc(1, 53.9, 306.1, 28)}, ${inner}`.fitted()
}

export const spade = (): Piece => {
  const leaf = Array.from({ length: 37 }, (_, i) => heartSpot(30 + (300 * i) / 36))
  return k`${new Piece(leaf).scaled(1 / 17, -0.82 / 17).at(0, -0.18)}, -0.12 0.42, -0.34 1, 0.34 1, 0.12 0.42`.fitted()
}

export const club = (): Piece => {
  const discs = [
    { x: 0, y: -0.43, radius: 0.46 },
    { x: 0.44, y: 0.26, radius: 0.46 },
    { x: -0.44, y: 0.26, radius: 0.46 },
  ]
  // the stem stands where the outline, in steps of 5 degrees, would run below
  const leaf = discsOutline(discs, 5).at(0, -0.12).nodes
  return k`${leaf.slice(0, 12)}, 0.13 0.42, 0.32 1, -0.32 1, -0.13 0.42, ${leaf.slice(25)}`.fitted()
}

/** Soft petals in one outline; the first points to the right, or up with an odd number. */
export const petals = (count: number, radius: number, swing: number): Piece => {
  const first = count % 2 ? 90 : 0
  const reach = (angle: number) => radius + swing * Math.cos(radians(count * (angle + first)))
  return polar(12 * Math.max(5, count), reach, 0).fitted()
}

/** Its broad end is down. */
export const egg = (): Piece =>
  arc(1, 0, 352.5, 47)
    .moved(({ x, y }) => ({ x: 0.72 * x * (1 + 0.22 * y), y }))
    .fitted()

export const stadium = (): Piece => capsule(2, 0.45, 0, 12).fitted()

export const archway = (): Piece => k`-1 1, ${arc(1, 180, 360, 20, 0, -0.25)}, 1 1`.fitted()

export const dome = (): Piece => arc(1, 0, -180, 20).fitted()

export const cross = (half = 0.34): Piece =>
  k`${-half} -1, ${half} -1, ${half} ${-half}, 1 ${-half}, 1 ${half}, ${half} ${half}, ${half} 1, ${-half} 1,
    ${-half} ${half}, -1 ${half}, -1 ${-half}, ${-half} ${-half}`.cornered()

export const arrow = (): Piece => k`-1 -0.42, 0.15 -0.42, 0.15 -1, 1 0, 0.15 1, 0.15 0.42, -1 0.42`.cornered()

export const chevron = (): Piece => k`-1 -1, 0.25 -1, 1 0, 0.25 1, -1 1, -0.25 0`.cornered()

export const heraldShield = (): Piece =>
  k`-1 -1, 1 -1, 1 -0.15, 0.82 0.35, 0.45 0.75, 0 1, -0.45 0.75, -0.82 0.35, -1 -0.15`.cornered()

export const lightning = (): Piece => k`0.45 -1, -0.5 0.2, -0.1 0.2, -0.45 1, 0.5 -0.15, 0.1 -0.15`.cornered()
