// Lorries, the trucks of the town, and the cone that they drive round.
import { box, k, layered, stroke } from '../../../drawing'
import { arch, leftward, wheels } from '../../../kits/vehicles'

/** The cab of a lorry between its back and its front, with its window; the frame under the load is its own. */
const cab = (back: number, front: number, wheelAt: number, roof = -56) =>
  k`${back} -11 c, ${arch(wheelAt, 10.5, -11)}, ${front} -11 c, ${front + 1.6} -15 c, ${front + 1.6} -30, ${front - 2} -38 c,
    ${front - 7} ${roof + 2} c, ${front - 11} ${roof} c, ${back + 3} ${roof} c, ${back} ${roof + 3} c`.holed(
    k`${back + 6} ${roof + 6} c, ${front - 11.4} ${roof + 6} c, ${front - 7} -36 c, ${back + 6} -36 c`,
  )

/** What carries the load, behind the wheels. */
const frame = (from: number, to: number, radius: number, ...places: readonly number[]) =>
  layered([wheels(radius, ...places), box(from, -20, to, -13.6)])

/**
 * The load ends at 22 and the cab starts at 25, which leaves 3 open. The front wheel's place, 43,
 * is given twice, once for the arch in the cab and once for the wheel, and the two must agree. So
 * must the radius, since the cab's arch is fixed at 10.5.
 */
export const boxTruck = () =>
  leftward(
    box(-62, -66, 22, -23.6, 2).holed(stroke(2.8, k`-54 -34, 14 -34`, 'butt')),
    frame(-62, 22, 10.5, -42),
    cab(25, 58, 43),
    wheels(10.5, 43),
  )

/**
 * The raised roof of -60 also lifts the top of the cab's window to -54, while its lower edge stays
 * at -36. The upright stack fills the space between trailer and cab, 3.4 from one and 3 from the
 * other, and overlaps the end of the frame.
 */
export const semiTruck = () =>
  leftward(
    box(-78, -66, 26, -23.6, 2).holed(
      stroke(2.8, k`-70 -56, 18 -56`, 'butt'),
      stroke(2.8, k`-70 -32, 18 -32`, 'butt'),
    ),
    frame(-74, 34, 10, -62, -38, 16),
    cab(37, 76, 62, -60),
    box(29.4, -74, 34, -23.6, 1.4),
    wheels(10.5, 62),
  )

/**
 * The frame ends at 24, just past the bulge of the tank at 23, and the cab begins 3 further on.
 * The hatch floats 2.4 above the tank.
 */
export const tankerTruck = () =>
  leftward(
    k`-64 -58 c, 14 -58 c, 21 -52, 23 -40, 21 -29, 14 -23.6 c, -64 -23.6 c, -71 -29, -73 -40, -71 -52`.holed(
      stroke(2.8, k`-42 -53, -42 -27`, 'butt'),
      stroke(2.8, k`-8 -53, -8 -27`, 'butt'),
    ),
    box(-32, -64.4, -18, -60.4, 1),
    frame(-68, 24, 10, -56, -32),
    cab(27, 64, 50, -58),
    wheels(10.5, 50),
  )

export const garbageTruck = () =>
  leftward(
    k`-46 -23.6 c, 22 -23.6 c, 22 -64 c, -40 -64 c, -58 -58, -66 -44, -66 -31 c, -61 -23.6 c`.holed(
      stroke(2.8, k`8 -57, 8 -27`, 'butt'),
      stroke(2.8, k`-8 -57, -8 -27`, 'butt'),
      stroke(2.8, k`-24 -57, -24 -27`, 'butt'),
      k`-57 -44 c, -36 -50 c, -36 -32 c, -58 -32 c`,
    ),
    frame(-56, 22, 10.5, -38),
    cab(25, 60, 44),
    wheels(10.5, 44),
  )

/**
 * Load bed and cab are one outline here, so neither the cab nor the frame helper is used, and the
 * wheels can have a radius of 11. The hook starts at -50, 1 above the end of its cable, so the two
 * strokes overlap.
 */
export const towTruck = () =>
  leftward(
    k`-60 -11 c, ${arch(-36, 11, -11)}, ${arch(40, 11, -11)}, 60 -11 c, 62 -15 c, 62 -28, 58 -33, 43 -35 c, 33 -53 c, 29 -55 c, 9 -55 c,
      6 -52 c, 6 -28 c, -60 -28 c, -62 -25 c, -62 -14 c`.holed(
      k`13 -49.6 c, 28 -49.6 c, 36.6 -35 c, 13 -35 c`,
    ),
    k`-14 -24 c, -3 -24 c, -50 -68 c, -58 -65 c, -56 -60 c`,
    stroke(3, k`-54 -62, -54 -49`, 'butt'),
    stroke(4, k`-54 -50, -53 -44, -48 -39, -53 -33, -60 -36`, 'butt', 'round'),
    k`15 -58 c, 17 -64 c, 25 -64 c, 27 -58 c`.detail(),
    wheels(11, -36, 40),
  )

/**
 * Gaps of 3.4 part the four bands. The sides widen by about a quarter of a unit for each unit
 * down, and each band starts where that slope has arrived: 11.6 at -70, then 12.4 at -66.6.
 */
export const trafficCone = () => [
  k`-7 -88 c, 7 -88 c, 11.6 -70 c, -11.6 -70 c`,
  k`-12.4 -66.6 c, 12.4 -66.6 c, 17.6 -46 c, -17.6 -46 c`,
  k`-18.4 -42.6 c, 18.4 -42.6 c, 24 -20 c, -24 -20 c`,
  k`-26 -16.6 c, 26 -16.6 c, 28 -9 c, 44 -9 c, 44 0 c, -44 0 c, -44 -9 c, -28 -9 c`,
]
