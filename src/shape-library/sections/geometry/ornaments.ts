import {
  arc,
  both,
  box,
  capsule,
  disc,
  discsOutline,
  egg,
  heart,
  hoop,
  k,
  lens,
  oval,
  type Piece,
  rect,
  rhomb,
  section,
  sector,
  shape,
  sketch,
  spot,
  stadium,
  teardrop,
  thorn,
} from '../../drawing'
import { hollyLeaf, swirl } from '../../kits/motifs'

const upright = (length: number, width: number, steps?: number) => lens(length, width, steps).turned(90)

const drop = (across: number, down: number) => teardrop().scaled(across, down)

const fleurDeLis = () => [
  upright(1.1, 0.44, 16).at(0, -0.45),
  both(drop(0.24, 0.42).at(-0.42, -0.2, -38)),
  box(-0.42, 0.28, 0.42, 0.46),
  upright(0.52, 0.3, 12).at(0, 0.78),
  both(drop(0.16, 0.3).at(-0.32, 0.82, 30)),
]

/** Overlapping round lobes, the first at the top. */
const foil = (lobes: number) => () =>
  discsOutline(
    Array.from({ length: lobes }, (_, i) => ({ ...spot(0.52, (360 * i) / lobes - 90), radius: 0.5 })),
    3,
  )

const divider = () => [
  rhomb(0.16, 0.55),
  both(k`-1 -0.07, -0.26 -0.07, -0.2 0, -0.26 0.07, -1 0.07, -0.96 0`.straight()),
]

const crossPattee = () => {
  const arm = k`-0.16 -0.16, -0.42 -1, 0.42 -1`
  return k`${[0, 90, 180, 270].flatMap((degrees) => arm.turned(degrees).nodes)}`
}

const snowman = () => [
  oval(0.5, 0.42, 30).at(0, 0.5),
  oval(0.36, 0.32, 26).at(0, -0.12),
  oval(0.26, 0.24, 22).at(0, -0.62),
  k`-0.3 -0.75 c, -0.22 -0.82 c, -0.16 -1 c, 0.16 -1 c, 0.22 -0.82 c, 0.3 -0.75 c`,
  thorn({ x: 0.42, y: -0.58 }, { x: 0.16, y: -0.6 }, 0.07, 0.3),
  both(capsule(0.5, 0.036, 155).at(-0.55, -0.2)),
]

const candyCane = () => [
  k`${arc(0.42, 180, 360, 18, 0.05, -0.55)}, 0.47 0.95, 0.25 0.95, ${arc(0.2, 0, -180, 12, 0.05, -0.55)}`,
  [0.18, 0.5, 0.82].map((y) => rect(0.09, 0.05).at(0.36, y, -35)),
]

const candle = () => [
  box(-0.28, -0.2, 0.28, 0.9),
  capsule(0.16, 0.025, 90).at(0, -0.28),
  drop(0.16, 0.24).at(0, -0.55),
  oval(0.45, 0.09, 20).at(0, 0.92),
]

const giftBow = () => [
  both(lens(0.95, 0.45).at(-0.5, -0.12, 165)),
  both(lens(0.6, 0.3).at(-0.3, -0.42, 140)),
  disc(0.16, 14).at(0, -0.1),
  both(k`-0.1 0.02 c, -0.56 0.63 c, -0.6 0.7 c, -0.42 0.74 c, -0.35 0.95 c, -0.02 0.15 c`),
]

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

const stocking = () => [
  k`-0.32 -0.9, 0.32 -0.9, 0.32 0.28, ${arc(0.46, -20, 92, 10, 0.05, 0.44)}, ${arc(0.28, 90, 190, 8, -0.5, 0.62)},
    -0.62 0.4, -0.32 0.28`,
  box(-0.3, -0.89, 0.3, -0.67),
]

