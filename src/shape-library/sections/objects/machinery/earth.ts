// Machines that dig, push and load.
import { box, dot, fused, k, layered, type Piece, row, stroke, taper } from '../../../drawing'
import { bar, leftward, wheel } from '../../../kits/vehicles'

/** A crawler track on the ground. */
export function track(from: number, to: number, height = 20): Piece {
  // Half the height is also the distance of the first and last wheel from the track's ends, so
  // they sit in the rounded corners.
  const middle = height / 2
  // Aims at one wheel per 0.75 of the height. For a track from -56 to 20 that is 21 high, 55 /
  // 15.75 is 3.49, which rounds to 3 and gives 4 wheels. The length must be at least 1.375 times
  // the height: below that the count drops to 1 and the next line divides by 0.
  const count = Math.round((to - from - height) / (0.75 * height)) + 1
  // Spreads the rounded count evenly, so the last wheel lands exactly at the far end: 55 / 3 is
  // 18.33, and -45.5 plus three steps is 9.5, or 10.5 short of 20.
  const step = (to - from - height) / (count - 1)
  // The corner radius stays 0.1 under half the height. Wheel holes take 0.27 of the height as
  // radius, 5.67 for a height of 21, well under half a step.
  return box(from, -height, to, 0, middle - 0.1).holed(
    row(count, step, dot(from + middle, -middle, 0.27 * height)),
  )
}

/** An arm of two booms with its bucket, from the machine's front up and down again. */
const digger = (x: number, y: number) =>
  fused(
    stroke((share) => 9 - 2.4 * share, k`0 0, 12 -30, 38 -42`, 'round'),
    stroke((share) => 7.4 - 1.6 * share, k`38 -42, 52 -10`, 'round'),
    k`44 -12 c, 56 -14 c, 60 -4, 58 8, 46 14, 34 12 c, 38 4 c, 44 2`,
  ).at(x, y)

/**
 * The arm is fused to the body before window and grille are cut, so they stay open whatever the
 * arm covers. The turning ring from -28 to -23.4 stands free between the track's top at -21 and
 * the body at -31.
 */
export const excavator = () =>
  leftward(
    track(-56, 20, 21),
    box(-32, -28, -4, -23.4),
    fused(
      k`-60 -31 c, 14 -31 c, 16 -36 c, 12 -66 c, 8 -70 c, -14 -70 c, -18 -66 c, -18 -54 c, -54 -52 c, -61 -46 c`,
      digger(14, -38),
    ).holed(
      k`-12 -64 c, 6.4 -64 c, 10 -46 c, -12 -46 c`,
      row(3, 8, stroke(2.8, k`-50 -46, -50 -37`, 'butt')),
    ),
  )

/**
 * Boom and stick share the point 52, -84, and the stick starts at 8, close to the boom's final
 * 7.6, so the elbow has no visible step. The blade near the ground is a piece of its own, clear of
 * the body.
 */
export const miniDigger = () =>
  leftward(
    track(-44, 22, 19),
    box(-26, -27, 6, -21.6),
    k`22 -24 c, 32 -24 c, 30 -14, 34 -2 c, 28 0 c, 24 -10`,
    fused(
      k`-46 -32 c, 14 -32 c, 14 -44 c, 10 -46 c, 6 -82 c, 13 -84 c, 13 -90 c, -34 -90 c, -34 -84 c, -30 -82 c,
        -30 -56 c, -42 -55, -50 -48, -50 -38`,
      stroke(taper(10, 7.6), k`14 -40, 26 -70, 52 -84`),
      stroke(taper(8, 6.4), k`52 -84, 66 -48`),
      k`56 -50 c, 72 -52 c, 76 -40, 72 -26, 60 -18, 46 -22 c, 50 -32 c, 57 -36`,
    ).holed(k`-23 -83 c, -0.6 -83 c, 3 -50 c, -8 -50 c, -10 -58 c, -23 -58 c`),
  )

/**
 * Both arms are fused with the body before the cab window is cut, and the wheels stand in front of
 * the whole. The rear arm's two strokes meet at -58, -68, and the second ends inside its bucket.
 */
