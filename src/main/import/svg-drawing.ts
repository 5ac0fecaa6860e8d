// An SVG drawing becomes objects of the design in front, centred in its hoop.

import path from 'node:path'
import { setImmediate as nextTurn } from 'node:timers/promises'
import { objectNames } from '../../shared/document/edits/object-names'
import { fitScaleInHoop, HOOP_FILL_FRACTION } from '../../shared/document/hoop-fit'
import type { Shape } from '../../shared/document/shape'
import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { withDecimals } from '../../shared/localisation'
import { designFrame, hoopBox } from '../../shared/multi-hoop/design-frame'
import {
  type CompactInsert,
  madeOfArtwork,
  type PlannedArtwork,
  plannedArtwork,
} from '../../shared/tracing/digitize-traced-image'
import type { DrawnArtwork } from '../../shared/tracing/drawings/drawn-regions'
import { unlessStopped } from '../../shared/unless-stopped'
import { pushToWindow } from '../bridge'
import { appDialog } from '../dialogs/app-dialog'
import { pickFile } from '../dialogs/pick-file'
import { tellFailure } from '../dialogs/tell-failure'
import { toldOpening } from '../dialogs/told-opening'
import { CommandBus } from '../document/command-bus'
import { inOneStep } from '../document/one-step'
import { queued } from '../document/queued-work'
import { callSidecar } from '../engine'
import { mainT } from '../localisation'
import { log } from '../log'
import { openTab } from '../machine-files/import-stitches'
import { warningTexts } from '../machine-files/machine-file'
import { letterColumns, letterColumnsEnabled } from '../pictures/letter-columns'
import { sizedDrawing } from '../pictures/sized-drawing'
import { MOST_DRAWN } from '../sew-path/finish-artwork'
import { finishMeanwhile } from '../sew-path/order-and-finish'
import type { DesignTab } from '../tabs/design-tab'
import { designTabs } from '../tabs/open-designs'

interface DrawingImport {
  readonly filePath: string
  readonly tab: DesignTab
  /** Begins the ids of its objects, and is the group of its commands. */
  readonly id: string
  readonly stop: AbortController
}

export async function doImportSvg(givenPath?: string): Promise<void> {
  const tab = designTabs.active
  const filePath = givenPath ?? (await pickFile('svg', mainT('files.titleImportSvg')))
  if (!filePath) return
  const stop = new AbortController()
  const drawing = { filePath, tab, id: `svg-${Date.now()}`, stop }
  try {
    const { artwork, warnings } = await toldOpening(filePath, () => readDrawing(drawing), stop)
    if (!artwork)
      return nothingToImport('svgNoRegions', warnings.join('\n\n') || mainT('dialogs.svgNoRegionsDetail'))
    if (!artwork.shapes.length) return nothingToImport('svgAllTooSmall')
    const isVast = artwork.shapes.length > MOST_DRAWN
    if (isVast && !(await wantsAllParts(filePath, artwork))) return
    const planned = await toldOpening(filePath, () => plannedObjects(drawing, artwork), stop)
    const seen = withoutBuried(artwork, planned)
    const lacksDetails = Math.min(seen.tooFine, seen.skipped) >= MANY_DETAILS
    if (lacksDetails && !isVast && !(await wantsWithoutDetail(filePath, seen))) return
    const refused = await toldOpening(filePath, () => makeObjects(drawing, planned), stop, true)
    // The user may have undone or deleted it while its order was sought.
    if (!objectsOf(drawing).length && !refused.length) return
    await appDialog({
      type: 'info',
      title: mainT('dialogs.svgImportedTitle'),
      message: mainT('dialogs.svgImportedMessage', { file: path.basename(filePath) }),
      detail: [...summary(seen, drawing), ...refused, ...warnings].join('\n\n'),
    })
  } catch (error) {
    if (stop.signal.aborted) {
      takeBack(drawing)
      log.info(`[import-svg] Stopped: ${filePath}`)
      return
    }
    log.error(`[import-svg] Failed to import ${filePath}: ${(error as Error).message}`)
    await tellFailure(error, 'dialogs.importFailedTitle', 'dialogs.importSvgFailedMessage', filePath)
  }
}

