// Has the objects of the design in front stitched. Where the canvas shows stitches, all of them are asked for at once.
// Where it doesn't, the user's work goes first: the selected objects once the selection and the design have been still
// for a moment, the others a little later.
import { occluderRecord } from '../../shared/overlap/occluder-record'
import { appBridge } from '../bridge'
import { openDesigns, shownTabId } from '../document/open-designs'
import { getSelection, onSelectionChanged } from '../document/selection'
import { getViewMode, onViewModeChanged } from '../view/view-mode'
import {
  adoptDesign,
  adoptStitches,
  dropStitches,
  forgetFailures,
  type Unstitched,
  unstitchedShapes,
} from './stitch-cache'

const SELECTED_DELAY_MS = 300
const OTHERS_DELAY_MS = 600
/** The fewest requests that run at once; with helper engines there are more. */
const STITCH_REQUESTS_IN_FLIGHT = 4

let slots = STITCH_REQUESTS_IN_FLIGHT
const inFlight = new Set<string>()
/** Requests that nobody answered, as when the engine died. They wait for a change or for `askAgain`. */
const unanswered = new Set<string>()
/** From a crash until `askAgain`, nobody is there to ask. */
let isEngineGone = false
/** What may be asked for by now. */
let due: 'nothing' | 'selected' | 'all' = 'nothing'
/** How many screens need every object's stitches whatever the canvas shows. */
let needs = 0

const requestId = ({ shape, cacheKey }: Unstitched, tabId: string) => `${tabId}\0${shape.id}\0${cacheKey}`

function next(tabId: string): Unstitched | undefined {
  const unstitched = unstitchedShapes(tabId)
  const isFree = (one: Unstitched | undefined): one is Unstitched => {
    if (!one) return false
    const id = requestId(one, tabId)
    return !inFlight.has(id) && !unanswered.has(id)
  }
  if (due === 'nothing') return undefined
  for (const id of getSelection(tabId)) {
    const selected = unstitched.get(id)
    if (isFree(selected)) return selected
  }
  if (due === 'all') for (const one of unstitched.values()) if (isFree(one)) return one
  return undefined
}

function askForMore(): void {
  const tabId = shownTabId()
  while (!isEngineGone && inFlight.size < slots) {
    const one = next(tabId)
    if (!one) return
    void ask(one, tabId)
  }
}

async function ask(one: Unstitched, tabId: string): Promise<void> {
  const id = requestId(one, tabId)
  const { shape, covering } = one
  inFlight.add(id)
  try {
    const sewn = covering.length ? { ...shape, occluders: covering.map(occluderRecord) } : shape
    adoptStitches(tabId, one, await appBridge.generateStitches(sewn))
  } catch (error) {
    console.error(`[StitchCache] The stitches of ${shape.id} did not come:`, error)
    unanswered.add(id)
  } finally {
    inFlight.delete(id)
    askForMore()
  }
}

const showsStitches = () => {
  const mode = getViewMode()
  const { shapes } = openDesigns.getState().design
  return (
    mode === 'stitch' || mode === 'realistic' || needs > 0 || shapes.some((shape) => shape.manualStitches)
  )
}

let selectedTimer: ReturnType<typeof setTimeout> | undefined
let othersTimer: ReturnType<typeof setTimeout> | undefined

const selectedAreDue = () => {
  if (due === 'nothing') due = 'selected'
  askForMore()
}
const allAreDue = () => {
  due = 'all'
  askForMore()
}

function waitForSelected(): void {
  clearTimeout(selectedTimer)
  if (due === 'selected') due = 'nothing'
  selectedTimer = setTimeout(selectedAreDue, SELECTED_DELAY_MS)
}

function waitForAll(): void {
  clearTimeout(othersTimer)
  due = 'nothing'
  unanswered.clear()
  if (showsStitches()) allAreDue()
  else {
    waitForSelected()
    othersTimer = setTimeout(allAreDue, OTHERS_DELAY_MS)
  }
}

/** After the engine started anew: what it could not answer, or could not sew, is asked for again. */
export function askAgain(): void {
  const { tabId, design } = openDesigns.getState()
  isEngineGone = false
  forgetFailures()
  adoptDesign(tabId, design)
  waitForAll()
}

/** For a screen that needs the stitches of every object; answers the function that ends the need. */
export function needStitches(): () => void {
  needs++
  if (due !== 'all') allAreDue()
  let ended = false
  return () => {
    if (!ended) needs--
    ended = true
  }
}

/** Keeps the stitches up to date while the editor is mounted. */
export function followStitches(): () => void {
  appBridge.engineStitchSlots().then(
    (engines) => {
      slots = Math.max(STITCH_REQUESTS_IN_FLIGHT, engines + 2)
      askForMore()
    },
    () => {},
  )
  const take = () => {
    const { tabId, design } = openDesigns.getState()
    adoptDesign(tabId, design)
    waitForAll()
  }
  take()
  const stops = [
    openDesigns.subscribe(({ tabs, design, tabId }, before) => {
      if (tabs !== before.tabs) {
        for (const { id } of before.tabs) if (!tabs.some((tab) => tab.id === id)) dropStitches(id)
      }
      const isOther =
        design.shapes !== before.design.shapes || design.overlapSettings !== before.design.overlapSettings
      if (isOther || tabId !== before.tabId) take()
    }),
    appBridge.onSidecarCrashed(() => {
      isEngineGone = true
    }),
    onSelectionChanged(() => due !== 'all' && waitForSelected()),
    onViewModeChanged(() => showsStitches() && allAreDue()),
  ]
  return () => {
    for (const stop of stops) stop()
    clearTimeout(selectedTimer)
    clearTimeout(othersTimer)
    due = 'nothing'
  }
}
