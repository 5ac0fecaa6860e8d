// Lettering along a line of the design, which becomes its baseline.
import { appBridge } from '../bridge'
import { editOutcome } from '../document/edits'
import { inTurn } from '../document/edits-in-turn'
import { readDesign, shownTabId } from '../document/open-designs'
import { selectMade } from '../editing/select'
import { ensureFonts } from '../fonts/font-list'
import { t } from '../localisation'
import { letterIds } from '../tools/text-place/letters'
import { newFace, newLettering } from '../tools/text-place/new-lettering'
import { showLetteringPanel } from '../tools/text-place/show-lettering'
import { replaceWording } from '../tools/text-place/wording-box'

/**
 * The tab is noted before the wait for a turn, so the lettering goes to the design that was shown
 * at the call, even if another tab is opened while earlier edits run.
 */
export async function putLetteringOnLine(shapeId: string): Promise<void> {
  const tabId = shownTabId()
  await inTurn(async () => {
    // A rejection is turned into its message, so it ends in the same place as a reason that build
    // returns. Null, for success, clears the error of an earlier edit.
    const error = await build(shapeId, tabId).catch((reason: Error) => reason.message)
    editOutcome.setState({ error })
  })
}

/** Answers why nothing came of it. */
async function build(shapeId: string, tabId: string): Promise<string | null> {
  // The font list is waited for only when there is no face to start with, and the face is then
  // asked for a second time.
  if (!newFace()) await ensureFonts()
  const font = newFace()
  if (!font) return t('app.app.noFontCouldFoundLettering')
  const { heightMm, sewStyle } = newLettering.getState()
  const { family, style, path, faceIndex } = font
  const wishes = { shapeId, heightMm, sewStyle, font: { family, style, path, faceIndex } }
  const answer = await appBridge.putTextOnLine(wishes, tabId)
  if (!answer.ok) return answer.error

  // The letters exist only after the edit, so the shapes are read afresh and found by the text id
  // from the answer.
  const letters = letterIds((await readDesign(tabId)).shapes, answer.textId)
  // If the user has gone to another tab by now, the panel stays as it is, since it would open over
  // a different design.
  if (selectMade(letters, tabId) && tabId === shownTabId()) {
    showLetteringPanel()
    replaceWording()
  }
  return null
}
