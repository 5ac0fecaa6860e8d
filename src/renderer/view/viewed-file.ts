// The machine file that is looked at over a design, one for each, and what the user makes of it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { RebuildReport, StitchFileView } from '../../bridge/machine-files'
import type { DesignDocument } from '../../shared/document/design-document'
import { shapesNamed } from '../../shared/document/named-shapes'
import { defaultOverlapSettings, type OverlapSettings } from '../../shared/document/settings/overlap-settings'
import { boxContainsBox, boxMoved } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import { vectorBetween, vectorScaled } from '../../shared/geometry/vector'
import { fileOrigin, hoopBox } from '../../shared/multi-hoop/design-frame'
import { appBridge } from '../bridge'
import { dispatch, undo } from '../document/edits'
import { getDesign, shownTabId } from '../document/open-designs'
import { perDesign, usePerDesign } from '../document/per-design'
import { setSelection } from '../document/selection'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { getCanvas } from './canvas-handle'

/** In document units; sums of such places differ by less. */
const NO_MOVE = 0.01

interface ViewedFile {
  readonly view: StitchFileView
  /** The user has not said yet what to do with it. */
  readonly isAsked: boolean
}

export const viewed = perDesign<ViewedFile | null>(null, (file, design) => file && placed(file, design))

/** The stitches lie in whatever hoop the design has now where they would when they became a part of it. */
function placed(file: ViewedFile, design: DesignDocument): ViewedFile {
  const { stitches, origin: before } = file.view
  const room = flatPointsBox([stitches])
  const origin = fileOrigin(room && boxMoved(room, vectorScaled(before, -1)), design)
  const { x, y } = vectorBetween(before, origin)
  if (Math.hypot(x, y) < NO_MOVE) return file
  const moved = stitches.map((place, i) => place + (i % 2 ? y : x))
  return { ...file, view: { ...file.view, stitches: moved, origin } }
}

export const useStitchFileQuestion = (): StitchFileView | null => {
  const file = usePerDesign(viewed)
  return file?.isAsked ? file.view : null
}
/** The file over the design in front, once the question is answered. */
export const useViewedFile = (): StitchFileView | null => {
  const file = usePerDesign(viewed)
  return file && !file.isAsked ? file.view : null
}

export function closeStitchFile(tabId = shownTabId()): void {
  const file = viewed.get(tabId)
  viewed.set(null, tabId)
  if (file) appBridge.stitchFileClosed(file.view.filePath, tabId)
}

/** The file is only looked at; the user can still do more with it later. What it hides would be drawn over it while selected. */
export function viewStitchFile(tabId = shownTabId()): void {
  const file = viewed.get(tabId)
  if (!file?.isAsked) return
  viewed.set({ ...file, isAsked: false }, tabId)
  setSelection([], tabId)
}

/** The canvas shows the hoop of a new design: a file that is larger would be seen in part only. */
function fitsHoop({ stitches }: StitchFileView): boolean {
  const box = flatPointsBox([stitches])
  return !box || boxContainsBox(hoopBox(getDesign()), box)
}