export const backhoeLoader = () =>
  leftward(
    layered([
      [...wheel(-22, 19), ...wheel(27, 13)],
      fused(
        k`-40 -20 c, 38 -18 c, 41 -22 c, 41 -40 c, 14 -42 c, 8 -70 c, 11 -72 c, 11 -77 c, -36 -77 c, -36 -72 c, -32 -70 c, -34 -46 c, -42 -40 c`,
        stroke(6, k`8 -40, 34 -41, 52 -22`),
        k`48 -30 c, 56 -26 c, 72 -22 c, 70 -14, 62 -4, 50 -4 c`,
        stroke(6, k`-36 -30, -58 -68`),
        stroke(5, k`-58 -68, -72 -34`),
        k`-76 -36 c, -66 -36 c, -62 -26, -66 -16, -76 -14 c, -78 -20 c, -72 -24`,
      ).holed(k`-26.6 -71 c, 2.6 -71 c, 7.4 -46 c, -28 -46 c`),
    ]),
  )

/**
 * The push arm starts at x 28, 2 past the track's end, and runs on into the blade, which begins at
 * about 44. Moving the track's end or the blade means moving the arm with it.
 */
export const bulldozer = () =>
  leftward(
    track(-48, 26, 23),
    k`-50 -26 c, 34 -26 c, 36 -30 c, 36 -46 c, 2 -48 c, -2 -76 c, 2 -78 c, 2 -83 c, -46 -83 c, -46 -78 c, -42 -76 c, -44 -46 c, -52 -44 c`.holed(
      k`-36.4 -77 c, -8 -77 c, -3.4 -48 c, -38 -48 c`,
      row(3, 8, stroke(2.8, k`12 -41, 12 -32`, 'butt')),
    ),
    stroke(4.6, k`20 -45, 20 -66`, 'butt'),
    stroke(6, k`28 -18, 48 -16`, 'butt'),
    k`46 -42 c, 53 -44 c, 51 -30, 54 -14, 64 1 c, 52 2 c, 45 -12, 44 -28`,
  )

/**
 * The tipping body ends at -26 and the frame starts at -22.6, so 3.4 stays open along its length.
 * The ribs stand at -40, -26, -12 and 2 and lean 4 forward.
 */
export const dumpTruck = () => [
  k`-64 -58 c, 20 -58 c, 22 -52 c, 16 -50 c, 14 -26 c, -48 -26 c`.holed(
    row(4, 14, stroke(2.8, k`-40 -50, -36 -33`, 'butt')),
  ),
  layered([
    [...wheel(-40, 12), ...wheel(-12, 12), ...wheel(42, 12)],
    box(-56, -22.6, 22, -16),
    k`21 -14 c, 58 -14 c, 60 -18 c, 60 -32, 56 -40 c, 50 -62 c, 46 -65 c, 29 -65 c, 25 -61 c, 21 -46 c`.holed(
      k`31 -59 c, 44.6 -59 c, 50 -40 c, 28 -40 c`,
    ),
  ]),
]

/**
 * The body's front runs on as a roof over the cab, so the cab's top at -70.6 must stay below that
 * roof's underside at about -74 to -76. The lower edge at -46 clears the frame by 3.4.
 */
export const miningTruck = () => [
  k`-66 -76 c, 20 -82 c, 62 -82 c, 62 -76 c, 26 -74 c, 18 -46 c, -38 -46 c`.holed(
    row(4, 15, stroke(3, k`-42 -68, -34 -53`, 'butt')),
  ),
  layered([
    [...wheel(-28, 22), ...wheel(38, 22)],
    k`-44 -42.6 c, 21 -42.6 c, 29 -70.6 c, 48 -70.6 c, 52 -48 c, 62 -46 c, 62 -22 c, -44 -26 c`.holed(
      k`34 -65 c, 44 -65 c, 47 -51 c, 31 -51 c`,
    ),
  ]),
]

/**
 * The scraper hangs from the frame by a stroke that starts inside the frame and ends inside the
 * scraper, so the three fuse into one piece. The frame arches up between the cab and the front
 * wheel to leave room for it.
 */
export const grader = () =>
  leftward(
    layered([
      [...wheel(-50, 13), ...wheel(-20, 13), ...wheel(52, 13)],
      fused(
        k`-62 -20 c, -6 -20 c, 2 -32 c, 46 -38, 54 -30 c, 54 -18 c, 60 -18 c, 60 -34, 50 -46, 8 -44 c, 2 -74 c, 5 -76 c, 5 -81 c, -30 -81 c,
          -30 -76 c, -26 -74 c, -28 -46 c, -62 -44 c`,
        stroke(5, k`24 -38, 22 -16`, 'butt'),
        k`10 -20 c, 32 -24 c, 34 -4 c, 12 0 c`,
      ).holed(
        k`-20.6 -75 c, -3.4 -75 c, 1.6 -46 c, -22 -46 c`,
        row(3, 8, stroke(2.8, k`-54 -39, -54 -29`, 'butt')),
      ),
    ]),
  )

