// Builders, bricklayers, decorators and cleaners.
import { behind, box, fused, k, slot, stroke } from '../../../drawing'
import { symmetric } from '../../../kits/workshop'

/** A ridge runs over its crown. */
export const hardHat = () => {
  const dome = k`-40 -24 c, -41 -44, -32 -59, -16 -67 c, -14 -73 c, 16 -73 c, 18 -67 c, 34 -58, 41 -42,
    41 -24 c`
  // The brim is the piece that gets trimmed, with 3.4 left free around the dome, while the dome
  // keeps its full outline.
  return [
    behind(k`-50 -26 c, 44 -26 c, 58 -22, 68 -12 c, 66 -9 c, 46 -12, 20 -12, -47 -12 c`, [dome], {
      gap: 3.4,
    }),
    dome.holed(slot(k`-12 -62, -19 -48, -20 -32`, 3), slot(k`14 -62, 21 -48, 22 -32`, 3)),
  ]
}

export const trowelBricks = () => {
  // The point given is the lower left corner, so a course with y 0 stands on the ground.
  const brick = (x: number, y: number) => box(x, y - 12, x + 30, y, 1.4)
  const trowel = fused(
    symmetric(k`-2 0, -1.4 -7, 1 -11 c, 56 0 c`),
    stroke(4, k`0 0, -13 0`, 'butt'),
    stroke(8.4, k`-12 0, -46 0`, 'butt', 'round'),
  ).holed(slot(k`-18 -2, -18 2`, 2.4))
  // Bricks are 30 by 12 and step by 33 and 15, which leaves joints of 3 both ways. Each course
  // starts 16 further right than the one below, about half a step, so the joints are staggered.
  return [
    [-48, -15, 18].map((x) => brick(x, 0)),
    [-32, 1].map((x) => brick(x, -15)),
    brick(-16, -30),
    trowel.at(-4, -62, -24),
  ]
}

/** The tray hides the lower edge of the sleeve. */
export const rollerTray = () => {
  const tray = k`-58 -34 c, 58 -34 c, 58 -27 c, 53 -27 c, 48 0 c, -48 0 c, -53 -27 c, -58 -27 c`.holed(
    slot(k`-44 -23, 44 -23`, 3),
  )
  // The wire starts inside the sleeve at x 28 and ends at y -92, 2 inside the handle, so that all
  // three fuse.
  const roller = fused(
    box(-42, -66, 30, -30, 6),
    stroke(5, k`28 -51, 42 -51, 46 -55, 46 -74, 42 -78, 6 -80, 2 -84, 2 -92`, 'butt'),
    k`-5 -90 c, 9 -90 c, 12 -110, 10 -129, 2 -132, -6 -129, -8 -110`,
  )
  return [behind(roller, [tray], { gap: 2.8 }), tray]
}

export const squeegeeWindow = () => {
  const squeegee = fused(
    box(-28, -5, 28, 4, 1.4),
    k`-27 4 c, 27 4 c, 26 7 c, -26 7 c`,
    stroke(9, k`0 4, 0 46`, 'butt', 'round'),
  ).holed(slot(k`0 26, 0 38`, 2.8))
  // Two x values crossed with two y values give four panes, with a frame 6 wide around them.
  // Neither piece is cut for the other, so the squeegee's position has to keep it clear of the
  // window.
  return [
    box(-38, -112, 38, -36, 2.4).holed(
      [-32, 3.4].flatMap((x) => [-106, -71].map((y) => box(x, y, x + 28.6, y + 29, 1.4))),
    ),
    squeegee.at(62, -30, -28),
  ]
}

/**
 * The collar reaches 2 into the shoulders and 1 into the head, and so joins them.
 */
export const sprayBottle = () =>
  fused(
    k`-9 -70 c, 9 -70 c, 10 -62, 17 -48, 19 -8, 18 0 c, -18 0 c, -19 -8, -17 -48, -10 -62`,
    box(-11, -79, 11, -68, 1.6),
    k`-12 -78 c, -10.6 -96, 0 -103, 14 -102, 32 -98 c, 35 -98 c, 35 -90 c, 28 -90 c, 17 -86, 14 -78 c`,
    stroke(5, k`15 -86, 22 -79, 22.6 -68`, 'butt', 'round'),
  ).holed(box(-11, -40, 11, -14, 2))