export function followStitchFiles(): () => void {
  const stops = [
    appBridge.onStitchFileLoaded((view, tabId) => {
      // A rebuilt design can't be compared with another file, and stays.
      if (viewed.get(tabId)?.view.filePath !== view.filePath) checks.set(null, tabId)
      viewed.set({ view, isAsked: true }, tabId)
      if (tabId === shownTabId() && !fitsHoop(view)) getCanvas()?.fitToView()
    }),
    appBridge.onStitchFileAdded((filePath, tabId) => {
      if (viewed.get(tabId)?.view.filePath === filePath) viewed.set(null, tabId)
    }),
    appBridge.onStitchFileBack((view, tabId) => {
      const file = { view, isAsked: false }
      // The design may have had another hoop when the file was opened.
      viewed.set(tabId === shownTabId() ? placed(file, getDesign()) : file, tabId)
    }),
    appBridge.onStitchFileMoved((from, filePath, tabId) => {
      const file = viewed.get(tabId)
      if (file?.view.filePath === from) viewed.set({ ...file, view: { ...file.view, filePath } }, tabId)
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}

/** A rebuilt design that is compared with its file. */
export interface RebuildCheck {
  readonly fileName: string
  readonly report: RebuildReport
  readonly shapeIds: readonly string[]
  /** The import switches the removal of overlaps off. */
  readonly overlapBefore: OverlapSettings
  readonly showOriginal: boolean
  /** The design with the rebuilt objects, as they came. */
  readonly design: DesignDocument
}

/** A check ends when its objects are gone: there is nothing left to keep. */
export const checks = perDesign<RebuildCheck | null>(null, (check, { shapes }) =>
  check && shapesNamed(shapes, check.shapeIds).length ? check : null,
)
export const useRebuildCheck = (): RebuildCheck | null => usePerDesign(checks)

/** One file is turned into objects at a time. */
const conversion = createStore<{ isRunning: boolean }>(() => ({ isRunning: false }))
export const useIsConverting = (): boolean => useStore(conversion, ({ isRunning }) => isRunning)

/** While the design alone is drawn. */
const aside = createStore<{ isAside: boolean }>(() => ({ isAside: false }))

/**
 * The file whose stitches the canvas draws. While a rebuilt design is checked, they lie over it only when the user wants
 * to compare.
 */
export function useDrawnFile(): StitchFileView | null {
  const file = usePerDesign(viewed)
  const check = useRebuildCheck()
  const isAside = useStore(aside, (state) => state.isAside)
  return file && !isAside && (!check || check.showOriginal) ? file.view : null
}

/** Whether the file lies over objects that it has nothing to do with. */
export const isFileOverObjects = (): boolean =>
  viewed.get() !== null && checks.get() === null && getDesign().shapes.length > 0

const frame = () => new Promise((resolve) => requestAnimationFrame(resolve))

/** Does something with a canvas that shows the design without the file over it. */
export async function besideFile<T>(work: () => Promise<T>): Promise<T> {
  if (!viewed.get()) return work()
  aside.setState({ isAside: true })
  try {
    await frame()
    await frame()
    return await work()
  } finally {
    aside.setState({ isAside: false })
  }
}

/** Works on the file of the design that is in front now, whatever comes to the front meanwhile. */
async function convert(
  failed: string,
  run: (view: StitchFileView, tabId: string) => Promise<{ ok: boolean; error?: string }>,
): Promise<void> {
  const tabId = shownTabId()
  const view = viewed.get(tabId)?.view
  if (!view || conversion.getState().isRunning) return
  conversion.setState({ isRunning: true })
  viewStitchFile(tabId)
  const tell = (error?: string) =>
    showNotice({ tool: view.fileName, text: error || t(failed), kind: 'error' })
  try {
    const answer = await run(view, tabId)
    if (!answer.ok) tell(answer.error)
  } catch (error) {
    tell((error as Error).message)
  }
  conversion.setState({ isRunning: false })
}

export const editStitches = (): Promise<void> =>
  convert('app.app.editStitchesFailed', async ({ filePath }, tabId) => {
    const answer = await appBridge.editStitchFile(filePath, tabId)
    if (answer.ok) closeStitchFile(tabId)
    return answer
  })

export const rebuildDesign = (): Promise<void> =>
  convert('app.app.rebuildDesignFailed', async ({ filePath, fileName }, tabId) => {
    const overlapBefore = getDesign().overlapSettings ?? defaultOverlapSettings()
    const answer = await appBridge.rebuildStitchDesign(filePath, tabId)
    if (answer.ok) {
      const { report, shapeIds } = answer
      checks.set(
        { fileName, report, shapeIds, overlapBefore, showOriginal: false, design: getDesign() },
        tabId,
      )
    }
    return answer
  })

export function toggleOriginal(): void {
  const check = checks.get()
  if (check) checks.set({ ...check, showOriginal: !check.showOriginal })
}

/** The design has now what the file showed. */
export function keepRebuild(): void {
  checks.set(null)
  closeStitchFile()
}

/** Takes out what this rebuild brought, and nothing else: the user may have worked on meanwhile, or pressed twice. */
export async function discardRebuild({ shapeIds, overlapBefore, design }: RebuildCheck): Promise<void> {
  const tabId = shownTabId()
  if (design === getDesign()) {
    checks.set(null, tabId)
    await undo()
    return
  }
  const present = new Set(getDesign().shapes.map(({ id }) => id))
  const commands = [
    ...shapeIds
      .filter((id) => present.has(id))
      .map((shapeId) => ({ type: 'DeleteShape', payload: { shapeId } })),
    { type: 'SetOverlapSettings', payload: { settings: overlapBefore } },
  ]
  const label = t('app.rebuildFidelityModal.discard')
  const answer = await dispatch({ type: 'CompositeEdit', payload: { label, commands } }, tabId)
  if (answer.ok) checks.set(null, tabId)
}
