// What hangs over the workbench and stands beside it.
import { arc, box, dot, fused, k, layered, ngon, stroke } from '../../../drawing'
import { chisel as woodChisel } from '../../../kits/workshop'

/**
 * Handle, knob and sole are one outline, walked round from the left end of the sole. The first
 * hole leaves a wall all round inside the handle, so it must stay within x -52 to -26.
 */
export const handPlane = () =>
  k`-56 0 c, 56 0 c, 58.6 -6, 56 -13 c, 45.6 -14 c, 44 -20, 48 -28, 39 -34.6, 30 -28, 34 -20, 32.4 -14 c,
    6 -14 c, -10 -42, -14 -47, -19 -45, -18 -40, -6.2 -14 c, -20 -14 c, -26 -30, -26 -42, -32 -52, -38 -53.6,
    -46 -51, -47 -40, -52 -24, -51.6 -14 c, -56 -13 c, -58.6 -6`.holed(
    k`-27.4 -19.4, -32 -30, -37 -46.2, -41 -38, -44.6 -28, -42 -19.2`,
    stroke(2.8, k`-1.8 -18, -11.2 -35`, 'butt'),
  )

/**
 * The kit's chisel comes as several pieces, and each gets the same turn. It is imported under
 * another name because this export is itself called chisel.
 */
export const chisel = () => woodChisel().map((piece) => piece.turned(-38))

/**
 * The shaft starts at y -96, 5 inside the ring, whose lower edge is at -91. The hexagon is moved
 * to the ring's centre and kept sharp, and the turn follows the cutting so that the hole stays
 * centred.
 */
export const socketWrench = () =>
  fused(
    dot(0, -108, 17),
    k`-7 -96 c, 7 -96 c, 4.6 -78, 4.6 -46 c, 8 -42 c, 8 -4, 5 0, -5 0, -8 -4, -8 -42 c, -4.6 -46 c, -4.6 -78`,
  )
    .holed(ngon(6, 8.4).at(0, -108).cornered(), stroke(2.8, k`0 -34, 0 -12`, 'butt'))
    .turned(30, 0, -60)

/**
 * The handle widens along its length: 7 at the head, 8.5 halfway, 10 at the far end. It starts at
 * y -96, 2 inside the head, whose lower edge is at -94 there.
 */
export const sledgehammer = () =>
  fused(
    k`-33 -113 c, -29 -117 c, -16 -117 c, -12 -114 c, 12 -114 c, 16 -117 c, 29 -117 c, 33 -113 c, 33 -95 c,
      29 -91 c, 16 -91 c, 12 -94 c, -12 -94 c, -16 -91 c, -29 -91 c, -33 -95 c`,
    stroke((share) => 7 + 3 * share, k`0 -96, 0 -30, 0 36`, 'butt', 'round'),
  )
    .holed([-20, 20].map((x) => stroke(3.2, k`${x} -111, ${x} -97`, 'butt')))
    .turned(30, 0, -50)

/** The claw is turned towards us, so that its notch shows. */
export const crowbar = () => {
  // The arc begins at x 15 - 15 = 0, straight above the shank, and ends near 29.8 -114.6. That is
  // the middle of the claw's top edge and 2.4 below it, so the two overlap. A change of radius or
  // centre means moving the claw.
  const neck = [...arc(15, 180, 350, 7, 15, -112)]
  return fused(
    stroke(10, k`0 -12, 0 -70, ${neck}`, 'butt'),
    k`24.8 -117 c, 34.8 -117 c, 42 -84 c, 35 -82 c, 30 -97 c, 25 -82 c, 18 -84 c`,
    k`-5 -20 c, 5 -20 c, 8 -6, 18 8 c, 12 13 c, -1 2`,
  ).turned(30, 0, -60)
}

/**
 * Handle and blade stay two pieces, 3.4 apart between x 24 and 27.4. Both get the same turn, which
 * keeps that gap even.
 */
export const utilityKnife = () =>
  [
    k`-62 -10, -56 -20, -40 -23, -16 -20, 12 -21 c, 24 -15 c, 24 3 c, 4 5, -16 1, -40 7, -56 4`.holed(
      dot(-46, -8, 3.4),
      stroke(6, k`-22 -10, 8 -9.4`),
    ),
    k`27.4 -14 c, 42 -14 c, 66 3 c, 27.4 3 c`,
  ].map((piece) => piece.turned(-32))

