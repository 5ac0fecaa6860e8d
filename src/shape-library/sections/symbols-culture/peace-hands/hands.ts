// Hands that speak, and a dove.
import {
  around,
  behind,
  both,
  box,
  disc,
  dot,
  fused,
  heart,
  k,
  layered,
  type Node,
  type Piece,
  pen,
  smoothed,
  stroke,
  taper,
} from '../../../drawing'
import { openWing } from '../../../kits/birds'
import { cuppedHand, digit, fist, straightDigit } from '../../../kits/hands'

const { slot } = pen({ ends: 'round' })

/** Two fingers up and spread; the thumb holds the other two down. */
export const victory = (): Piece[] => {
  const thumb = digit(k`-20 -26, -9 -34, 3 -37.6, 12 -39`, 14)
  const bent = [digit(k`10.4 -58, 10 -36`, 13), digit(k`23 -53, 21 -33`, 12)]
  const palm = fused(
    k`-17 0 c, -18 -12, -27 -24, -26 -42, -22 -58, 0 -64, 18 -58, 26 -44, 25 -28, 18 -14, 17 0 c`,
    straightDigit(-15, -52, -17, 60, 14.4),
    straightDigit(-0.4, -54, 12, 64, 14.8),
  )
  // The thumb and the bent fingers, with their gap, part the palm into exactly two pieces, raised
  // fingers first and wrist second. The names rely on that: if a change of shape parts it
  // otherwise, they no longer fit.
  const [fingers, wrist] = behind(palm, [thumb, ...bent], { gap: 2.6 })
  // The thumb is joined to the wrist here, with a patch over the gap that was just cut between
  // them. It is therefore dropped from the layers, which leaves the bent fingers with room cut for
  // the thumb.
  return [
    fingers,
    fused(wrist, thumb, k`-24 -28 c, -12 -32 c, -7 -26, -8 -16, -14 -11 c, -18.4 -13 c, -23.5 -20 c`),
    ...layered([thumb, bent], { gap: 2.6 }).slice(1),
  ]
}

/** Fingers rolled in, as seen from their side; the arm comes from the left. */
const rolled = (tops: readonly number[]): Piece[] =>
  tops.map((y, i) => stroke(11.4, k`0 ${y}, ${27 - 2 * i} ${y}`))

const fistBack = k`-44 -14 c, -32 -15, -22 -26, -8 -26.1 c, 12 -26.1 c, 13.4 0, 9 27.3 c, -10 28, -24 26,
  -34 17, -44 15 c`

/**
 * It starts 3 to the left of the arm's end at -44 and stands out 6 above and below it.
 */
const cuff = box(-62, -20, -47, 21, 2.5)

/**
 * The finger rows lie 14 apart and are 11.4 thick, which leaves gaps of 2.6. They start at 0, well
 * inside the back of the fist, so all of it fuses into one piece.
 */
export const thumbUp = (): Piece[] => [
  fused(fistBack, rolled([-20.4, -6.4, 7.6, 21.6]), digit(k`-11 -12, -4 -30, 0 -44, 2 -60`, 18)),
  cuff,
]

/**
 * The topmost row is missing from the rolled fingers; the long straight finger takes its place.
 */
export const pointing = (): Piece[] => [
  fused(
    fistBack,
    rolled([-6.4, 7.6, 21.6]),
    digit(k`-6 -21.6, 30 -21.6, 66 -21.6`, 14),
    digit(k`-24 -17, -4 -33, 17 -38.4`, 12),
  ),
  cuff,
]

/** The near hand hides all of the far one but its edge. */
export const praying = (): Piece[] => {
  const hand = k`-4 -104, 1 -107, 6 -103, 11 -84, 17 -62, 21 -44, 22 -28, 18 -12, 17 0 c, -9 0 c, -10 -12, -15 -22,
    -14 -36, -10 -54, -7 -80`
  const thumb = digit(k`-7 -20, -14 -36, -12.6 -52`, 11)
  // The slots go into the near hand only; the far one reuses the plain outline.
  const near = hand.holed(slot(k`2 -92, 5 -74, 8 -54`, 2.8), slot(k`-3 -82, -2 -68, 0 -52`, 2.8))
  // The far hand is the same outline, shifted and turned by -5, and cut by both the thumb and the
  // near hand. All pieces, the cuff too, are turned together at the end, so the numbers above are
  // for upright hands.
  return [
    ...layered([thumb, near], { gap: 2.6 }),
    ...behind(hand.at(-10, 2, -5), [thumb, near], { gap: 2.6, opening: 2 }),
    box(-25, 3, 21, 18, 2),
  ].map((piece) => piece.turned(-16))
}

