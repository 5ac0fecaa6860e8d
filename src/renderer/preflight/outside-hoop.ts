// Whether the design in front keeps to its hoop, by the rule of the design checks.
import { useMemo } from 'react'
import type { Shape } from '../../shared/document/shape'
import { boxRing } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { type Field, leavesField, NEEDLE_SLACK, sewingField } from '../../shared/preflight/hoop-field'
import { remembered } from '../../shared/remembered'
import { useDesign } from '../document/open-designs'
import { getStitches, stitchVersion, useStitches } from '../stitches/stitch-cache'
import { entryDrawable, type StitchEntry } from '../stitches/stitch-entry'

/** An outline tells at once, a border that reaches beyond it as soon as it is stitched. */
export function useIsOutsideHoop(): boolean {
  const design = useDesign((shown) => shown)
  const version = useStitches(stitchVersion)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the version stands for the stitches
  return useMemo(() => {
    const outlines = sewingField(design)
    const needles = sewingField(design, NEEDLE_SLACK)
    return design.shapes.some((shape) => leavesField(shape, outlines) || isSewnOutside(shape, needles))
  }, [design, version])
}

const stitchesBox = remembered(({ stitches, borderStitches }: StitchEntry) =>
  flatPointsBox([stitches, borderStitches]),
)

function isSewnOutside(shape: Shape, field: Field): boolean {
  const entry = getStitches(shape.id)
  if (!entryDrawable(entry, shape)) return false
  const box = stitchesBox(entry)
  if (!box || boxRing(box).every(({ x, y }) => field(x, y))) return false
  return [entry.stitches, entry.borderStitches].some((needles) => {
    for (let i = 0; i < needles.length; i += 2) if (!field(needles[i], needles[i + 1])) return true
    return false
  })
}
