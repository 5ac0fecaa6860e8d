// People who sit, and a dog that is walked.
import {
  behind,
  both,
  box,
  disc,
  dot,
  fused,
  k,
  layered,
  type Piece,
  sector,
  slot,
  smoothed,
  stroke,
  taper,
} from '../../../drawing'
import { forelegs, hindLegs, LABRADOR } from '../../../kits/animals/dogs'
import { bodyOf, group, limb, person, seated } from './person'

/**
 * Draws people sitting, with their seats and belongings, and one walking a dog. Most scenes build
 * the figures first, pass them to behind with the thing they sit on, and then return the figures
 * themselves as well, so both must use the same shape or the cut would not fit. reading hands its
 * overlaps to layered instead, and the wheelchair needs two cuts because the wheel lies between
 * the body and the arm. Limb paths use the figure's own frame, and props are placed in the
 * picture's.
 */
export const wheelchair = () => {
  // One opening between two spokes, spanning 48 degrees from -78 to -30. Five copies turned 72
  // degrees apart leave 24 degrees of solid spoke between neighbours. They are turned about the
  // origin, so the wheel is moved to 0 -20 only after being holed.
  const window = sector(15, 6, -78, -30, 6)
  const wheel = disc(20, 32)
    .holed(
      dot(0, 0, 3),
      [0, 72, 144, 216, 288].map((degrees) => window.turned(degrees)),
    )
    .at(0, -20)
  const arm = limb(k`2 -56, -5 -47, 15 -43`)
  const body = bodyOf(
    [
      person({
        x: 0,
        head: k`5 -72`,
        neck: k`3 -66, 2 -57`,
        torso: k`0 -30, 0 -44, 2 -58`,
        leg: k`0 -30, 24 -33, 29 -13`,
        foot: k`28 -10.6, 37 -10.6`,
        farLeg: null,
      }),
    ],
    stroke(3.6, k`-6 -24, -8 -56, -18 -58`),
    stroke(3.6, k`-6 -26, 22 -27, 30 -6`),
    stroke(3.6, k`26 -6.4, 40 -6.4`),
  )
  // The wheel parts the body in two, and the order of the parts is not relied on: sorting by the x
  // of the first node, largest first, puts the legs ahead of the trunk. Just two pieces are read,
  // so a change to the wheel or pose that gives more would lose the rest, and a body left whole
  // would leave trunk undefined.
  const [legs, trunk] = behind(body, [wheel], { opening: 1.2 }).sort((a, b) => b.nodes[0].x - a.nodes[0].x)
  return [
    fused(trunk, arm),
    ...behind(wheel, [arm]),
    legs,
    dot(22, -4.2, 4.2)
      .holed(dot(22, -4.2, 1.6))
      .detail(),
  ]
}

export const dogWalk = () => {
  // One closed outline that runs from the head down the forelegs, along the belly, round the hind
  // legs and tail and back over the spine. The spliced kit parts must stay in that order or the
  // outline would cross itself.
  const dog =
    k`${LABRADOR.at(46, -71)}, 35 -52, ${forelegs(28, 13)}, 0 -26, -14 -28, ${hindLegs(-24, -40)}, -45 -38,
    -54 -42, -64 -56, -66 -62 c, -62 -63 c, -54 -54, -44 -55, -30 -59, -8 -59, 14 -60, 28 -68`
      .holed(dot(46, -71, 2.6))
      .at(40, 0, 0, 0.6)
  // The lead runs from hand to neck. The hand is at 20 - 34 = -14, -55, next to the lead's start
  // at -15 -55. The dog's neck point 28 -68, scaled by 0.6 and moved by 40, is 56.8 -40.8, close
  // to the lead's end at 58 -37.
  return group(
    [person({ x: -34, arms: [k`2 -75, 8 -61, 20 -55`] })],
    stroke(3.4, k`-15 -55, 6 -45, 38 -44, 58 -37`),
    dog,
  )
}

