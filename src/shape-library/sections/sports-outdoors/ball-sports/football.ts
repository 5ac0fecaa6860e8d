// Soccer, American football, rugby and basketball.
import { arc, behind, both, box, dot, fused, k, oval, slot, stroke } from '../../../drawing'
import { pointedBall, roundedBall, soccerBall } from './balls'

/**
 * Draws football, basketball and rugby scenes with the ground near y 0. Balls come from the shared
 * ball functions, and each scene adds goals, posts, boots or gloves, usually fused into one
 * silhouette before holes are cut. Where one thing stands before another, behind trims the rear
 * piece and the front one is then listed separately, so its position is written twice and both
 * must agree.
 */
export const soccerInNet = () => {
  // Five meshes with four strings of 3.2 fill the width of 112, giving 19.84 each; three with two
  // strings fill 74, giving about 22.53.
  const [across, down] = [(112 - 4 * 3.2) / 5, (74 - 2 * 3.2) / 3]
  const meshes = [0, 1, 2, 3, 4].flatMap((column) =>
    [0, 1, 2].map((row) => {
      // The last column ends at -56 + 4 × 23.04 + 19.84 = 56, which leaves the same 6 units of
      // frame as on the left.
      const [x, y] = [-56 + column * (across + 3.2), -78 + row * (down + 3.2)]
      return box(x, y, x + across, y + down)
    }),
  )
  return [
    ...behind(box(-62, -84, 62, 0).holed(meshes), [dot(20, -24, 21)], { gap: 2.6, opening: 1.4 }),
    soccerBall(20, -24, 21),
  ]
}

export const soccerBoot = () => {
  const studs = [-42, -28, 8, 24, 39].map(
    (x) => k`${x - 4.4} -9 c, ${x + 4.4} -9 c, ${x + 3} 0 c, ${x - 3} 0 c`,
  )
  const boot = k`-47 -8 c, -52 -18, -52 -30, -47 -42, -48 -54 c, -36 -52, -26 -52, -14 -57 c, 0 -54, 16 -46,
    30 -38, 46 -31, 56 -20, 56 -10, 50 -7.6 c, 16 -7.6, -4 -9, -16 -11, -26 -7.6 c`
  // The lace holes step 9.6 right and 4.8 down, following the slope of the instep.
  return fused(boot, studs).holed(
    [0, 1, 2].map((i) => slot(k`-3.4 -4 , 3.4 4`, 2.8).at(-0.6 + 9.6 * i, -45.4 + 4.8 * i)),
    slot(k`-46 -14, -20 -20`, 2.8),
  )
}

export const cornerFlag = () =>
  fused(
    k`-2.4 0 c, -2.4 -110 c, 0 -116 c, 2.4 -110 c, 2.4 0 c`,
    k`0 -111 c, 14 -114, 28 -106, 50 -101 c, 38 -93, 26 -90, 14 -84, 0 -82 c`,
  ).holed(slot(k`8 -87, 33 -103`, 2.8))

export const hoopNet = () => {
  // Every other point drops from y -24 to -20, which makes the zigzag hem. The list is reversed
  // because the net's outline comes down on the right and must go on to the left.
  const hem = [-16, -12, -8, -4, 0, 4, 8, 12, 16]
    .map((x, i) => k`${x} ${i % 2 ? -20 : -24} c`.nodes[0])
    .reverse()
  const net = k`${arc(27, 180, 360, 10, 0, -60, 5)}, 24 -54 c, 20 -40 c, ${hem}, -20 -40 c, -24 -54 c`
  const meshes = [
    ...[-12, 0, 12].map((x) => k`0 -6.4 c, 4.6 0 c, 0 6.4 c, -4.6 0 c`.at(x, -46)),
    ...[-6, 6].map((x) => k`0 -5.4 c, 3.8 0 c, 0 5.4 c, -3.8 0 c`.at(x, -33)),
  ]
  // Holes are cut after fusing; otherwise the bracket, which reaches down to y -61, would fill
  // part of the rim's opening, whose top is at -62.6.
  return fused(box(-42, -122, 42, -68), box(-7, -69, 7, -61), net).holed(
    slot(k`-13 -106, 13 -106`),
    both(slot(k`15.4 -103.6, 15.4 -80`)),
    oval(21, 2.6, 24).at(0, -60),
    meshes,
  )
}

export const footballTee = () => {
  const laces = [-10, 0, 10].map((x) => slot(k`0 -4.4, 0 4.4`, 2.8).at(x, -11, 15))
  // The laces are cut while the ball still lies flat, so they turn with it. Turned by -70, its
  // lower point lands near 0 -22.5, clear of the tee's top at -17.
  return [
    pointedBall(42, 24).holed(laces).at(14, -62, -70),
    k`-17 0 c, -9 -12 c, -4 -17 c, 4 -17 c, 9 -12 c, 17 0 c`,
  ]
}

export const goalposts = () => [
  fused(
    box(-3, -38, 3, 0),
    box(-42.4, -42, 42.4, -37),
    both(box(38, -128, 42.4, -38), k`41 -128 c, 54 -123 c, 41 -118 c`),
  ),
  pointedBall(15, 8.6).holed(slot(k`-4 -4.4, 4 -4.4`, 2.4)).at(0, -84, -24),
]

export const rugbyBall = () => {
  // One arched seam is enough, as flipping it gives the matching lower one.
  const seam = slot(k`-34 -8, 0 -16.6, 34 -8`, 2.8)
  return roundedBall(48, 31).holed(seam, seam.flipped()).at(0, -40, -30).detail()
}

export const rugbyPosts = () => [
  fused(both(box(21, -22, 31, 0), box(23.8, -126, 28.2, -1)), box(-25, -46, 25, -40.6)),
  roundedBall(12, 7.6).at(0, -78, -35).detail(),
]

export const refereeCards = () => {
  const card = box(-16, -24, 16, 24, 3)
  // Used twice: to trim the rear card and as the card in front.
  const front = card.at(6, -48, 10)
  return [
    ...behind(card.at(-14, -54, -14), [front]),
    front,
    fused(k`26 -24 c, 48 -24 c, 58 -21, 60 -16, 52 -12, 26 -14 c`, dot(50, -12, 12)).holed(
      dot(50, -11, 4),
      slot(k`39 -20.6, 45 -19.4`),
    ),
  ]
}

/** Thick padded fingers and a broad strap. */
export const keeperGlove = () => {
  // Each pair holds a finger's x and the y where its round end begins. At a step of 14.6 and a
  // width of 12, gaps of 2.6 stay open between fingers, and the outer two line up with the palm's
  // edges at -27 and 28.8.
  const fingers = [
    [-21, -94],
    [-6.4, -102],
    [8.2, -98],
    [22.8, -86],
  ]
  return fused(
    box(-27, -60, 28.8, -26),
    k`-25 0 c, 25 0 c, 28.8 -27 c, -27 -27 c`,
    stroke(13, k`-20 -38, -34 -54, -43 -70`, 'butt', 'round'),
    fingers.map(([x, tip]) => stroke(12, k`${x} -56, ${x} ${tip}`, 'butt', 'round')),
  ).holed(
    slot(k`-15 -50, 17 -50`, 3),
    slot(k`-15 -42, 17 -42`, 3),
    k`-20 -24 c, 20 -24 c, 19 -15 c, -19 -15 c`,
  )
}
