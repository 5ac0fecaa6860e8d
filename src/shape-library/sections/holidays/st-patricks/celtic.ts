// Harp, drum, stone cross and knots.
import {
  arc,
  around,
  behind,
  box,
  corner,
  disc,
  fused,
  k,
  type Node,
  oval,
  type Piece,
  type Pieces,
  spot,
  stroke,
  taper,
  windows,
} from '../../../drawing'
import { shamrock } from './shamrocks'

/** Its strings are what stays between the slots of a full frame. */
export const celticHarp = () => {
  const strings = Array.from({ length: 6 }, (_, i) => {
    const x = -23.4 + 7.4 * i
    return stroke(3.3, k`${x + 7} -124, ${x - 7} 10`, 'butt')
  })
  const frame = fused(
    stroke(7.4, k`-28 4, -31.5 -30, -30 -62, -24 -92`, 'butt', 'round'),
    stroke(8, k`-28 -88, -12 -100, 4 -93, 20 -97, 33 -109, 40 -116`),
    stroke(taper(14.5, 8.5), k`-28 2, 6 -48, 37 -104`, 'butt', 'round'),
    box(-31.6, -2, -14, 6),
  )
  return frame.whole().holed(windows(k`-24.6 -82.4, 21 -88.4, -24.6 -13.6`.straight(), strings, 40))
}

export const triskele = () => {
  const arm = Array.from({ length: 30 }, (_, i) => {
    const share = i / 29
    return spot(23 - 17.4 * share ** 0.85, 180 + 558 * share, 23)
  })
  return fused(disc(5.4, 10), around(3, stroke(6.2, arm)))
}

/** Three arcs, of which each passes over the next; a lobe runs from one gap round its tip to the other. */
export const trinityKnot = (): Piece[] => {
  const [outer, inner] = [48.81, 42.21]
  const edge = (radius: number, from: number, to: number, side: 1 | -1): Node[] => {
    const run = [...arc(radius, from, to, 15, 33.77 * side, -19.5)]
    return run.map((node, i) => (i === 0 || i === run.length - 1 ? corner(node) : node))
  }
  const lobe = k`${edge(outer, 10.4, -46.2, -1)}, ${edge(outer, 226.2, 147.1, 1)}, ${edge(inner, 147.1, 216.85, 1)},
    ${edge(inner, -36.85, 10.4, -1)}`
  return around(3, lobe, { first: 0 })
}

export const celticCross = () => {
  const cross =
    k`-6 -30, -8 -36, 8 -36, 6 -30, 6 -6, 30 -6, 36 -8, 36 8, 30 6, 6.4 6, 7.4 60, -7.4 60, -6.4 6, -30 6, -36 8,
    -36 -8, -30 -6, -6 -6`.straight()
  const plinth = k`-10 59, 10 59, 16 67, 22 67, 22 76, -22 76, -22 67, -16 67`.straight()
  return fused(disc(26), cross, plinth).holed(windows(disc(19.6), [cross], 12))
}

/** A frame drum with the short double-headed stick that beats it. */
export const bodhran = (): Pieces => {
  const skin = oval(34, 27.2).at(-4, -44)
  const tipper = fused(
    stroke(4.4, k`8 10, 46 -62`, 'butt'),
    disc(4.4, 10).at(7.3, 11.4),
    disc(4.4, 10).at(46.7, -63.4),
  )
  return [
    behind(skin.at(0, 9), [skin, tipper]),
    behind(skin.holed(shamrock(12).at(-10, -47)), [tipper]),
    tipper,
  ]
}