const peppermint = () => {
  const wedge = k`0.18 0, ${arc(0.88, -16, 16, 6)}`
  return disc(1, 40).holed([-90, -18, 54, 126, 198].map((degrees) => wedge.turned(degrees)))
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

const cornerFlourish = () => [
  sector(1, 0.93, 88, 182, 20).at(0.15, -0.85),
  sector(1, 0.93, 358, 92, 20).at(-0.85, 0.15),
  swirl().at(0.55, 0.55, 0, 0.28),
  drop(0.08, 0.14).at(0.15, -0.9),
  drop(0.08, 0.14).at(-0.9, 0.15, 90),
]

const scrollS = () =>
  k`${arc(0.5, 90, 405, 22, 0.05, -0.45)}, ${arc(0.28, 405, 95, 20, 0.05, -0.45)},
    ${arc(0.58, -85, 175, 24, -0.02, 0.42)}, ${arc(0.36, 175, -90, 20, -0.02, 0.42)}`

const horseshoe = () => {
  const outer = arc(0.95, 145, 395, 30, 0, -0.1).nodes
  const inner = arc(0.6, 395, 145, 22, 0, -0.1).nodes
  const [left, right] = [outer[0], outer[outer.length - 1]]
  const nails = k`-0.78 0.12, 0.78 0.12, -0.72 -0.42, 0.72 -0.42, -0.35 -0.78, 0.35 -0.78`
  return k`${outer}, ${right.x + 0.05} ${right.y + 0.12}, ${inner[0].x} ${inner[0].y + 0.05}, ${inner},
    ${left.x - 0.05} ${left.y + 0.12}`
    .fitted()
    .holed([...nails].map(({ x, y }) => disc(0.05, 8).at(x, y)))
}

const diamondRing = () => [
  hoop(0.62, 0.48).at(0, 0.28),
  k`-0.18 -0.75 c, 0.18 -0.75 c, 0.35 -0.55 c, 0 -0.18 c, -0.35 -0.55 c`.holed(
    k`-0.16 -0.55 c, 0.16 -0.55 c, 0 -0.28 c`,
  ),
]

const keyhole = () => oval(0.78, 1, 36).holed(k`${arc(0.24, 120, 420, 16, 0, -0.35)}, 0.22 0.45, -0.22 0.45`)

const chainLinks = () => {
  const link = stadium().scaled(0.55, 0.42).holed(stadium().scaled(0.42, 0.22))
  return [link.at(-0.35, 0), link.at(0.35, 0)]
}

const hearts = (): Piece[] => [
  heart().at(-0.3, 0.12, 0, 0.62).turned(-12),
  heart().at(0.45, -0.35, 0, 0.45).turned(14),
]

const hollyBerries = () => {
  const berry = disc(0.16, 14)
  return [
    both(hollyLeaf().scaled(0.5, 0.72).at(-0.45, -0.15, -35)),
    berry.at(-0.18, 0.45),
    berry.at(0.18, 0.45),
    berry.at(0, 0.62),
  ]
}

export const shapes = section(
  sketch('fleurDeLis', 'Fleur-de-lis', { fit: 'proportions' }, fleurDeLis),
  sketch('trefoilOrnament', 'Trefoil', foil(3)),
  sketch('quatrefoil', 'Quatrefoil', foil(4)),
  sketch('doubleHeart', 'Double Heart', { wide: true }, hearts),
  sketch('divider', 'Divider', { wide: true }, divider),
  shape('crossPattee', 'Cross Pattée', crossPattee),
  sketch('swirl', 'Swirl', swirl),
  sketch('ornamentDrop', 'Ornament', { fit: 'proportions' }, () => [
    box(-0.18, -0.98, 0.18, -0.72),
    oval(0.78, 0.82, 36).at(0, 0.14),
  ]),
  sketch('snowman', 'Snowman', { fit: 'proportions' }, snowman),
  sketch('candyCane', 'Candy Cane', { fit: 'proportions' }, candyCane),
  sketch('candle', 'Candle', { fit: 'proportions' }, candle),
  sketch('giftBow', 'Gift Bow', { wide: true }, giftBow),
  sketch('hollyBerries', 'Holly & Berries', { wide: true }, hollyBerries),
  sketch('gingerbreadMan', 'Gingerbread Man', gingerbreadMan),
  sketch('stocking', 'Stocking', { fit: 'proportions' }, stocking),
  sketch('peppermint', 'Peppermint Swirl', { regular: true }, peppermint),
  sketch('easterEgg', 'Easter Egg', { fit: 'drawn' }, easterEgg),
  sketch('cornerFlourish', 'Corner Flourish', cornerFlourish),
  sketch('scrollS', 'Scroll (S-curl)', scrollS),
  sketch('horseshoe', 'Horseshoe', horseshoe),
  sketch('diamondRing', 'Diamond Ring', { fit: 'proportions' }, diamondRing),
  sketch('keyholePlate', 'Keyhole', { fit: 'drawn' }, keyhole),
  sketch('chainLink', 'Chain Links', { wide: true }, chainLinks),
)
