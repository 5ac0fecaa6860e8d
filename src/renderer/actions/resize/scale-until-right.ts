// Small letters come out longer than in proportion, because their strokes and gaps stay wide enough for thread. Where a size is
// promised, what was scaled is measured and scaled again, all in one step for the user.
import type { Command } from '../../../shared/document/commands'
import type { DesignDocument } from '../../../shared/document/design-document'
import { readDesign } from '../../document/open-designs'

const MOST_TRIES = 7
/** Letters that hardly give way are scaled by more than what is missing, up to this power of it. */
const MOST_EFFORT = 4

export interface Scaling {
  /** By how much the design, as it is now, is to grow. */
  readonly due: number
  command(factor: number): Command
}

/** `next` answers null when nothing is left to do. */
export async function scaleUntilRight(
  tabId: string,
  next: (design: DesignDocument, tries: number) => Scaling | null,
  send: (command: Command) => Promise<unknown>,
): Promise<void> {
  const undoGroup = `scale:${Date.now()}`
  let last = { due: 1, factor: 1, design: null as DesignDocument | null }
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    const design = await readDesign(tabId)
    const scaling = next(design, tries)
    // A refused command has changed nothing.
    if (!scaling || design === last.design) return
    const { due } = scaling
    const effort = Math.log(last.factor) / Math.log(last.due / due)
    const factor = due ** (tries > 0 && effort > 1 ? Math.min(MOST_EFFORT, effort) : 1)
    await send({ ...scaling.command(factor), undoGroup })
    last = { due, factor, design }
  }
}
