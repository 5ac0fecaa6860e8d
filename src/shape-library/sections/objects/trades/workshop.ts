// Mechanics, electricians, plumbers, joiners and smiths.
import {
  arc,
  behind,
  blunted,
  box,
  dot,
  fused,
  half,
  k,
  type Piece,
  slot,
  stroke,
  taper,
} from '../../../drawing'
import { chisel } from '../../../kits/workshop'

/** The end of a spanner about the origin, open to the right. */
const jaw = (radius: number): Piece => {
  // Half the height of the opening. The lip is then found by Pythagoras, so the corners of the
  // mouth lie on the circle itself: radius 11 gives a mouth of 4.84, a lip of about 9.88 and a
  // throat at 0.66.
  const mouth = 0.44 * radius
  const lip = Math.sqrt(radius ** 2 - mouth ** 2)
  const throat = 0.06 * radius
  // The outline is left open between 150 and -150 degrees, on the side away from the mouth, where
  // the shank of a spanner joins. The arcs stop at 36 degrees, short of the lip corners at about
  // 26.
  return k`${arc(radius, -150, -36, 4)}, ${lip} ${-mouth} c, ${throat} ${-mouth} c, ${throat} ${mouth} c,
    ${lip} ${mouth} c, ${arc(radius, 36, 150, 4)}`
}

export const crossedSpanners = () => {
  // One closed run: along the top of the shank, round the right jaw, back along the bottom and
  // round the left jaw. Turning the left jaw by 180 makes its points begin at the bottom and end
  // at the top, which keeps that direction; a mirrored jaw would cross the outline.
  const spanner = k`-49 -3.8 c, 50.5 -3.4 c, ${jaw(9.4).at(59, 0)}, 50.5 3.4 c, -49 3.8 c,
    ${jaw(11).at(-59, 0, 180)}`
  const front = spanner.at(0, -55, -45)
  return [behind(spanner.at(0, -55, 45), [front]), front]
}

export const piston = () => {
  const rod = fused(
    stroke(taper(9, 13), k`0 -72, 0 -50, 0 -30`, 'butt'),
    dot(0, -18, 17),
    box(-23, -23, 23, -13, 2),
  ).holed(dot(0, -18, 8.6))
  const skirt = half`0 -87.8 c, 24 -87.8 c, 24 -66 c, 22 -58 c, 12 -55.4, 0 -54.8`.holed(dot(0, -73, 5))
  // The gap of 3.6 given for the rod repeats the spaces between the bands: -101 to -97.4, and
  // -91.4 to -87.8 above the skirt. Move one band and the others must follow.
  return [
    behind(rod, [skirt], { gap: 3.6 }),
    box(-24, -112, 24, -101, 2.4),
    k`-24 -97.4 c, 24 -97.4 c, 23 -91.4 c, -23 -91.4 c`,
    skirt,
  ]
}

/**
 * The four arms are separate strokes that share their end points, so moving a joint means editing
 * two arms, and for a side joint also its dot, its end of the frame and the level of the screw at
 * -40.
 */
export const carJack = () =>
  fused(
    stroke(7, k`-32 -40, 0 -72`),
    stroke(7, k`0 -72, 32 -40`),
    stroke(7, k`32 -40, 0 -8`),
    stroke(7, k`0 -8, -32 -40`),
    stroke(4.6, k`-40 -40, 55 -40`, 'round', 'butt'),
    dot(60, -40, 6.4),
    k`-24 -7 c, 24 -7 c, 28 0 c, -28 0 c`,
    k`-15 -84 c, -10 -84 c, -10 -79 c, 10 -79 c, 10 -84 c, 15 -84 c, 15 -72 c, -15 -72 c`,
    dot(-32, -40, 5.6),
    dot(32, -40, 5.6),
  ).holed(dot(60, -40, 3.2))

export const plug = () => [
  fused(
    box(-21, -68, 21, -59, 2.4),
    [-9.4, 9.4].map((x) => stroke(5.6, k`${x} -66, ${x} -92`, 'butt')),
  ),
  fused(
    k`-21 -56 c, 21 -56 c, 21.6 -40, 16 -27, 8 -21 c, -8 -21 c, -16 -27, -21.6 -40`,
    k`-8 -22 c, 8 -22 c, 5 -11 c, -5 -11 c`,
    stroke(5, k`0 -12, 0 0, 6 10, 20 14, 32 8, 38 -4`, 'butt'),
  ),
]

