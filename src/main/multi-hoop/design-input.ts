import type { MultiHoopDesignInput } from '../../bridge/multi-hoop'
import type { DesignDocument } from '../../shared/document/design-document'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import { type SewnDesign, sewDesign } from '../stitches/sewn-design'
import { uncutBoxes } from './uncut'

/** What is known of a design before it is laid out. */
export async function designInput(design: DesignDocument): Promise<MultiHoopDesignInput> {
  const sewn = await sewDesign(design)
  const positions = new Set(sewn.objects.flatMap(({ shape }) => shape.multiHoopPosition ?? []))
  return {
    points: needlePoints(sewn),
    keepWhole: uncutBoxes(sewn.objects),
    failed: sewn.failed.length,
    middle: frameCentre(design),
    ...(positions.size && { positions: [...positions].sort((a, b) => a - b) }),
  }
}

function needlePoints({ laid, objects }: SewnDesign): Float64Array {
  // What no one hoop holds may still be laid out over several.
  if (!laid) {
    return Float64Array.from(
      objects.flatMap(({ stitches }) => [...stitches.stitches, ...stitches.borderStitches]),
    )
  }
  const points = new Float64Array(laid.count * 2)
  for (let i = 0; i < laid.count; i++) {
    points[i * 2] = laid.x[i]
    points[i * 2 + 1] = laid.y[i]
  }
  return points
}
