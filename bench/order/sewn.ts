// Designs sewn by the real engine, in its own process or in this one.
import { generateStitches } from '../../sidecar/sewing/generate-stitches'
import { type GeneratedShape, generateEmittableShapes } from '../../src/main/export-plan/generate-stitches'
import { sewnBlock } from '../../src/main/export-plan/stitch-blocks'
import type { EngineCall } from '../../src/main/export-plan/stitch-memo'
import { type PlannedBlocks, planConnectorsForBlocks } from '../../src/shared/connectors/plan-blocks'
import type { SewEndpoints } from '../../src/shared/document/commands/document-payloads'
import { defaultConnectorSettings } from '../../src/shared/document/connector-settings'
import type { Shape } from '../../src/shared/document/shape'

const engine = (async (_method: string, params: Record<string, unknown>) =>
  generateStitches(params)) as EngineCall

export async function sewn(shapes: readonly Shape[]): Promise<GeneratedShape[]> {
  const { generated, failed } = await generateEmittableShapes({ shapes }, engine)
  if (failed.length > 0) throw new Error(`${failed[0].shapeId}: ${failed[0].message}`)
  return generated
}

export const planned = (objects: readonly GeneratedShape[]): PlannedBlocks =>
  planConnectorsForBlocks(objects.map(sewnBlock), defaultConnectorSettings())

export const endpointsOf = (objects: readonly GeneratedShape[]): SewEndpoints =>
  Object.fromEntries(
    objects.map(({ shape, result: { stitches } }) => [
      shape.id,
      { entry: stitches[0], exit: stitches[stitches.length - 1] },
    ]),
  )
