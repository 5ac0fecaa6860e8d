// Cars of today.
import { box, dot, fused, k, layered, type Piece, row, star, stroke } from '../../../drawing'
import { arch, leftward, wheel, wheels } from '../../../kits/vehicles'

/**
 * The shared body of the saloon, the taxi and the police car. Whatever is passed as doors is cut
 * from the body beside the windows and the lamp; with no argument nothing more is cut. The taxi
 * passes five squares 4.8 wide at a pitch of 8, from -18.4 to 18.4. The arches and the wheels
 * repeat the places -35 and 36 and the radius 11, so change them together. A list is returned,
 * which callers spread so that they can add their own parts after it.
 */
const saloon = (...doors: readonly Piece[]) => [
  k`-58 -11 c, ${arch(-35, 11, -11)}, ${arch(36, 11, -11)}, 58 -11 c, 60.4 -15, 60 -22, 56 -26.4, 44 -29.4, 25 -32 c,
    14 -41.6, 6 -46.6, -6 -48.2, -20 -47.6, -31 -43.4, -43 -33 c, -54 -31.6, -59 -29, -60 -22, -59.6 -14`.holed(
    k`-1.6 -44 c, 5 -42.4, 9.6 -39, 17 -32.6 c, -1.6 -32.6 c`,
    k`-6.6 -44.4 c, -6.6 -32.6 c, -36.6 -32.6 c, -28.6 -40, -19 -43.8`,
    dot(52.4, -21.4, 2.4),
    doors,
  ),
  wheels(11, -35, 36),
]

/**
 * No doors are given, so this is the plain body.
 */
export const sedan = () => leftward(...saloon())

/** Known by its sign and the chequers on its doors. */
export const taxi = () =>
  leftward(
    ...saloon(...row(5, 8, box(-18.4, -25.6, -13.6, -20.8))),
    k`-17 -50.8 c, -15 -62 c, 9 -62 c, 11 -50.8 c`.holed(stroke(3, k`-9 -56.4, 3 -56.4`, 'butt')).detail(),
  )

/** White doors with a star, and two lamps. */
export const policeCar = () =>
  leftward(
    ...saloon(k`-16 -28.6 c, 17 -28.6 c, 17 -14 c, -16 -14 c`),
    star(5, 6.6, 3).at(0.5, -20.8).cornered().detail(),
    k`-14 -51 c, -11.6 -60 c, -5.8 -60 c, -5.8 -51 c`.detail(),
    k`-2.4 -51 c, -2.4 -60 c, 3.4 -60 c, 5.8 -51 c`.detail(),
  )

/**
 * The arches take the level -11 of the sill on either side of them. If the sill moves, the third
 * argument of both arches must move with it, or the lower edge gets a step.
 */
export const hatchback = () =>
  leftward(
    k`-48 -11 c, ${arch(-29, 11, -11)}, ${arch(31, 11, -11)}, 50 -11 c, 52.4 -15, 52 -23, 48 -27.4, 38 -30.6, 25 -33 c,
      14 -44, 6 -49.4, -8 -51, -28 -50.4, -42 -47 c, -47 -34, -50.4 -30, -51 -22, -50.4 -14`.holed(
      k`-1 -46.8 c, 6 -45, 10 -41, 17.4 -33.4 c, -1 -33.4 c`,
      k`-6 -47 c, -6 -33.4 c, -41.6 -33.4 c, -37.6 -43.8 c, -26 -46.6`,
    ),
    wheels(11, -29, 31),
  )

/**
 * The sill lies at -9 here, lower than the wheel radius of 11 would suggest from the other cars,
 * and both arches are told so.
 */
export const sportsCar = () =>
  leftward(
    k`-59 -9 c, ${arch(-37, 11, -9)}, ${arch(38, 11, -9)}, 59 -9 c, 63 -13, 61 -18, 52 -25, 36 -29, 20 -29.6 c, 8 -35, -2 -38,
      -16 -37.6, -32 -33, -46 -30.6 c, -55 -35 c, -62.4 -35 c, -61 -24, -61 -14`.holed(
      k`-8 -34.4 c, 0 -33.6, 3 -32.2, 8 -29.6 c, -8 -28 c`,
      k`-12.6 -34 c, -12.6 -27 c, -29 -26.6 c, -22 -31.4`,
      stroke(2.6, k`-14 -18, 12 -16`, 'butt'),
    ),
    wheels(11, -37, 38),
  )

export const racingCar = () => {
  // There are no arches in this body: the wheels are drawn whole, and the layering settles where
  // they meet the bodywork.
  const body = k`-46 -9 c, 40 -9 c, 62 -8 c, 66 -11, 62 -14 c, 36 -20, 18 -22 c, 12 -22 c, 9 -19 c, -5 -19 c, -8 -28 c, -16 -35, -22 -34 c,
      -34 -25, -46 -21 c`
  // The foot of the wing reaches down to -12 between x -46 and -38, well inside the body, so that
  // fusing makes one shape of them.
  const backWing = k`-64 -40 c, -45 -40 c, -45 -34 c, -50 -34 c, -38 -12 c, -46 -12 c, -57 -34 c, -64 -34 c`
  const frontWing = k`54 -12 c, 74 -9 c, 74 -3.4 c, 54 -3.4 c`
  // The two wheels are made one by one because their radii differ, 14 and 12. They come before the
  // body in the layers. The helmet stays outside the layers and hangs free: its lowest point is
  // -27.6 + 6 = -21.6, which is 2.6 above the cockpit floor at -19.
  return leftward(
    dot(1.6, -27.6, 6),
    layered([wheel(-40, 14), wheel(40, 12), fused(body, backWing, frontWing)]),
  )
}

