// Cranes, rollers, mixers and what drills.
import { box, dot, fused, k, layered, row, stroke } from '../../../drawing'
import { leftward, wheel } from '../../../kits/vehicles'
import { track } from './earth'

/**
 * Openings are cut after the fusing, so they pass through the whole crane at once. Those of the
 * mast are 9 high and repeat every 13, which leaves rungs of 4; its sides stay 3.4 wide. In the
 * jib the last of the five openings ends at -9, clear of the cab.
 */
export const towerCrane = () =>
  fused(
    box(14, -78, 27, -6),
    box(-64, -92, 62, -81),
    k`9 -82 c, 32 -82 c, 23 -112 c, 18 -112 c`,
    stroke(3.2, k`20 -110, -46 -90`, 'butt'),
    stroke(3.2, k`21 -110, 56 -90`, 'butt'),
    box(2, -82, 17, -66, 1.6),
    box(4, -8, 37, 0),
    box(46, -84, 60, -68, 1.6),
    stroke(3.2, k`-48 -84, -48 -58`, 'butt'),
    stroke(4.2, k`-48 -60, -48 -54, -44 -49, -49 -44, -54 -47`, 'butt', 'round'),
  ).holed(
    row(5, 11, box(-60, -88.6, -53, -84.4)),
    [-62, -49, -36, -23].map((y) => box(17.4, y, 23.6, y + 9)),
    box(5, -78.6, 11, -71, 1),
  )

/**
 * The boom narrows from 9 at its foot to 5.6 at its tip. The upper body ends at -33.4 and the deck
 * starts at -30, so the two read as separate parts. The window is cut after boom and body are
 * fused, because the boom's lower edge would otherwise reach into it.
 */
export const mobileCrane = () => [
  layered([
    [...wheel(-46, 11), ...wheel(-20, 11), ...wheel(18, 11), ...wheel(44, 11)],
    k`-62 -15 c, 60 -15 c, 63 -19 c, 63 -32, 58 -46 c, 38 -46 c, 34 -30 c, -62 -30 c`.holed(
      k`42 -41 c, 54.4 -41 c, 57.6 -30 c, 40 -30 c`,
    ),
  ]),
  fused(
    k`-36 -33.4 c, 8 -33.4 c, 8 -46 c, 2 -54 c, -12 -54 c, -16 -46 c, -36 -46 c`,
    stroke((share) => 9 - 3.4 * share, k`-20 -46, 66 -104`),
  ).holed(k`-8 -49.4 c, -1 -49.4 c, 3 -43 c, 3 -39 c, -8 -39 c`),
  fused(
    stroke(3.2, k`67 -102, 67 -76`, 'butt'),
    stroke(4.4, k`67 -78, 67 -71, 71 -66, 66 -60, 61 -64`, 'butt', 'round'),
  ),
]

/**
 * Bed and cab need no overlap: the bed ends at x 20 and the cab begins at 23. The bands of the
 * drum are cut as slanting strokes, which makes it look turned. Wheels are listed before bed and
 * cab, as they stand in front of them.
 */
export const cementMixer = () => [
  k`-54 -70 c, -46 -76 c, -20 -84, -4 -80, 14 -62 c, 17 -48, 12 -34 c, -10 -30, -34 -34, -58 -52 c`.holed(
    stroke(3, k`-38 -76, -30 -58, -34 -37`, 'butt'),
    stroke(3, k`-20 -78, -10 -58, -13 -36`, 'butt'),
  ),
  layered([
    [...wheel(-44, 10.4), ...wheel(-18, 10.4), ...wheel(42, 10.4)],
    k`-60 -28 c, -40 -30.4 c, -30 -29.4, -8 -26.8, 20 -26.8 c, 20 -13 c, -60 -13 c`,
    k`23 -14 c, 58 -14 c, 60 -18 c, 60 -32, 57 -40 c, 51 -60 c, 47 -63 c, 27 -63 c, 23 -59 c`.holed(
      k`29 -57 c, 45.6 -57 c, 51 -39 c, 29 -39 c`,
    ),
  ]),
  k`-61 -52 c, -56 -48 c, -66 -28 c, -74 -30 c`,
]

/** Two drums of steel, each held by the fork over it, under a roof on thin posts. */
export const roadRoller = () =>
  leftward(
    layered([
      fused(
        k`-60 -54 c, 60 -54 c, 60 -66, 54 -72 c, 16 -74 c, 12 -62 c, -12 -62 c, -16 -74 c, -54 -72 c, -60 -66`,
        k`-13 -58 c, 13 -58 c, 9 -22 c, -9 -22 c`,
        stroke(8, k`-42 -58, -42 -26`, 'butt', 'round'),
        stroke(8, k`42 -58, 42 -26`, 'butt', 'round'),
        stroke(4.4, k`-24 -72, -20 -100`, 'butt'),
        stroke(4.4, k`24 -72, 20 -100`, 'butt'),
        box(-34, -106, 34, -98, 2),
      ),
      [dot(42, -26, 26), dot(-42, -26, 26)],
    ]),
  )

