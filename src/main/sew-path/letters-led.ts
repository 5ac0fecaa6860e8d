import type { Command } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import { sewnBlock } from '../../shared/stitches/sewn-together'
import { plan } from '../compute'
import { designAfter } from '../document/design-after'
import type { WorkedDesign } from '../document/one-step'
import { mainT } from '../localisation'
import { log } from '../log'
import { problemsOf } from '../preflight/check-design'
import { sewDesign } from '../stitches/sewn-design'

/** So much more of the thread may be seen where it is cut less often. */
const LITTLE_MORE = 1.25

/** One thread is led through the letters of new artwork as through lettering, unless it is cut more often or clearly seen more then. */
export async function withLettersLed(bus: WorkedDesign): Promise<void> {
  const design = bus.getState()
  try {
    const commands = await plan('ledLetters', design.shapes)
    if (!commands.length) return
    const edit: Command = {
      type: 'CompositeEdit',
      payload: { label: mainT('preflight.resolve.label', { count: 1 }), commands },
    }
    const led = designAfter(design, edit)
    const [before, after] = [await threadOf(design), await threadOf(led)]
    if (after.trims > before.trims || after.shown > LITTLE_MORE * before.shown) return
    const { length: problems } = await problemsOf(led)
    if (problems && problems > (await problemsOf(design)).length) return
    if (bus.getState().shapes === design.shapes) bus.dispatch(edit)
  } catch (error) {
    log.warn('[sew-path] No thread could be led through the letters of the artwork:', error)
  }
}

async function threadOf(design: DesignDocument) {
  const { objects, planned } = await sewDesign(design)
  return {
    trims: planned.plan.summary.trimCount,
    shown: await plan('shownThread', objects.map(sewnBlock), planned),
  }
}
