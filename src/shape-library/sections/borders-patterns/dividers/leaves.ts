// Dividers of leaves, flowers and feathers.
import {
  bent,
  blade,
  both,
  dot,
  fused,
  grownTogether,
  k,
  type Piece,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { flourishPen } from '../../../kits/pens'
import { walk } from '../../../kits/scrolls'

const { slot } = flourishPen

export const leafVineDivider = () => {
  const leaf = blade(19, 7, k`0.1 0.6, 0.45 1, 0.8 0.55`, { rib: false, foot: 2 })
  const vine = twig(
    k`0 3, 14 5, 28 0, 40 -4, 50 -1`,
    taper(4.6, 3.8),
    [
      { at: 0.3, side: 1, leaf, lean: 55, bend: 12 },
      { at: 0.55, side: -1, leaf, lean: 55, bend: 12 },
      { at: 0.8, side: 1, leaf, lean: 55, bend: 12, scale: 0.9 },
    ],
    { top: leaf, topScale: 0.85 },
  )
  // The vine starts on the axis, so its mirrored halves meet there, and the bud covers the joint.
  return fused(both(vine), k`-4.5 6 c, -6.5 -4, -5 -12, 0 -18 c, 5 -12, 6.5 -4, 4.5 6 c, 0 8.5`)
}

export const laurelDivider = () => {
  const leaf = blade(16, 5.8, k`0.1 0.55, 0.45 1, 0.8 0.55`, { rib: false, foot: 1.9 })
  const sprig = twig(
    k`7 0, 20 -3, 34 -6, 46 -6`,
    taper(4, 3.6),
    [
      { at: 0.2, side: 1, leaf, lean: 44, bend: 8 },
      { at: 0.34, side: -1, leaf, lean: 44, bend: 8 },
      { at: 0.58, side: 1, leaf, lean: 44, bend: 8, scale: 0.94 },
      { at: 0.72, side: -1, leaf, lean: 44, bend: 8, scale: 0.94 },
    ],
    { top: leaf, topScale: 0.9 },
  )
  // The sprigs start 7 from the middle and the dot has a radius of 3.8, so it stays a separate
  // piece between them.
  return [both(sprig), dot(0, 0, 3.8).detail()]
}

export const featherDivider = () => {
  // The two edges have their notches at different shares, which is why the right profile is passed
  // on its own.
  const left = k`0.04 0.5, 0.2 0.9, 0.34 1 c, 0.36 0.8 c, 0.5 0.98, 0.62 0.92 c, 0.64 0.72 c, 0.78 0.7,
    0.9 0.42`
  const right = k`0.04 0.5, 0.2 0.92, 0.44 0.98 c, 0.46 0.78 c, 0.6 0.94, 0.74 0.8 c, 0.76 0.6 c, 0.9 0.4`
  const vane = blade(84, 15, left, { right, foot: 2, rib: [0.05, 0.82], slot })
  // The blade grows upwards, so a share of its length becomes a negative height: 0.18 * 84 puts
  // the first pair at about -15.
  const barbs = [0.18, 0.52].flatMap((share) => both(slot(k`6 ${-84 * share}, 10 ${-84 * share - 5}`)))
  // The barbs are cut before the vane is laid on its side, so they turn with it. The quill ends at
  // -24, 2 units inside the vane that starts at -26.
  return grownTogether(stroke(taper(3.4, 4), k`-48 1.5, -38 1, -24 0`), [vane.holed(barbs).at(-26, 0, 90)])
}

export const lotusDivider = () => {
  // A petal grows up from the origin and is widest at 0.42 of its length: `petal(30, 8)` reaches 8
  // to either side at a height of 12.6.
  const petal = (length: number, width: number) =>
    k`${-0.35 * width} 0 c, ${-width} ${-0.42 * length}, ${-0.55 * width} ${-0.82 * length}, 0 ${-length} c,
      ${0.55 * width} ${-0.82 * length}, ${width} ${-0.42 * length}, ${0.35 * width} 0 c`
  // The middle petal stands on the axis and is drawn once; the others get their partners from
  // `both`. The slots are cut after fusing, so overlapping petals cannot close them.
  return fused(
    petal(30, 8).at(0, 8),
    both(
      petal(26, 7).at(0, 8, 36),
      petal(20, 6).at(0, 8, 70),
      stroke(taper(4.6, 3.4), k`0 8, 28 8, 48 8`, 'round', 'point'),
    ),
  ).holed(both(slot(k`3.4 4, 6.8 -1, 7.4 -5`), slot(k`7.6 5, 11 2.6, 14 1`)))
}

export const leafDivider = () => {
  const leaf = blade(22, 8, k`0.1 0.6, 0.45 1, 0.8 0.55`, { rib: [0.2, 0.7], foot: 2, slot })
  // The side changes the sign of the bend and the turn together, so the two leaves are mirror
  // images.
  const place = (side: 1 | -1): Piece => bent(leaf, 12 * side).at(0, 2, 46 * side)
  return grownTogether(
    fused(both(stroke(taper(4.6, 3.8), walk(2, 3, 5, [-10, 40], 24, [30, 20], [300, 9, 4])))),
    [place(-1), place(1)],
  )
}