export const picnic = () => {
  // The y values lower the figures until their hips reach the rug, whose far edge is at -6. The
  // adult's hip is at -49 + 39 = -10, the child's at -49 * 0.66 + 21, about -11.3. A new size
  // therefore needs a new y.
  const adult = bodyOf([
    person({
      x: -40,
      y: 39,
      hair: 'bun',
      head: k`-1 -91`,
      neck: k`-2 -85, -3 -77`,
      torso: k`0 -49, -1 -63, -4 -78`,
      leg: k`0 -49, 20 -54, 40 -47`,
      foot: k`43 -48, 44 -57`,
      farLeg: null,
      arms: [k`-4 -75, -15 -64, -18 -47`],
    }),
  ])
  const child = bodyOf([
    person({
      x: 44,
      y: 21,
      size: 0.66,
      headSize: 1.12,
      looksLeft: true,
      leg: k`0 -49, 18 -64, 24 -42`,
      foot: k`23 -40, 32 -40`,
      farLeg: null,
      arms: [k`2 -75, 10 -66, 20 -65`],
    }),
  ])
  const basket = fused(
    k`-8 -14 c, 8 -14 c, 7 0 c, -7 0 c`,
    stroke(2.8, k`-6 -13, -5 -22, 0 -25, 5 -22, 6 -13`, 'butt'),
  ).at(62, -1)
  const checks = [0, 1].flatMap((row) =>
    Array.from({ length: 5 - row }, (_, i) => {
      // Checks repeat every 27, and the upper row starts half a step, 13.5, further in, so it has
      // four where the lower has five. In row 0 they start at x -61, -34, -7, 20 and 47 with y 11;
      // in row 1 at -47.5, -20.5, 6.5 and 33.5 with y 1.
      const [x, y] = [27 * i - 61 + 13.5 * row, 11 - 10 * row]
      return k`${x} ${y} c, ${x + 13} ${y} c, ${x + 14} ${y + 7} c, ${x - 1} ${y + 7} c`
    }),
  )
  const rug = k`-64 -6 c, 66 -6 c, 74 21.4 c, -72 21.4 c`.holed(checks)
  return [...behind(rug, [adult, child, basket], { gap: 2.9 }), adult, child, basket]
}

export const reading = () => {
  const pages = both(k`0.9 -7 c, 6 -10, 14 -9 c, 14 3 c, 6 2, 0.9 5 c`).map((page) => page.at(34, -41, 8))
  const parent = person({
    x: -6,
    y: 17,
    hair: 'long',
    nod: 22,
    head: k`4 -90`,
    neck: k`2 -85, 1 -77`,
    leg: k`0 -49, 23 -50, 26 -19`,
    foot: k`25 -19.8, 34 -19.8`,
    farLeg: null,
  })
  const child = person({
    x: 8,
    y: -11.6,
    size: 0.58,
    headSize: 1.12,
    nod: 20,
    head: k`6 -90`,
    neck: k`4 -85, 3 -77`,
    torso: k`0 -49, 1 -63, 3 -78`,
    leg: k`0 -49, 22 -50, 26 -28`,
    foot: k`25 -26, 33 -26`,
    farLeg: null,
    arms: [k`3 -74, 10 -58, 20 -58`],
  })
  const chair = k`-33 -58, -32 -65, -26 -68, -20 -65, -17 -58, -14 -36 c, 14 -36 c, 14 -10 c, 12 0 c, 7 0 c, 7 -10 c, -20 -10 c,
    -21 0 c, -27 0 c, -30 -12, -32 -30`
  // The order is the depth: the book in front, then the child on the lap, the parent and last the
  // chair.
  return layered([pages, bodyOf([child]), bodyOf([parent]), chair])
}

/** From the front, hand in hand, their heads together. */
export const benchCouple = () => {
  const trunk = k`-4 -66, -10 -63, -11 -54, -10 -28 c, 10 -28 c, 11 -54, 10 -63, 4 -66`
  const legs = both(k`1.6 -38 c, 12 -38, 14 -32, 12 -24, 11 -14, 14 -11, 13 -8 c, 2.4 -8 c, 3 -24, 1.6 -30 c`)
  // Heads stand at 0.74 of the trunk's distance from the middle, 12.6 instead of 17, and tilt by 9
  // degrees in opposite directions, which brings the couple together.
  const headAt = (x: number, ...hair: readonly Piece[]) =>
    [
      k`0 -9, 6.4 -6, 7 1, 4 7.4, 0 9, -4 7.4, -7 1, -6.4 -6`,
      k`-3.8 5 c, 3.8 5 c, 3.8 14 c, -3.8 14 c`,
      ...hair,
    ].map((piece) => piece.at(0.74 * x, -76.6, x < 0 ? 9 : -9))
  const man = [
    trunk.at(-17, 0),
    legs.map((leg) => leg.at(-17, 0)),
    headAt(-17, k`-8 -2 c, -9 -8, -4 -12, 0 -12, 4 -12, 9 -8, 8 -2 c, 0 -4`),
    limb(k`-25 -61, -33 -49, -35 -37`),
    stroke(3.6, k`-36 -40, -36 -9.6`),
  ]
  const woman = [
    trunk.at(17, 0),
    k`8 -42 c, 26 -42 c, 32 -36, 31 -21 c, 3 -21 c, 2 -36`,
    legs.map((leg) => leg.at(17, 0)),
    headAt(17, dot(0, -12, 4.6), dot(0, -4, 7.6)),
    limb(k`25 -61, 32 -50, 24 -41`),
  ]
  // The inner arms end at x -1, just past the middle, so the mirrored pair overlaps there and
  // links the two bodies into one shape. The lap lines are cut after smoothing, which therefore
  // leaves them as drawn.
  const couple = smoothed(fused(man.flat(), woman.flat(), both(limb(k`9 -61, 6 -50, -1 -43`))), 0.8).holed(
    [-17, 17].map((x) => slot(k`-6 -38.6, 0 -37.4, 6 -38.6`, 2.6).at(x, 0)),
  )
  const bench = fused(
    box(-56, -36, 56, -28),
    box(-52, -61, 52, -55),
    box(-52, -48, 52, -42),
    both(box(44, -66, 49, -8)),
  )
  return [...behind(bench, [couple], { gap: 2.7 }), couple]
}

