// Winter sports in straight edges.
import { box, joined, k, type Piece, paned, placed, single } from '../../../drawing'

export const crossedSkis = (): Piece => {
  const ski = k`0 -108, 5 -98, 5 0, -5 0, -5 -98`
  const binding = box(-2.4, -30, 2.4, -16)
  return paned(
    single(joined(ski.turned(28, 0, -54), ski.turned(-28, 0, -54))),
    binding.turned(28, 0, -54),
    binding.turned(-28, 0, -54),
  )
}

export const facetedStone = (): Piece =>
  paned(
    k`-29 0, -37 -7, -37 -19, -29 -26, -12 -26, -10 -32, -8 -32, -8 -46, 26 -46, 33 -43, 26 -40, -1 -40,
      -1 -32, 10 -32, 12 -26, 29 -26, 37 -19, 37 -7, 29 0`,
    box(-31, -14.7, 31, -11.3),
  )

export const facetedSkate = (): Piece =>
  paned(
    k`-18 -62, 2 -62, 3 -40, 14 -30, 28 -26, 30 -15, 26 -15, 26 -7, 32 -7, 35 -12, 38 -9, 34 0, -28 0, -30 -7,
      -24 -7, -24 -32, -18 -42`,
    box(-17, -14, 19, -7),
    placed(box(-2, -2, 2, 2), k`-3 -54, -3 -46, -1 -38`),
  )
