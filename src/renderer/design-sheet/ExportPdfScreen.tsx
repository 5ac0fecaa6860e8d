/*
 * Gathers the user's brand for a design's printed sheet and starts its export from a dialog. An
 * edit of the brand updates the state and is stored at once, so the run takes the brand straight
 * from state. While it goes on, the run reports its progress on the main button, and the controls
 * and the closing of the dialog are held back. The notes belong to the open design instead: here
 * one sees only how they begin and whether they are printed.
 */
import { useState } from 'react'
import { appBridge } from '../bridge'
import { printNotes } from '../design-notes/typed-notes'
import { useDesignsHold } from '../document/designs-hold'
import { useDesign } from '../document/open-designs'
import { FileResults } from '../export/FileResults'
import { useExportRun } from '../export/use-export'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { type TextValues, useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { Button, Dialog, Notice, Row, TextField, Toggle, tipAttributes } from '../ui'
import { keepPdfBranding, loadPdfBranding, type PdfBranding } from './branding'
import styles from './ExportPdfScreen.module.css'
import { exportDesignSheet } from './export-sheet'
import { decodedPicture } from './jpeg-picture'

/** How much of the notes is shown. */
const NOTES_START_CHARS = 90

/** Prints the design's sheet under the user's own brand. */
export function ExportPdfScreen({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const text = (key: string, values?: TextValues) => t(`app.exportPdfScreen.${key}`, values)
  useDesignsHold('app.app.designInfoPDFScreen')
  useHelpContext('exportPdf')
  // Handed over uncalled, so storage is read for the first render and not again at each keystroke.
  const [branding, setBranding] = useState(loadPdfBranding)
  const [status, setStatus] = useState<string | null>(null)
  // There are three ways out: a good answer is the result, a cancelled one gives null, and the
  // rest throws with the answer's own error or a general text. Cancelling has to be tested before
  // the throw, or it would show up as a failure.
  const { isRunning, results, error, start } = useExportRun(async () => {
    // Otherwise a second run would begin with the last status of the first one on the button.
    setStatus(null)
    const answer = await exportDesignSheet(branding, setStatus)
    if (answer.ok) return answer
    if (answer.canceled) return null
    throw new Error(answer.error || t('app.app.pdfExportFailed'))
  })

  // Starts from the branding of the current render. Changes that belong together need one call: a
  // second call in the same handler would start from the old values and undo the first.
  const change = (changes: Partial<PdfBranding>) => {
    const next = { ...branding, ...changes }
    setBranding(next)
    // Takes `next`, because `branding` keeps its old value until the next render.
    keepPdfBranding(next)
  }
  // A plain function that returns elements, not a component: a component declared in here would be
  // a new type at each render, and the field would lose the focus while one types.
  const field = (name: 'businessName' | 'website' | 'copyright', label: string, placeholder: string) => (
    <Row label={label}>
      <TextField
        label={label}
        className={styles.field}
        placeholder={placeholder}
        disabled={isRunning}
        value={branding[name]}
        onChange={(value) => change({ [name]: value })}
      />
    </Row>
  )

  // The warning below tests the length with a ternary, since `&&` would print a bare 0 for an
  // empty list.
  return (
    <Dialog
      title={text('exportDesignInfoPDF')}
      icon="pdf"
      width={560}
      onClose={() => !isRunning && onClose()}
      aside={<LearnLink id="exportPdf" />}
      actions={
        <Button size="large" look="primary" data-first-focus disabled={isRunning} onClick={start}>
          {isRunning ? (status ?? t('app.exportDesignScreen.exporting')) : text('exportPDF')}
        </Button>
      }
    >
      <div className={styles.screen}>
        <p className={styles.hint}>{text('hint')}</p>
        {field('businessName', text('businessName'), text('eGYourEmbroideryCo'))}
        {field('website', text('websiteContact'), text('websiteExample'))}
        {field(
          'copyright',
          text('copyrightLine'),
          text('blankVBusinessName', { v: new Date().getFullYear() }),
        )}
        <Row label={text('logo')}>
          <Logo
            picture={branding.logoDataUrl}
            disabled={isRunning}
            onChange={(logoDataUrl) => change({ logoDataUrl })}
          />
        </Row>
        <Row label={t('app.designNotesBox.designNotes')}>
          <Notes disabled={isRunning} onWrite={onClose} />
        </Row>
        {error && <Notice kind="error">{error}</Notice>}
        {results && <FileResults files={[{ kind: text('pdf'), path: results.path }]} />}
        {results?.unprinted?.length ? (
          <Notice kind="warning">{text('unprintedLetters', { chars: results.unprinted.join(' ') })}</Notice>
        ) : null}
      </div>
    </Dialog>
  )
}

/**
 * Null means no logo, both in `picture` and in what `onChange` hands back.
 */
interface LogoProps {
  picture: string | null
  disabled: boolean
  onChange: (picture: string | null) => void
}

function Logo({ picture, disabled, onChange }: LogoProps) {
  const { t } = useTranslation()
  const [refusal, setRefusal] = useState<string | null>(null)
  const choose = async () => {
    setRefusal(null)
    try {
      const chosen = await appBridge.pickLogo()
      if (!chosen) return
      // One that can't be read would fail every sheet, and is kept for the next ones.
      await decodedPicture(chosen)
      // Reached only once the picture could be decoded; after a refusal the caller's branding
      // stays as it was.
      onChange(chosen)
    } catch (error) {
      // Takes failures of the picking and of the decoding alike.
      setRefusal((error as Error).message)
    }
  }
  if (picture) {
    return (
      <>
        <img className={styles.logo} src={picture} alt={t('app.exportPdfScreen.logoPreview')} />
        <Button disabled={disabled} onClick={() => onChange(null)}>
          {t('app.exportPdfScreen.remove')}
        </Button>
      </>
    )
  }
  return (
    <>
      <Button icon="folder" disabled={disabled} onClick={choose}>
        {t('app.exportPdfScreen.chooseImage')}
      </Button>
      {refusal && (
        <span className={styles.refusal} role="alert">
          {refusal}
        </span>
      )}
    </>
  )
}

/** Whether the design's notes go into the sheet, and how they begin. */
function Notes({ disabled, onWrite }: { disabled: boolean; onWrite: () => void }) {
  const { t } = useTranslation()
  const notes = useDesign((design) => design.notes)
  // Notes of nothing but blanks count as none.
  const text = notes?.text.trim()
  if (!text) {
    return (
      <>
        <span className={styles.notes}>{t('app.exportPdfScreen.designHasNoNotes')}</span>
        <Button
          disabled={disabled}
          onClick={() => {
            // Closes the dialog without asking whether an export is running; the disabled button
            // is what prevents that.
            onWrite()
            openScreen('designNotes')
          }}
        >
          {t('app.exportPdfScreen.writeSome')}
        </Button>
      </>
    )
  }
  // Of 100 characters the first 90 are shown in the shortened form; with 90 or fewer the slice
  // equals the text, which then stands as it is. The tip has the whole text either way.
  const start = text.slice(0, NOTES_START_CHARS)
  return (
    <>
      <span className={styles.notes} {...tipAttributes({ tip: text })}>
        {start === text ? text : t('app.exportPdfScreen.slice', { slice: start.trimEnd() })}
      </span>
      <Toggle
        label={t('app.exportPdfScreen.printPDF')}
        tip={t('app.exportPdfScreen.addDesignSNotesAfter')}
        disabled={disabled}
        checked={!!notes?.inPdf}
        onChange={(inPdf) => void printNotes(inPdf)}
      />
    </>
  )
}