export const fishingJetty = () => {
  // Father and child sit level despite their sizes: the hips are at -49 + 15 = -34 and -49 * 0.7 +
  // 0.4 = -33.9, just above the jetty's top at -30.
  const father = bodyOf([
    person({
      x: -44,
      y: 15,
      hair: 'cap',
      leg: k`1 -49, 17 -66, 25 -49`,
      foot: k`23 -48, 31 -48`,
      farLeg: null,
      arms: [k`2 -75, 11 -63, 22 -65`],
    }),
  ])
  // The rod goes through the child's hand: the arm ends near 6 -45, and the rod, rising from 3 -43
  // to 50 -82, is at about -45.5 there. The line hangs from the rod's tip.
  const child = bodyOf(
    [
      person({
        x: -8,
        y: 0.4,
        size: 0.7,
        headSize: 1.12,
        leg: k`1 -49, 19 -50, 21 -26`,
        foot: k`20 -23.6, 29 -23`,
        farLeg: null,
        arms: [k`2 -75, 8 -62, 20 -65`],
      }),
    ],
    stroke(taper(4.2, 3.6), k`3 -43, 50 -82`),
    stroke(3.6, k`49.4 -82, 52 -60, 51 -3`, 'butt'),
  )
  const jetty = fused(box(-66, -30, 1, -22), box(-54, -24, -47, -3), box(-12, -24, -5, -3))
  const water =
    k`-70 3 c, -56 0, -42 4, -28 0, -14 4, 0 0, 14 4, 28 0, 42 4, 56 0, 68 3 c, 68 17 c, -70 17 c`.holed(
      slot(k`-52 10, -40 8, -28 10, -16 8`, 2.4),
      slot(k`10 10, 22 8, 34 10, 46 8`, 2.4),
    )
  return [...behind(jetty, [father, child], { gap: 2.8 }), father, child, water]
}

export const knitting = () => {
  // Needles, knitting and yarn go into the group with the person, and only its first piece is
  // kept, so they must touch the figure or each other. The yarn stops at 35.4, short of the ball,
  // whose left edge is at 47 - 8 = 39.
  const [body] = group(
    [
      person({
        x: -6,
        ...seated(),
        hair: 'bun',
        nod: 18,
        head: k`-1 -90`,
        neck: k`-2 -85, -3 -77`,
        torso: k`0 -49, -1 -63, -4 -78`,
        arms: [k`-3 -75, 2 -60, 17 -62`],
      }),
    ],
    stroke(2.8, k`9 -53, 24 -43`),
    stroke(2.8, k`8 -42, 24 -54`),
    k`11 -47 c, 22 -47 c, 23 -33 c, 12 -33 c`,
    stroke(2.8, k`21 -35, 29 -29, 30 -16, 35.4 -9`),
  )
  const chair = fused(
    stroke(3.6, k`-40 -7, -24 -2.6, 0 -1.8, 20 -3, 34 -8`),
    stroke(3.6, k`-18 -28, -22 -3`),
    stroke(3.6, k`10 -28, 14 -3`),
    stroke(4, k`-20 -28, 14 -28`),
    stroke(4.6, k`-18 -27, -26 -84`),
    stroke(3.4, k`-20 -44, -8 -46`),
  )
  const ball = disc(8).holed(slot(k`-5 -2, 0 -4, 4.6 -2`, 2.4), slot(k`-4 3, 0 1.6, 4.6 3`, 2.4)).at(47, -8)
  return [...behind(chair, [body], { least: 60 }), body, ...behind(ball, [body])]
}
