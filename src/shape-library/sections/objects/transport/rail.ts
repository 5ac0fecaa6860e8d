// Trains, trams and what hangs from a cable.
import { box, dot, fused, k, layered, row, stroke } from '../../../drawing'
import { bar, leftward, spokedWheel, wheels } from '../../../kits/vehicles'

export const steamTrain = () => {
  // The cab's window is cut before the fusing, which works because no other part covers it: the
  // frame begins at -46, just under its lower edge at -47. A part added over that area would close
  // it again.
  const body = fused(
    box(-60, -46, 44, -20, 0),
    k`-62 -72 c, -18 -72 c, -14 -66 c, -22 -66 c, -22 -40 c, -58 -40 c, -58 -66 c, -66 -66 c`.holed(
      box(-50, -61, -30, -47, 1.6),
    ),
    k`-24 -52 c, 40 -52, 48 -50, 52 -42, 52 -30, 48 -20 c, -24 -20 c`,
    k`29 -50 c, 27 -68 c, 22 -78 c, 46 -78 c, 41 -68 c, 39 -50 c`,
    k`-1 -50 c, 0 -60, 6 -63, 12 -60, 13 -50 c`,
    k`44 -24 c, 54 -24 c, 70 -4 c, 46 -4 c, 42 -16 c`,
  )
  // The groove at x 20 is cut from the finished body, since boiler and frame overlap there and
  // cutting one would leave the other showing. The wheels come first in the layers and the body
  // last.
  return leftward(
    layered([
      spokedWheel({ x: -40, radius: 17, spokes: 6 }),
      spokedWheel({ x: -4, radius: 12, spokes: 4, tyre: 3.6 }),
      spokedWheel({ x: 25, radius: 12, spokes: 4, tyre: 3.6 }),
      body.holed(stroke(2.6, k`20 -48, 20 -28`, 'butt')),
    ]),
  )
}

/**
 * The underside lies at -15, 3 above the tank between the wheels. The wheels sit in two pairs,
 * mirrored about the middle.
 */
export const dieselLoco = () =>
  leftward(
    k`-60 -15 c, 60 -15 c, 62 -18 c, 62 -34, 59 -42 c, 46 -44 c, 42 -60 c, 38 -63 c, 18 -63 c, 15 -58 c, -58 -58 c, -62 -54 c, -62 -18 c`.holed(
      box(22, -57.6, 36.6, -44.6),
      ...[-54, -44, -34, -24].map((x) => stroke(2.8, k`${x} -50, ${x} -36`, 'butt')),
      box(-14, -52, 10, -40, 1.4),
      stroke(2.8, k`-56 -27, 56 -27`, 'butt'),
    ),
    wheels(6.4, -48, -32, 32, 48),
    box(-14, -12, 14, -4, 1.6),
  )

/**
 * Five windows 12 wide at a pitch of 17 end at 12, clear of the cab's window that starts at 22.
 * There are no wheels; a strip 3.4 below the body stands in their place.
 */
export const bulletTrain = () =>
  leftward(
    k`-74 -6 c, 66 -6 c, 76 -8, 78 -12, 68 -19, 54 -26, 40 -33, 24 -38, 8 -40 c, -74 -40 c`.holed(
      k`22 -33.6 c, 33 -31.4, 44 -26 c, 24 -26 c`,
      row(5, 17, box(-68, -33.6, -56, -24, 1.6)),
      stroke(2.8, k`-70 -15, 30 -15, 60 -14`, 'butt'),
    ),
    k`-74 -2.6 c, 60 -2.6 c, 56 2 c, -74 2 c`,
  )

