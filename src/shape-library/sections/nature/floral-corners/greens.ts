// Leaves, buds and whatever else stands on a twig; each grows up from the origin.
import {
  arc,
  blade,
  fringe,
  fused,
  half,
  k,
  type Piece,
  type Profile,
  spot,
  stroke,
  twig,
} from '../../../drawing'
import { leafProfiles } from '../../../kits/foliage'
import { gardenPen } from '../../../kits/pens'
import { on, type Spray } from './sprays'

const { slot } = gardenPen

/** Small leaves stay wide enough to be sewn at their root and at their tip. */
const sturdy = (halfWidth: number, profile: Profile): Profile =>
  profile.moved(({ x, y }) => ({ x, y: Math.max(y, 1.5 / halfWidth) }))

export const leaf = (length: number, slender = 0.32, profile: Profile = leafProfiles.elliptic): Piece =>
  blade(length, slender * length, sturdy(slender * length, profile), {
    stalk: 3,
    foot: 1.5,
    rib: length >= 24 && [0.14, 0.76],
    slot,
  })

export const ovateLeaf = (length: number): Piece => leaf(length, 0.4, leafProfiles.ovate)

export const narrowLeaf = (length: number, halfWidth: number): Piece =>
  blade(length, halfWidth, sturdy(halfWidth, leafProfiles.lance), { stalk: 1.5, foot: 1.4, rib: false })

/** A round leaf of the eucalyptus. */
export const coinLeaf = (length: number): Piece =>
  blade(length, 0.5 * length, k`0.03 0.42, 0.14 0.78, 0.3 0.98, 0.46 1, 0.64 0.86, 0.82 0.56, 0.94 0.24`, {
    stalk: 2.4,
    foot: 1.8,
    sharpStalk: true,
    rib: length >= 15 && [0.16, 0.66],
    slot: (way) => slot(way, 2.8),
  })

export const oliveLeaf = (length: number): Piece =>
  blade(length, Math.max(2.8, 0.15 * length), leafProfiles.olive, { stalk: 2, foot: 1.5, rib: false })

export const olive = (): Piece =>
  blade(17.2, 6.7, k`0 0.62, 0.14 0.9, 0.32 1, 0.56 0.94, 0.78 0.72, 0.94 0.38`, {
    stalk: 5,
    foot: 1.3,
    sharpStalk: true,
    tip: 'round',
    rib: false,
  })

export const rosebud = (scale = 1): Piece =>
  k`-1.6 0 c, -3.4 -3, -8 -6.5 c, -6.2 -10, -6.6 -12.8, -5.8 -15.5, -0.6 -24 c, 5.8 -15.5, 6.6 -12.8, 6.2 -10, 8 -6.5 c,
    3.4 -3, 1.6 0 c`.scaled(scale)

/** Three leaflets of an anemone. */
export const trioLeaf = (scale: number): Piece => {
  const leaflet = blade(17 * scale, 4.6 * scale, leafProfiles.lance, { stalk: 2, foot: 1.5, rib: false })
  const top = blade(21 * scale, 5.2 * scale, leafProfiles.lance, { foot: 1.5, rib: false })
  return twig(k`0 0, 0 ${-15 * scale}`, 3, [on(0.62, 44, leaflet, 6), on(0.62, -44, leaflet, 6)], { top })
}

export const heartLeaf = (length: number, stalk: number): Piece => {
  const side = k`0.12 -0.9, 0.3 -0.72, 0.46 -0.42, 0.42 -0.16, 0.2 -0.02`.scaled(length).at(0, -stalk)
  const leaf = half`0 ${-stalk - length} c, ${side}, 1.5 ${-stalk} c, 1.5 0 c, 0 0`
  return length < 20 ? leaf : leaf.holed(slot(k`0 ${-stalk - 0.14 * length}, 0 ${-stalk - 0.66 * length}`))
}

/** A morning glory from the side: a slender tube that opens into a wide rim. */
export const trumpet = (length: number): Piece =>
  half`0 -43, 9 -42, 16 -39.4, 20 -35 c, 13 -31, 7.6 -24, 5 -15, 4 -8, 5.6 -5 c, 1.6 -3.4 c, 1.6 0 c, 0 0`
    .holed(slot(k`-11.5 -36, 0 -38, 11.5 -36`))
    .scaled(length / 43)

interface Spike {
  readonly length: number
  readonly florets: number
  readonly stalk: number
  /** Half its width at its foot and half-way up. */
  readonly foot?: number
  readonly waist?: number
  /** By what share the florets shrink towards the tip. */
  readonly fade?: number
}

/** Florets in two dense rows: lavender, or a hanging raceme. */
export const spike = ({ length, florets, stalk, foot = 2.6, waist = 2.8, fade = 0.35 }: Spike): Piece => {
  const side = k`1.6 ${2.5 - stalk - length}, ${waist} ${-stalk - 0.5 * length}, ${foot} ${-stalk - 1.6}`
  const height = (fromTop: number) => 3.2 * (1 - fade + (fade * fromTop) / (florets - 1))
  return half`0 ${-stalk - length - 1.5}, 1.6 ${2.5 - stalk - length} c,
    ${fringe(side, florets, height, { style: 'soft' })}, ${foot} ${-stalk - 1.6} c, 1.5 ${-stalk} c, 1.5 0 c, 0 0`
}

/** A cloud of baby's breath. */
export const cloud = (radius: number): Piece => {
  const edge = arc(radius, 158, 382, 8, 0, -5 - 0.75 * radius)
  const [first, last] = [edge.nodes[0], edge.nodes[8]]
  return k`-1.4 0 c, -1.4 -5 c, ${first.x} ${first.y} c, ${fringe(edge, 5, 2.6, { style: 'soft' })},
    ${last.x} ${last.y} c, 1.4 -5 c, 1.4 0 c`
}

/** Berries on stalks that fan out from a place. */
export function berries(
  x: number,
  y: number,
  degrees: number,
  { count, length, radius, spread }: { count: number; length: number; radius: number; spread: number },
): Spray {
  const stalks = Array.from({ length: count }, (_, i) =>
    spot(i % 2 ? 0.78 * length : length, degrees - spread / 2 + (spread * i) / (count - 1), x, y),
  )
  return {
    greens: [
      fused(
        stalks.flatMap((end) => [
          stroke(2.6, k`${x} ${y}, ${[end]}`, 'butt'),
          berry(radius).at(end.x, end.y),
        ]),
      ),
    ],
  }
}

const berry = (radius: number): Piece => arc(radius, 0, 315, 7)
