// The ways out of an import: objects in the design in front, or the picture alone to draw over.
import type { Command } from '../../shared/document/commands'
import { DEFAULT_GUIDE_OPACITY, guidePicture } from '../../shared/document/guide-image'
import { type Box, boxCentre, boxHeight, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import {
  madeOfArtwork,
  type PlannedArtwork,
  plannedArtwork,
} from '../../shared/tracing/digitize-traced-image'
import { droppedPaths } from '../../shared/tracing/traced/dropped-paths'
import { tracedShapesBox } from '../../shared/tracing/traced/placement'
import { unlessStopped } from '../../shared/unless-stopped'
import { appBridge } from '../bridge'
import { dispatch } from '../document/edits'
import { getDesign, shownTabId } from '../document/open-designs'
import { nextShapeId } from '../document/shape-ids'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { boxesAreAlike, fittedToHoop, sizeFor } from './finished-size'
import { importFrame } from './import-frame'
import { type ImportSession, pictureBox } from './import-session'
import { showMade } from './show-made'
import { tracePicture } from './trace-picture'

/** Rejects when nothing came of it. Once it is stopped, the design is as it was. */
export async function digitizePicture(session: ImportSession, signal: AbortSignal): Promise<void> {
  const tabId = shownTabId()
  const artwork = await unlessStopped(signal, plannedObjects(session, signal))
  await appBridge.beginArtwork(tabId)
  try {
    await makeObjects(session, artwork, signal)
  } catch (error) {
    if (signal.aborted) await appBridge.takeBackArtwork(tabId)
    throw error
  }
}

async function plannedObjects(session: ImportSession, signal: AbortSignal): Promise<PlannedArtwork> {
  const { box: frame, hoop } = importFrame()
  const { shapes: traced } = await tracePicture(session)
  const dropped = droppedPaths(traced, session.droppedPaths)
  const shapes = traced.filter((path) => !dropped.has(path))
  if (!shapes.length) {
    // A page alone has nothing to bring back.
    const isPage = session.segmentation?.colors.length === 1 && !session.droppedPaths.length
    throw new Error(t(isPage ? 'problems.pictureEmpty' : 'app.importScreen.nothingToSew'))
  }
  const sizeBox = tracedShapesBox(shapes) ?? pictureBox(session)
  // Who doesn't wait for the first trace has a size of the whole picture.
  const size = boxesAreAlike(session.sizeBox, sizeBox) ? session : sizeFor(sizeBox, session, hoop)
  return plannedArtwork(
    {
      shapes,
      colorStyles: session.colorStyles,
      placement: { ...size, typedSide: session.typedSide, sizeBox, frame },
      letterColumns: await appBridge.traceLetterColumnsEnabled().catch(() => false),
      threadChart: getDesign().threadChart,
    },
    {
      regionToSatinColumn: (outline) => appBridge.regionToSatinColumn(outline),
      regionToLetterColumns: appBridge.regionToLetterColumns,
      onError: (message, error) => console.error(`[AutoDigitize] ${message}:`, error),
      async nextTurn() {
        await new Promise((resolve) => setTimeout(resolve))
        signal.throwIfAborted()
      },
    },
  )
}

/** Each step of it can be undone. */
async function makeObjects(
  session: ImportSession,
  artwork: PlannedArtwork,
  signal: AbortSignal,
): Promise<void> {
  const tabId = shownTabId()
  const earlierIds = getDesign().shapes.map(({ id }) => id)
  const change = (command: Command) => {
    signal.throwIfAborted()
    return dispatch(command, tabId)
  }
  // Before the objects, so that undo comes to them sooner. A picture that lies on the canvas stays there.
  if (!guidePicture(getDesign()))
    await change({ type: 'SetSourceImage', payload: { imageData: session.picture.imageData } })
  const { shapeCount, refusedCount, buriedCount, compactInserts } = await madeOfArtwork(artwork, undefined, {
    dispatch: change,
    nextShapeId,
  })
  if (!shapeCount) throw new Error(t('app.importScreen.nothingToSew'))
  const missing = [
    ...(buriedCount ? [t('dialogs.svgSkipped', { count: buriedCount })] : []),
    ...(refusedCount ? [t('dialogs.regionsRefused', { count: refusedCount })] : []),
  ]
  try {
    await unlessStopped(signal, appBridge.finishArtwork({ compactInserts, earlierIds }, tabId))
  } catch (error) {
    signal.throwIfAborted()
    console.error('[AutoDigitize] sewing-order optimization failed (keeping trace order):', error)
  }
  signal.throwIfAborted()
  showMade(earlierIds, tabId)
  // A change closes what was told before it.
  if (missing.length)
    showNotice({ tool: t('app.importScreen.autoDigitize'), text: missing.join(' '), kind: 'warn' }, tabId)
}

/** Lays the picture under the design where its objects would have come to lie. */
export async function placePicture(session: ImportSession): Promise<void> {
  const tabId = shownTabId()
  const commands: Command[] = [
    { type: 'SetSourceImage', payload: { imageData: session.picture.imageData } },
    {
      type: 'SetGuideImage',
      payload: {
        guideImage: { ...guidePlace(session), opacity: DEFAULT_GUIDE_OPACITY, visible: true, locked: false },
      },
    },
  ]
  for (const command of commands) await need(dispatch(command, tabId))
}

function guidePlace(session: ImportSession) {
  const { hoop, box: frame } = importFrame()
  const picture = pictureBox(session)
  const measured = session.sizeBox ?? picture
  const { targetWidthMm, targetHeightMm } =
    session.targetWidthMm && session.targetHeightMm ? session : fittedToHoop(measured, hoop)
  const scale = scaleOf(measured, targetWidthMm, targetHeightMm)
  const [from, to] = [boxCentre(measured), boxCentre(frame)]
  return {
    x: to.x - from.x * scale,
    y: to.y - from.y * scale,
    width: boxWidth(picture) * scale,
    height: boxHeight(picture) * scale,
  }
}

function scaleOf(box: Box, widthMm: number, heightMm: number): number {
  const [width, height] = [boxWidth(box), boxHeight(box)]
  return ((width >= height ? widthMm / width : heightMm / height) || 1) * UNITS_PER_MM
}

async function need(answer: ReturnType<typeof dispatch>): Promise<void> {
  const result = await answer
  if (!result.ok) throw new Error(result.error)
}
