import {
  arc,
  around,
  behind,
  both,
  box,
  capsule,
  design,
  disc,
  discsOutline,
  dot,
  egg,
  fused,
  half,
  hoop,
  k,
  layered,
  oval,
  rhomb,
  section,
  shape,
  sketch,
  slot,
  spot,
  stroke,
  swell,
  teardrop,
} from '../../drawing'
import { plumpHeart } from '../../kits/festive'
import { berries, hollyLeaf } from '../../kits/holly'
import { cornerScroll, walk } from '../../kits/scrolls'
import { loopBand, woven } from '../../kits/woven'

const GAP = { gap: 2.8 }

const fleurDeLis = () => {
  const leaf = k`11 4 c, 15 -14, 22 -30, 36 -33, 48 -27, 50 -14, 42 -6, 34 -8 c, 37 -14, 35 -20, 29 -17, 23 -8, 20 4 c`
  return layered(
    [
      box(-25, 7, 25, 15, 3),
      half`0 -56 c, 7 -44, 14 -30, 13 -16, 8 4 c, 0 4`,
      both(leaf),
      half`0 18 c, 8 18 c, 8 34, 4 46, 0 54 c`,
      both(k`11 18 c, 16 30, 26 38, 36 38 c, 30 47, 16 46, 10 34 c`),
    ],
    GAP,
  )
}

/** Overlapping round lobes, the first at the top. */
const foil = (lobes: number) => () =>
  discsOutline(
    Array.from({ length: lobes }, (_, i) => ({ ...spot(0.52, (360 * i) / lobes - 90), radius: 0.5 })),
    3,
  )

const divider = () => [
  rhomb(9, 14).holed(rhomb(3.8, 6)),
  both(stroke(swell(4, 6, 4), walk(15, 4, -40, [70, 24], [-60, 28], [-270, 8.5, 4]))),
]

const crossPattee = () => {
  const arm = k`-0.16 -0.16, -0.42 -1, 0.42 -1`
  return k`${[0, 90, 180, 270].flatMap((degrees) => arm.turned(degrees).nodes)}`
}

const bauble = () => [
  fused(box(-10, -41, 10, -30, 2), disc(8, 18).at(0, -46)).holed(disc(3.6, 12).at(0, -47)),
  ...behind(disc(40, 40).at(0, 13), [stroke(1, k`-60 0, 60 0`), stroke(1, k`-60 26, 60 26`)], { gap: 1.2 }),
]

const snowman = () => {
  const hat = fused(box(-14, -60, 14, -34, 2), box(-24, -37, 24, -31, 2))
  const scarf = fused(k`-20 -4 c, 0 2, 20 -4 c, 21 4 c, 0 10, -21 4 c`, k`8 2 c, 17 1 c, 21 24 c, 11 25 c`)
  const head = disc(19, 30)
    .at(0, -18)
    .holed(both(dot(6.5, -21, 2.6)), k`-1 -16 c, 12 -13 c, -1 -11 c`)
  const body = disc(30, 36)
    .at(0, 34)
    .holed(dot(0, 24, 3), dot(0, 36, 3), dot(0, 48, 3))
  const arm = fused(stroke(4.4, k`24 22, 50 2`), stroke(4, k`41 9, 52 12`))
  return layered([hat, scarf, [head, body], both(arm)], GAP)
}

const candyCane = () => {
  const cane = stroke(19, k`-18 -22, -17 -34, -8 -44, 4 -46, 16 -41, 22 -30, 22 -16, 22 56`)
  const inCrook = [k`-30 -36, -6 -28`, k`-16 -60, -4 -32`, k`12 -60, 8 -32`, k`34 -46, 10 -28`]
  const below = [-10, 10, 30, 50].map((y) => k`38 ${y - 16}, 6 ${y}`)
  return behind(
    cane,
    [...inCrook, ...below].map((way) => stroke(1, way)),
    { gap: 1.4 },
  )
}

const candle = () => [
  box(-0.28, -0.2, 0.28, 0.9),
  capsule(0.16, 0.025, 90).at(0, -0.28),
  teardrop().scaled(0.16, 0.24).at(0, -0.55),
  oval(0.45, 0.09, 20).at(0, 0.92),
]

const giftBow = () => {
  const loop = k`4 -3 c, 18 -20, 40 -30, 58 -22, 63 -4, 54 10, 34 12, 16 9, 4 5 c`
  return layered(
    [
      k`-9 -8, 0 -9, 9 -8, 10 0, 9 8, 0 9, -9 8, -10 0`,
      both(loop.holed(k`16 -3, 30 -12, 44 -15, 51 -8, 46 0, 32 3`)),
      both(k`0 -4 c, 0 -20, 8 -38, 20 -44, 31 -38, 30 -24, 18 -12, 6 -4 c`),
      both(k`2 4 c, 10 4 c, 17 18, 30 36 c, 20 37 c, 16 47 c, 5 28`),
    ],
    GAP,
  )
}

const hollyBerries = () => {
  const leaf = hollyLeaf(60, 21).holed(slot(k`12 0, 46 0`))
  return layered([berries(k`-10.6 3, 10.6 3, 0 21`, 9.2), both(leaf.at(5, -6, -30))], GAP)
}

