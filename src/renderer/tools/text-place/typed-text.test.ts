/*
 * Follows a word from the first key to the letters in the design, against a bridge whose answers
 * the tests hold back or hand out themselves. That lets them put a click, a key or a new word
 * between a request and its answer, where typing, preview and selection could get in each other's
 * way. The stores and mocks are shared by the whole run, so a test sets what it depends on or
 * builds on what earlier ones left.
 */
import { expect, it, vi } from 'vitest'
import type { TextPreview } from '../../../bridge/lettering'
import { emptyDocument } from '../../../shared/document/design-document'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { hexToLab, labDistance } from '../../../shared/threads/colour'
import { inTurn } from '../../document/edits-in-turn'
import { openDesigns } from '../../document/open-designs'
import { getSelection } from '../../document/selection'
import { faceKey } from '../../fonts/face-key'
import { getFonts } from '../../fonts/font-list'
import { rememberFont } from '../../fonts/remembered-fonts'
import { editorNotice } from '../../notices/notices'
import { armTool, getTool } from '../../tool-kit/armed-tool'
import { SHAPE_COLORS } from '../../tool-kit/new-object'
import type { CanvasClick } from '../../tool-kit/pointer'
import type { ToolId } from '../../tool-kit/tool-id'
import { newFace, newLettering, setNewLettering } from './new-lettering'
import { placingText } from './placing-text'
import { followTypedText, getSewnPreview } from './sewn-preview'
import { beginTyping, finishTyping, getTypedText, typeText } from './typed-text'

/**
 * Vitest moves `vi.mock` above the imports, and its factory uses these three; as plain constants
 * they would not exist yet. Unless a test says otherwise, `addText` fails.
 */
const { answers, addText, dispatch } = vi.hoisted(() => ({
  dispatch: vi.fn(),
  answers: [] as ((preview: TextPreview) => void)[],
  addText: vi.fn(async (): Promise<object> => ({ ok: false, error: 'The font has no Γ.' })),
}))

vi.mock('../../bridge', () => ({
  appBridge: {
    // The paths have to pass `isBuiltInFontPath`: for other fonts the preview is never requested,
    // and `answers` would stay empty.
    enumerateFonts: async () => ({
      fonts: ['Block', 'Formal', 'Serif'].map((name) => ({
        path: `quendle://QDL-${name}#Plain`,
        family: `QDL-${name}`,
        faceIndex: 0,
      })),
    }),
    getState: async () => ({ shapes: [] }),
    previewText: () => new Promise((resolve) => answers.push(resolve)),
    addText,
    dispatch,
  },
}))

it('a word is seen on every shape that took its colour by itself', () => {
  const word = hexToLab(newLettering.getState().color)
  for (const colour of SHAPE_COLORS) expect(labDistance(word, hexToLab(colour)), colour).toBeGreaterThan(30)
})

it('a word is never hidden behind the letters of the one before it', async () => {
  const stop = followTypedText()
  // Exactly one, since the preview loop sends nothing new while a request is unanswered.
  const isAsked = () => vi.waitFor(() => expect(answers).toHaveLength(1))
  const answer = async () => {
    await isAsked()
    answers.pop()!({ ok: true } as TextPreview)
    // A timer runs after the pending promise steps, so by then the loop has stored or dropped the
    // answer and may have sent its next request.
    await new Promise((resolve) => setTimeout(resolve))
  }
  beginTyping({ x: 0, y: 0 })
  typeText('Ann')
  await answer()
  expect(getSewnPreview()).not.toBeNull()
  typeText('Anna')
  await isAsked()

  beginTyping({ x: 500, y: 0 })
  typeText('T')
  expect(getSewnPreview()).toBeNull()
  // This answers the request for 'Anna', which was under way when the second word began. The loop
  // drops it, as its `at` is not that of the word now typed, and asks for 'T'.
  await answer()
  expect(getSewnPreview()).toBeNull()
  await answer()
  expect(getSewnPreview()).not.toBeNull()
  stop()
})

it('what the font lacks is forgotten with the font', async () => {
  beginTyping({ x: 0, y: 0 })
  typeText('Γιώργος')
  await finishTyping()
  expect(getTypedText()?.error).toBe('The font has no Γ.')
  // A failed finish leaves the word open, so a change of font can clear the error and keep the
  // text.
  setNewLettering({ fontKey: 'another' })
  expect(getTypedText()).toMatchObject({ value: 'Γιώργος', error: null })
})

it('what a font lacks is told beside other tools, which hide the field of the word', async () => {
  const told = async (tool: ToolId) => {
    // Both calls share one notice store; a notice left from before would pass for a new one.
    editorNotice.setState({ notice: null })
    armTool(tool)
    beginTyping({ x: 0, y: 0 })
    typeText('Γιώργος')
    await finishTyping()
    return editorNotice.getState().notice?.tool
  }
  expect([await told('textPlace'), await told('openLine')]).toEqual([undefined, 'Γιώργος'])
})

it('the next word is set in the face that a word was given last', async () => {
  const [, formal, serif] = getFonts()
  beginTyping({ x: 0, y: 0 })
  typeText('Anna')
  setNewLettering({ fontKey: faceKey(formal) })
  addText.mockResolvedValueOnce({ ok: true, textId: 'anna' })
  await finishTyping()
  expect(newFace()).toBe(formal)
  // Serif can follow only because `fontKey` is null again once the word is made: a key still
  // naming Formal would go before the remembered face.
  rememberFont(serif)
  expect(newFace()).toBe(serif)
})

it.each([
  ['an object that is clicked while a word gets its letters stays selected', false, ['leaf']],
  ['a click on what lies under a word finishes the word, and selects nothing else', true, []],
])('%s', async (_, isTyping, selected) => {
  openDesigns.setState({ design: { ...emptyDocument(), shapes: [sampleShape({ id: 'leaf' })] } })
  armTool('textPlace')
  beginTyping({ x: 0, y: 0 })
  typeText('Anna')
  let answer = (_: object) => {}
  addText.mockReturnValueOnce(new Promise<object>((resolve) => (answer = resolve)))
  const click = { shapeId: 'leaf' } as CanvasClick
  // The press notes whether typing is still on. Before the finish it is, and the click then ends
  // with the word; after it, the same click goes on to select the leaf.
  if (isTyping) placingText.press?.(click)
  const finished = finishTyping()
  if (!isTyping) placingText.press?.(click)
  placingText.click?.(click)
  answer({ ok: true, textId: 'anna' })
  await finished
  expect([getTool(), getSelection(), getTypedText()]).toEqual(['select', selected, null])
})

it('Delete right after a word takes it away once its letters are there', async () => {
  armTool('textPlace')
  beginTyping({ x: 0, y: 0 })
  typeText('Anna')
  let answer = (_: object) => {}
  addText.mockReturnValueOnce(new Promise<object>((resolve) => (answer = resolve)))
  const finished = finishTyping()
  placingText.remove?.()
  // The letter bears the `textId` of the answer below and is in the design before that answer
  // comes, so there is something to select and delete.
  const letter = sampleShape({ id: 'A', textGroupId: 'anna' })
  openDesigns.setState({ design: { ...emptyDocument(), shapes: [letter] } })
  dispatch.mockResolvedValue({ ok: true })
  answer({ ok: true, textId: 'anna' })
  await finished
  // An empty command lines up behind the delete, so once it is through, the delete has been
  // dispatched.
  await inTurn(async () => {})
  expect(dispatch.mock.lastCall?.[0]).toEqual({ type: 'DeleteShape', payload: { shapeId: 'A' } })
})
