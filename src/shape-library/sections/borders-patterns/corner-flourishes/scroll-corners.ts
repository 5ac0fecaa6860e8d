// Corners of scrolls, drawn for the upper left corner of a frame.
import { blade, fused, grownTogether, half, k, type Piece, stroke, swell, taper } from '../../../drawing'
import { flourishPen } from '../../../kits/pens'
import { fleurDeLis, loops, mitred, offshoot, walk } from '../../../kits/scrolls'

const { slot } = flourishPen

export const victorianCorner = () => {
  const leaf = blade(30, 9, k`0.1 0.55, 0.35 1, 0.6 0.85, 0.85 0.4`, { rib: [0.12, 0.7], slot })
  // Starting on the diagonal at -45, square to it, lets the scroll and its mirror image join in
  // one smooth curve.
  const scroll = stroke(swell(6, 5, 3.4, 0.25), walk(24, 24, -45, [45, 34], 22, [-30, 40], [420, 15, 4.5]))
  // The scroll's first bend ends near 48 14 and runs on level, so a start at 50 14 lies on it.
  const curl = stroke(taper(4.6, 3.3), walk(50, 14, 55, [-65, 20], 4, [330, 9.5, 3.4]))
  const tip = stroke(taper(6, 4), walk(24, 24, -135, 12), 'round', 'point')
  return grownTogether(fused(mitred(scroll, curl), tip), [leaf.at(22, 22, 135)])
}

export const swirlCorner = () =>
  fused(
    mitred(
      stroke(swell(6, 5.6, 3.4, 0.2), walk(8, 8, 0, 34, [-18, 60], [430, 19, 4.6])),
      stroke(taper(5.2, 4), walk(40, 8, 90, 18, [-260, 9, 4])),
    ),
  )

export const filigreeCorner = () => {
  // The same way as the main stroke below, but without its final curl, so that the shares count
  // along the open part only. Change both together, or the curls come loose from the stroke.
  const arm = walk(16, 16, 0, 30, [-14, 60], 24, [14, 60], 12)
  const curl = (share: number, off: number, turn: number) =>
    stroke(3.4, offshoot(arm, share, off, 12, [turn, 7, 3.5]))
  return fused(
    mitred(
      stroke(swell(4.6, 4.2, 3.8, 0.2), walk(16, 16, 0, 30, [-14, 60], 24, [14, 60], 12, [330, 11.5, 4])),
      [curl(0.3, 60, 300), curl(0.55, -60, -300), curl(0.72, 60, 300)],
      stroke(taper(4.4, 3.6), k`16 16, 12 7, 5 2, -1 -1`, 'round', 'point'),
    ),
  )
}

export const heartScrollCorner = () => {
  const arm = walk(6, 6, 0, 30, [-16, 60], 22, [400, 15, 4.4])
  // Half a heart, drawn upright along x = 0 and turned onto the diagonal; `mitred` adds the other
  // half. Its tip lands near 7.6 7.6, close to the start of the arms at 6 6.
  const heartSide = k`0 36, 12 24, 24 10, 28 -4, 22 -14, 12 -14, 3 -6, 0 2`.at(28, 28, 135, 0.8)
  return fused(
    mitred(
      stroke(swell(4, 5.4, 4.4), heartSide),
      stroke(swell(5.4, 5, 3.4, 0.15), arm),
      stroke(taper(4.4, 3.4), offshoot(arm, 0.4, 65, 10, [300, 7.5, 3.4])),
    ),
  )
}

export const fleurCorner = () =>
  fused(
    fleurDeLis().at(30, 30, -45, 0.74),
    mitred(stroke(swell(5.4, 5, 3.4, 0.15), walk(42, 6, 0, 24, [-16, 60], 16, [400, 15, 4.4]))),
  )

export const damaskCorner = () => {
  // The outline and its holes go through the same placing, which keeps them in register.
  const inPlace = (piece: Piece) => piece.at(38, 38, -45, 0.9)
  const lobe = k`3 0 c, 12 -6, 15 2, 10 12, 3 14 c`
  return fused(
    inPlace(half`0 -44 c, 5 -34, 12 -26, 20 -14, 22 0, 16 14, 6 22, 0 28 c`),
    mitred(stroke(swell(5.6, 5, 3.4, 0.15), walk(26, 14, -20, [20, 30], 26, [-20, 50], [400, 15, 4.4]))),
  ).holed([half`0 -30 c, 5 -20, 6 -10, 0 -4 c`, lobe, lobe.mirrored()].map(inPlace))
}

/** A way to the corner, and back along its mirror image. */
const roundCorner = (way: Piece): Piece => {
  // The way has to end on the diagonal. Its last point is left out here, since its mirror image is
  // the same point and would be doubled.
  const back = way.nodes.slice(0, -1).map(({ x, y }) => ({ x: y, y: x }))
  return k`${way}, ${back.reverse()}`
}

export const swashCorner = () => {
  // The width swells twice along the way, between 3.4 and 6.6. The absolute value is needed
  // because a negative number to the power 1.2 is NaN.
  const pressure = (share: number) => 3.4 + 3.2 * Math.abs(Math.sin(2 * Math.PI * share + 0.3)) ** 1.2
  return loops(pressure, roundCorner(k`116 12, 80 9, 50 10, 32 14, 22 24, 22 38, 30 50, 42 54, 52 52`), 6)
}

export const tendrilCorner = () => {
  const lead = walk(18, 18, -45, [45, 16])
  // The coil is built on from the point where the lead ends, already running level.
  const { x, y } = lead.nodes[lead.nodes.length - 1]
  const coil = Array.from({ length: 90 }, (_, i) => {
    // Counting from i + 1 avoids repeating the lead's last point. The coil makes 3.3 turns, and it
    // loops over itself because its radius of 12 is greater than the advance of 4.8 per radian.
    const turn = (6.6 * Math.PI * (i + 1)) / 90
    return { x: x + 4.8 * turn + 12 * Math.sin(turn), y: y + 12 - 12 * Math.cos(turn) }
  })
  return fused(
    mitred(
      loops((share) => 4.4 - 0.6 * share, k`${lead}, ${coil}`, 7),
      stroke(taper(4.2, 3.6), k`18 18, 12 8, 4 2, -2 -2`, 'round', 'point'),
    ),
  )
}

export const waveCorner = () => {
  const base = walk(6, 6, 0, 114)
  const wave = (share: number, radius: number) =>
    stroke(swell(4.6, 5, 3.4, 0.3), offshoot(base, share, 30, [40, 18], 2, [280, radius, 3.5]))
  return fused(mitred(stroke(4.6, base), wave(0.36, 10), wave(0.61, 9), wave(0.85, 8)))
}