export const tram = () => {
  // The arm starts at -62, inside the box that ends at -60, so that the whole fuses. The box stays
  // 3 above the roof at -57.
  const pantograph = fused(
    stroke(3.8, k`-4 -62, 14 -72, 0 -84`, 'butt'),
    stroke(4, k`-18 -85, 18 -85`),
    box(-14, -66, 10, -60),
  )
  // The wheels arrive as a list, and each is lifted by 1 from its usual height.
  return leftward(
    pantograph,
    k`-56 -10 c, 56 -10 c, 60 -14 c, 61 -30, 58 -50 c, 54 -57 c, -54 -57 c, -58 -50 c, -61 -30, -60 -14 c`.holed(
      k`40 -51 c, 51 -51 c, 54.6 -32 c, 40 -32 c`,
      k`-40 -51 c, -51 -51 c, -54.6 -32 c, -40 -32 c`,
      box(-35, -51, -15, -32, 1.4),
      box(15, -51, 35, -32, 1.4),
      box(-10, -51, -1.6, -15, 1.2),
      box(1.6, -51, 10, -15, 1.2),
      stroke(2.8, k`-54 -23, -16 -23`, 'butt'),
      stroke(2.8, k`16 -23, 54 -23`, 'butt'),
    ),
    wheels(5.6, -40, -26, 26, 40).map((piece) => piece.at(0, -1)),
  )
}

/**
 * Outline, windows, wheels and tank are mirrored about x 0: the row of four runs from -39 to 39.
 * It has no front, so it is not passed through the helper that turns the other trains.
 */
export const trainCarriage = () => [
  k`-60 -16 c, 60 -16 c, 62 -18 c, 62 -52 c, 58 -60, 48 -63, 30 -64 c, -30 -64 c, -48 -63, -58 -60, -62 -52 c, -62 -18 c`.holed(
    box(-56, -49, -46, -20, 1.4),
    box(46, -49, 56, -20, 1.4),
    row(4, 21, box(-39, -49, -24, -34, 1.4)),
    stroke(2.8, k`-40 -26, 40 -26`, 'butt'),
  ),
  wheels(6.4, -46, -30, 30, 46),
  box(-14, -13, 14, -5, 1.6),
]

/**
 * The cable rises from -92 to -104 over 120 units, so it passes x 0 at -98. The hanger starts
 * there and the clamp turns about that point by 6 degrees, close to the cable's own slope of 5.7.
 * The three windows are cut after cabin and hanger are fused.
 */
export const cableCar = () => [
  fused(
    stroke(4, k`-60 -104, 60 -92`, 'butt'),
    stroke(5, k`0 -98, 0 -72`, 'butt'),
    box(-12, -103, 12, -93, 2).turned(6, 0, -98),
    k`-30 -74 c, 30 -74 c, 42 -66 c, 46 -46, 46 -26, 42 -8 c, 34 0 c, -34 0 c, -42 -8 c, -46 -26, -46 -46, -42 -66 c`,
  ).holed(box(-36, -60, -17, -30, 2), box(-12, -60, 12, -8, 2), box(17, -60, 36, -30, 2)),
]

export const monorail = () => {
  // Drawn about x 0 so that one shape serves both places. Its top at -18 lies inside the beam,
  // which reaches from -19.6 to -13.2, and so they fuse.
  const pylon = (x: number) => k`-3.4 -18 c, 3.4 -18 c, 3.4 -6 c, 7 -0.4 c, -7 -0.4 c, -3.4 -6 c`.at(x, 0)
  return [
    fused(stroke(6.4, k`-64 -16.4, 64 -16.4`, 'butt'), pylon(-34), pylon(34)),
    k`-58 -23.4 c, 50 -23.4 c, 58 -24.6, 60.4 -30, 57 -38, 49 -46.6, 40 -51.4 c, -54 -51.4 c, -58 -47.4 c`.holed(
      row(5, 16, box(-50, -46.6, -38, -32, 1.6)),
      k`32 -46.6 c, 40 -46.4, 48 -40, 53.4 -32 c, 32 -32 c`,
    ),
  ]
}

