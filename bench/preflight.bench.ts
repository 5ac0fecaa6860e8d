// The design checks on a large design whose stitches are there already, on their way to the compute thread and back.
import { emptyDocument } from '../src/shared/document/design-document'
import { defaultConnectorSettings } from '../src/shared/document/settings/connector-settings'
import type { Shape } from '../src/shared/document/shape'
import { runPreflight } from '../src/shared/preflight/run-preflight'
import { sewnTogether } from '../src/shared/stitches/sewn-together'
import { measure } from './measure'
import { garden } from './order/designs'
import { sewn } from './order/sewn'

const WANTED_STITCHES = 150_000
const LIMIT_MS = 500

const larger = (shape: Shape, times: number): Shape => ({
  ...shape,
  points: shape.points.map(({ x, y }) => ({ x: x * times, y: y * times })),
})

const shapes = garden(30).map((shape) => larger(shape, 2.6))
const objects = sewn(shapes)
const { laid, planned } = sewnTogether(objects, defaultConnectorSettings())
const { trimCount: trims, bareTrims = 0 } = planned.plan.summary
if (laid!.count < WANTED_STITCHES) throw new Error(`The design has only ${laid!.count} stitches.`)

const design = { shapes, hoopSize: { width: 500, height: 400 }, textObjects: emptyDocument().textObjects }
const stitches = { objects, failed: [], laid, trims, bareTrims }
const name = `Checking ${shapes.length} objects with ${laid!.count} stitches`
const { median } = await measure(name, () => {
  const [copy, copiedStitches] = structuredClone([design, stitches] as const)
  return structuredClone(runPreflight(copy, copiedStitches))
})
if (median > LIMIT_MS) throw new Error('The checks take too long.')
