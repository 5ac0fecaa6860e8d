import type { Immutable } from '../../../shared/document/immutable'
import type { SewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { SewType } from '../../../shared/document/settings/sew-types'
import type { Shape } from '../../../shared/document/shape'
import { isRegionShape, type ShapeType } from '../../../shared/document/shape-types'
import type { Settings } from '../controls/use-settings'

/** What the groups of the panel work on. */
export interface BodyProps {
  shape: Shape
  /** The settings of its body, as they are and as they are just being changed. */
  body: Settings<Immutable<SewAttributes>>
}

/** Of lines, only a satin band covers what is sewn under it. */
export const takesUnderlay = (type: ShapeType, sewType: SewType): boolean =>
  isRegionShape(type) || sewType === 'steil'
