// Shamrocks and clovers, and what is drawn with them for luck.
import { vectorAngle } from '../../../../shared/geometry/angle'
import { behind, box, fused, half, k, leafCluster, type Piece, type Pieces, stroke } from '../../../drawing'
import { placeOn } from '../../../drawing/words/ways'
import { sparkle } from '../../../kits/festive'
import { tiedBow } from '../../../kits/ribbons'
import { smooth } from '../../../kits/scrolls'

type Spoke = Parameters<typeof leafCluster>[0][number]

/** A heart that stands on its point at the origin. */
const leaflet = (length: number, width = 0.56): Piece =>
  half`0 -0.8 c, ${0.42 * width} -1.06, ${0.8 * width} -1, ${width} -0.88, ${0.98 * width} -0.72, ${0.7 * width} -0.5,
    ${0.26 * width} -0.26, 0 0`.scaled(length)

/** A stalk that hangs down and curls away at its end. */
const stalk = (length: number, width: number, curl = 0): Spoke => ({
  degrees: 90,
  leaf: stroke(
    width,
    k`0 0, ${-0.06 * curl} ${-0.34 * length}, ${-0.3 * curl} ${-0.7 * length}, ${-curl} ${-length}`,
    'butt',
  ),
})

/** Three leaflets about the origin, on a stalk that hangs down. */
export const shamrock = (length: number, stem = 0, width = 4, curl = 0): Piece => {
  // small leaves are made from large ones, so that their curves stay smooth
  const size = 44 / length
  const leaves: Spoke[] = [
    { degrees: -90, leaf: leaflet(44) },
    ...[154, 26].map((degrees) => ({ degrees, leaf: leaflet(42) })),
  ]
  return leafCluster(
    stem > 0 ? [...leaves, stalk(size * stem, size * width, size * curl)] : leaves,
    9,
  ).scaled(1 / size)
}

export const shamrockStem = () => shamrock(44, 64, 4.6, 22)

export const fourLeaf = () => [
  leafCluster(
    [...[-135, -45, 142, 38].map((degrees) => ({ degrees, leaf: leaflet(40, 0.55) })), stalk(58, 4.6, -18)],
    9,
  ),
  sparkle(44, 46, 7),
  sparkle(-46, 52, 5.5),
]

export const shamrockSprig = () =>
  fused(
    shamrock(20, 70, 3.8).at(-38, -56, -34),
    shamrock(24, 92, 4).at(6, -88, 4),
    shamrock(21, 66, 3.8).at(40, -48, 37),
  )

export const horseshoe = () => {
  const way = smooth(
    k`-22.5 -76, -27.4 -54, -25 -32, -14 -18.4, 0 -14.4, 14 -18.4, 25 -32, 27.4 -54, 22.5 -76`,
  )
  const nail = (share: number) => {
    const { point, ahead } = placeOn(way.nodes, share)
    return box(-2.6, -1.4, 2.6, 1.4).at(point.x, point.y, vectorAngle(ahead))
  }
  const width = (share: number) => 8.6 + 3.2 * Math.sin(Math.PI * share)
  return [
    fused(stroke(width, way, 'butt')).holed([0.14, 0.27, 0.4, 0.6, 0.73, 0.86].map(nail)),
    shamrock(12.4, 9, 2.6).at(0, -50),
  ]
}

/** A blackthorn stick: its knob is the root, its thorns are cut short. */
export const shillelagh = (): Pieces => {
  const thorn = (x: number, y: number, degrees: number) =>
    stroke(4.6, k`0 0, 10 0`, 'butt', 'round').at(x, y, degrees)
  const knob = k`47 -52 c, 50 -46, 47 -38, 43 -36 c, 36 -32, 27 -35, 26 -41 c, 21 -48, 25 -56, 31 -57 c, 38 -62, 46 -59`
  const stick = fused(
    stroke((share) => 7.2 + 2 * share, k`-46 54, -26 30, -4 6, 14 -16, 30 -38`, 'round', 'butt'),
    knob,
    thorn(-30, 34, -120),
    thorn(-6, 8, 0),
    thorn(10, -12, -100),
  )
  const bow = tiedBow().at(18, -22, -16, 0.95)
  return [behind(stick, [bow]), bow]
}
