import type { DispatchAnswer } from '../../../bridge/document'
import type { Command } from '../../../shared/document/commands'
import type { DesignDocument } from '../../../shared/document/design-document'
import type { Point } from '../../../shared/geometry/point'
import type { ClickPlacement } from '../../../shared/tracing/traced/clicked-area'
import type { TakenArea } from '../backdrop/picture-worker'
import type { PlacedPicture } from './placed-picture'

/** An area of the picture that was clicked on, and the design as it is when its turn has come. */
export interface ClickedArea extends TakenArea {
  readonly point: Point
  readonly picture: PlacedPicture
  readonly placement: ClickPlacement
  readonly design: DesignDocument
  readonly selection: readonly string[]
  /** Everything that one click changes is one command: when it is refused, nothing has changed. */
  change(commands: readonly Command[]): Promise<DispatchAnswer>
  select(ids: readonly string[]): void
}

/** What the user is told of the outcome. */
export type ToldOutcome = Promise<string>
