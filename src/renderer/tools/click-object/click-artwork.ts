// A click on the artwork becomes an object. Clicks are worked on one after another: each finds the design and the selection
// that the one before it has left.
import { dispatch } from '../../document/edits'
import { inTurn } from '../../document/edits-in-turn'
import { getDesign, readDesign, shownTabId } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { t } from '../../localisation'
import type { CanvasClick } from '../../tool-kit/pointer'
import { addToBlock, cutFromBlock } from './change-block'
import { clickSettings } from './click-settings'
import type { ClickedArea, ToldOutcome } from './clicked-area'
import { makeBlock } from './make-block'
import { makeStrokes } from './make-strokes'
import { pixelPlacement, placedPicture, placeOnPicture } from './placed-picture'

/** `tell` gets what came of it. */
export function clickArtwork(click: CanvasClick, tell: (outcome: string) => void): void {
  const { point } = click
  const tabId = shownTabId()
  const { mode, tolerance } = clickSettings.get()
  // The picture may be moved before the click's turn comes: what counts is where it lay.
  const picture = placedPicture(getDesign())
  const place = picture && placeOnPicture(point, picture)
  const taking = place && picture.thread.take({ ...place, tolerance })

  const work = async (): ToldOutcome => {
    if (!picture)
      return t('app.clickObjectTool.importArtworkFirstTRACEIMPORT', {
        TRACE_IMPORT_PATH: t('dockHints.traceImportPath'),
      })
    const taken = await taking
    if (!taken) return t('app.clickObjectTool.clickArtwork')
    const size = (await picture.thread.size)!
    const area: ClickedArea = {
      ...taken,
      point,
      picture,
      placement: pixelPlacement(picture, size),
      design: await readDesign(tabId),
      selection: getSelection(tabId),
      change(commands) {
        const label = t('app.dockToolName.clickToObject')
        return dispatch({ type: 'CompositeEdit', payload: { label, commands: [...commands] } }, tabId)
      },
      select: (ids) => setSelection(ids, tabId),
    }
    if (mode === 'stroke') return makeStrokes(area, click.shift)
    if (click.alt) return cutFromBlock(area)
    return click.shift ? addToBlock(area) : makeBlock(area)
  }

  void inTurn(() =>
    work()
      .catch((error: Error) => t('app.clickObjectTool.notDoneV', { v: error.message }))
      .then(tell),
  )
}
