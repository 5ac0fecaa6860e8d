// What is green or in flower in winter: fir, holly, mistletoe, poinsettias.
import {
  around,
  box,
  disc,
  dot,
  fused,
  k,
  type Piece,
  slot,
  spot,
  stacked,
  strip,
  stroke,
  taper,
  zigzag,
} from '../../../drawing'
import { flame } from '../../../kits/fire'
import { berries, hollyLeaf } from '../../../kits/holly'
import { tiedBow } from '../../../kits/ribbons'

export const firWithBauble = (): Piece[] => {
  const twig = k`-56 -62, -30 -66, -4 -66, 22 -62, 50 -53`.nodes
  const needles = Array.from({ length: 11 }, (_, i) => {
    const x = 9 * i - 48
    const next = Math.max(
      1,
      twig.findIndex((node) => node.x >= x),
    )
    const [from, to] = [twig[next - 1], twig[next]]
    const rise = (to.y - from.y) / (to.x - from.x)
    const along = (Math.atan(rise) * 180) / Math.PI
    const needle = (aside: number) => {
      const y = from.y + rise * (x - from.x)
      return stroke(taper(4.2, 3), k`${x} ${y}, ${[spot(x > 30 ? 12.5 : 15, along + aside, x, y)]}`)
    }
    const hangs = x > -24 && x < 4
    return hangs ? [needle(-54)] : [needle(-54), needle(54)]
  })
  return stacked([
    fused(
      stroke(taper(5, 3.4), twig),
      needles.flat(),
      stroke(3.6, k`48.5 -53.8, 58 -50`),
      stroke(3.4, k`0 -36, 0 -64`, 'butt'),
    ),
    fused(disc(19, 28).at(0, -14), box(-6, -38, 6, -30)).holed(
      strip(3.2, zigzag(15, 3, 6).at(0, -14)).straight(),
      slot(k`-10 -25, -4 -28.6`, 2.8),
    ),
  ])
}

export const poinsettia = (): Piece[] => {
  const bract = (length: number, half: number) =>
    k`0 0 c, ${0.14 * length} ${-0.6 * half}, ${0.38 * length} ${-half}, ${0.64 * length} ${-0.86 * half},
      ${0.86 * length} ${-0.4 * half}, ${length} 0 c, ${0.86 * length} ${0.4 * half}, ${0.64 * length} ${0.86 * half},
      ${0.38 * length} ${half}, ${0.14 * length} ${0.6 * half}`
  return stacked([
    fused(around(6, bract(56, 15))),
    fused(around(6, bract(38, 12), { first: -60 })).holed(
      around(6, slot(k`13 0, 26 0`, 2.6), { first: -60 }),
      dot(0, 0, 2.2),
      around(5, dot(6.4, 0, 2), { first: 0 }),
    ),
  ])
}

export const candleWithHolly = (): Piece[] => [
  ...stacked([
    k`-11 0 c, 11 0 c, 11 -44 c, 13.4 -46.5, 13.6 -53, 12.5 -60, 11 -64 c, 6 -66, -11 -64 c`.holed(
      slot(k`-5 -52, -5 -40`, 2.8),
    ),
    fused(
      hollyLeaf(30, 9.6).at(-4, -4, -172),
      hollyLeaf(30, 9.6).at(4, -4, -8),
      hollyLeaf(27, 9).at(-3, -8, -130),
      hollyLeaf(27, 9).at(3, -8, -50),
      dot(0, -6, 7),
    ).whole(),
    fused(berries(k`-5.4 -4, 5.4 -4, 0 -13`, 6)).whole(),
  ]),
  flame(12).at(0, -79),
]

export const kissingBough = (): Piece[] => {
  const leaf = k`0 0 c, 3.8 -2, 10 -4, 17.5 -5, 22.5 -4.4, 25 -2.2, 25.6 0, 25 2.2, 22.5 4.4, 17.5 5, 10 4, 3.8 2`
  const fork = { x: 0, y: -80 }
  const [left, right] = [spot(18, 122, fork.x, fork.y), spot(18, 58, fork.x, fork.y)]
  const shoots = [
    { from: left, degrees: 160 },
    { from: left, degrees: 105 },
    { from: right, degrees: 75 },
    { from: right, degrees: 20 },
  ].flatMap(({ from, degrees }) => {
    const tip = spot(12, degrees, from.x, from.y)
    return [
      stroke(3.4, k`${[from, spot(14, degrees, from.x, from.y)]}`),
      leaf.at(tip.x, tip.y, degrees - 30),
      leaf.at(tip.x, tip.y, degrees + 30),
    ]
  })
  const cluster = ({ x, y }: { x: number; y: number }, degrees: number) =>
    berries(k`${[spot(5, degrees - 32, x, y), spot(5, degrees + 32, x, y), spot(9.4, degrees, x, y)]}`, 3.9)
  return stacked([
    fused(
      stroke(4, k`0 -96, 0 -80`),
      stroke(3.6, k`${[fork, left]}`),
      stroke(3.6, k`${[fork, right]}`),
      shoots,
      cluster(fork, 90),
      cluster(left, 128),
      cluster(right, 52),
    ),
    fused(stroke(4.4, k`0 -134, 0 -104`, 'butt'), tiedBow().at(0, -106, 0, 0.8)),
  ])
}
