// Castles, and towers that turn or shine.
import { around, both, box, dot, fused, k, stroke, taper } from '../../../drawing'
import { battlement } from '../../../kits/castles'
import { archedDoor } from '../../../kits/houses'

/**
 * The x is the middle and y the top: the slit is 4 wide and reaches 13 down. Its corner radius of
 * 1.9 stays just under half the width, so the ends look round.
 */
const slit = (x: number, y: number) => box(x - 2, y, x + 2, y + 13, 1.9)

/**
 * Each battlement runs from left to right, and the points after it go down the right side and back
 * along the foot; reversing its ends would make the outline cross itself. The side towers start at
 * 29, which leaves 3 between them and the keep.
 */
export const castle = () => [
  k`${battlement(-26, 26, -50, 4)}, 26 0 c, -26 0 c`.holed(archedDoor(0, 11, -36)),
  both(
    k`${battlement(29, 57, -78, 3)}, 57 -68 c, 54 -64 c, 54 0 c, 32 0 c, 32 -64 c, 29 -68 c`.holed(
      slit(43, -54),
      slit(43, -28),
    ),
  ),
  fused(stroke(3.6, k`0 -61, 0 -104`, 'butt'), k`0 -104 c, 20 -97 c, 0 -90 c`),
]

export const castleTower = () => [
  fused(stroke(3.6, k`0 -114, 0 -140`, 'butt'), k`0 -140 c, 18 -134 c, 0 -127 c`),
  k`0 -116 c, 19 -86 c, -19 -86 c`,
  k`${battlement(-28, 28, -74, 4, 9)}, 28 -62 c, 21 -54 c, 24 0 c, -24 0 c, -21 -54 c, -28 -62 c`.holed(
    slit(0, -52),
    archedDoor(0, 8, -28),
  ),
]

export const lighthouse = () => {
  // Half the width of the tower at height y, from 13 at -84 to 24 on the ground; halfway, at -42,
  // it is 18.5.
  const side = (y: number) => 13 + (11 * (y + 84)) / 84
  // Corners come from side, so bands cut at different heights share one sloping wall. The calls
  // below leave 3 between neighbours, such as -64 to -61.
  const band = (top: number, foot: number) =>
    k`${-side(top)} ${top} c, ${side(top)} ${top} c, ${side(foot)} ${foot} c, ${-side(foot)} ${foot} c`
  // Starts 18 out from the lamp's middle, clear of the lantern's half width of 9.6. The angles 168
  // and 192 mirror 12 and -12.
  const beam = (degrees: number) => stroke(taper(4, 8), k`18 0, 44 0`, 'butt').at(0, -101, degrees)
  return [
    k`-12 -111 c, 0 -124 c, 12 -111 c`,
    box(-9.6, -108, 9.6, -93).holed(box(-5.4, -104.4, 5.4, -96.4)),
    box(-18, -90, 18, -84.4, 1.4),
    band(-81.6, -64),
    band(-61, -43.4).holed(box(-3, -57, 3, -48, 1.4)),
    band(-40.4, -22.8),
    band(-19.8, 0).holed(archedDoor(0, 5, -16, -4)),
    [beam(-12), beam(12), beam(168), beam(192)],
  ]
}

export const windmill = () => {
  // Drawn pointing right with the hub at the origin, so the four copies can be turned first and
  // then moved up to the hub at -78.
  const sail = fused(
    stroke(4, k`4 0, 58 0`, 'butt'),
    k`18 1 c, 58 1 c, 58 15 c, 18 15 c`.holed([22, 31.4, 40.8, 50.2].map((x) => box(x, 4.6, x + 5, 11))),
  )
  return [
    around(4, sail, { first: -62 }).map((each) => each.at(0, -78)),
    dot(0, -78, 5.4),
    k`-12 -56 c, 12 -56 c, 24 0 c, -24 0 c`.holed(archedDoor(0, 6.4, -24), box(-3.4, -42, 3.4, -33)),
  ]
}
