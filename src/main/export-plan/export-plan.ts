// Every machine file, and every check of what a machine file will hold, starts from this plan of a design.
import type { ConnectorSummary } from '../../shared/connectors/connector-plan'
import { type ConnectorSettings, defaultConnectorSettings } from '../../shared/document/connector-settings'
import type { DesignDocument } from '../../shared/document/design-document'
import type { ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import { compute } from '../compute'
import { type GeneratedShape, type GeneratedShapes, generateEmittableShapes } from './generate-stitches'
import { sewnBlock, stitchBlocks } from './stitch-blocks'
import type { EngineCall } from './stitch-memo'

export interface PlannedStitchBlocks {
  /** One for each object, in sewing order. */
  readonly blocks: ExportStitchBlock[]
  readonly summary: ConnectorSummary
}

export interface ExportPlan extends GeneratedShapes, PlannedStitchBlocks {}

export async function buildExportPlan(
  design: Pick<DesignDocument, 'shapes' | 'overlapSettings' | 'connectorSettings'>,
  call: EngineCall,
): Promise<ExportPlan> {
  const shapes = await generateEmittableShapes(design, call)
  return { ...shapes, ...(await planBlocks(shapes.generated, design.connectorSettings)) }
}

/** Joins stitched objects. */
export async function planBlocks(
  generated: readonly GeneratedShape[],
  connectorSettings: ConnectorSettings = defaultConnectorSettings(),
): Promise<PlannedStitchBlocks> {
  const planned = await compute('planConnectorsForBlocks', generated.map(sewnBlock), connectorSettings)
  return { blocks: stitchBlocks(generated, planned), summary: planned.plan.summary }
}