/**
 * The lifting arm crosses the cab, so the window is two openings, one on each side of it. At x -12
 * the upper one ends at -60.4 and the lower begins at -50.6; an arm with another course needs both
 * moved.
 */
export const skidSteer = () =>
  leftward(
    layered([
      [...wheel(-24, 14), ...wheel(12, 14)],
      fused(
        k`-44 -18 c, 28 -18 c, 32 -26 c, 22 -34 c, 16 -72 c, -24 -72 c, -28 -46 c, -46 -44 c`,
        stroke(6.4, k`-42 -48, -20 -56, 22 -44, 42 -20`),
        k`36 -28 c, 46 -26 c, 64 -18 c, 62 -10, 54 -2, 40 -1 c`,
      ).holed(
        k`-17 -66 c, 10.4 -66 c, 12.6 -54 c, -12 -60.4 c, -18.4 -60 c`,
        k`-12 -50.6 c, 13.6 -41 c, 14 -34 c, -14 -34 c`,
      ),
    ]),
  )

/**
 * The arm ends inside the bucket, so the two join when fused. The grille's slots, at -54, -46 and
 * -38, lie behind the cab window, which ends at -24.
 */
export const wheelLoader = () =>
  leftward(
    layered([
      [...wheel(-36, 18), ...wheel(20, 18)],
      fused(
        k`-62 -24 c, 30 -24 c, 34 -40 c, 8 -44 c, 2 -78 c, 5 -80 c, 5 -85 c, -32 -85 c, -32 -80 c, -28 -78 c, -30 -50 c, -58 -48 c, -62 -44 c`,
        stroke(7, k`12 -38, 36 -44, 54 -22`),
        k`48 -36 c, 58 -28 c, 80 -24 c, 78 -12, 68 0, 50 0 c, 46 -16`,
      ).holed(
        k`-22.6 -79 c, -3.4 -79 c, 1.4 -48 c, -24 -48 c`,
        row(3, 8, stroke(2.8, k`-54 -43, -54 -33`, 'butt')),
      ),
    ]),
  )

/**
 * The boom narrows from 9 to 5.6 and is listed after the body, so it passes behind the cab. Its
 * fork is fused to it through the short stroke at its tip.
 */
export const telehandler = () =>
  leftward(
    layered([
      [...wheel(-34, 15), ...wheel(28, 15)],
      k`-52 -20 c, 44 -20 c, 46 -24 c, 46 -36 c, 26 -38 c, 18 -66 c, -8 -66 c, -8 -42 c, -52 -40 c`.holed(
        k`-2 -60 c, 13.6 -60 c, 19.6 -40 c, -2 -40 c`,
      ),
      fused(
        stroke((share) => 9 - 3.4 * share, k`-52 -50, 58 -88`),
        stroke(5, k`56 -88, 60 -74`),
        k`57 -78 c, 62 -78 c, 62 -74 c, 84 -74 c, 84 -69.6 c, 57 -69.6 c`,
      ),
    ]),
  )

/**
 * The load and the mast are kept apart by their coordinates alone: the mast ends at x 38, the
 * fork's upright spans 41 to 46 and the crate starts at 50. The crate's bottom at -11 floats 3
 * above the fork, so a change to one shifts these gaps.
 */
export const forklift = () =>
  leftward(
    layered([
      [...wheel(-28, 11), ...wheel(14, 13)],
      fused(
        k`-44 -14 c, 28 -14 c, 28 -32 c, 10 -32 c, 4 -26 c, -8 -26 c, -12 -44 c, -24 -44 c, -46 -40 c, -48 -20 c`,
        stroke(4.4, k`-36 -40, -30 -82`, 'butt'),
        stroke(4.4, k`22 -30, 12 -82`, 'butt'),
        stroke(5.4, k`-34 -83, 18 -83`),
        stroke(4, k`16 -31, 6 -46`, 'butt'),
        bar(4.4, 0, -44, 11, -49),
      ),
    ]),
    box(32, -92, 38, -2, 1.4),
    k`41 -40 c, 46 -40 c, 46 -8 c, 76 -8 c, 76 -3 c, 41 -3 c`,
    box(50, -38, 74, -11, 1.6).holed(stroke(2.8, k`62 -34, 62 -26`, 'butt')),
  )
