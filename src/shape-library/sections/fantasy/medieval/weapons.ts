// Swords, lances, bows and what else a knight has to fear.
import { disc, dot, fused, half, k, layered, type Piece, slot, spot, stroke, taper } from '../../../drawing'

/** Its point is up. */
export const SWORD = half`0 -130 c, 5 -112 c, 5 -37 c, 13 -37.6, 24.5 -41.4 c, 24 -36, 14 -31.4, 3.4 -30.6 c, 3.4 -13 c,
  7.4 -10.6, 8.6 -6.4, 5.6 -1.8, 0 -0.4`

export const longsword = (): Piece => SWORD

/**
 * Scaled and moved, the sword has its pommel near y -112 and its point at -216. Flipping it about
 * y -112 brings the point down to -8, well inside the stone, whose top is at -44.
 */
export const swordInStone = (): Piece =>
  fused(
    SWORD.scaled(0.8).at(0, -112).flipped(-112),
    k`-52 0 c, -48 -16, -38 -30 c, -24 -36, -14 -44 c, 0 -42, 16 -44 c, 26 -36, 40 -24, 52 0 c`,
  ).holed(slot(k`-8 -32, -16 -22, -14 -12`), slot(k`18 -32, 26 -18`), slot(k`-34 -18, -28 -8`, 2.6))

export const spikedMace = (): Piece => {
  // The spikes are 36 degrees apart, with 90 left out because the shaft leaves the ball there.
  // Each has its base at radius 13, inside the ball's 13.6, so that it fuses, and its tip at 22.
  const spikes = [-90, -54, -18, 18, 54, 126, 162, 198, 234].map((degrees) => {
    const [left, tip, right] = [spot(13, degrees - 12), spot(22, degrees), spot(13, degrees + 12)]
    return k`0 0 c, ${[left]}, ${[tip]}, ${[right]}`.cornered()
  })
  return fused(
    [disc(13.6, 24), ...spikes].map((piece) => piece.at(0, -96)),
    stroke(10, k`0 -84, 0 -76`, 'butt'),
    stroke(taper(6.6, 7.4), k`0 -80, 0 -10`, 'butt'),
    stroke(10, k`0 -15, 0 -6`),
  )
    .holed(slot(k`-1.6 -26, 1.6 -29`, 2.2))
    .turned(22)
}

export const battleAxe = (): Piece =>
  half`0 -126 c, 4.6 -108, 5 -98 c, 14 -101, 22 -106, 28 -113 c, 35 -102, 38 -88, 36 -74, 29 -62 c, 22 -70, 14 -75,
    5 -78 c, 4.4 -8, 6 -5, 4 -0.6, 0 0`.holed(dot(0, -88, 2.6))

/** Of a tournament, with a pennon behind its head. */
export const lance = (): Piece => {
  // Laid out along y = 0 with the point to the right, then turned by -30 degrees as a whole: the
  // point at (74, 0) ends near (64, -77). The pennon is already in final coordinates and isn't
  // turned, so it has to be moved separately if the angle changes.
  const shaft = [
    stroke(6.4, k`-66 0, -40 0`, 'round', 'butt'),
    k`-42 -12 c, -30 -4.4 c, -30 4.4 c, -42 12 c`,
    stroke(taper(7, 5), k`-32 0, 60 0`, 'butt'),
    k`58 -2.6 c, 58 -5 c, 74 0 c, 58 5 c, 58 2.6 c`,
  ]
  const pennon = k`50 -68 c, 36 -84, 18 -78, 2 -82, -18 -92 c, -8 -76 c, -24 -62 c, -8 -58, 6 -62, 19 -51 c`
  return fused(
    shaft.map((piece) => piece.at(0, -40, -30)),
    pennon,
  ).holed(slot(k`36 -70, 22 -68, 6 -72`, 3))
}

export const bowAndQuiver = (): Piece[] => {
  // The sine makes the stave 3.8 thick at its tips and 7 in the middle.
  const bow = fused(
    stroke((t) => 3.8 + 3.2 * Math.sin(Math.PI * t), k`8 -124, 20 -110, 29 -88, 32 -62, 29 -36, 20 -14, 8 0`),
    stroke(3.2, k`8.6 -123, 8.6 -1`),
  ).at(8, 0)
  const [foot, mouth] = k`-28 -10, -10 -78`.nodes
  // The quiver's direction from foot to mouth, 18 across and 68 up. Since y grows downward,
  // atan2(-68, 18) gives about -75 degrees.
  const lean = (Math.atan2(mouth.y - foot.y, mouth.x - foot.x) * 180) / Math.PI
  // The order of the moves matters. An arrow lies along the x axis, is turned by its own small
  // angle, is shifted across the mouth by its offset, and only then is carried to the mouth and
  // turned with the quiver. Its shaft starts 6 before the origin, so it begins inside the quiver.
  const arrow = (offset: number, degrees: number, length: number) =>
    [
      stroke(3.3, k`-6 0, ${length} 0`, 'butt'),
      k`1.4 0 c, -3 4.4 c, -13 4.4 c, -10 0 c, -13 -4.4 c, -3 -4.4 c`.at(length, 0),
    ].map((piece) => piece.at(0, 0, degrees).at(0, offset).at(mouth.x, mouth.y, lean))
  const quiver = fused(
    stroke(taper(14, 22), [foot, mouth], 'round', 'butt'),
    arrow(-6, -17, 32),
    arrow(0, 0, 42),
    arrow(6, 12, 31),
  )
  return layered([bow, quiver.holed(slot(k`-17 -64, -4 -60`, 2.6))])
}