export const boltBulb = () => {
  // The blunting works on bare nodes, so the bolt is unpacked here and wrapped in an outline again
  // before it is cut from the glass.
  const bolt = blunted(k`5 -106, -13 -77, -1.6 -77, -6 -53, 13 -83, 1.6 -83, 9 -106`.nodes)
  return [
    half`0 -114, 15 -112, 27 -104, 34 -90, 35 -76, 31 -62, 23 -52, 17.6 -45, 16 -40 c, 0 -40 c`.holed(
      k`${bolt}`.cornered(),
    ),
    [-37, -28, -19].map((y, i) => {
      // Each ring narrows by 1.4, and its bottom equals the next ring's top: 16 to 14.6, then 14.6
      // to 13.2. Rings 6 high at a pitch of 9 leave gaps of 3, the same as to the glass above and
      // the tip below.
      const [top, bottom] = [16 - 1.4 * i, 14.6 - 1.4 * i]
      return k`${-top} ${y} c, ${top} ${y} c, ${bottom} ${y + 6} c, ${-bottom} ${y + 6} c`
    }),
    k`-7 -10 c, 7 -10 c, 4 -3 c, -4 -3 c`,
  ]
}

export const wrenchTap = () => {
  const wrench = fused(
    k`-4 -120 c, 21 -118 c, 23 -110 c, 23 -105 c, 5 -105 c, 5 -93.4 c, 22 -93.4 c, 23 -90 c, 7 -77 c, 7 -62 c,
      -7 -62 c, -7 -83 c, -17.4 -83 c, -17.4 -99 c, -9 -99 c, -8.6 -116`,
    stroke(9, k`0 0, 0 -64`, 'round', 'butt'),
  )
  const tap = fused(
    k`-9 -5 c, 9 -5 c, 12 0 c, -12 0 c`,
    box(-5.6, -58, 5.6, -4, 1.4),
    box(-8.6, -68, 8.6, -57, 2),
    stroke(8, k`3 -46, 18 -48.6, 28 -45, 32 -34`, 'butt'),
    stroke(4.4, k`0 -67, 0 -74`, 'butt'),
    stroke(5.4, k`-17 -75, 17 -75`),
  )
  const drop = half`0 -24 c, 2.6 -18.6, 3.6 -14.6, 0 -11`
  // The drop's 68 is the tap's 36 plus the 32 at which its spout ends, so it hangs straight under
  // the outlet. Move both together.
  return [wrench.turned(-22, 0, -60).at(-30, 0), tap.at(36, 0), drop.at(68, 0)]
}

export const malletChisel = () => {
  // The chisel comes as a list of pieces, and each gets the same move, which keeps them in
  // register.
  const front = chisel().map((piece) => piece.at(2, -56, -56))
  const mallet = fused(
    k`-19 -110 c, 19 -110 c, 16.4 -86 c, -16.4 -86 c`,
    stroke(taper(7, 8.6), k`0 -88, 0 -40, 0 0`, 'butt', 'round'),
  )
    .holed(slot(k`-12 -98, 12 -98`))
    .turned(-36, 0, -53)
    .at(0, -4)
  return [behind(mallet, front), front]
}

export const anvilHammer = () => {
  const hammer = fused(
    k`-6.4 -14 c, 6.4 -14 c, 6.4 4 c, 2 14 c, -2 14 c, -6.4 4 c`,
    stroke(6, k`4 0, 58 0`, 'butt', 'round'),
  )
  return [
    k`-40 -60 c, 26 -60 c, 40 -58, 56 -54.6, 70 -50 c, 54 -47, 40 -43.6, 28 -41, 21 -35, 16 -27, 18 -14,
      25 -7, 30 0 c, -34 0 c, -29 -7, -21 -14, -18 -27, -22 -36, -33 -43 c, -42 -46 c, -42 -58 c`.holed(
      dot(-30, -52, 2.6),
    ),
    hammer.at(-10, -84, -32),
  ]
}