export const funicular = () => {
  // The track climbs 0.45 for each unit to the right, and the heights of the car are measured from
  // it. At x 0 it lies at -30.
  const rail = (x: number) => -30 - 0.45 * x
  const ends = [-40, -22, -4, 14, 32]
  // The level floor of compartment i, set from the uphill end, where the track is nearest: the
  // first is rail(-22) - 17.4 = -37.5. It reads the next entry of the ends, so i may run from 0 to
  // 3.
  const floor = (i: number) => rail(ends[i + 1]) - 17.4
  const roof = (x: number) => rail(x) - 47.4
  // Steps are listed from the uphill end downwards, two points for each floor, so that the outline
  // can go on up the left side and back along the roof. In rising order it would cross itself.
  const stairs = [3, 2, 1, 0].flatMap((i) => [
    { x: ends[i + 1], y: floor(i) },
    { x: ends[i], y: floor(i) },
  ])
  const car =
    k`${stairs}, -40 ${roof(-40) + 3}, -37 ${roof(-37)}, 29 ${roof(29)}, 32 ${roof(32) + 3}`.cornered()
  // Each pane keeps 3.4 from the ends of its compartment and 8 from its floor, and its top runs 5
  // below the sloping roof. The first goes from -36.6 to -25.4, with its sill at -45.5.
  const panes = [0, 1, 2, 3].map((i) => {
    const [from, to, sill] = [ends[i] + 3.4, ends[i + 1] - 3.4, floor(i) - 8]
    return k`${from} ${sill} c, ${from} ${roof(from) + 5} c, ${to} ${roof(to) + 5} c, ${to} ${sill} c`
  })
  const places = [-26, 10].map((x) => ({ x, y: rail(x) - 9.6 }))
  // The first hanger belongs to compartment 0 and the second to compartment 2, hence 2 * i; moving
  // or adding a place breaks this pairing. They start 1 above the floor so that they fuse with the
  // car.
  const hangers = places.map(({ x, y }, i) =>
    k`-6 ${floor(2 * i) - 1} c, 6 ${floor(2 * i) - 1} c, 2.4 ${y} c, -2.4 ${y} c`.at(x, 0),
  )
  const rolls = places.map(({ x, y }) =>
    dot(x, y, 5.4)
      .holed(dot(x, y, 2.4))
      .detail(),
  )
  // The hillside rises 53.7 over 119.3, the same 0.45 as the track, so the space between them is
  // even. Change the slope in one and the other must follow.
  return [
    k`-57.3 0 c, 62 0 c, 62 -53.7 c`,
    fused(
      stroke(
        3.6,
        [
          { x: -59.3, y: rail(-59.3) },
          { x: 60, y: rail(60) },
        ],
        'butt',
      ),
      k`52 ${rail(52)} c, 60 ${rail(60)} c, 60 ${rail(60) - 8} c, 54 ${rail(54) - 6} c`,
    ),
    layered([rolls, fused(car, hangers).holed(panes)], { gap: 1.6 }),
  ]
}

export const handcar = () => {
  // The tilt of -11.6 degrees makes the grips square to the beam, which rises 14 over 68. The
  // beam's middle is (0, -43), where the pivot's dot sits.
  const handle = (x: number, y: number) => stroke(3.6, k`0 -8, 0 8`).at(x, y, -11.6)
  return [
    fused(
      box(-40, -22, 40, -15, 1.6),
      k`-2.6 -42 c, 2.6 -42 c, 4 -20 c, -4 -20 c`,
      bar(4, -34, -36, 34, -50),
      dot(0, -43, 4),
      handle(-34, -36),
      handle(34, -50),
    ),
    [-24, 24].map((x) =>
      dot(x, -6, 6)
        .holed(dot(x, -6, 2.4))
        .detail(),
    ),
    fused(stroke(3.2, k`-60 4.2, 60 4.2`, 'butt'), row(5, 24, box(-54, 4, -42, 8.4, 1))),
  ]
}

export const tractionEngine = () => {
  const body = fused(
    box(-24, -46, 44, -28, 6),
    box(40, -49, 50, -25, 3),
    k`42 -48 c, 48 -48 c, 47.4 -75 c, 42.6 -75 c`,
    k`41.4 -74 c, 48.6 -74 c, 50.4 -81 c, 39.6 -81 c`,
    box(-34, -50, -20, -30, 2),
    box(-56, -54, -30, -43.4, 2),
    box(12, -52, 30, -44.6, 2),
  )
  // The flywheel is given its own height of -54, while the two road wheels leave theirs out. The
  // body is the last layer, after the three wheels.
  return layered([
    spokedWheel({ x: -34, radius: 20, spokes: 8 }),
    spokedWheel({ x: 36, radius: 12, spokes: 5, tyre: 3.4 }),
    spokedWheel({ x: -8, y: -54, radius: 10, spokes: 4, tyre: 2.8 }),
    body,
  ])
}