const gingerbreadMan = () => {
  const [rightHand, leftHand] = [arc(0.16, -75, 55, 8, 0.55, -0.15), arc(0.16, 125, 255, 8, -0.55, -0.15)]
  const [rightFoot, leftFoot] = [arc(0.18, -35, 115, 8, 0.35, 0.75), arc(0.18, 65, 215, 8, -0.35, 0.75)]
  const crotch = arc(0.14, 60, 120, 4, 0, 0.42)
  const button = disc(0.05, 8)
  return k`${arc(0.34, 130, 410, 20, 0, -0.55)}, ${rightHand}, 0.3 0.25, ${rightFoot}, ${crotch}, ${leftFoot},
    -0.3 0.25, ${leftHand}`
    .fitted()
    .holed(
      [k`-0.13 -0.6, 0.13 -0.6, 0 0.02, 0 0.28`].flatMap((places) =>
        [...places].map(({ x, y }) => button.at(x, y)),
      ),
    )
}

/** Its heel and toe are patches. */
const stocking = () => {
  const sock = k`-20 -30 c, 16 -30 c, 16 -4, 17 10, 24 18, 40 26, 47 36, 44 48, 34 53, 18 53, 2 50, -14 43, -22 32,
    -22 18, -20 0`
  const seams = [k`-34 6, -10 12, -6 30, -14 60`, k`38 8, 26 26, 26 66`]
  return [
    box(-25, -52, 21, -34, 4),
    ...behind(
      sock,
      seams.map((way) => stroke(1, way)),
      { gap: 1.3 },
    ),
  ]
}

const peppermint = () => {
  const edge = (radius: number, step: number, degrees: number) =>
    Array.from({ length: 9 }, (_, i) => spot(radius + step * i, degrees + 5 * Math.sign(step) * i))
  const swirl = k`${arc(11, -2, 24, 3)}, ${edge(15, 3, 28)}, ${arc(41, 70, 42, 4)}, ${edge(39, -3, 38)}`
  return disc(50, 48).holed(around(6, swirl))
}

const easterEgg = () => {
  const zigzag = (y: number) => {
    const line = Array.from({ length: 9 }, (_, i) => ({ x: i / 8 - 0.5, y: y + (i % 2) * 0.07 }))
    return k`${line}, ${line.map(({ x, y: high }) => ({ x, y: high + 0.085 })).reverse()}`
  }
  return egg()
    .scaled(0.72, 1)
    .holed(zigzag(-0.4), zigzag(0.15), disc(0.07, 8).at(0, -0.12), both(disc(0.06, 8).at(-0.3, 0.42)))
}

const scrollS = () => {
  const end = walk(0, 0, -158, 8, [190, 20, 17], [210, 15, 5]).nodes
  const start = end.toReversed().map(({ x, y }) => ({ x: -x, y: -y }))
  return stroke(swell(6, 14, 6), k`${start}, ${end.slice(1)}`)
}

const horseshoe = () => {
  const nails = k`37 12, 40.6 -5, 35 -24, 20 -38`
  return half`0 -50, 26 -45, 43 -28, 48 -4, 41 20, 30 38 c, 37 42 c, 33 53 c, 10 48 c, 13 37 c, 24 18, 29 -4, 25 -20,
    15 -30, 0 -33`.holed(both([...nails].map(({ x, y }) => dot(x, y, 2.6))))
}

const diamondRing = () => [
  hoop(0.62, 0.48).at(0, 0.28),
  k`-0.18 -0.75 c, 0.18 -0.75 c, 0.35 -0.55 c, 0 -0.18 c, -0.35 -0.55 c`.holed(
    k`-0.16 -0.55 c, 0.16 -0.55 c, 0 -0.28 c`,
  ),
]

const keyhole = () => oval(0.78, 1, 36).holed(k`${arc(0.24, 120, 420, 16, 0, -0.35)}, 0.22 0.45, -0.22 0.45`)

const chainLinks = () => {
  const link = (x: number) => loopBand(capsule(72, 21, 0, 12).at(x, 0), 9.4)
  return woven([link(-28), link(28)], ({ y }) => y < 0, 2.8)
}

export const shapes = section(
  design('fleurDeLis', 'Fleur-de-lis', fleurDeLis),
  sketch('trefoilOrnament', 'Trefoil', foil(3)),
  sketch('quatrefoil', 'Quatrefoil', foil(4)),
  design('doubleHeart', 'Double Heart', () =>
    layered([plumpHeart(-16, 8, 62, -12), plumpHeart(24, -14, 46, 16)], GAP),
  ),
  design('divider', 'Divider', divider),
  shape('crossPattee', 'Cross Pattée', crossPattee),
  design('swirl', 'Swirl', () => stroke(swell(6, 11, 6), walk(0, 0, -90, [600, 9, 46]))),
  design('ornamentDrop', 'Ornament', bauble),
  design('snowman', 'Snowman', snowman),
  design('candyCane', 'Candy Cane', candyCane),
  sketch('candle', 'Candle', { fit: 'proportions' }, candle),
  design('giftBow', 'Gift Bow', giftBow),
  design('hollyBerries', 'Holly & Berries', hollyBerries),
  sketch('gingerbreadMan', 'Gingerbread Man', gingerbreadMan),
  design('stocking', 'Stocking', stocking),
  design('peppermint', 'Peppermint Swirl', peppermint),
  sketch('easterEgg', 'Easter Egg', { fit: 'drawn' }, easterEgg),
  design('cornerFlourish', 'Corner Flourish', cornerScroll),
  design('scrollS', 'Scroll (S-curl)', scrollS),
  design('horseshoe', 'Horseshoe', horseshoe),
  sketch('diamondRing', 'Diamond Ring', { fit: 'proportions' }, diamondRing),
  sketch('keyholePlate', 'Keyhole', { fit: 'drawn' }, keyhole),
  design('chainLink', 'Chain Links', chainLinks),
)
