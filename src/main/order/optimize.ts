// The sewing order with the fewest thread changes and trims.
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { ConnectorSettings } from '../../shared/document/connector-settings'
import type { Shape } from '../../shared/document/shape'
import { puffLast } from '../../shared/puff/order'

/**
 * The same objects in a better order: the finished ones, puff last, then those that are still being drawn.
 * For now the finished objects keep the order that they have.
 */
export function optimizeSewingOrder(
  shapes: readonly Shape[],
  _settings: ConnectorSettings,
  _endpoints?: SewEndpoints,
  _strategy?: 'centreOut',
  _options: { fewestColours?: boolean } = {},
): readonly Shape[] {
  const finished = shapes.filter(({ closed }) => closed)
  if (finished.length === 0) return shapes
  return [...puffLast(finished), ...shapes.filter(({ closed }) => !closed)]
}
