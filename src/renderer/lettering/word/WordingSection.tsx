import type { KeyboardEvent } from 'react'
import { commandKey } from '../../../shared/command-key'
import { useTranslation } from '../../localisation'
import { useWindowRoom } from '../../theme/window-room'
import { wordingBox } from '../../tools/text-place/wording-box'
import { leaveField, TextArea } from '../../ui'
import { LetteringSection } from '../LetteringSection'
import type { EditedWord } from './use-word-edits'

/** A pause in the typing after which the letters are built anew. */
const TYPING_MS = 700

export function WordingSection({ word, settings, error, settle, flush, putBack }: EditedWord) {
  const { t } = useTranslation()
  const pressKey = (event: KeyboardEvent<HTMLTextAreaElement>) => {
    const { key, ctrlKey, metaKey, currentTarget } = event
    const hasCtrl = ctrlKey || metaKey
    // As on the canvas: the next keys are for its tools again.
    if (key === 'Escape' || (key === 'Enter' && hasCtrl)) leaveField(currentTarget, key)
    // What the design couldn't take is no step of its history.
    if (hasCtrl && commandKey(event) === 'z' && (error || !settings.text.trim())) {
      event.preventDefault()
      event.stopPropagation()
      putBack()
    }
  }
  /** A word can't be empty: the field says again what is on the canvas. */
  const leave = () => {
    if (!settings.text.trim()) settle({ text: word.text }, 0)
    void flush()
  }
  const { isShallow } = useWindowRoom()
  const isOneRow = isShallow && !settings.text.includes('\n')
  return (
    <LetteringSection id="wording" label={t('app.textTab.wording')}>
      <TextArea
        ref={wordingBox}
        rows={isOneRow ? 1 : 2}
        label={t('app.textTab.wording')}
        placeholder={t('app.textTab.textEnterNewLine')}
        dir="auto"
        spellCheck={false}
        value={settings.text}
        onChange={(text) => settle({ text }, TYPING_MS)}
        onBlur={leave}
        onKeyDown={pressKey}
        data-undo="design"
      />
    </LetteringSection>
  )
}