/**
 * The arm's upper end reaches to -111.7 and the basket's opening stops at -112, so the arm does
 * not show through it. The dot of radius 5 covers the knee, where strokes of 6 and 5.4 meet. The
 * turret's base at -35.4 clears the deck by 3.4.
 */
export const cherryPicker = () => [
  layered([
    [...wheel(-34, 11), ...wheel(32, 11)],
    k`-54 -14 c, 50 -14 c, 54 -18 c, 53 -32, 48 -36 c, 42 -50 c, 22 -50 c, 18 -32 c, -54 -32 c`.holed(
      k`27 -44.6 c, 38.4 -44.6 c, 43 -34 c, 24 -34 c`,
    ),
  ]),
  fused(
    box(-42, -44, -22, -35.4),
    stroke(6, k`-32 -42, 14 -78`),
    stroke(5.4, k`14 -78, -32 -109`),
    dot(14, -78, 5),
  ),
  k`-52 -124 c, -28 -124 c, -28 -100 c, -52 -100 c`.holed(box(-47.6, -119.6, -32.4, -112)),
]

/**
 * Mast and drill are separate pieces side by side. The mast's openings are 11 high at steps of 18,
 * leaving rungs of 7. The drill's flights are one slanting stroke repeated every 14 along the
 * shaft, each reaching 6 to either side of its centre at x 51, and the tip goes 2 below the
 * ground.
 */
export const drillRig = () =>
  leftward(
    track(-50, 20, 20),
    k`-54 -23 c, 24 -23 c, 24 -36 c, 16 -40 c, 10 -64 c, -14 -64 c, -18 -44 c, -54 -42 c`.holed(
      k`-8 -58 c, 5.6 -58 c, 11 -40 c, -11 -40 c`,
      row(3, 9, stroke(2.8, k`-46 -37, -46 -29`, 'butt')),
    ),
    fused(
      box(32, -118, 44, -22, 1.6),
      stroke(4.6, k`-4 -66, 36 -96`, 'butt'),
      stroke(5, k`20 -34, 36 -40`, 'butt'),
    ).holed([-110, -92, -74, -56, -38].map((y) => box(35.6, y, 40.4, y + 11))),
    fused(
      stroke(5, k`51 -100, 51 -12`, 'butt'),
      box(44, -104, 58, -92, 1.4),
      ...[-60, -46, -32, -18].map((y) => stroke(3.6, k`45 0, 57 -4`).at(0, y)),
      k`46 -14 c, 56 -14 c, 51 2 c`,
    ),
  )

/**
 * The hook's width is 8 at both ends of its way and swells along a half sine wave to 15 in the
 * middle. The shank runs from -78 to -62 so that it overlaps both the block, which ends at -76,
 * and the start of the hook at -66. The ropes stop at -115, 3 above the block.
 */
export const craneHook = () => [
  fused(
    k`-14 -112 c, 14 -112 c, 20 -104, 20 -84, 14 -76 c, -14 -76 c, -20 -84, -20 -104`,
    stroke(9, k`0 -78, 0 -62`, 'butt'),
    stroke(
      (share) => 8 + 7 * Math.sin(Math.PI * share),
      k`0 -66, 4 -52, 20 -42, 24 -24, 12 -6, -8 -4, -24 -16, -26 -32`,
      'butt',
      'point',
    ),
  ).holed(dot(0, -94, 6)),
  stroke(4, k`-8 -115, -8 -132`, 'butt'),
  stroke(4, k`8 -115, 8 -132`, 'butt'),
]

/**
 * Neighbouring parts overlap by 2 so that fusing leaves no seam: the body ends at -52 and the
 * collar starts at -54, the collar ends at -40 and the chisel starts at -42. The grooves stay
 * inside the outline, and the lowest is shorter because the body narrows below it.
 */
export const jackhammer = () => [
  fused(
    stroke(7, k`-30 -112, 0 -108, 30 -112`),
    k`-13 -108 c, 13 -108 c, 16 -100, 16 -66, 11 -52 c, -11 -52 c, -16 -66, -16 -100`,
    box(-8, -54, 8, -40),
    k`-4.4 -42 c, 4.4 -42 c, 4.4 -16 c, 1.2 0 c, -1.2 0 c, -4.4 -16 c`,
  ).holed(
    stroke(3, k`-9 -92, 9 -92`, 'butt'),
    stroke(3, k`-9 -84, 9 -84`, 'butt'),
    stroke(3, k`-7 -62, 7 -62`, 'butt'),
  ),
]
