import type { Immutable } from '../../../shared/document/immutable'
import type { SewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Shape } from '../../../shared/document/shape'
import type { Settings } from '../controls/use-settings'

/** What the groups of the panel work on. */
export interface BodyProps {
  shape: Shape
  /** The settings of its body, as they are and as they are just being changed. */
  body: Settings<Immutable<SewAttributes>>
}
