import { edgesDrawnBack } from '../../shared/tracing/together/taking-turns'
import { CommandBus } from '../document/command-bus'
import { designAfter } from '../document/design-after'
import type { WorkedDesign } from '../document/one-step'
import { mainT } from '../localisation'
import { log } from '../log'
import { problemsOf } from '../preflight/check-design'
import { optimizeSewingOrderNow } from '../sewing-order/requests'
import { isCutOften, withFewerTrims } from './fewer-trims'

/** Where the checks still find too many cuts in new artwork, its colours are sewn in fewer turns, if that mends it. */
export async function withFewerChanges(bus: WorkedDesign): Promise<void> {
  const design = bus.getState()
  try {
    if (!(await isCutOften(design))) return
    const problems = await problemsOf(design)
    if (!problems.some(({ code }) => code === 'excess-trims')) return
    const commands = edgesDrawnBack(design.shapes)
    if (!commands.length) return
    const label = mainT('preflight.resolve.label', { count: 1 })
    const trial = new CommandBus()
    trial.loadDocument(designAfter(design, { type: 'CompositeEdit', payload: { label, commands } }))
    await optimizeSewingOrderNow(trial)
    const order = trial.getState().shapes.map(({ id }) => id)
    await withFewerTrims(trial)
    const { length: left } = await problemsOf(trial.getState())
    if (left >= problems.length || bus.getState().shapes !== design.shapes) return
    const inOrder = { type: 'ReorderShapes', payload: { order } }
    bus.dispatch({ type: 'CompositeEdit', payload: { label, commands: [...commands, inOrder] } })
    await withFewerTrims(bus)
  } catch (error) {
    log.warn('[sew-path] The colours of the artwork could not be sewn in fewer turns:', error)
  }
}
