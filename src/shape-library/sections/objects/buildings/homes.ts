// Where people live.
import { arc, behind, both, box, dot, half, k, type Piece, row, stroke, without } from '../../../drawing'
import { archedDoor, panes } from '../../../kits/houses'

/**
 * The top of the wall repeats the wave of the roof's lower edge some 3 to 4 units beneath it, so
 * the two stay separate pieces. Change one curve and the other has to follow.
 */
export const cottage = () => [
  k`-58 -52 c, -50 -58, -22 -96, -14 -98 c, 14 -98 c, 22 -96, 50 -58, 58 -52 c, 54 -46, 44 -46, 36 -50, 28 -46, 18 -46, 10 -50, 0 -46,
    -10 -50, -18 -46, -28 -46, -36 -50, -44 -46, -54 -46`,
  k`-44 -43 c, -36 -46, -28 -42.6, -18 -42.6, -10 -46, 0 -42.6, 10 -46, 18 -42.6, 28 -42.6, 36 -46, 44 -43 c, 44 0 c, -44 0 c`.holed(
    archedDoor(0, 9, -35),
    panes(-36, -34, 17, 17),
    panes(19, -34, 17, 17),
  ),
  k`22 -101 c, 22 -116 c, 36 -116 c, 36 -84 c`,
]

export const houseTwoStory = () => [
  k`-56 -74 c, 0 -116 c, 26 -96.5 c, 26 -110 c, 38 -110 c, 38 -87.5 c, 56 -74 c, 52 -68 c, 0 -106.6 c, -52 -68 c`,
  k`-42 -72 c, 0 -102.6 c, 42 -72 c, 42 0 c, -42 0 c`.holed(
    panes(-32, -66, 20, 18),
    panes(12, -66, 20, 18),
    panes(-32, -34, 20, 18),
    box(13, -38, 29, -5),
    dot(0, -82, 5.4),
  ),
]

export const bungalow = () => [
  k`-64 -36 c, -44 -64 c, 22 -64 c, 22 -74 c, 36 -74 c, 36 -64 c, 44 -64 c, 64 -36 c`.holed(
    stroke(2.8, k`-46 -46, 46 -46`, 'butt'),
  ),
  box(-52, -33, 52, 0).holed(
    panes(-44, -27, 20, 17),
    panes(24, -27, 20, 17),
    box(-8, -28, 8, -4.4),
    box(13, -27, 19, -15),
  ),
]

export const logCabin = () => {
  // The logs are 11 high at a pitch of 13.4, which leaves gaps of 2.4.
  const logs = [0, 1, 2, 3].map((i) => {
    const y = -12 - 13.4 * i
    return box(-50, y, 50, y + 11, 5)
  })
  // These openings are larger than the door and window drawn below, so clear space remains round
  // both. The door opening runs to y 2, past the foot of the lowest log at -1, to cut right
  // through it.
  const openings = [box(-34, -45.6, -10, -25), box(10, -42, 30, 2)]
  // One log can come back from the cutting as several pieces, hence flatMap.
  return [
    k`-62 -50 c, 0 -96 c, 20 -81 c, 20 -98 c, 34 -98 c, 34 -70.6 c, 62 -50 c, 57 -43.6 c, 0 -85 c, -57 -43.6 c`,
    k`-36 -54.6 c, 0 -80 c, 36 -54.6 c`.holed(dot(0, -64, 5)),
    logs.flatMap((log) => without(log, ...openings)),
    box(13.6, -38, 26.4, -1).holed(dot(22, -18, 1.8)),
    box(-31, -42.6, -13, -28).holed(box(-27, -38.6, -17, -32)),
  ]
}

export const shed = () => [
  k`-56 -62 c, 54 -82 c, 56 -73 c, -54 -53 c`,
  k`-46 -51.4 c, 46 -68 c, 46 0 c, -46 0 c`.holed(
    box(8, -50, 32, -5),
    panes(-34, -40, 24, 18),
    stroke(2.8, k`-38 -10, 0 -10`, 'butt'),
  ),
  box(11, -47, 29, -8).holed(stroke(2.8, k`20 -44, 20 -11`, 'butt')),
]

/**
 * The door slats are 6.8 high at a pitch of 9.4, so 2.6 stays open between them. They stop 3 units
 * short of the frame at the sides and the top.
 */
export const garage = () => [
  k`-60 -48 c, 0 -80 c, 60 -48 c, 57 -41 c, 0 -71 c, -57 -41 c`,
  k`-48 -42.4 c, 0 -67 c, 48 -42.4 c, 48 0 c, 39 0 c, 39 -39 c, -39 -39 c, -39 0 c, -48 0 c`.holed(
    dot(0, -51.6, 4.4),
  ),
  [-36, -26.6, -17.2, -7.8].map((y) => box(-36, y, 36, y + 6.8)),
]

/**
 * Three windows at a pitch of 23 run from -30 to 30, centred on the block. The lowest pair uses
 * twice that pitch, which leaves out the middle place for the door.
 */
export const apartmentBlock = () => [
  box(-42, -120, 42, -113),
  box(-38, -110, 38, 0).holed(
    [-103, -82, -61, -40].flatMap((y) => row(3, 23, box(-30, y, -16, y + 14))),
    box(-9, -19, 9, -4.4),
    row(2, 46, box(-30, -19, -16, -7)),
  ),
]

export const igloo = () => {
  // For joints that lie off the centre line. Those that cross it or run along it are stroked
  // directly, as doubling them would add nothing.
  const cut = (way: Piece) => both(stroke(3.4, way, 'butt'))
  const tunnel = k`-21 0 c, ${arc(21, 180, 360, 8, 0, -13)}, 21 0 c`
  const snow =
    k`-58 0 c, -58 -10, -54 -30, -42 -48, -22 -60, 0 -64, 22 -60, 42 -48, 54 -30, 58 -10, 58 0 c`.holed(
      cut(k`27.6 -17, 50 -15`),
      cut(k`22 -33.6, 44 -31`),
      stroke(3.4, k`-30 -45, 0 -48.4, 30 -45`, 'butt'),
      cut(k`39 -5, 39 -12.4`),
      cut(k`32 -21, 32 -28.6`),
      stroke(3.4, k`0 -52, 0 -58.6`, 'butt'),
    )
  // The snow is cut back round the tunnel with a gap of 3, so the two read as separate pieces. The
  // tunnel's own outline then returns along a smaller arc, radius 11 within 21, which leaves an
  // open doorway.
  return [behind(snow, [tunnel], { gap: 3 }), k`${tunnel}, 11 0 c, ${arc(11, 360, 180, 6, 0, -11)}, -11 0 c`]
}

/**
 * The poles start at -95 or higher, above the tent top at -92, and stay pieces of their own.
 */
export const teepee = () => [
  half`0 -92, 5 -92 c, 50 0 c, 0 0`.holed(
    half`0 -48, 12 -5 c, 0 -5`,
    stroke(3, k`-7 -72, 0 -66, 7 -72`, 'butt'),
    both(stroke(3, k`19 -18, 26 -11, 33 -18`, 'butt')),
  ),
  both(stroke(4, k`4 -96, 14 -114`, 'butt')),
  stroke(4, k`0 -95, 0 -118`, 'butt'),
]
