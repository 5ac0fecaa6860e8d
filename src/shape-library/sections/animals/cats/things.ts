// What cats sit on, eat from and play with; and cats that play.
import { box, dot, fringe, fused, half, k, layered, limb, type Piece, slot, stroke } from '../../../drawing'
import { catFace, catHead } from '../../../kits/animals/cat-heads'

/**
 * The width falls from 6 at share 0 to 4.6 at share 1, so the far end stays blunt.
 */
const tail = (way: Piece) => limb(way, (share) => 6 - 1.4 * share, { softRoot: true })

const ball = (x: number, y: number, radius: number): Piece => dot(x, y, radius)

/**
 * The ball's centre is 27 above y = 0 and its radius is 27, so it rests on the ground line. The
 * loose thread starts at 6 -4, inside the ball, so the two fuse into one shape before the slots
 * are cut.
 */
export const yarnBall = (): Piece =>
  fused(ball(0, -27, 27), stroke(4.2, k`6 -4, 24 -2, 36 -5, 44 -2, 54 -3`)).holed(
    slot(k`-20 -36, -6 -42, 10 -42, 20 -36`, 2.8),
    slot(k`-21 -21, -6 -31, 10 -31, 21 -24`, 2.8),
    slot(k`-13 -9, -2 -19, 12 -19`, 2.8),
  )

/**
 * The ball is a separate piece that the paw nearly touches: the paw's point 49 -23 lies about
 * 13.45 from the ball's centre at 59 -14, against a radius of 13.4. Move one and they overlap or
 * drift apart.
 */
export const battingYarn = (): Piece[] => {
  // The outline starts on nodes from under this head and closes on those from its top. Body points
  // must stay in order between the two, or the line crosses itself.
  const head = catHead(30, -26, { scale: 0.98 })
  return [
    k`${head.under.nodes.slice(0, 4)}, 26 -15, 34 -20, 42 -26, 47 -28, 49 -23, 43 -15, 34 -8, 32 -5, 33 0 c,
      8 0 c, 2 -4, -4 0 c, -30 0 c, -40 -5, -43 -15, ${tail(k`-42 -24, -54 -34, -56 -48, -48 -57`)}, -30 -32,
      -16 -34, -4 -34, ${head.top}`.holed(head.eye, slot(k`-16 -7, -18 -15, -28 -19`, 2.8)),
    ball(59, -14, 13.4).holed(slot(k`51 -16, 59 -20, 67 -17`, 3), slot(k`52 -8, 60 -12, 67 -9`, 3)),
  ]
}

/** It sits on a fence and lets its tail hang. */
export const onFence = (): Piece[] => {
  // It narrows from 8 to 6 and goes first in the layers, so it passes in front of the cat and the
  // fence.
  const hanging = stroke((share) => 8 - 2 * share, k`12 -46, 25 -42, 28 -28, 24 -14, 28 -2`)
  const cat = half`0 -90, 12 -82, 20 -66, 25 -50, 22 -39 c, 0 -39`
  // It is set at x = -50, -25, 0 and 50. The place at 25 stays empty because the tail hangs there.
  const slat = k`-6 0 c, -6 -27 c, 0 -34 c, 6 -27 c, 6 0 c`
  return layered(
    [
      hanging,
      catFace(0, -98, { scale: 0.94 }),
      cat,
      fused(
        k`-60 -38 c, 60 -38 c, 60 -30 c, -60 -30 c`,
        k`-60 -15 c, 60 -15 c, 60 -8 c, -60 -8 c`,
        [-50, -25, 0, 50].map((x) => slat.at(x, 0)),
      ),
    ],
    { gap: 3.4 },
  )
}

/** Two platforms, a den, and a cat on top. */
export const catTree = (): Piece => {
  const head = catHead(28, -122, { scale: 0.72 })
  const cat = k`${head.under}, 20 -108, 28 -106, 28 -100 c, -16 -100 c, -24 -103, -22 -112, -12 -118, 0 -119,
    ${head.top}`
  // A mark climbs 3.4 from left to right: rope(-84) runs from 6 -84 to 13 -87.4. That keeps it 4
  // inside the edges of the posts, which span x = 2 to 17. Three marks fall on the upper post and
  // four on the lower.
  const rope = (y: number) => slot(k`6 ${y}, 13 ${y - 3.4}`, 3)
  return fused(
    cat,
    box(-24, -102, 36, -95, 2),
    box(2, -96, 17, -60),
    box(-40, -62, 36, -55, 2),
    k`-36 -60 c, -36 -80 c, -34 -90, -20 -96, -8 -88, -5 -78 c, -5 -60 c`,
    box(2, -56, 17, -6),
    box(-38, -8, 38, 0, 2),
  ).holed(
    head.eye,
    k`-27 -66 c, -27 -75, -20.5 -81, -14 -75, -14 -66 c`,
    ...[-84, -75, -66, -42, -33, -24, -15].map(rope),
  )
}

/** Full of food, with a fish on its side. */
export const catBowl = (): Piece =>
  k`-34 -24 c, ${fringe(k`-34 -24, -18 -32, 0 -35, 18 -32, 34 -24`, 5, 4.6, { style: 'soft' })}, 34 -24 c,
    40 -24 c, 40 -18 c, 36 -16, 32 -6, 26 0 c, -26 0 c, -32 -6, -36 -16, -40 -18 c, -40 -24 c`.holed(
    slot(k`-30 -20, 30 -20`, 3),
    k`14 -9, 8 -13.4, 0 -13.6, -7 -10.4, -14 -15 c, -12.6 -9, -14 -3 c, -7 -7.6, 0 -4.4, 8 -4.6`,
  )

export const toyMouse = (): Piece =>
  fused(
    k`-52 -3 c, -46 -9, -38 -14, -35 -15, -36 -23, -29 -26, -23 -22, -22 -18, -12 -17, -5 -10, -4 0 c,
      -50 0 c`,
    stroke(3, k`-7 -4, 4 -3, 10 -10, 6 -20, 12 -30, 24 -34, 30 -44, 28 -52`),
    stroke(5, k`24 -54, 60 -74`),
  ).holed(dot(-40, -8, 2))
