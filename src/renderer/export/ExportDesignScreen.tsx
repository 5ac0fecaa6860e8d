/*
 * Lets the user pick a folder, a name and formats, then writes the current design in all of them
 * in one run and lists what came of each file. Most formats go to the app bridge in a single call,
 * while the realistic picture is made separately and its row is added to the same results. If the
 * design has a closed shape, its check runs as the dialog opens and the stops at the machine are
 * told. Problems found by the check change the wording of the button but don't block it.
 */
import { useEffect, useState } from 'react'
import type { ExportFileResult, WrittenFormatId } from '../../bridge/export'
import { sewsOnNote, stopLines } from '../../shared/machine-files/stop-lines'
import { appBridge } from '../bridge'
import { useDesignsHold } from '../document/designs-hold'
import { shownTabId, useDesign } from '../document/open-designs'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { FormatChoice } from '../machine-files/FormatChoice'
import { offeredFormats } from '../machine-files/format-groups'
import { getPreferences } from '../preferences/preferences'
import { runCheck, useCheck, verdictOf } from '../preflight/checks'
import { useWholeFigures } from '../stitches/whole-design'
import { Button, Dialog, Notice } from '../ui'
import { CheckSummary } from './CheckSummary'
import styles from './ExportScreen.module.css'
import { type FileResult, FileResults } from './FileResults'
import { HoopingsChoice } from './HoopingsChoice'
import { exportRealisticPng } from './realistic-picture'
import { TargetFields } from './TargetFields'
import { useExportRun, useExportTarget } from './use-export'

