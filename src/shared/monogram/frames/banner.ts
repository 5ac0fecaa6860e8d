// A ribbon that is arched upward, with a notch in each end.
import { degrees } from '../../geometry/angle'
import { boxCentre, boxWidth, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import type { FrameOutline } from './frame-outline'
import { arcPoints, ringDeduped } from './outline-points'

/** How far the middle line rises, as a share of its chord. */
const RISE = 0.12
/** How deep a notch is, as a share of the ribbon's thickness. */
const NOTCH = 0.35

/** Drawn with the top of its middle line at the origin. */
function ribbon(chord: number, thickness: number) {
  const rise = RISE * chord
  const radius = ((chord / 2) ** 2 + rise ** 2) / (2 * rise)
  const centre: Point = { x: 0, y: radius }
  const halfSpanDeg = degrees(Math.asin(Math.min(1, chord / 2 / radius)))
  const notchDeg = halfSpanDeg - degrees((NOTCH * thickness) / radius)
  const along = (from: number, to: number, beside: number) =>
    arcPoints(centre, radius + beside, from - 90, to - 90)
  const [rightNotch] = along(notchDeg, notchDeg, 0)
  const ring = [
    ...along(-halfSpanDeg, halfSpanDeg, thickness / 2),
    rightNotch,
    ...along(halfSpanDeg, -halfSpanDeg, -thickness / 2),
    { ...rightNotch, x: -rightNotch.x },
  ]
  return { ring, centre, radius, halfSpanDeg }
}

/** As wide as told over all; the thickness is the ribbon's own, so the whole stands higher. */
export function bannerOutline(width: number, thickness: number): FrameOutline {
  let chord = width
  let drawn = ribbon(chord, thickness)
  for (let i = 0; i < 4; i++) {
    chord *= width / boxWidth(pointsBox(drawn.ring)!)
    drawn = ribbon(chord, thickness)
  }
  const { ring, centre, radius, halfSpanDeg } = drawn
  const middle = boxCentre(pointsBox(ring)!)
  const moved = ({ x, y }: Point): Point => ({ x: x - middle.x, y: y - middle.y })
  return {
    ring: ringDeduped(ring.map(moved)),
    letterCentre: moved({ x: 0, y: 0 }),
    arc: { centre: moved(centre), radius, halfSpanDeg },
  }
}
