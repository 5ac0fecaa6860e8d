/*
 * Makes the parts of a laurel wreath: one branch is worked out, then placed twice about the middle
 * of the letters, once mirrored. Its lengths are shares of the smaller side of the box: 100 by 120
 * mm gives a size of 90, a radius of 37.8 and leaves of 13.5.
 */
import { nameText as partName } from '../../shared/document/names'
import { type Box, boxCentre } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { laurelBranch } from '../../shared/monogram/frames/laurel'
import type { ResolvedMonogram } from '../../shared/monogram/resolved-monogram'
import type { MonogramBox } from '../../shared/monogram/sizes'
import type { MonogramPart } from './builder'

const NO_LETTERS: Box = { minX: -20, minY: -20, maxX: 20, maxY: 20 }

/**
 * The free room and the branches both go by this, so they keep their proportion when it changes.
 */
const sizeIn = ({ w, h }: MonogramBox) => 0.9 * Math.min(w, h)

/** The width of the circle that the leaves leave free. */
export const laurelRoomMm = (box: MonogramBox): number => 0.66 * sizeIn(box)

/** Two branches that rise from below to either side of the letter. */
export function laurelParts({ box, colors }: ResolvedMonogram, letters: Box | null): MonogramPart[] {
  const size = sizeIn(box)
  const branch = laurelBranch({ radius: 0.42 * size, from: 112, to: 248, pairs: 7, leafLength: 0.15 * size })
  const middle = boxCentre(letters ?? NO_LETTERS)
  const color = colors.ornament
  // A side of -1 turns x round, so both branches come from the same points.
  return [1, -1].flatMap((side) => {
    const placed = (points: readonly Point[]) =>
      points.map(({ x, y }) => ({ x: middle.x + side * x, y: middle.y + y }))
    return [
      { ring: placed(branch.stem), color, kind: 'stem' as const, name: partName('laurelStem') },
      ...branch.leaves.map((leaf) => ({
        ring: placed(leaf),
        color,
        kind: 'leaf' as const,
        name: partName('laurelLeaf'),
      })),
    ]
  })
}