const isOf =
  ({ id }: DrawingImport) =>
  (shape: Shape) =>
    shape.id.startsWith(`${id}-`)

/** What is in the design of it by now. */
const objectsOf = (drawing: DrawingImport) => drawing.tab.bus.getState().shapes.filter(isOf(drawing))

function takeBack(drawing: DrawingImport): void {
  const { tab, id } = drawing
  const { bus } = tab
  bus.takeBackGroup(id)
  // Where the user has worked on meanwhile, that was only the end of it.
  const left = objectsOf(drawing)
  const commands = left.map((shape) => ({ type: 'DeleteShape', payload: { shapeId: shape.id } }))
  if (left.length) bus.dispatch({ type: 'CompositeEdit', payload: { label: 'Delete', commands } })
  tab.forgetUnusedName()
}

/** Nobody misses a few of them. */
const MANY_DETAILS = 10

/** The count is the one that is told after the import, too. */
const wantsWithoutDetail = (filePath: string, { skipped, box }: DrawnArtwork): Promise<boolean> =>
  wantsImport(
    mainT('dialogs.svgTooFineTitle'),
    mainT('dialogs.svgTooFineMessage', { file: path.basename(filePath), ...sizeOf(box) }),
    mainT('dialogs.svgTooFineDetail', { count: skipped }),
  )

/** Asked before they are planned, which takes a while for so many. */
function wantsAllParts(filePath: string, { shapes, skipped }: DrawnArtwork): Promise<boolean> {
  const count = 100 * Math.floor((shapes.length - 1) / 100)
  const detail = mainT('dialogs.svgManyPartsDetail', { digitize: mainT('files.titleDigitizeImage') })
  return wantsImport(
    mainT('dialogs.svgManyPartsTitle'),
    mainT('dialogs.svgManyPartsMessage', { file: path.basename(filePath), count }),
    [detail, ...(skipped ? [mainT('dialogs.svgTooFineDetail', { count: skipped })] : [])].join('\n\n'),
  )
}

async function wantsImport(title: string, message: string, detail: string): Promise<boolean> {
  const buttons = [mainT('dialogs.svgImportAnyway'), mainT('dialogs.cancel')]
  const { response } = await appDialog({ type: 'question', title, message, detail, buttons })
  return response === 0
}

async function readDrawing({ filePath, tab }: DrawingImport) {
  const drawing = await callSidecar('parseSvgRegions', { svg_path: filePath })
  const hoop = designFrame(tab.bus.getState())
  const artwork = await sizedDrawing(
    drawing.regions,
    (drawn) => fitScaleInHoop(boxWidth(drawn), boxHeight(drawn), hoop) * HOOP_FILL_FRACTION * UNITS_PER_MM,
  )
  return { artwork, warnings: warningTexts(drawing) }
}

const plannedObjects = (
  { tab, stop }: DrawingImport,
  { shapes, box }: DrawnArtwork,
): Promise<PlannedArtwork> =>
  plannedArtwork(
    {
      shapes,
      colorStyles: {},
      placement: {
        sizeBox: box,
        targetWidthMm: boxWidth(box) / UNITS_PER_MM,
        targetHeightMm: boxHeight(box) / UNITS_PER_MM,
        frame: hoopBox(tab.bus.getState()),
      },
      letterColumns: letterColumnsEnabled(),
      threadChart: tab.bus.getState().threadChart,
    },
    {
      regionToSatinColumn: (points) => callSidecar('regionToSatinColumn', { points }),
      regionToLetterColumns: letterColumns,
      async nextTurn() {
        await nextTurn()
        stop.signal.throwIfAborted()
      },
      onError: (message, error) => log.warn(`[import-svg] ${message}:`, error),
    },
  )

/** What others cover is left out like what is finer than thread. */
const withoutBuried = (artwork: DrawnArtwork, { buriedCount }: PlannedArtwork): DrawnArtwork => ({
  ...artwork,
  skipped: artwork.skipped + buriedCount,
  tooFine: artwork.tooFine + buriedCount,
})

