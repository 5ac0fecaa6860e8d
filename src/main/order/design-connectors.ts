import { isDeepStrictEqual } from 'node:util'
import type { DesignStitches } from '../../bridge/connectors'
import type { DesignConnectors } from '../../shared/connectors/from-stitches'
import { type ConnectorSettings, defaultConnectorSettings } from '../../shared/document/connector-settings'
import type { DesignDocument } from '../../shared/document/design-document'
import type { Shape } from '../../shared/document/shape'
import { compute } from '../compute'

/** The last plan. After an edit the window asks for its totals, its runs and its box one after another. */
let last: {
  readonly shapes: readonly Shape[]
  readonly settings: ConnectorSettings | undefined
  readonly stitches: DesignStitches
  readonly connectors: Promise<DesignConnectors>
} | null = null

/** What joins the objects of a design, by the stitches that the window holds of them. */
export function designConnectors(
  { shapes, connectorSettings: settings }: DesignDocument,
  stitches: DesignStitches,
): Promise<DesignConnectors> {
  if (last?.shapes === shapes && last.settings === settings && isDeepStrictEqual(last.stitches, stitches)) {
    return last.connectors
  }
  const connectors = compute(
    'connectorsFromStitches',
    shapes,
    stitches,
    settings ?? defaultConnectorSettings(),
  )
  last = { shapes, settings, stitches, connectors }
  connectors.catch(() => {
    if (last?.connectors === connectors) last = null
  })
  return connectors
}