/** Two hands that shake: the far one's thumb lies over the near hand, and the near hand over the far palm. */
const claspedHands = (): Piece[] => {
  const tips = [...k`-20 -60, -24 -53, -22 -46, -16 -39`]
  // Between two fingertips the notch takes the x of the one further right and lies 3.5 below the
  // upper one: tips at -20 -60 and -24 -53 give -20 -56.5.
  const notches = tips.slice(1).map((tip, i) => ({ x: Math.max(tip.x, tips[i].x), y: tips[i].y + 3.5 }))
  // Each finger gives three nodes from top to bottom, then a sharp corner 4.4 to the right of its
  // notch. The slice is empty for the last finger, as four tips have only three notches.
  const fingers = tips.flatMap(({ x, y }, i): Node[] => [
    ...k`${x + 2.6} ${y - 3.4}, ${x} ${y}, ${x + 2.6} ${y + 3.4}`,
    ...notches.slice(i, i + 1).map((notch) => ({ x: notch.x + 4.4, y: notch.y, corner: true as const })),
  ])
  const apart = { gap: 3.1 }
  const thumb = stroke(taper(8.6, 6.6), k`-36 -65, -22 -70, -6 -72.4, 12 -71.2, 27 -67.6`, 'butt', 'round')
  // The slots carry the lines between the fingers on into the hand. They start 3 to the right of
  // the notches' corners, so they stay holes and don't open the outline.
  const near = behind(
    k`46 -67 c, 16 -72.6, -8 -65.6, ${fingers}, -4 -35.6, 12 -36.2, 46 -39.4 c`.holed(
      notches.map(({ x, y }) => slot(k`${x + 7.4} ${y}, 4 ${y - 2.4}`, 3)),
    ),
    [thumb],
    apart,
  )
  const palm = k`-46 -66.4 c, -30 -67, 10 -66, 34 -60, 40 -48, 38 -38, 34 -31, 28.4 -30.4 c, 22 -27.6,
    14 -29.8 c, 6 -27.4, -6 -29, -24 -36, -46 -39.4 c`
  // The order solves a loop, with the thumb over the near hand and that hand over the palm. The
  // near hand has already made room for the thumb, so cutting the far hand by it trims the palm
  // and spares the thumb. Cutting with an uncut near hand would take the thumb away too.
  return [...behind(fused(palm, thumb), near, apart), ...near]
}

export const shaking = (): Piece[] => [
  ...claspedHands(),
  ...both(k`49.4 -71 c, 58 -70 c, 78 -50 c, 60 -28 c, 49.4 -38 c`),
  heart().at(0, -96, 0, 17),
]

export const heldHeart = (): Piece[] => [...both(cuppedHand()), heart().at(0, -18, 0, 27)]

/** Fingertips and thumbs meet round an open heart. */
export const heartOfHands = (): Piece[] => {
  // The finger and the thumb end at 7 and 8 from the middle line. With half their widths, 5.5 and
  // 6.5, taken off, each stops 1.5 short of it, so the mirrored hands stay 3 apart.
  const palm = smoothed(
    fused(
      stroke(11, k`46 -16, 42 -32, 28 -42, 14 -39, 7 -27`),
      stroke(13, k`46 0, 34 12, 20 24, 8 40`),
      k`40.6 -18 c, 43 -40 c, 51 -56 c, 64 -50 c, 68 -8, 72 18, 84 42 c, 60 56 c, 50 38, 42 20, 40.6 0`,
    ),
    3,
  )
  const fingers = [
    k`56 -20, 51 -40, 34 -55, 17 -53, 7 -43`,
    k`58 -22, 57 -46, 40 -68, 22 -68, 9 -58`,
    k`60.8 -16, 63 -52, 46 -80, 27 -83, 13 -74`,
  ]
  // The palm was smoothed by 3 before the fingers joined it; the whole gets only 1.2, so the
  // spaces between the fingers are rounded less.
  return both(smoothed(fused(palm, ...fingers.map((way) => stroke(10, way))), 1.2))
}

/** A fist that holds up a flower. */
export const handFlower = (): Piece[] => {
  const petals = around(8, k`0 -4 c, 20 -7, 26 0, 20 7, 0 4 c`)
  const flower = fused(
    stroke(5.4, k`1 -122, -1 -100, 2 -60`),
    fused(disc(10), petals).at(1, -130, 0, 1.25),
    k`-1 -80 c, 6 -94, 20 -101, 34 -99 c, 28 -85, 16 -77`,
  )
  const hand = fist()
  // The fist is whole and also cuts the stem that passes behind it. The flower's eye has radius 7
  // about 1 -130, where the head was placed, within a disc of 10 scaled to 12.5; the two places
  // must move together.
  return [
    hand,
    ...behind(flower, [hand], { gap: 2.6 }).map((piece) => piece.holed(dot(1, -130, 7))),
    k`3 -5 c, 27 -5 c, 29 12 c, 2 12 c`,
  ]
}

/** It flies towards us with an olive sprig in its beak. */
export const sprigDove = (): Piece => {
  const wing = openWing({
    arm: k`4 -8, 26 -26, 52 -30, 70 -26`,
    thick: 12,
    feathers: 8,
    wide: 11.5,
    first: [34, 88],
    last: [34, 22],
  })
  // The feathers are rooted at 0 26, inside the body, which reaches down to 30, so they fuse with
  // it.
  const tail = [-28, -10, 10, 28].map((degrees) =>
    k`-5 0 c, 5 0 c, 7 34, 5 42, -5 42, -7 34`.at(0, 26, degrees),
  )
  // Place and direction of each leaf. Pairs share a place on the twig and lean to either side; the
  // last one stands alone near its tip.
  const leaves = [
    [28, -38, -10],
    [28, -38, -100],
    [37, -47, -5],
    [37, -47, -120],
    [42, -57, -20],
    [42, -57, -130],
    [45, -69, -75],
  ]
  // Everything overlaps the body or the twig, and the twig starts at the beak, so the dove is one
  // piece. The eye is cut last, after the parts are fused.
  return fused(
    k`0 -44, 8 -43, 13 -37, 23 -33.4 c, 13 -29, 12 -20, 15 -6, 14 12, 8 30, -8 30, -14 12, -14 -6, -10 -22,
      -10 -36`,
    both(wing),
    tail,
    stroke(4.4, k`19 -33, 34 -42, 42 -56, 45 -70`),
    leaves.map(([x, y, degrees]) => k`0 0 c, 4 -4, 10 -3.4, 15 0 c, 10 3.4, 4 4`.at(x, y, degrees)),
  ).holed(dot(4.6, -36, 2.4))
}
