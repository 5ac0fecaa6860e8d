// What musicians practise with.
import { arc, behind, both, dot, fused, k, oval, type Piece, stroke } from '../../../drawing'

export const metronome = (): Piece[] => {
  // The same shape serves as the pendulum and as the hole for it. With a room of 5 each stroke is
  // 5 wider, which leaves 2.5 free on either side.
  const pendulum = (room: number) =>
    fused(stroke(4.4 + room, k`-2 -14, 6 -90`), stroke(11 + room, k`2.6 -58, 3.9 -70`, 'butt'))
  return [
    pendulum(0),
    k`-36 0 c, -36 -8 c, -28 -8 c, -21 -51, -14 -94, -9.5 -106, 0 -110, 9.5 -106, 14 -94, 21 -51, 28 -8 c,
      36 -8 c, 36 0 c`.holed(pendulum(5)),
  ]
}

export const tuningFork = (): Piece[] => {
  // The ringing arcs are centred on (0, -104), between the prongs, and mirrored to the other side.
  // Fork and arcs are drawn upright and turned together at the end.
  const sound = (radius: number) => stroke(3.6, arc(radius, -34, 34, 4, 0, -104))
  return [
    fused(
      stroke(5.6, k`-7 -124, ${arc(7, 180, 0, 8, 0, -58)}, 7 -124`, 'butt'),
      stroke(6, k`0 -54, 0 -14`, 'butt'),
      dot(0, -10, 6.6),
    ),
    ...both(sound(20), sound(30)),
  ].map((piece) => piece.turned(12, 0, -60))
}

export const musicStand = (): Piece[] => {
  const quaver = fused(
    oval(6.4, 4.8, 12).at(-6, -97, -22),
    stroke(3, k`-0.6 -98, -0.6 -118`, 'butt'),
    stroke(3.4, k`-0.6 -117, 7 -111, 7.6 -106`, 'butt', 'round'),
  )
  const sheet = k`-30 -124 c, 30 -124 c, 28 -86 c, -28 -86 c`.holed(quaver)
  const stand = fused(
    [k`0 -36, -40 0`, k`0 -36, 40 0`, k`0 -36, 0 0`].map((leg) => stroke(5, leg, 'round', 'butt')),
    stroke(5.4, k`0 -34, 0 -84`, 'butt'),
    k`-46 -112 c, 46 -112 c, 41 -80 c, -41 -80 c`,
  )
  // The stand is set behind the sheet with a gap, so its wider desk shows as a rim around the
  // paper.
  return [sheet, ...behind(stand, [sheet], { gap: 2.6 })]
}
