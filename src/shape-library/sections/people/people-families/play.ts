// Children at play.
import { behind, disc, dot, fused, k, kite, ngon, smoothed, stroke, taper } from '../../../drawing'
import { clump } from '../../../kits/trees'
import { group, HEAD, limb, person } from './person'

/**
 * Draws children at play with their props, one function to a scene, each returning a list of
 * pieces. Figures come from person and go through group, usually with the strokes that must merge
 * with them, while ground and loose toys are added beside the result. Limb paths are written in
 * the figure's own frame, before size and x apply; hands points are in the frame of the whole
 * picture, so two figures can share one. CHILD is spread first so that keys written after it, such
 * as x or size, replace its values.
 */
const CHILD = { x: 0, size: 0.8, headSize: 1.12 }

export const childJumping = () => [
  ...group([
    person({
      ...CHILD,
      y: -14,
      hair: 'pony',
      nod: -8,
      leg: k`1 -49, 16 -41, 12 -22`,
      foot: k`12 -19, 20 -17`,
      farLeg: k`-1 -49, -8 -31, -25 -26`,
      farFoot: k`-27 -25, -29 -33`,
      arms: [k`2 -75, 19 -81, 30 -95`, k`0 -75, -15 -72, -27 -82`],
    }),
  ]),
  k`-16 3 c, -6 0.6, 6 0.6, 16 3 c, 6 5.4, -6 5.4`,
]

/**
 * Both skipping children take this pose, which keeps them in step. It follows CHILD in the spread
 * and precedes the keys that tell the two apart.
 */
const SKIP = {
  y: -4,
  leg: k`1 -49, 15 -38, 10 -19`,
  foot: k`9.4 -16.6, 17 -13`,
  farLeg: k`-1 -49, -5 -27, -12 -7`,
  farFoot: k`-13 -5.6, -5 -1`,
}

export const skipping = () => {
  // Both children reach for this one point, so a change here moves both hands. The bends have
  // opposite signs, 2 and -2, because the arms come to it from opposite sides.
  const spot = { x: 1, y: -44 }
  return group([
    person({ ...CHILD, ...SKIP, x: -18, arms: [k`2 -75, -11 -66, -20 -57`], hands: [{ to: spot, bend: 2 }] }),
    person({
      ...CHILD,
      ...SKIP,
      x: 18,
      size: 0.78,
      hair: 'pony',
      wearsSkirt: true,
      arms: [k`2 -75, 16 -72, 27 -81`],
      hands: [{ to: spot, bend: -2 }],
    }),
  ])
}

export const cartwheel = () => {
  // The figure is drawn upright, and its pieces are then turned together by -16 about 0 -50, close
  // to the middle of the body. Limbs, trunk and head must share that turn or they would come
  // apart. The grass is left out of it and stays level.
  const limbs = [
    limb(k`0 -30, 12 -18, 20 -2`, [5.4, 4.8, 5]),
    limb(k`0 -30, -12 -18, -20 -2`, [5.4, 4.8, 5]),
    limb(k`0 -56, 16 -70, 35 -82`, [9, 7, 5.4]),
    limb(k`0 -56, -12 -74, -27 -90`, [9, 7, 5.4]),
  ]
  const body = [stroke(11, k`0 -55, 0 -33`), stroke(5, k`0 -30, 0 -20`), dot(0, -16, 7.6)]
  return [
    ...group([], ...[...limbs, ...body].map((piece) => piece.turned(-16, 0, -50))),
    k`-40 5 c, -28 5 c, -25 0 c, -22 5 c, 4 5 c, 7 0 c, 10 5 c, 24 5 c, 28 1 c, 31 5 c, 40 5 c, 40 10 c, -40 10 c`,
  ]
}

export const kiteFlying = () => {
  const sail = kite(13, 20, 26, 20 / 46)
  // The spars are never returned. They only serve behind, which works the sail into panels around
  // them, and this happens while sail and spars still share the same origin. The panels are moved
  // and tilted afterwards.
  const spars = [stroke(0.4, k`0 -22, 0 28`, 'butt'), stroke(0.4, k`-15 0, 15 0`, 'butt')]
  const bow = k`-6 -4.4 c, 0 -1.4 c, 6 -4.4 c, 6 4.4 c, 0 1.4 c, -6 4.4 c`
  return [
    ...group(
      [
        person({
          ...CHILD,
          x: -34,
          nod: -14,
          leg: k`1 -49, 5 -27, 7 -5`,
          foot: k`5.6 -2.8, 15 -2.8`,
          farLeg: k`-1 -49, -7 -27, -17 -7`,
          farFoot: k`-19 -5.4, -11 -2`,
          arms: [k`2 -75, 18 -78, 24 -93`],
        }),
      ],
      stroke(3.3, k`-15 -74, 2 -84, 21 -87`, 'butt'),
    ),
    ...behind(sail, spars, { gap: 1.2 }).map((panel) => panel.at(36, -110, 24)),
    ...group(
      [],
      stroke(3.3, k`27 -82, 34 -71, 28 -58, 35 -46, 31 -36`),
      bow.at(32.4, -68, 10),
      bow.at(33, -48, -20),
    ),
  ]
}

