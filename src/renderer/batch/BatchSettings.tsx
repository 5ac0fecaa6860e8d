import { EXPORT_FORMATS } from '../../shared/machine-files/formats'
import { FolderChoice } from '../export/FolderChoice'
import { useTranslation } from '../localisation'
import { LengthField, Row, Select } from '../ui'
import { formatLen } from '../units/lengths'
import { useUnitSystem } from '../units/unit-system'
import styles from './BatchScreen.module.css'
import { type BatchState, batch, pickFolder } from './batch-run'

/** The sizes that designs are made in, in millimetres. */
const SIZE = { least: 10, most: 400 }

const FORMATS = EXPORT_FORMATS.map(({ id, name }) => ({ value: id, label: `${name} (.${id})` }))

export function BatchSettings({
  inputFolder,
  outputFolder,
  exportFormat,
  targetSizeMm,
  isRunning,
}: BatchState) {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const folders = { inputFolder, outputFolder }
  return (
    <div className={styles.settings}>
      {(['inputFolder', 'outputFolder'] as const).map((which) => (
        <Row key={which} isGroup label={t(`app.batchScreen.${which}`)}>
          <FolderChoice folder={folders[which]} disabled={isRunning} onPick={() => pickFolder(which)} />
        </Row>
      ))}
      <Row label={t('app.batchScreen.exportFormat')}>
        <div className={styles.field}>
          <Select
            wide
            label={t('app.batchScreen.exportFormat')}
            options={FORMATS}
            value={exportFormat}
            disabled={isRunning}
            onChange={(format) => batch.setState({ exportFormat: format })}
          />
        </div>
      </Row>
      <Row label={t('app.batchScreen.designSize')}>
        <div className={styles.field}>
          <LengthField
            label={t('app.batchScreen.designSize')}
            tip={t('app.batchScreen.longerSideEveryDesignRun')}
            valueMm={targetSizeMm}
            minMm={SIZE.least}
            maxMm={SIZE.most}
            disabled={isRunning}
            onCommit={(mm) => batch.setState({ targetSizeMm: mm })}
          />
        </div>
      </Row>
      <p className={styles.hint}>{t('app.batchScreen.hint', { size: formatLen(targetSizeMm, unit) })}</p>
    </div>
  )
}
