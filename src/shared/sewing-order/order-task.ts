import type { SewEndpoints } from '../document/commands/document-payloads'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import type { Shape } from '../document/shape'

/** What decides the sewing order of a design. */
export interface OrderTask {
  readonly shapes: readonly Shape[]
  readonly settings: ConnectorSettings
  /** The real ends of the objects' stitches, by id. */
  readonly endpoints?: SewEndpoints
  /** Absent: the fewest thread changes and trims. */
  readonly strategy?: 'centreOut'
  /** Looks for an order with fewer thread changes than one gets by going on to what lies near. */
  readonly fewestColours: boolean
}
