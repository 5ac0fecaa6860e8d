// Hairdressers, teachers, the post and the court.
import { behind, box, dot, fused, half, k, type Piece, slot, stroke } from '../../../drawing'
import { symmetric } from '../../../kits/workshop'

/**
 * Both pieces are drawn about the origin and placed with the same angle, -52, so comb and scissors
 * lie parallel; change the two angles together.
 */
export const scissorsComb = () => {
  // Nine teeth, 3 wide at a pitch of 6.8, are walked from right to left. The first runs from 28.7
  // to 25.7, and the last from 28.7 - 54.4 = -25.7 to -28.7, exactly under the left corner of the
  // back. Count, pitch and width therefore have to change together. The last tooth adds no gap
  // points, because the outline closes from there to its first corner.
  const comb: Piece = k`-28.7 -8 c, 28.7 -8 c,
    ${Array.from({ length: 9 }, (_, i) => {
      const x = 28.7 - 6.8 * i
      return [
        ...k`${x} 15 c, ${x - 3} 15 c`,
        ...(i < 8
          ? k`${x - 3} 0 c,
    ${x - 6.8} 0 c`
          : []),
      ]
    }).flat()}`
  // The two finger holes share their centres with the dots that carry them, which leaves rings of
  // 9.2 - 5.2 = 4 and 10 - 5.8 = 4.2. They are cut after the fusing, so that the shanks which run
  // into the rings cannot fill them.
  const scissors = fused(
    symmetric(k`-4 0, 2 -5.4, 20 -5.4, 50 -3.4, 74 0 c`),
    stroke(5, k`-2 -3, -15 -9`, 'butt'),
    dot(-23, -12, 9.2),
    stroke(5.6, k`-2 3, -16 9`, 'butt'),
    dot(-25, 13, 10),
    stroke(4, k`-30 21, -36 28, -44 30`, 'butt', 'round'),
  ).holed(dot(-23, -12, 5.2), dot(-25, 13, 5.8), slot(k`9 0, 44 0`, 2.4), dot(1.4, 0, 1.8))
  return [comb.at(30.4, -63.3, -52), scissors.at(-6, -46, -52)]
}

export const hairdryer = () =>
  fused(
    k`-30 -73 c, 20 -73 c, 46 -66 c, 46 -50 c, 20 -43 c, -30 -43 c, -40 -48, -43.4 -58, -40 -68`,
    stroke(13, k`-16 -46, -22 -26, -28 -6`, 'butt', 'round'),
    stroke(4, k`-28 -6, -31 6, -24 14, -10 13`, 'butt'),
  ).holed(
    slot(k`-36 -63, -36 -53`),
    slot(k`-29.6 -66, -29.6 -50`),
    slot(k`19 -67, 22.6 -49`),
    slot(k`-17.6 -38, -20 -29`),
  )

/**
 * The stripes come from a constant declared further down. That works because the call happens when
 * the pole is drawn, after the module has loaded; calling it while the module loads would fail.
 */
export const barberPole = () =>
  fused(
    half`0 -106, 10 -104, 16.4 -99, 18 -94 c, 18 -90 c, 13 -90 c, 13 -26 c, 18 -26 c, 18 -20 c, 15 -13, 8 -9,
      3.4 -8 c, 0 -8 c`,
    dot(0, -111, 5.4),
    dot(0, -4, 5),
  ).holed(barberStripes())

/**
 * Each stripe is 7 high and climbs 14 from left to right, and a pitch of 16 leaves 9 between
 * neighbours. Together they reach from -88 to -35, inside the column's -90 to -26, and x of 10
 * leaves 3 of wall beside them.
 */
export const barberStripes = () =>
  [-42, -58, -74].map((y) => k`-10 ${y} c, 10 ${y - 14} c, 10 ${y - 7} c, -10 ${y + 7} c`)

export const teacherApple = () => {
  const apple = fused(
    half`0 -74 c, 10 -80, 24 -80, 36 -70, 40 -52, 36 -32, 26 -18, 12 -12, 0 -15 c`,
    stroke(3.8, k`0 -75, 3 -93`, 'butt', 'round'),
    k`2 -89 c, 12 -100, 27 -102 c, 19 -91.4, 8 -88`,
  ).at(0, -10, 0, 0.82)
  // Marks are cut while the ruler still lies level about the origin, so they move and turn with
  // it.
  const ruler = box(-64, -6.4, 64, 6.4, 1.4)
    .holed([-58, -51, 51, 58].map((x) => slot(k`${x} -3.4, ${x} 1.6`, 2.4)))
    .at(0, -50, 28)
  const pencil = symmetric(k`-62 0, -60.4 -4.6, -52 -5.6 c, -45 -5.6 c, -45 -4.8 c, 38 -4.8 c, 55 -1 c,
    57 0 c`)
    .holed(slot(k`38.6 -2, 38.6 2`, 2.4))
    .at(0, -50, -30)
  // Listed from back to front: each piece is put behind those that follow it, after all three have
  // their final places.
  return [behind(ruler, [pencil, apple]), behind(pencil, [apple]), apple]
}

export const satchel = () => {
  const bag = fused(
    k`-40 -56 c, 40 -56 c, 42 -8, 36 0 c, -36 0 c, -42 -8`,
    stroke(6, k`-34 -54, -30 -88, -14 -106, 14 -106, 30 -88, 34 -54`, 'butt'),
  )
  const letter = box(-26, -86, 20, -52, 1.2).holed(slot(k`-21 -81, -3 -69 c, 15 -81`, 2.8)).turned(-8, 0, -64)
  const flap = fused(
    half`0 -60 c, 43 -60 c, 41 -34, 32 -23, 0 -20`,
    stroke(7, k`0 -36, 0 -14`, 'butt'),
    box(-7, -19, 7, -7, 1.6),
  )
  // The buckle's window is cut last, and only from the returned flap. Bag and letter are set
  // behind the uncut flap, so the window plays no part in how they are trimmed.
  return [behind(bag, [letter, flap]), behind(letter, [flap]), flap.holed(box(-3.4, -15.6, 3.4, -10.4, 1))]
}

export const gavel = () => {
  const hammer = fused(
    stroke(18, k`-21 0, 21 0`, 'butt'),
    box(-27, -11, -19, 11, 2),
    box(19, -11, 27, 11, 2),
    stroke(6, k`0 8, 0 60`, 'butt', 'round'),
  ).holed([-13, 13].map((x) => slot(k`${x} -5, ${x} 5`)))
  // The two slabs of the block stay 3 apart, from -13 to -10.
  return [
    hammer.at(-10, -78, -30),
    k`-35 -10 c, 35 -10 c, 38 0 c, -38 0 c`,
    k`-26 -19 c, 26 -19 c, 28 -13 c, -28 -13 c`,
  ]
}
