import { useStore } from 'zustand'
import { nameText } from '../../../shared/document/names'
import { useDesignsHold } from '../../document/designs-hold'
import { RichText, type TextValues, useTranslation } from '../../localisation'
import { Button, Dialog } from '../../ui'
import { answerLetteringUngroup, letteringUngroup } from './group-selection'

/** Asks before lettering becomes plain shapes, whenever an ungroup waits for it. */
export function LetteringUngroupQuestion() {
  const pending = useStore(letteringUngroup, (state) => state.pending)
  return pending && <LetteringUngroupConfirm words={pending.words} />
}

function LetteringUngroupConfirm({ words }: { words: readonly string[] }) {
  const { t } = useTranslation()
  useDesignsHold('app.app.theUngroupQuestion')
  const say = (name: string, values?: TextValues) => t(`app.letteringUngroupConfirm.${name}`, values)
  const quoted = words.map((word) => nameText('quotedWord', { word }))
  const what =
    quoted.length === 1 ? quoted[0] : say('lengthWordsMap', { length: quoted.length, map: quoted.join(', ') })
  return (
    <Dialog
      alert
      closesOnPressOutside
      icon="question"
      title={say('ungroupLettering')}
      onClose={() => answerLetteringUngroup(false)}
      actions={
        <>
          <Button size="large" onClick={() => answerLetteringUngroup(true)}>
            {say('ungroupAnyway')}
          </Button>
          <Button size="large" look="primary" data-first-focus onClick={() => answerLetteringUngroup(false)}>
            {say('keepItEditable')}
          </Button>
        </>
      }
    >
      <p>{say('turnsWhatPlainLetterShapes', { what })}</p>
      <p>{say('textPanelNoLongerEdit')}</p>
      <p>
        <RichText
          textKey="app.letteringUngroupConfirm.recolourMoveSingleLetter"
          components={{ strong: <strong /> }}
        />
      </p>
      <p>{say('ctrlZUndoesUngroup')}</p>
    </Dialog>
  )
}
