// Cameras and what belongs to them.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  k,
  layered,
  oval,
  rect,
  slot,
  strip,
  trapezoid,
} from '../../../drawing'

/**
 * The SLR's lens and its opening are both centred on (0, 0.16), so moving one without the other
 * makes the ring uneven. The tripod's three legs leave the same point at y -0.34 and end at y
 * 0.95. The photo's window spans y -0.8 to 0.4 in a frame of -0.94 to 0.94, so the lower margin is
 * 0.54 against 0.14 at the top and sides.
 */
export const PHOTOGRAPHY = [
  figure('hobCameraSlr', 'SLR camera', { soft: true }, () => [
    rect(0.92, 0.5)
      .chamfered(0.12)
      .at(0, 0.16)
      .holed(disc(0.36, 14).at(0, 0.16), rect(0.1, 0.06).at(0.66, -0.14)),
    disc(0.22, 12).at(0, 0.16).holed(disc(0.09, 8).at(0, 0.16)),
    trapezoid(0.22, 0.38, 0.13).at(0, -0.44),
    rect(0.14, 0.08).chamfered(0.03).at(0.62, -0.4),
    rect(0.16, 0.06).chamfered(0.02).at(-0.64, -0.38),
  ]),
  figure('hobClapperboard', 'Clapperboard', () => {
    // Built about the origin because it is used twice. The stripe's corners average -0.03 in x, so
    // adding 0.03 centres each stripe on its x.
    const arm = rect(0.9, 0.15).holed(
      each([-0.66, -0.22, 0.22, 0.66], (x) =>
        k`-0.1 -0.08, 0.12 -0.08, 0.04 0.08, -0.18 0.08`.at(x + 0.03, 0),
      ),
    )
    // The upper arm turns about (-0.9, -0.34), its own lower left corner once it is placed (-0.49
    // + 0.15 = -0.34). That corner stays put as the hinge while the right end lifts by 14 degrees.
    return [
      rect(0.9, 0.42).at(0, 0.48).holed(rect(0.7, 0.04).at(0, 0.36), rect(0.7, 0.04).at(0, 0.62)),
      arm.at(0, -0.16),
      arm.at(0, -0.49).turned(-14, -0.9, -0.34),
    ]
  }),
  design('hobVideoCamera', 'Video camera', 'video camera, film camera, movie', () => {
    // The hub scales with the reel, 6 for a radius of 20. Both reels end at y -15, 5 above the
    // camera's body.
    const reel = (radius: number) => disc(radius, 40).holed(disc(0.3 * radius, 20))
    return [
      reel(20).at(-32, -35),
      reel(17).at(7, -32),
      box(-52, -10, 24, 44, 7).holed(
        disc(9, 28).at(-32, 17),
        slot(k`-12 8, 10 8`, 4),
        slot(k`-12 20, 10 20`, 4),
      ),
      k`29 8 c, 58 -10 c, 58 44 c, 29 26 c`,
    ]
  }),
  figure('hobTripod', 'Tripod', () => [
    rect(0.34, 0.18).chamfered(0.05).at(0, -0.76).holed(disc(0.09, 10).at(0, -0.76)),
    rect(0.09, 0.22).at(0, -0.44),
    both(strip(0.09, k`0 -0.34, 0.62 0.95`)),
    strip(0.09, k`0 -0.34, 0 0.95`),
    rect(0.28, 0.05).at(0, 0.22),
  ]),
  design('hobLens', 'Camera lens', 'camera lens, lens, photography', () => {
    // Straight from one x to the other, then bulging at the right by 0.4 of the radius: barrel(0,
    // 22, 38) reaches 37.2.
    const barrel = (from: number, to: number, radius: number) =>
      k`${from} ${-radius} c, ${to} ${-radius} c, ${to + 0.2 * radius} ${-0.86 * radius},
        ${to + 0.34 * radius} ${-0.5 * radius}, ${to + 0.4 * radius} 0, ${to + 0.34 * radius} ${0.5 * radius},
        ${to + 0.2 * radius} ${0.86 * radius}, ${to} ${radius} c, ${from} ${radius} c`
    // Each barrel runs past the start of the next, 14.4 against 0 and 37.2 against 20, and
    // layering separates them with a gap of 3.4. The grip slots bend with the barrel's end: at y 0
    // one starts at x 1, at y 26 at about -4.4.
    return [
      layered(
        [
          oval(27, 46, 36)
            .at(-30, 0)
            .holed(oval(20, 38, 32).at(-30, 0)),
          barrel(-30, -4, 46).holed(
            each([-26, -13, 0, 13, 26], (y) =>
              slot(k`${1 - 0.008 * y * y} ${y}, ${10 - 0.008 * y * y} ${y}`, 3.6),
            ),
          ),
          barrel(0, 22, 38),
          barrel(20, 44, 28),
        ],
        { gap: 3.4 },
      ),
      oval(15, 32, 30).at(-30, 0).holed(slot(k`-37 -8, -35 -17, -30 -22`, 4.4)),
    ]
  }),
  figure('hobPhotoFrame', 'Photo', () => [
    rect(0.8, 0.94).holed(rect(0.66, 0.6).at(0, -0.2)),
    disc(0.15, 10).at(0.32, -0.48),
    k`-0.56 0.3, -0.2 -0.32, 0.04 0, 0.2 -0.16, 0.56 0.3`,
  ]),
]
