import type { TextArc, TextObject } from '../../../shared/document/text-object'
import { appBridge } from '../../bridge'
import { dispatch } from '../../document/edits'
import { getDesign, readDesign, shownTabId } from '../../document/open-designs'
import { findFace, wordFaceKey } from '../../fonts/face-key'
import { getFonts } from '../../fonts/font-list'
import { rememberFont } from '../../fonts/remembered-fonts'
import { letterIds } from '../../tools/text-place/letters'
import { arcWidened } from './arc-from-letters'
import { realChanges, type WordChanges, wordSettings } from './settings'

/** What the letters of a word showed when they were built last. */
export interface BuiltWord {
  /** It is lower than satin letters can be sewn cleanly. */
  readonly isTooLow: boolean
  /** How far the wording ran past its arc and its line. */
  readonly arcOverrunDeg: number
  readonly pathOverrunMm: number
}

type Sent = { readonly ok: true; readonly built?: BuiltWord } | { readonly ok: false; readonly error: string }

/** Has the main process change a word. `foundArc` is no wish of the user's: its span gives way to the wording. */
export async function sendWord(
  tabId: string,
  seen: TextObject,
  all: WordChanges,
  foundArc: TextArc | null,
): Promise<Sent> {
  const { id } = seen
  const { shapes, textObjects } = tabId === shownTabId() ? getDesign() : await readDesign(tabId)
  // The change before may have come since the user saw it: who puts back what that changed has changed something.
  const word = textObjects.find((one) => one.id === id) ?? seen
  const { color, ...changes } = realChanges(word, all)
  if (!Object.keys(changes).length) {
    if (!color) return { ok: true }
    const shapeIds = letterIds(shapes, id)
    return dispatch({ type: 'SetShapeColor', payload: { shapeIds, color } }, tabId)
  }
  const arc = all.arc === foundArc ? foundArc : null
  // How much room the letters need on it shows when they are built: the second time is part of the same step.
  const undoGroup = arc ? `arc:${Date.now()}` : undefined
  let answer = await appBridge.editText(id, { ...changes, ...(color && { color }) }, tabId, undoGroup)
  if (!answer.ok) return answer
  // More than one line: on a wider span, the letters of the outer ones would drift apart.
  if (arc && answer.arcOverrunDeg && !wordSettings(word, all).text.trim().includes('\n')) {
    const widened = { arc: arcWidened(arc, answer.arcOverrunDeg) }
    const fitted = await appBridge.editText(id, widened, tabId, undoGroup)
    if (fitted.ok) answer = fitted
  }
  const face = changes.fontPath && findFace(getFonts(), wordFaceKey(wordSettings(word, all)))
  if (face) rememberFont(face)
  const { belowMinHeight: isTooLow, arcOverrunDeg = 0, pathOverrunMm = 0 } = answer
  return { ok: true, built: { isTooLow, arcOverrunDeg, pathOverrunMm } }
}
