import type { HoopingPreview, HoopingSplitView, PreviewPart } from '../../bridge/multi-hoop'
import type { DesignDocument } from '../../shared/document/design-document'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import type { Shape } from '../../shared/document/shape'
import { type HoopingPart, pointsOutside } from '../../shared/multi-hoop/hooping-part'
import { partRuns } from '../../shared/multi-hoop/part-runs'
import type { SplitOutcome } from '../../shared/multi-hoop/split'
import { stitchObjects } from '../stitches/stitched-objects'
import { buildHoopingPlan, layoutOf, splitObjects } from './hooping-plan'

/** What the hoopings of a layout would sew. */
export async function previewLayout(
  design: DesignDocument,
  layout: MultiHoopLayout,
): Promise<HoopingPreview> {
  const start = performance.now()
  const { parts, split, failed } = await buildHoopingPlan({ ...design, multiHoop: layout })
  const { joinsX, joinsY, marks, sewn, problems, objects } = split
  return {
    ...{ joinsX, joinsY, marks, sewn, problems, failed },
    parts: parts.map((part) => previewPart(part, layout)),
    fates: fateCounts(design.shapes, objects),
    ms: performance.now() - start,
  }
}

/** Where the joins and crosses of the design's own layout run. */
export async function splitView(design: DesignDocument): Promise<HoopingSplitView> {
  const layout = layoutOf(design)
  const { objects } = await stitchObjects(design)
  const { joinsX, joinsY, marks, sewn, problems } = await splitObjects(layout, objects)
  return { joinsX, joinsY, marks, sewn, problems }
}

const previewPart = (part: HoopingPart, layout: MultiHoopLayout): PreviewPart => ({
  index: part.index,
  number: part.number,
  stitches: part.laid.count,
  colours: part.figures.colourCount,
  colourChanges: part.figures.colourChanges,
  trims: part.figures.trims,
  runs: partRuns(part),
  steps: part.steps,
  outside: pointsOutside(part, layout),
})

const FATES = ['cut', 'stitches', 'refused', 'whole'] as const

/** Counted as people count objects: a word is whole when all its letters are. */
function fateCounts(shapes: readonly Shape[], objects: readonly SplitOutcome[]): HoopingPreview['fates'] {
  const counts = { whole: 0, refused: 0, cut: 0, stitches: 0 }
  const fateOf = new Map(objects.map(({ id, fate }) => [id, fate]))
  const fates = new Map<string, Set<SplitOutcome['fate']>>()
  for (const { id, textGroupId = id } of shapes) {
    const fate = fateOf.get(id)
    if (fate) fates.set(textGroupId, (fates.get(textGroupId) ?? new Set()).add(fate))
  }
  for (const found of fates.values()) counts[FATES.find((fate) => found.has(fate))!]++
  return counts
}
