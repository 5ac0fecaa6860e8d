// A design divided over several hoopings, and every hooping sewn by the engine's own functions in this process.
import { multiHoopSplit } from '../../sidecar/hoopings/multi-hoop-split'
import { generateStitches } from '../../sidecar/sewing/generate-stitches'
import { splitDesign } from '../../src/main/multi-hoop/split-design'
import { splitRequest } from '../../src/main/multi-hoop/split-request'
import { type EngineStitches, objectStitches } from '../../src/main/stitches/engine-stitches'
import type { StitchedObject } from '../../src/main/stitches/stitched-objects'
import { defaultConnectorSettings } from '../../src/shared/document/connector-settings'
import type { MultiHoopLayout } from '../../src/shared/document/multi-hoop-layout'
import { defaultOverlapSettings } from '../../src/shared/document/overlap-settings'
import type { Shape } from '../../src/shared/document/shape'
import { flatPoints } from '../../src/shared/geometry/flat-points'
import type { SplitReply } from '../../src/shared/multi-hoop/split'
import { coveringShapes } from '../../src/shared/overlap/covering'
import { needlePointCount } from '../../src/shared/stitches/object-stitches'
import { sewnRecord } from '../../src/shared/stitches/sewn-record'

export interface DividedDesign {
  whole: StitchedObject[]
  reply: SplitReply
  /** How long the split took. */
  ms: number
  /** What each hooping sews, in sewing order. */
  hoopings: StitchedObject[][]
}

const sewObject = (shape: Shape, covering: readonly Shape[]): StitchedObject[] => {
  if (shape.manualStitches) {
    const stitches = {
      stitches: flatPoints(shape.points),
      underlayCount: 0,
      borderStitches: new Float64Array(),
    }
    return [{ shape, stitches: { ...stitches, verdict: {} } }]
  }
  const stitches = objectStitches(generateStitches({ shape: sewnRecord(shape, covering) }) as EngineStitches)
  return needlePointCount(stitches) ? [{ shape, stitches }] : []
}

export function divideDesign(shapes: readonly Shape[], layout: MultiHoopLayout): DividedDesign {
  const covering = new Map(
    shapes.map((shape, place) => [shape.id, coveringShapes(shapes, place, defaultOverlapSettings())]),
  )
  const whole = shapes.flatMap((shape) => sewObject(shape, covering.get(shape.id)!))
  const request = JSON.parse(JSON.stringify(splitRequest(layout, whole)))
  const start = performance.now()
  const reply: SplitReply = JSON.parse(JSON.stringify(multiHoopSplit(request)))
  const ms = performance.now() - start
  const hoopings: StitchedObject[][] = layout.hoopings.map(() => [])
  for (const { object, shapes: parts } of splitDesign(whole, reply.objects, defaultConnectorSettings())) {
    for (const { shape, cell } of parts) {
      const sewn = shape === object.shape ? [object] : sewObject(shape, covering.get(object.shape.id)!)
      hoopings[cell].push(...sewn)
    }
  }
  return { whole, reply, ms, hoopings }
}