/**
 * The rack on the roof ends at -60.4 and the roof lies at -57.6, so 2.8 stays open between them.
 * Raising the roof means raising the rack.
 */
export const suv = () =>
  leftward(
    k`-57 -13 c, ${arch(-35, 12.5, -13)}, ${arch(36, 12.5, -13)}, 57 -13 c, 60 -16 c, 60 -32, 56 -36.4, 30 -39 c, 20 -54 c,
      16 -57.6 c, -50 -57.6 c, -54 -54 c, -59 -38, -60 -16 c`.holed(
      k`3 -53.6 c, 15 -52.6 c, 24 -39 c, 3 -39 c`,
      box(-22, -53.6, -2, -39),
      k`-27 -53.6 c, -27 -39 c, -53 -39 c, -49.6 -52.6 c`,
      dot(53, -28, 2.4),
    ),
    box(-44, -64, 10, -60.4, 1.6),
    wheels(12.5, -35, 36),
  )

/**
 * Cab and bed are a single outline, with the step from -49 to -37 behind the cab. The groove along
 * the bed stops at -16, short of the cab's rear edge.
 */
export const pickupTruck = () =>
  leftward(
    k`-60 -12 c, ${arch(-37, 11.5, -12)}, ${arch(37, 11.5, -12)}, 59 -12 c, 61.4 -16, 61 -28, 57 -32, 32 -34.4 c, 21 -49, 16 -51.6,
      -6 -51.6, -9 -49 c, -11 -37 c, -60 -37 c`.holed(
      k`9 -47.4 c, 16.6 -46.6 c, 25 -34.4 c, 9 -34.4 c`,
      k`4 -47.6 c, 4 -34.4 c, -6 -34.4 c, -5 -47.2 c`,
      stroke(2.6, k`-56 -31, -16 -31`, 'butt'),
    ),
    wheels(11.5, -37, 37),
  )

/**
 * Windscreen, seat and rear post are all drawn in the one outline, as narrow towers above the
 * body. The roof bar at -59 is a separate stroke across the two posts, whose tops are at -57.
 */
export const jeep = () =>
  leftward(
    k`-50 -14 c, ${arch(-33, 13, -14)}, ${arch(35, 13, -14)}, 54 -14 c, 57 -17 c, 57 -34 c, 22 -37 c, 15 -57 c, 10 -57 c,
      15 -37 c, 12 -33 c, -4 -33 c, -8 -44 c, -13 -44 c, -13 -35 c, -26 -35 c, -26 -57 c, -31 -57 c, -33 -37 c, -52 -36 c,
      -53 -16 c`.holed(dot(50, -26, 3)),
    stroke(4.6, k`13 -59, -30 -59`),
    wheels(13, -33, 35),
    dot(-60, -29, 8)
      .holed(dot(-60, -29, 3))
      .detail(),
  )

/**
 * Windows and pillars keep one rhythm: three panes 14 wide at a pitch of 19, with 5 between them
 * and 5 to the end windows at 24 and -38. A change of length has to keep these steps.
 */
export const limousine = () =>
  leftward(
    k`-78 -10 c, ${arch(-56, 10, -10)}, ${arch(57, 10, -10)}, 78 -10 c, 80.4 -14, 80 -20, 76 -24.4, 64 -27, 47 -29.4 c, 37 -38, 28 -42.4,
      18 -43, -42 -43, -54 -39, -65 -30 c, -75 -29, -79.4 -26, -80 -20, -79.6 -13`.holed(
      k`24 -39 c, 31 -36.6, 38.6 -29.8 c, 24 -29.8 c`,
      box(5, -39.2, 19, -29.8),
      box(-14, -39.2, 0, -29.8),
      box(-33, -39.2, -19, -29.8),
      k`-38 -39.2 c, -38 -29.8 c, -58.4 -29.8 c, -50 -36.6`,
    ),
    wheels(10, -56, 57),
  )

export const monsterTruck = () => {
  const body =
    k`-46 -46 c, 46 -46 c, 48 -49 c, 47 -60, 43 -63, 25 -65 c, 15 -79, 10 -81, -8 -81, -11 -79 c, -13 -65 c, -45 -65 c, -47 -63 c,
      -48 -49 c`.holed(
      k`5 -77 c, 10.6 -76 c, 18.6 -65 c, 5 -65 c`,
      k`0 -77 c, 0 -65 c, -8.4 -65 c, -7.4 -76.6 c`,
      stroke(2.8, k`-40 -55.4, 38 -55.4`, 'butt'),
    )
  // The struts start at -49, inside the body whose underside is at -46, and meet the axle near
  // -20. Without that overlap the body and the axle would not fuse into one piece. The axle's
  // level of -21 matches the wheel radius of 21.
  const axle = [
    stroke(6, k`-24 -49, 0 -20`, 'butt'),
    stroke(6, k`24 -49, 0 -20`, 'butt'),
    stroke(7, k`-16 -21, 16 -21`),
  ]
  return leftward(layered([wheel(-30, 21), wheel(30, 21), fused(body, axle)]))
}