export const caulkingGun = () => {
  const cartridge = k`-20 -46 c, 42 -46 c, 46 -43, 47 -40 c, 63 -39 c, 65 -35.2 c, 47 -34 c, 46 -31, 42 -28 c,
      -20 -28 c`.holed(stroke(2.9, k`-13 -43, -13 -31`, 'butt'), stroke(2.9, k`36 -43, 36 -31`, 'butt'))
  const gun = fused(
    stroke(5, k`-28 -22, 49 -22`, 'butt'),
    stroke(5, k`47 -50, 47 -20`, 'round', 'butt'),
    stroke(6, k`-27 -50, -27 -19.6`, 'round', 'butt'),
    stroke(4.4, k`-27 -37, -62 -37, -69 -34, -71 -26`, 'butt', 'round'),
    stroke(10, k`-27 -22, -31 -10, -36 0`, 'butt', 'round'),
    stroke(7, k`-19 -22, -15 -11, -17 -2`, 'butt', 'round'),
  )
  // The cartridge comes first and so lies in front; the gun's frame is interrupted around it by
  // the gap.
  return layered([cartridge, gun], { gap: 2.8 })
}

export const toolBelt = () => {
  const buckle = box(-52, -99, -36, -80.6, 3).holed(box(-48, -95, -40, -84.6, 2))
  const pouches = [
    k`-58 -78 c, -15 -78 c, -14 -50, -18 -28, -36 -19, -55 -28, -59 -50`.holed(
      stroke(2.6, k`-52 -62, -22 -69`, 'butt'),
    ),
    k`15 -78 c, 56 -78 c, 57 -52, 52 -32, 36 -24, 19 -32, 14 -52`.holed(
      stroke(2.6, k`21 -62, 50 -69`, 'butt'),
    ),
  ]
  // The hammer hangs in the space between the pouches, its head reaching from x -14 to 11.4 where
  // they leave -15 to 15 free.
  const hammer = fused(
    k`-8 -74 c, 10 -74 c, 11.4 -66 c, -2 -66 c, -8 -64, -12.4 -55 c, -14 -66`,
    stroke(6, k`0 -68, 0 -8`, 'butt', 'round'),
  )
  // These start at y -74, below the pouches' upper edge at -78, so that their lower ends are
  // hidden.
  const kept = [
    fused(stroke(8, k`-34 -74, -34 -104`), stroke(3.8, k`-34 -104, -34 -119`, 'butt')),
    stroke(6, k`34 -74, 38 -112`, 'butt', 'point'),
  ]
  // The order runs from front to back: pouches, then hammer and buckle, then the kept tools, and
  // the strap last. Pieces that share a layer are not cut by one another, so they must not touch.
  return layered([pouches, [hammer, buckle], kept, stroke(12, k`-64 -86, 0 -89.6, 64 -86`, 'butt')], {
    gap: 2.7,
  })
}

/** Two jaws on a foot, and the screw that closes them. */
export const benchVice = () =>
  fused(
    k`-44 -64 c, -7 -64 c, -7 -52 c, -14 -47 c, -14 -34 c, 4 -34 c, 4 -47 c, -2 -52 c, -2 -64 c, 25 -64 c,
      25 -16 c, 0 -16 c, 4 -7 c, 22 -7 c, 22 0 c, -50 0 c, -50 -7 c, -32 -7 c, -28 -16 c, -44 -16 c`,
    stroke(7, k`24 -27, 48 -27`, 'butt'),
    stroke(4.6, k`48 -54, 48 0`),
    dot(48, -27, 6.4),
    dot(48, -55, 4.6),
    dot(48, 1, 4.6),
  )

/**
 * No point carries a c, so straight() is what keeps the outline from curving. The openings lean
 * like the legs, which leaves rails 8 wide: at y -94 the outer edge is at about 16.3 and the
 * opening at 8.3. The rungs between openings are 6 high.
 */
export const stepLadder = () =>
  k`-20 -108, 20 -108, 20 -100, 15 -100, 37 0, 29 0, 24.4 -21, -24.4 -21, -29 0, -37 0, -15 -100, -20 -100`
    .straight()
    .holed(
      k`-8.3 -94, 8.3 -94, 12.3 -76, -12.3 -76`,
      k`-13.6 -70, 13.6 -70, 17.6 -52, -17.6 -52`,
      k`-18.9 -46, 18.9 -46, 23.1 -27, -23.1 -27`,
    )

/**
 * The legs move out 1 for every 4 down, and the opening does the same, from 40 to 48 over 32. That
 * keeps each leg 8 wide. The opening starts at y -56, the underside of the beam.
 */
export const sawhorse = () =>
  k`-60 -66, 60 -66, 60 -56, 48 -56, 62 0, 54 0, 49.5 -18, -49.5 -18, -54 0, -62 0, -48 -56, -60 -56`
    .straight()
    .holed(k`-40 -56, 40 -56, 48 -24, -48 -24`)
