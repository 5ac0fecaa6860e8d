// What was known of a design goes when it is closed, and the memory that it took goes back to the system.
import { giveMemoryBack } from '../../node/give-memory-back'
import { designTabs } from '../tabs/open-designs'
import { forgetSewnDesigns } from './sewn-design'

const REST_MS = 5000
/** With more of them still open, the work would be noticed. */
const FEW_OBJECTS = 1000

let known: readonly string[] = []
let resting: NodeJS.Timeout | undefined

/** To be told whenever designs were opened or closed. */
export function forgetClosedDesigns(): void {
  const open = designTabs.all()
  const before = known
  known = open.map(({ id }) => id)
  if (before.every((id) => known.includes(id))) return
  const states = new Set(open.flatMap(({ bus }) => bus.history().map(({ shapes }) => shapes)))
  forgetSewnDesigns(({ shapes }) => !states.has(shapes))
  clearTimeout(resting)
  resting = setTimeout(() => {
    const objects = designTabs.all().reduce((sum, { bus }) => sum + bus.getState().shapes.length, 0)
    if (objects <= FEW_OBJECTS) giveMemoryBack()
  }, REST_MS).unref()
}
