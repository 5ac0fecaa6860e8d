// Treasure, and how to find it.
import { angleVector } from '../../../../shared/geometry/angle'
import {
  arc,
  behind,
  box,
  corner,
  dot,
  fringe,
  fused,
  k,
  type Piece,
  slot,
  star,
  stroke,
  taper,
} from '../../../drawing'

/** Two bars that cross, by half its width and half its height. */
const cross = (x: number, y: number, across: number, down: number, width: number): Piece =>
  fused(
    stroke(width, k`${x - across} ${y - down}, ${x + across} ${y + down}`, 'butt'),
    stroke(width, k`${x - across} ${y + down}, ${x + across} ${y - down}`, 'butt'),
  )

export const map = () => {
  // The last node, 12 -36, is also the upper left end of the cross, at 20 - 8 and -28 - 8, so the
  // route leads right up to it.
  const route = k`-30 -68, -18 -64, -9 -57, -4 -48, 3 -40, 12 -36`.nodes
  // A dash is centred on its node and points to the next one. The last node has no next, so six
  // nodes give five dashes.
  const dashes = route.slice(0, -1).map((node, i) => {
    const next = route[i + 1]
    const length = Math.hypot(next.x - node.x, next.y - node.y)
    // Half a dash: the step to the next node scaled to a length of 2.4. From -30 -68 to -18 -64
    // the length is 12.65, which gives about 2.28 and 0.76. Two equal neighbours would divide by
    // zero.
    const [x, y] = [(2.4 * (next.x - node.x)) / length, (2.4 * (next.y - node.y)) / length]
    return stroke(3.4, k`${node.x - x} ${node.y - y}, ${node.x + x} ${node.y + y}`)
  })
  return fused(
    k`-42 -86 c, 44 -88 c, 42 -8 c, -44 -6 c`,
    stroke(11, k`-45 -87, 46 -89`),
    stroke(10, k`-46 -6, 45 -8`),
  ).holed(cross(20, -28, 8, 8, 5), dashes, star(5, 10, 4).at(-26, -28))
}

export const chest = () => {
  const keyhole = fused(dot(0, -22, 3.6), stroke(taper(3, 4.4), k`0 -21, 0 -12`, 'butt'))
  const front = fused(
    k`-42 -34 c, 42 -34 c, 40 0 c, -40 0 c`,
    k`-34 -32 c, ${fringe(k`-34 -34, -16 -47, 2 -50, 20 -46, 34 -34`, 6, 5, { style: 'soft' })}, 34 -32 c`,
  ).holed(
    keyhole,
    [-29, 29].map((x) => box(x - 2.5, -28, x + 2.5, -5)),
    [k`-14 -40`, k`2 -43`, k`17 -40`].map(({ nodes: [{ x, y }] }) => dot(x, y, 3.4)),
  )
  // The straps stand at the same -29 and 29 as on the front, so they line up across the gap.
  const lid = k`-42 -42 c, -44 -58, -38 -72, -28 -80 c, 28 -80 c, 38 -72, 44 -58, 42 -42 c`.holed(
    [-29, 29].map((x) => box(x - 2.5, -73, x + 2.5, -48)),
  )
  // The heap of coins rises above the lid's lower edge at -42, so the lid is cut back around the
  // front with a gap of 3.
  return [
    front,
    behind(lid, [front], { gap: 3 }),
    dot(52, -7, 7)
      .holed(dot(52, -7, 3.4))
      .detail(),
    dot(65, -5.6, 5.6)
      .holed(dot(65, -5.6, 2.4))
      .detail(),
  ]
}

/**
 * Part of an ellipse 20 across and 7 down. Angles grow clockwise from the right, as y points down:
 * around 270 is the far edge of a coin, around 90 the near one.
 */
const rim = (x: number, y: number, from: number, to: number) => arc(20, from, to, 5, x, y, 7).nodes

/** A coin from the side, its top face at a height. */
const coin = (x: number, top: number, thick: number): Piece =>
  k`${x - 20} ${top} c, ${rim(x, top, 205, 335)}, ${x + 20} ${top} c, ${x + 20} ${top + thick} c,
    ${rim(x, top + thick, 25, 155)}, ${x - 20} ${top + thick} c`

export const doubloons = () => {
  // The first coin is the lowest. Tops rise by 8, which is also the coin's thickness, so each coin
  // rests on the one below: -15, -23, -31, -39, -47.
  const stack = [0, 2.6, -1.6, 2, -1.2].map((shift, i) => ({ x: shift - 18, top: -15 - 8 * i }))
  const face = (x: number, top: number) => slot(k`${rim(x, top, 38, 142)}`, 2.6)
  // Fusing loses the lines between the coins, so slots along the near rims bring them back. They
  // stop short of the sides, which keeps the stack in one piece. The lowest coin needs none, and
  // index 4 is the top coin, so it must change with the number of coins.
  return [
    fused(stack.map(({ x, top }) => coin(x, top, 8))).holed(
      stack.slice(1).map(({ x, top }) => slot(k`${rim(x, top + 8, 50, 130)}`, 2.6)),
      face(stack[4].x, stack[4].top),
    ),
    coin(28, -14, 7).holed(face(28, -14)),
  ]
}

export const digSpot = () => {
  // The shovel is drawn upright, then leant by 13 degrees and set into the mound.
  const shovel = fused(
    k`-8 6 c, -9 -6, -8 -16 c, 8 -16 c, 9 -6, 8 6 c`,
    stroke(5, k`0 -10, 0 -92`, 'butt'),
    stroke(6, k`-8 -92, 8 -92`),
  ).at(4, -23, 13)
  return fused(k`-56 0 c, -44 -12, -26 -22, -8 -24, 16 -18, 40 -8, 56 0 c`, shovel).holed(
    cross(-24, -10, 6, 4, 4.4),
  )
}

export const key = () => {
  const lobes = (radius: number, swing: number, sharp: boolean) =>
    Array.from({ length: 24 }, (_, i) => {
      const degrees = 15 * i
      // The radius swings four times in a turn, which makes four lobes. With 13 and 4.4 it is 17.4
      // at 0, 90, 180 and 270 degrees and 8.6 halfway between, where the sharp form gets its
      // corners.
      const { x, y } = angleVector(degrees, radius + swing * Math.cos((4 * degrees * Math.PI) / 180))
      const node = { x: x - 42, y }
      return sharp && degrees % 90 === 45 ? corner(node) : node
    })
  // The shank starts at x -30, inside the outer lobe that ends at -24.6 but clear of the opening
  // that ends at -35.
  return fused(
    k`${lobes(13, 4.4, true)}`,
    stroke(6.4, k`-30 0, 36 0`, 'butt', 'round'),
    stroke(11, k`-24 0, -19 0`, 'butt'),
    k`20 0 c, 36 0 c, 36 20 c, 30.2 20 c, 30.2 13 c, 26 13 c, 26 20 c, 20 20 c`,
  ).holed(k`${lobes(5.4, 1.6, false)}`)
}