export const ropeSwing = () => {
  // Rope and seat are fused with the child, so that all three pass in front of the tree as one
  // shape. The rope's top, 20 -112, meets the branch: between -8 -104 and 28 -114 the branch is at
  // about -111.8 where x is 20.
  const child = fused(
    HEAD.at(28, -74, -24, 1.05),
    stroke(5.6, k`29 -68, 32 -62`),
    stroke(taper(12, 13), k`32 -61, 40 -48, 46 -38`),
    stroke(taper(11, 8), k`46 -38, 62 -46`),
    stroke(taper(8, 7), k`62 -46, 78 -42`),
    stroke(5.6, k`78 -42, 83 -49`),
    stroke(5.6, k`33 -60, 44 -62, 40 -78`),
    stroke(5, k`36 -28, 60 -36`),
    stroke(4.4, k`20 -112, 49 -33`, 'butt'),
  )
  const tree = fused(
    k`-62 0 c, -50 -8, -49 -38, -50 -70 c, -34 -70 c, -34 -38, -32 -8, -20 0 c`,
    clump(-40, -92, 34, 27, 9, 0.26),
    stroke(taper(11, 7), k`-40 -86, -8 -104, 28 -114`),
  )
  const swinging = smoothed(child.whole(), 1.7)
  return [...behind(tree, [swinging], { gap: 3.4, least: 60 }), swinging]
}

/**
 * The string starts at the raised hand: the arm ends at -21 -78, which at size 0.8 is -16.8 -62.4,
 * beside the string's -16 -62. Its other end, at y -92, runs 3 past the balloon's mouth at -89, so
 * the two join. Changing the child's size or arm means moving both.
 */
export const balloonRun = () =>
  group(
    [
      person({
        ...CHILD,
        hair: 'pony',
        head: k`9 -91`,
        neck: k`7 -86, 5 -77`,
        torso: k`0 -49, 2 -63, 5 -78`,
        leg: k`1 -49, 18 -38, 17 -17`,
        foot: k`17 -14, 26 -13`,
        farLeg: k`-1 -49, -8 -28, -27 -23`,
        farFoot: k`-29 -22, -32 -14`,
        arms: [k`5 -75, 14 -62, 27 -66`, k`4 -75, -10 -69, -21 -78`],
      }),
    ],
    stroke(3, k`-16 -62, -22 -76, -25 -92`, 'round', 'butt'),
    k`-27.6 -89 c, -25 -93, -36 -102, -37 -113, -32 -122, -25 -124, -18 -122, -14 -113, -16 -102, -24 -93, -21.4 -89 c`,
  )

export const ballKick = () => [
  ...group([
    person({
      ...CHILD,
      x: -36,
      size: 0.66,
      head: k`-4 -91`,
      neck: k`-3 -86, -2 -77`,
      torso: k`0 -49, -1 -63, -3 -78`,
      leg: k`0 -49, 13 -33, 27 -19`,
      foot: k`29 -17, 34 -24`,
      farLeg: k`-1 -49, -3 -27, -6 -6`,
      farFoot: k`-8 -2.8, 2 -2.8`,
      arms: [k`-2 -75, 11 -67, 21 -74`, k`-2 -75, -15 -68, -24 -62`],
    }),
  ]),
  ...group([
    person({
      x: 40,
      looksLeft: true,
      nod: 14,
      head: k`18 -78`,
      neck: k`14 -74, 9 -68`,
      torso: k`0 -44, 4 -57, 10 -69`,
      leg: k`0 -44, 14 -28, 6 -5`,
      foot: k`4.6 -2.8, 14 -2.8`,
      farLeg: k`-1 -44, -5 -25, -16 -6`,
      farFoot: k`-18 -4.4, -10 -2.6`,
      arms: [k`10 -66, 15 -51, 28 -50`],
    }),
  ]),
  ball(-4, -30),
]

/**
 * Being a const, this is not ready until the module has run past it. ballKick stands above it but
 * reads it only when called, so the order does no harm.
 */
const ball = (x: number, y: number) => dot(0, 0, 8).holed(ngon(5, 3.2)).at(x, y).detail()

export const snowman = () => {
  // Only the first piece of the group is kept, so the parts must overlap enough to become one. The
  // body's top is at -39 and the head's bottom at -33.6, an overlap of 5.4, and the hat's brim
  // reaches down to -55, inside the head. The buttons and the eye are cut after the joining, so no
  // part can fill them.
  const man = group(
    [],
    disc(20).at(0, -19),
    disc(12.4).at(0, -46),
    k`-14 -55 c, 14 -55 c, 14 -58.6 c, 8.4 -58.6 c, 7.4 -72 c, -7.4 -72 c, -8.4 -58.6 c, -14 -58.6 c`,
    k`10 -49 c, 20 -45 c, 10 -43 c`,
    stroke(3, k`16 -28, 31 -38`),
    stroke(2.8, k`25 -34, 27 -42`),
    stroke(3, k`-16 -28, -30 -40`),
    stroke(2.8, k`-24 -35, -32 -33`),
  )[0].holed(dot(0, -11, 2), dot(0, -20, 2), dot(0, -29, 2), dot(4, -48, 1.8))
  return [
    man,
    ...group([person({ x: -50, hair: 'bun', hands: [{ to: { x: -18, y: -57 }, bend: -3 }] })]),
    ...group([
      person({
        x: 46,
        size: 0.62,
        headSize: 1.12,
        looksLeft: true,
        hair: 'pony',
        leg: k`1 -49, 4 -27, 6 -5`,
        foot: k`4.6 -2.8, 14 -2.8`,
        hands: [{ to: { x: 35, y: -40 }, bend: 2 }],
      }),
    ]),
  ]
}
