// The monstera's leaf: a heart with deep slits from its edge and holes beside its midrib.
import { behind, both, fused, inset, k, type Piece, single, stroke, taper } from '../../../drawing'
import { foliagePen } from '../../../kits/pens'

const { dot } = foliagePen

const HEART = k`4 -99, 15 -88, 31 -74, 45 -54, 53 -28, 52 0, 42 20, 25 26, 11 18, 3 0 c`

interface Cuts {
  /** Right slits, each from beside the midrib to beyond the edge, and how wide they open. */
  readonly slits: readonly Piece[]
  readonly width: readonly [inner: number, outer: number]
  readonly holes: readonly Piece[]
}

/** It stands on its stalk; the stalk meets the blade in the origin. */
const splitLeaf = ({ slits, width, holes }: Cuts): Piece => {
  const left = HEART.mirrored().nodes
  const blade = k`0 -110 c, ${HEART}, 3 44 c, -3 44 c, ${left}`
  const open = both(...slits.map((way) => stroke(taper(...width), way)))
  return single(behind(blade, open, { gap: 0.01, opening: 1.6 })).holed(both(...holes))
}

export const monstera = (): Piece =>
  splitLeaf({
    slits: [
      k`17 4, 32 12, 54 29`,
      k`18 -14, 36 -11, 64 0`,
      k`18 -32, 35 -33, 64 -30`,
      k`17 -50, 31 -55, 58 -63`,
      k`14 -67, 24 -75, 42 -92`,
    ],
    width: [4, 8.6],
    holes: [
      dot(11, -6, 5, 2.5, 10),
      dot(11.5, -24, 5, 2.5, 0),
      dot(11, -42, 5, 2.5, -12),
      dot(9.5, -60, 4.6, 2.4, -26),
    ],
  }).turned(16)

/** With fewer cuts, for small ones. */
export const smallMonstera = (): Piece =>
  splitLeaf({
    slits: [
      k`18 -1, 34 8, 56 25`,
      k`18 -25, 34 -24, 64 -17`,
      k`17 -49, 30 -54, 60 -63`,
      k`16 -71, 24 -79, 42 -96`,
    ],
    width: [5.4, 10.5],
    holes: [dot(12, -13, 6, 3.2, 6), dot(12, -37, 6, 3.2, -6)],
  })

/** Only its edge and its midrib. */
export const monsteraLines = (): Piece => {
  const leaf = splitLeaf({
    slits: [k`20 0, 34 8, 56 24`, k`20 -25, 34 -25, 64 -20`, k`19 -50, 30 -55, 60 -65`],
    width: [5, 11],
    holes: [],
  })
  return fused(leaf.holed(inset(leaf, 5)), stroke(5, k`0 30, 0 -82`)).turned(16)
}
