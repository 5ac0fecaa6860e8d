// Round outlines and the arcs of which others are made. Angles run clockwise on screen, -90 points up.
import { angleVector } from '../../../shared/geometry/angle'
import { heartSpot } from '../../../shared/geometry/figures'
import type { Point } from '../../../shared/geometry/point'
import { Piece } from '../piece'
import { disc } from './polygons'

/** Part of a circle about a place, in even steps with both ends. Its end may lie before its start. */
export const arc = (
  radius: number,
  from: number,
  to: number,
  steps: number,
  x = 0,
  y = 0,
  down = radius,
): Piece =>
  new Piece(
    Array.from({ length: steps + 1 }, (_, i) => {
      const way = angleVector(from + ((to - from) * i) / steps)
      return { x: x + radius * way.x, y: y + down * way.y }
    }),
  )

/** Part of a ring, from one angle to another. */
export const sector = (outer: number, inner: number, from: number, to: number, steps: number): Piece =>
  new Piece([...arc(outer, from, to, steps), ...arc(inner, to, from, steps)])

/** A disc with a round hole. */
export const hoop = (outer: number, inner: number, count = 36): Piece =>
  disc(outer, count).holed(disc(inner, Math.max(16, Math.round((count * inner) / outer))))

/** A bar with round ends, this long in all. */
export function capsule(length: number, radius: number, degrees = 0, steps = 8): Piece {
  const end = Math.max(0, length / 2 - radius)
  return new Piece([...arc(radius, -90, 90, steps, end), ...arc(radius, 90, 270, steps, -end)]).turned(
    degrees,
  )
}

export function roundedRect(across: number, down: number, corner: number, steps = 4): Piece {
  const radius = Math.min(corner, across, down)
  const x = across - radius
  const y = down - radius
  return new Piece([
    ...arc(radius, 180, 270, steps, -x, -y),
    ...arc(radius, 270, 360, steps, x, -y),
    ...arc(radius, 0, 90, steps, x, y),
    ...arc(radius, 90, 180, steps, -x, y),
  ])
}

/** A curve from one point to another that a third one pulls to itself, in even steps with both ends. */
export const bend = (from: Point, pull: Point, to: Point, steps = 10): Piece =>
  new Piece(
    Array.from({ length: steps + 1 }, (_, i) => {
      const t = i / steps
      const [a, b, c] = [(1 - t) ** 2, 2 * (1 - t) * t, t ** 2]
      return { x: a * from.x + b * pull.x + c * to.x, y: a * from.y + b * pull.y + c * to.y }
    }),
  )

/** A leaf between two points on the level axis. */
export function lens(length: number, width: number, steps = 14): Piece {
  const edge = (side: 1 | -1) => (_: unknown, i: number) => ({
    x: side * length * (0.5 - i / steps),
    y: (-side * width * Math.sin((Math.PI * i) / steps)) / 2,
  })
  return new Piece([...Array.from({ length: steps }, edge(1)), ...Array.from({ length: steps }, edge(-1))])
}

/** Between a circle at 2 and a square at high numbers; below 1 its sides bend inwards. */
export const squircle = (power: number, count = 48): Piece =>
  arc(1, 0, 360 - 360 / count, count - 1).moved(({ x, y }) => {
    const eased = (part: number) => Math.sign(part) * Math.abs(part) ** (2 / power)
    return { x: eased(x), y: eased(y) }
  })

/** A soft body by its radii, at equal angles clockwise from the top. */
export const blob = (radii: readonly number[], count = 64): Piece =>
  new Piece(
    Array.from({ length: count }, (_, i) => {
      const place = (i / count) * radii.length
      const before = Math.floor(place)
      const share = (1 - Math.cos(Math.PI * (place - before))) / 2
      const radius = radii[before] * (1 - share) + radii[(before + 1) % radii.length] * share
      return angleVector(-90 + (360 * i) / count, radius)
    }),
  )

/** The outline round discs that overlap, as it is seen from the origin. */
export function discsOutline(discs: readonly { x: number; y: number; radius: number }[], step = 4): Piece {
  const reach = (degrees: number) => {
    const way = angleVector(degrees)
    const ends = discs.map(({ x, y, radius }) => {
      const along = x * way.x + y * way.y
      return along + Math.sqrt(radius ** 2 - (x * x + y * y - along * along))
    })
    return Math.max(0, ...ends.filter(Number.isFinite))
  }
  const directions = Array.from({ length: Math.round(360 / step) }, (_, i) => i * step)
  return new Piece(
    directions.flatMap((degrees) => (reach(degrees) > 0 ? [angleVector(degrees, reach(degrees))] : [])),
  )
}

export const heart = (count = 40): Piece =>
  new Piece(Array.from({ length: count }, (_, i) => heartSpot((360 * i) / count))).fitted()
