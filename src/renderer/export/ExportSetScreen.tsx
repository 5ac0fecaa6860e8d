/*
 * Exports the design once per size, from a list of sizes that the user edits as text. The saved
 * sizes are fetched when the dialog opens and added to that list; from then on the text is the
 * only source, and the numbers are worked out from it on each render. Those numbers go to the
 * export, to the saved default, to the count on the button and to the sample file names. The
 * bridge writes the files, and its answer is turned into result rows with their notes.
 */
import { Fragment, useEffect, useState } from 'react'
import { cleanBaseName } from '../../shared/export/file-names'
import { inchLabel } from '../../shared/export/inch-label'
import { longerSideMm } from '../../shared/export/longer-side'
import { decimalText, runningMark } from '../../shared/localisation'
import { appBridge } from '../bridge'
import { useDesignsHold } from '../document/designs-hold'
import { useDesign } from '../document/open-designs'
import { useHiddenShapes } from '../document/selection'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { RichText, useTranslation } from '../localisation'
import { useWholeFigures } from '../stitches/whole-design'
import { Button, Dialog, IconButton, Notice, TextField } from '../ui'
import { readNumber } from '../ui/fields/number-text'
import { inchText } from '../units/lengths'
import styles from './ExportScreen.module.css'
import { FileResults } from './FileResults'
import { TargetFields } from './TargetFields'
import { useExportRun, useExportTarget } from './use-export'

/**
 * Kept outside the component, so every text gets the same array on each render.
 */
const strong = [<strong key="0" />]

/** A size as typed; null for what is none, such as "4in". One that is too large is told of with the results. */
const sizeOf = (text: string): number | null => {
  // Zero and negative numbers count as no size, just like text that can't be read.
  const size = readNumber(text, undefined, 'mm')
  return size !== null && size > 0 ? size : null
}

/** The sizes in the names of the first two files, whatever has been typed so far. */
const firstLabels = (sizesMm: readonly number[]) => {
  // The set drops equal labels and keeps the order, and the two fixed labels fill the gaps.
  // Without sizes the names show 2in and 2.5in; with a single size labelled 2in, the second is
  // still 2.5in and not 2in again.
  const [first, second] = new Set([...sizesMm.map(inchLabel), '2in', '2.5in'])
  return { first, second }
}

/**
 * The rows are kept as text, not as numbers, so that a half-typed or unreadable entry stays in its
 * field.
 */
interface Sizes {
  readonly typed: readonly string[]
  /** They were saved as they are. */
  readonly isDefault: boolean
}

/**
 * What comes out has to be readable by sizeOf, since loaded and saved sizes become numbers again
 * that way.
 */
const sizeText = (mm: number): string => runningMark(String(mm))

