// What plays music: records, tapes and radios.
import {
  arc,
  behind,
  box,
  dot,
  fused,
  half,
  k,
  oval,
  type Piece,
  row,
  slot,
  spot,
  stroke,
} from '../../../drawing'

export const recordSleeve = (): Piece[] => {
  const sleeve = box(-60, -102, 14, -26)
  // The arc spans 52 degrees either side of due right, seen from the record's centre, so the
  // grooves stay on the part that shows beside the sleeve.
  const groove = (radius: number) => slot(arc(radius, -52, 52, 4, 32, -64), 2.8)
  return [
    sleeve,
    ...behind(
      oval(44, 44, 24)
        .at(32, -64)
        .holed(dot(32, -64, 13), groove(23), groove(34)),
      [sleeve],
      { gap: 2.8 },
    ),
    dot(32, -64, 3.2).detail(),
  ]
}

/**
 * The spools are drawn once on the left and repeated 52 units on, the distance between the holes
 * at x -26 and 26. A radius of 6.6 in a hole of 9.6 leaves a ring of 3.
 */
export const cassette = (): Piece[] => [
  box(-58, -80, 58, 0, 7).holed(
    dot(-26, -46, 9.6),
    dot(26, -46, 9.6),
    box(-12.6, -52, 12.6, -40),
    k`-34 -3 c, 34 -3 c, 27 -17 c, -27 -17 c`,
  ),
  ...row(
    2,
    52,
    dot(-26, -46, 6.6)
      .holed(dot(-26, -46, 2.6))
      .detail(),
  ),
  k`-29.6 -5.6 c, 29.6 -5.6 c, 24.6 -14.4 c, -24.6 -14.4 c`.holed(dot(-12, -10, 2.4), dot(12, -10, 2.4)),
]

export const turntable = (): Piece[] => {
  const arm = fused(
    stroke(4.6, k`44 -72, 42 -42, 26 -24, 10 -22`, 'round', 'butt'),
    dot(44, -72, 7.6),
    box(2, -27, 12, -17).turned(8, 7, -22),
  )
  // With radius 35 in the plinth's opening of 38, the record keeps a ring of 3 around it. Plinth
  // and record are both set behind the arm.
  const record = oval(35, 35, 24)
    .at(-14, -44)
    .holed(dot(-14, -44, 10))
  return [
    arm,
    ...behind(box(-60, -88, 60, 0, 6).holed(dot(-14, -44, 38), dot(46, -14, 4)), [arm]),
    ...behind(record, [arm]).map((piece) => piece.detail()),
    dot(-14, -44, 2.8).detail(),
  ]
}

export const gramophone = (): Piece[] => {
  // the mouth of the horn looks up to the right
  const mouth = (across: number, ahead: number, to: number, steps: number) =>
    arc(across, 180, to, steps, 0, 0, ahead).at(44, -104, 45)
  // Six steps from 180 to 360 give seven points: the far one and six in rim. The number 5 used as
  // an index below is the last of these, so it has to change together with the step count.
  const [far, ...rim] = mouth(28, 9, 360, 6)
  // The opening of the horn goes from 180 to 510 in eleven steps of 30 degrees. It stops one step
  // short of a full turn, so the first point is not repeated.
  return [
    k`-3 -40 c, -4 -57, 0 -74, 10 -90, ${far.x} ${far.y} c, ${rim.slice(0, -1)}, ${rim[5].x} ${rim[5].y} c,
      48 -82, 34 -80, 20 -74, 10 -64, 5 -52, 5 -40 c`.holed(mouth(22.4, 5.6, 510, 11)),
    fused(box(-40, -35, 32, 0, 3), stroke(4.6, k`-38 -20, -52 -20, -52 -34`, 'butt', 'round')).holed(
      box(-30, -26, 22, -9),
    ),
  ]
}

/**
 * One grille slot is repeated at a pitch of 11, at x -44, -33, -22 and -11.
 */
export const valveRadio = (): Piece[] => [
  k`-60 -68 c, -55.4 -79.4, -44 -84 c, 44 -84 c, 55.4 -79.4, 60 -68 c, 60 -8 c, 50 -8 c, 50 0 c, 38 0 c,
    38 -8 c, -38 -8 c, -38 0 c, -50 0 c, -50 -8 c, -60 -8 c`.holed(
    row(4, 11, slot(k`-44 -70, -44 -22`, 5.4)),
    dot(28, -54, 13),
    dot(17, -24, 4.6),
    dot(39, -24, 4.6),
  ),
  dot(28, -54, 9.2).detail(),
]

/**
 * The three computed points lie on an ellipse 48 wide and 54 high about (0, -70). They carry the
 * curve from the top at (0, -124) to the shoulder at (48, -70).
 */
export const jukebox = (): Piece[] => [
  half`0 -124,
    ${[-67.5, -45, -22.5].map((degrees) => ({ x: 48 * spot(1, degrees).x, y: -70 + 54 * spot(1, degrees).y }))},
    48 -70 c, 48 -4 c, 44 0 c, 0 0`.holed(
    half`0 -114, 14.5 -111, 26.9 -102.3, 35.1 -89.3, 38 -74 c, 0 -74`,
    box(-28, -64, 28, -46),
    row(4, 16, slot(k`-31 -13, -17 -33`, 3)),
  ),
  stroke(4.4, arc(29, 180, 360, 6, 0, -78, 24), 'butt'),
]