/** Answers what the design has refused, in sentences. */
async function makeObjects(drawing: DrawingImport, planned: PlannedArtwork): Promise<string[]> {
  const { filePath, tab } = drawing
  const creating = queuedFor(drawing, 'import', () => {
    tab.beginWith(filePath)
    return createObjects(drawing, planned)
  })
  // Asked for at once: who saves the design meanwhile waits for its order, too.
  const ordering = queuedFor(drawing, 'order', async () =>
    putInOrder(drawing, (await creating).compactInserts),
  )
  const [{ shapeCount, refusedCount }] = await Promise.all([creating, ordering])
  log.info(`[import-svg] ${filePath}: ${shapeCount} shapes`)
  return refusedCount ? [mainT('dialogs.regionsRefused', { count: refusedCount })] : []
}

/** One that is stopped holds up no other. */
const queuedFor = <T>(
  { tab, stop }: DrawingImport,
  kind: 'import' | 'order',
  work: () => Promise<T>,
): Promise<T> =>
  queued(tab.bus, kind, () => {
    stop.signal.throwIfAborted()
    return unlessStopped(stop.signal, work())
  })

async function nothingToImport(message: string, detail?: string): Promise<void> {
  await appDialog({
    type: 'warning',
    title: mainT('dialogs.nothingToImportTitle'),
    message: mainT(`dialogs.${message}`),
    detail,
  })
}

/** They come into the design together: an edit made meanwhile doesn't part them. */
async function createObjects({ tab, id, stop }: DrawingImport, planned: PlannedArtwork) {
  const copy = new CommandBus()
  copy.loadDocument(tab.bus.getState())
  const before = copy.getState().shapes.length
  let number = 0
  const made = await madeOfArtwork(planned, undefined, {
    async dispatch(command) {
      const result = inOneStep(copy, id, stop.signal).dispatch(command)
      if (!result.ok) log.warn(`[import-svg] Skipped a region: ${result.error}`)
      return result
    },
    nextShapeId: () => `${id}-${number++}`,
    nextTurn,
  })
  if (!made.shapeCount) throw new Error(mainT('dialogs.svgNoRegions'))
  stop.signal.throwIfAborted()
  const shapes = copy.getState().shapes.slice(before)
  openTab(tab.id).bus.addMade(shapes, id)
  // They lie over what is there: the user wants to move them.
  if (before) {
    pushToWindow(
      'onShapesAdded',
      shapes.map((shape) => shape.id),
      tab.id,
    )
  }
  return made
}

/** The order of the drawing is kept when no better one is found. */
async function putInOrder(drawing: DrawingImport, compactInserts: readonly CompactInsert[]): Promise<void> {
  const { tab, stop } = drawing
  try {
    await finishMeanwhile(tab.bus, isOf(drawing), compactInserts, stop.signal)
  } catch (error) {
    stop.signal.throwIfAborted()
    log.warn('[import-svg] Sewing-order optimization failed (keeping paint order):', error)
  }
}

function summary(
  { shapes, box, skipped, unreadable, hasBackground }: DrawnArtwork,
  drawing: DrawingImport,
): string[] {
  const holes = shapes.reduce((sum, shape) => sum + (shape.holes?.length ?? 0), 0)
  const counts = [
    mainT('dialogs.regionCount', { count: shapes.length }),
    ...(holes ? [mainT('dialogs.holeCount', { count: holes })] : []),
  ]
  return [
    mainT('dialogs.svgImportSummary', {
      counts: counts.join(', '),
      ...sizeOf(box),
    }),
    ...(skipped ? [mainT('dialogs.svgSkipped', { count: skipped })] : []),
    ...(unreadable ? [mainT('dialogs.svgUnreadable', { count: unreadable })] : []),
    ...(hasBackground ? [backgroundNote(drawing)] : []),
  ]
}

/** What lies beneath all the others is sewn before them, but after what the design had. */
function backgroundNote({ tab, id }: DrawingImport): string {
  const { shapes, textObjects } = tab.bus.getState()
  const place = shapes.findIndex((shape) => shape.id.startsWith(`${id}-`))
  if (place < 1) return mainT('dialogs.svgBackgroundNote')
  const name = objectNames(shapes, textObjects).get(shapes[place].id)
  return mainT('dialogs.svgBackgroundNamed', { name })
}

const sizeOf = (box: Box) => ({
  width: withDecimals(boxWidth(box) / UNITS_PER_MM, 1),
  height: withDecimals(boxHeight(box) / UNITS_PER_MM, 1),
})