/** Writes the design once for each of several sizes. */
export function ExportSetScreen({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  useDesignsHold('app.app.exportAsSetScreen')
  useHelpContext('exportSet')
  const { figures } = useWholeFigures()
  // Can be null, in which case the sentence about the current size is left out.
  const longerSide = useDesign(({ shapes }) => longerSideMm(shapes, figures))
  const hasImported = useDesign(({ shapes }) => shapes.some(({ manualStitches }) => manualStitches))
  const { size: hidden } = useHiddenShapes()
  const target = useExportTarget()
  const { folder } = target
  // A name of blanks only falls back to the translated word for a design. The export and the
  // sample names both use this value, so they agree, and a missing name never holds back the
  // start.
  const baseName = target.baseName.trim() || t('app.exportDesignScreen.design')
  const [{ typed, isDefault }, setSizes] = useState<Sizes>({ typed: [], isDefault: false })
  // Rows without a usable size are dropped: '50', '' and '4in' give just 50. Positions here
  // therefore don't match the rows in typed. Equal sizes are both kept.
  const sizesMm = typed.flatMap((text) => sizeOf(text) ?? [])

  // Each change of a row goes through here, which also takes back the tick for a saved default.
  const edit = (next: readonly string[]) => setSizes({ typed: next, isDefault: false })
  // Loads the saved sizes once. They go behind the rows typed meanwhile, because rows are keyed by
  // position: put in front, they would shift the user's text into other fields. If loading fails,
  // the list stays as it is and sizes can still be added by hand.
  useEffect(() => {
    let isOpen = true
    appBridge.getExportSetConfig().then(
      ({ sizesMm }) => {
        // Who was faster types on in the same field.
        if (isOpen)
          setSizes(({ typed }) => ({ typed: [...typed, ...sizesMm.map(sizeText)], isDefault: false }))
      },
      (error) => console.error('[export-set] The sizes did not come:', error),
    )
    // An answer that arrives after the dialog has closed is ignored.
    return () => {
      isOpen = false
    }
  }, [])
  const saveAsDefault = async () => {
    // Only the usable sizes are saved, and the rows are then filled from the answer, so blank or
    // unreadable rows vanish on saving.
    const config = await appBridge.setExportSetConfig({ sizesMm })
    // It replaces the rows only if typed is still the same array as when saving began. Each edit
    // builds a new array, so even a change that was typed and undone again counts as newer and
    // keeps the tick away.
    const saved = { typed: config.sizesMm.map(sizeText), isDefault: true }
    // What was typed meanwhile is newer.
    setSizes((now) => (now.typed === typed ? saved : now))
  }

  // Relies on canStart, which both the button and the Enter key check first: the folder is set and
  // there is at least one size.
  const { isRunning, results, error, start } = useExportRun(async () => {
    const answer = await appBridge.exportSet({ outputFolder: folder!, baseName, sizesMm })
    // Without any, the user thought better of it when asked.
    return answer.files.length ? answer : null
  })
  // One usable size is enough. Unreadable rows beside it don't block the export; they are marked
  // as invalid and left out.
  const canStart = !!folder && sizesMm.length > 0

  // The number on the button counts the usable sizes, not the rows. In the results, the note about
  // missing objects stands before the other warnings of a file.
  return (
    <Dialog
      title={t('app.exportSetScreen.exportAsSet')}
      icon="exportMulti"
      width={620}
      onClose={() => !isRunning && onClose()}
      aside={
        <>
          {!folder && t('app.convertScreen.chooseDestinationFolder')}
          <LearnLink id="exportSet" />
        </>
      }
      actions={
        <Button
          size="large"
          look="primary"
          data-first-focus
          disabled={!canStart || isRunning}
          onClick={start}
        >
          {isRunning
            ? t('app.exportDesignScreen.exporting')
            : t('app.exportSetScreen.exportSizes', { count: sizesMm.length })}
        </Button>
      }
    >
      <div className={styles.screen}>
        <p className={styles.hint}>
          <RichText textKey="app.exportSetScreen.eachSizeAnew" components={strong} />{' '}
          {longerSide !== null && (
            <RichText
              textKey="app.exportSetScreen.currentLongerSide"
              values={{ side: `${decimalText(longerSide, 1)} mm`, label: inchText(longerSide) }}
              components={strong}
            />
          )}
        </p>
        {hasImported && <Notice kind="warning">{t('app.resizeDialog.densityOfImported')}</Notice>}
        {hidden > 0 && <Notice kind="info">{t('preflight.msg.hiddenSewn', { count: hidden })}</Notice>}
        <TargetFields target={target} disabled={isRunning} onEnter={() => canStart && start()} />
        <h3 className={styles.heading}>{t('app.exportSetScreen.sizesMmLargerDimension')}</h3>
        <div className={styles.sizes}>
          {typed.map((text, row) => {
            // A blank row shows a dash but is not marked as invalid, so a row just added doesn't
            // look like a mistake.
            const size = sizeOf(text)
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: two fields may hold the same size
              <Fragment key={row}>
                <TextField
                  label={t('app.exportSetScreen.sizeMm', { number: row + 1 })}
                  inputMode="decimal"
                  after="mm"
                  disabled={isRunning}
                  invalid={text.trim() !== '' && size === null}
                  value={text}
                  onChange={(next) => edit(typed.with(row, next))}
                />
                <span className={styles.kind}>{size === null ? '—' : inchText(size)}</span>
                <IconButton
                  icon="close"
                  label={t('app.exportSetScreen.removeThisSize')}
                  disabled={isRunning}
                  onClick={() => edit(typed.toSpliced(row, 1))}
                />
              </Fragment>
            )
          })}
        </div>
        <div className={styles.actions}>
          <Button disabled={isRunning} onClick={() => edit([...typed, ''])}>
            {t('app.exportSetScreen.addSize')}
          </Button>
          <Button
            look="quiet"
            icon={isDefault ? 'tick' : undefined}
            disabled={isRunning}
            onClick={saveAsDefault}
          >
            {t(isDefault ? 'app.exportSetScreen.savedAsDefault' : 'app.exportSetScreen.saveAsDefault')}
          </Button>
        </div>
        <p className={styles.hint}>
          <RichText
            textKey="app.exportSetScreen.fileNames"
            values={{ name: cleanBaseName(baseName), ...firstLabels(sizesMm) }}
            components={strong}
          />
        </p>
        {error && <Notice kind="error">{error}</Notice>}
        {results && !results.ok && (
          <Notice kind="error">{t('app.exportSetScreen.noSizesWereExportedSee')}</Notice>
        )}
        {results && (
          <FileResults
            files={results.files.map(({ label, missingObjects, warnings = [], ...file }) => ({
              ...file,
              kind: label,
              notes: [
                ...(missingObjects
                  ? [t('app.exportSetScreen.objectsMissing', { count: missingObjects })]
                  : []),
                ...warnings,
              ],
            }))}
          />
        )}
      </div>
    </Dialog>
  )
}
