// At the moment by which each game is known.
import { arc, box, dot, fused, k, ngon, oval, stroke } from '../../../drawing'
import { arm, athlete, CAP, head, leg, legInShorts, sleevedArm, TOUSLED } from '../../../kits/athletes'
import { ball } from './balls'

/**
 * Both legs start at the trunk's lower end, -2 -56; moving the hip means changing all three paths.
 */
export const footballer = () => [
  ...athlete({
    trunk: k`-8 -84, -2 -56`,
    head: head(-8, -105, -4, TOUSLED),
    far: [sleevedArm(k`-8 -84, 12 -76, 26 -88`), legInShorts(k`-2 -56, -8 -30, -18 -5, -8 -5`)],
    near: [legInShorts(k`-2 -56, 20 -44, 42 -30, 50 -38`), sleevedArm(k`-10 -84, -28 -74, -42 -86`)],
  }),
  ball(66, -46, 9, ngon(5, 3.4).at(66, -46)),
]

export const dunker = () => {
  // The ball is handed to the near arm. Its centre lies about 9 from the arm's end, within its
  // radius of 9.4, so hand and ball overlap.
  const held = dot(36, -126, 9.4)
  // Board, bracket and net overlap slightly so that they fuse; the bracket runs 1 into the board.
  const rim = [
    box(74, -144, 79, -92),
    box(70, -110, 75, -105),
    k`${arc(16, 180, 360, 8, 58, -107, 3.4)}, 70 -96 c, 68 -85 c, 63 -82 c, 58 -85 c, 53 -82 c, 48 -85 c,
      46 -96 c`,
  ]
  return [
    ...athlete({
      trunk: k`2 -82, -6 -54`,
      head: head(8, -101, -14),
      far: [arm(k`2 -82, -18 -74, -30 -86`), legInShorts(k`-6 -54, 14 -42, 2 -22, 10 -16`)],
      near: [legInShorts(k`-6 -54, -18 -30, -42 -30, -44 -20`), arm(k`2 -82, 24 -96, 32 -118`, held)],
    }),
    fused(...rim).holed(oval(11.6, 1.6, 24).at(58, -106)),
  ]
}

export const golfer = () => {
  // The shaft starts at -20 -118, beside the arm's end at -20 -116, so the two must move together.
  const club = fused(
    stroke(3.2, k`-20 -118, 27 -137`, 'butt'),
    k`24 -139 c, 31 -142, 35 -136, 31 -129, 26 -133 c`,
  )
  return athlete({
    trunk: k`0 -84, 4 -54`,
    head: head(7, -104, 0, CAP),
    far: [leg(k`4 -54, 14 -30, 14 -5, 24 -5`), arm(k`0 -84, -16 -98, -20 -116`, club)],
    near: [leg(k`4 -54, 2 -30, -14 -8, -6 -4`)],
  })
}
