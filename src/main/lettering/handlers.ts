/*
 * Connects the lettering operations of the bridge to the functions that carry them out. Operations
 * on a design first turn the tab id into the command bus of that design, while those on fonts need
 * no design. Little is added here: a missing font gets a sentence for the user, and a measured
 * height is unpacked from the sidecar's answer.
 */
import type { letteringOperations } from '../../bridge/lettering'
import type { Handlers } from '../../bridge/operation'
import type { SavedFont } from '../../shared/lettering/font-face'
import { callSidecar } from '../engine'
import { fontList, linkTextFont } from '../fonts/font-list'
import { mainT } from '../localisation'
import { busOf } from '../tabs/open-designs'
import { addWord, editWord } from './edit-word'
import { previewWord } from './preview-word'
import { putTextOnLine } from './text-on-line'

export const letteringHandlers: Handlers<typeof letteringOperations> = {
  previewText: (text, tabId) => previewWord(busOf(tabId), text),
  addText: (text, tabId, undoGroup) => addWord(busOf(tabId), text, undoGroup),
  editText: (textId, changes, tabId, undoGroup) => editWord(busOf(tabId), textId, changes, undoGroup),
  putTextOnLine: (wishes, tabId) => putTextOnLine(busOf(tabId), wishes),

  enumerateFonts: async (wishes) => ({ fonts: await fontList(wishes?.refresh) }),
  // The call inside reaches the imported function and not this method, since a method's own name
  // is not in scope in its body.
  async linkTextFont(font) {
    const link = await linkTextFont(font)
    return link.kind === 'missing'
      ? { ...link, text: mainT('lettering.fontMissing', { font: link.name }) }
      : link
  },
  measureCapHeight: capHeight,
}

/** The path may come from a stranger's design: it is looked for like that of any lettering. */
async function capHeight(
  font: Pick<SavedFont, 'fontPath' | 'faceIndex'>,
  heightMm: number,
): Promise<number | null> {
  const link = await linkTextFont({ ...font, fontFamily: '' })
  // Only a font whose link is 'here' goes on to the sidecar; otherwise the caller gets null
  // instead of an error.
  if (link.kind !== 'here') return null
  const answer = await callSidecar('measureCapHeight', {
    font_path: font.fontPath,
    face_index: font.faceIndex,
    height_mm: heightMm,
  })
  return answer.cap_height_mm
}