/** Writes the design in several formats at once. */
export function ExportDesignScreen({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  useDesignsHold('app.app.exportDesignScreen')
  useHelpContext('exportDesign')
  const target = useExportTarget()
  // The preferences are read once, on the first render. Later choices live in this state alone.
  const [formats, setFormats] = useState(() => offeredFormats(getPreferences().exportFormats))
  const { folder, baseName } = target
  const layout = useDesign(({ multiHoop }) => multiHoop)
  // Counts only together with a layout: without one it is neither sent nor offered, so the initial
  // true does nothing then.
  const [perHooping, setPerHooping] = useState(true)
  const canSew = useDesign(({ shapes }) => shapes.some(({ closed }) => closed))
  const check = useCheck()
  // Runs again when the design gains its first closed shape. The void keeps the effect from
  // returning a value, which React would take for a cleanup function.
  useEffect(() => void (canSew && runCheck()), [canSew])
  const hasProblems = canSew && check?.state === 'done' && verdictOf(check) === 'issues'

  const { isRunning, results, error, start } = useExportRun(async () => {
    // The folder is set by now, because both the button and the Enter key are held back while
    // something is missing.
    const outputFolder = folder!
    // The bridge call doesn't take the picture format, so it is left out here and handled further
    // down.
    const written = formats.filter((format): format is WrittenFormatId => format !== 'realisticPng')
    // A picture alone is to hold the same as other files, which ask by themselves.
    if (!written.length && !(await appBridge.bringInStitchFile(shownTabId()))) return null
    // With only the picture chosen, the empty answer starts with ok false, and the picture alone
    // then decides whether the run succeeded.
    const answer = written.length
      ? await appBridge.exportDesignMulti({
          ...{ outputFolder, baseName, formats: written },
          ...(layout && perHooping && { perHooping }),
        })
      : { ok: false, files: [], skipped: [] }
    // The user thought better of it when asked.
    if (written.length && !answer.files.length) return null
    // The rows follow the order of the bridge's answer, and the picture's row comes last.
    const files = answer.files.map(resultRow)
    let { ok } = answer
    if (formats.includes('realisticPng')) {
      const picture = await exportRealisticPng(outputFolder, baseName)
      files.push(picture)
      // One written file is enough for success. If the other formats failed and the picture
      // worked, ok turns true; if they worked and the picture failed, ok stays true and the
      // picture's row carries the error.
      ok ||= !picture.error
    }
    return { ok, files, missing: answer.skipped.length }
  })

  // The folder is asked for before the formats, and only one hint shows at a time. Undefined means
  // that the export can start, so the same value disables the button, gives its tip and guards the
  // Enter key.
  const missing =
    (!folder && 'app.convertScreen.chooseDestinationFolder') ||
    (!formats.length && 'app.convertScreen.chooseLeastOneOutputFormat') ||
    undefined

  // While a run is going the dialog ignores closing and its fields are disabled, so the choices
  // can't change under the files being written.
  return (
    <Dialog
      title={t('app.exportDesignScreen.exportDesign')}
      icon="exportMulti"
      width={620}
      onClose={() => !isRunning && onClose()}
      aside={
        <>
          {missing && t(missing)}
          <LearnLink id="exportDesign" />
        </>
      }
      actions={
        <Button
          size="large"
          look="primary"
          data-first-focus
          disabled={!!missing || isRunning}
          tip={missing && t(missing)}
          onClick={start}
        >
          {t(`app.exportDesignScreen.${isRunning ? 'exporting' : hasProblems ? 'exportAnyway' : 'export'}`)}
        </Button>
      }
    >
      <div className={styles.screen}>
        <TargetFields target={target} disabled={isRunning} onEnter={() => missing || start()} />
        <h3 className={styles.heading}>{t('app.exportDesignScreen.formats')}</h3>
        <FormatChoice formats={formats} onChange={setFormats} disabled={isRunning} />
        {layout && (
          <HoopingsChoice
            {...{ layout, baseName, perHooping }}
            onChange={setPerHooping}
            disabled={isRunning}
          />
        )}
        <p className={styles.hint}>{t('app.exportDesignScreen.eachFormatOwnFile')}</p>
        {/* Each hooping counts its own steps: the guide tells them. */}
        {canSew && !(layout && perHooping) && <Halts formats={formats} />}
        {canSew && check && <CheckSummary check={check} />}
        {error && <Notice kind="error">{error}</Notice>}
        {results && !results.ok && (
          <Notice kind="error">{t('app.exportDesignScreen.noFormatsWereWrittenSuccessfully')}</Notice>
        )}
        {results && <FileResults files={results.files} />}
        {!!results?.missing && (
          <Notice kind="warning">
            {t('app.exportDesignScreen.objectsMissing', { count: results.missing })}
          </Notice>
        )}
      </div>
    </Dialog>
  )
}

/** Whoever stands at the machine has to know of each. */
function Halts({ formats }: { formats: readonly string[] }) {
  const { t } = useTranslation()
  const { figures } = useWholeFigures()
  const stops = stopLines(figures)
  // Shows nothing until the figures are there, nor for a design without stops.
  if (!figures || !stops.length) return null
  const preferences = getPreferences()
  const note = sewsOnNote(figures, preferences, formats)
  // The sentences about waiting hold only for the machine type 'single'. The stop lines themselves
  // show for every type.
  const isWaiting = preferences.machineType === 'single'
  return (
    <Notice kind="info">
      {isWaiting && t('app.exportDesignScreen.machineWaits', { count: figures.colourChanges })}
      {stops.map((stop) => (
        <div key={stop}>{stop}</div>
      ))}
      {isWaiting && figures.stops < figures.colourChanges && (
        <div>{t('app.exportDesignScreen.waitsForThreads')}</div>
      )}
      {note && <div>{note}</div>}
    </Notice>
  )
}

/**
 * File endings for the two formats whose id is not itself the ending.
 */
const SHEETS = { spec: '.md', guide: '.pdf' }

/**
 * Joining a missing hooping leaves a space at the end, which trim removes: 'guide' without a
 * hooping gives '.pdf ' and then '.pdf'. Only 'spec' is marked as a sheet, although 'guide' takes
 * its ending from the same table.
 */
const resultRow = ({ format, hooping, warnings, ...file }: ExportFileResult): FileResult => ({
  kind: [format === 'spec' || format === 'guide' ? SHEETS[format] : `.${format}`, hooping].join(' ').trim(),
  path: file.path,
  error: file.error,
  stitchCount: file.stitchCount,
  isSheet: format === 'spec',
  notes: warnings,
})
