/*
 * Shows the notes of the design in front in a popover beside the button that opens it, with a
 * toggle for printing them. What is typed lives in `useTypedNotes`, which sends it to the design
 * after a pause, on blur, before a command key and on unmount. The field is keyed by tab, so
 * another design gets a new field, and the old one sends its last text to its own tab as it goes.
 */
import { useEffect, useRef } from 'react'
import { DESIGN_NOTES_MAX_CHARS } from '../../shared/document/design-notes'
import { useDesign, useShownTabId } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { IconButton, Popover, TextArea, Toggle } from '../ui'
import styles from './DesignNotesBox.module.css'
import { printNotes, useTypedNotes } from './typed-notes'

/** Where the box stands while the button that opens it is not on the screen. */
const NOWHERE = { x: 300, y: 80 }

/** Free text that is saved with the design in front. */
export function DesignNotesBox({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const tabId = useShownTabId()
  const button = document.querySelector('[data-action="designNotes"]')
  const panel = button?.closest('aside')
  // The popover measures its gap from the button, but the box should clear the whole panel. With
  // the button's right edge at 50 and the panel's at 60, the gap is 60 - 50 + 8 = 18, which leaves
  // 8 beyond the panel.
  const gap =
    button && panel ? panel.getBoundingClientRect().right - button.getBoundingClientRect().right + 8 : 8
  return (
    <Popover
      anchor={button ?? NOWHERE}
      side="right"
      align="start"
      gap={gap}
      takesFocus
      label={t('app.designNotesBox.designNotes')}
      className={styles.box}
      onClose={onClose}
    >
      <div className={styles.head}>
        <h2>{t('app.designNotesBox.designNotes')}</h2>
        <IconButton
          icon="close"
          size="small"
          label={t('app.preflightPanel.close')}
          tip={t('app.designNotesBox.closeEscNotesKept')}
          onClick={onClose}
        />
      </div>
      <p className={styles.hint}>{t('app.designNotesBox.savedDesignQndlFile')}</p>
      <NotesField key={tabId} tabId={tabId} />
    </Popover>
  )
}

function NotesField({ tabId }: { tabId: string }) {
  const { t } = useTranslation()
  // A design without notes counts as not printed.
  const isPrinted = useDesign(({ notes }) => !!notes?.inPdf)
  const notes = useTypedNotes(tabId)
  const area = useRef<HTMLTextAreaElement>(null)
  // Runs once for each mounted field, so again after a change of tab. The caret goes behind the
  // last character and the end is scrolled into view, so that typing continues the notes.
  useEffect(() => {
    const field = area.current!
    field.focus()
    field.setSelectionRange(field.value.length, field.value.length)
    field.scrollTop = field.scrollHeight
  }, [])
  return (
    <>
      <TextArea
        ref={area}
        rows={9}
        spellCheck
        maxLength={DESIGN_NOTES_MAX_CHARS}
        label={t('app.designNotesBox.designNotes')}
        placeholder={t('app.designNotesBox.anythingRememberAboutDesignCustomer')}
        value={notes.text}
        onChange={notes.type}
        onFocus={notes.begin}
        onBlur={notes.end}
        // A command acts on the notes as they are typed.
        onKeyDown={({ ctrlKey, metaKey }) => (ctrlKey || metaKey) && notes.send()}
      />
      <Toggle
        row
        label={t('app.designNotesBox.printDesignInfoPDF')}
        tip={t('app.designNotesBox.includeTheseNotesDesignInfo')}
        checked={isPrinted}
        onChange={(inPdf) => {
          // Text that still waits for the pause goes first, so the two edits are made in the order
          // in which the user made them. With nothing waiting, this does nothing.
          notes.send()
          void printNotes(inPdf)
        }}
      />
    </>
  )
}
