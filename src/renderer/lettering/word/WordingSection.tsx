import type { KeyboardEvent } from 'react'
import { useTranslation } from '../../localisation'
import { useWindowRoom } from '../../theme/window-room'
import { wordingBox } from '../../tools/text-place/wording-box'
import { leaveField, TextArea } from '../../ui'
import { LetteringSection } from '../LetteringSection'
import type { EditedWord } from './use-word-edits'

/** A pause in the typing after which the letters are built anew. */
const TYPING_MS = 700

/** As on the canvas: the next keys are for its tools again. */
function leaveByKey({ key, ctrlKey, metaKey, currentTarget }: KeyboardEvent<HTMLTextAreaElement>) {
  if (key === 'Escape' || (key === 'Enter' && (ctrlKey || metaKey))) leaveField(currentTarget, key)
}

export function WordingSection({ word, settings, settle, flush }: EditedWord) {
  const { t } = useTranslation()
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
        onKeyDown={leaveByKey}
      />
    </LetteringSection>
  )
}
