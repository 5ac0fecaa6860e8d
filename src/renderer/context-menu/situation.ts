import type { DesignDocument } from '../../shared/document/design-document'
import type { OverlapSettings } from '../../shared/document/settings/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import type { TextObject } from '../../shared/document/text-object'
import type { ToolId } from '../tool-kit/tool-id'
import type { CloseShapeAction } from '../tools/close-shape/action'

/** What the menu of the canvas goes by. */
export interface Situation {
  readonly shapes: readonly Shape[]
  readonly textObjects: readonly TextObject[]
  readonly monograms?: DesignDocument['monograms']
  readonly photoStitches?: DesignDocument['photoStitches']
  readonly selection: readonly string[]
  readonly hidden: ReadonlySet<string>
  readonly tool: ToolId | null
  readonly canPaste: boolean
  readonly closeShape: CloseShapeAction
  readonly overlapSettings: OverlapSettings
  /** The selected objects that are known to be covered. */
  readonly clippable: readonly string[]
  /** An action of that kind is running. */
  readonly isCombining: boolean
  readonly isConverting: boolean
}
