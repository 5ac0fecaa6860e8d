import { useState } from 'react'
import { type Box, boxWidth } from '../../../shared/geometry/box'
import type { TracedRegion } from '../../../shared/tracing/traced/traced-picture'
import { useTranslation } from '../../localisation'
import { Button, EnterForm, NumberField, RowUnit } from '../../ui'
import { formatSize } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { fittedToHoop, isLargerThanHoop, longerTargetMm, sizedByTyping } from '../finished-size'
import { importFrame } from '../import-frame'
import { changeSession, type ImportSession } from '../import-session'
import styles from './settings.module.css'

interface SizeRowsProps {
  session: ImportSession
  box: Box
  /** What is sewn of the picture. */
  paths: readonly TracedRegion[]
  isBusy: boolean
}

/** Typed sizes are those of what is sewn. */
export function SizeRows({ session, box, paths, isBusy }: SizeRowsProps) {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const { targetWidthMm, targetHeightMm } = session
  const { hoop } = importFrame()
  const [fits, setFits] = useState(0)
  const side = (name: 'width' | 'height', label: string, valueMm: number) => (
    <NumberField
      key={`${name} ${fits}`}
      label={label}
      value={valueMm || null}
      min={1}
      max={2000}
      step={1}
      decimals={1}
      isPositive
      takesSame
      disabled={isBusy}
      onCommit={(mm) => changeSession({ ...sizedByTyping(box, name, mm), sizeBox: box, typedSide: name })}
    />
  )
  const size = { width: hoop.width, height: hoop.height }
  const fit = () => {
    changeSession({ ...fittedToHoop(box, hoop), sizeBox: box, typedSide: null })
    // What was typed and is no number goes, even if the size is the same as before.
    setFits(fits + 1)
  }
  return (
    <>
      <EnterForm className={styles.size}>
        <RowUnit value="mm">
          {side('width', t('app.importScreen.width'), targetWidthMm)} ×{' '}
          {side('height', t('app.importScreen.height'), targetHeightMm)} mm
        </RowUnit>
      </EnterForm>
      <p className={styles.note}>
        {longerTargetMm(session) > 0
          ? t('app.importScreen.vAspectLocked', { v: formatSize(targetWidthMm, targetHeightMm, unit) })
          : t('app.importScreen.aspectLockedArtwork')}
      </p>
      {isLargerThanHoop(paths, box, session, hoop) && (
        <p className={styles.warning}>{t('app.importScreen.largerThanHoop', size)}</p>
      )}
      <Button
        wide
        tip={t('app.importScreen.fitDesignWidthHeightMm', size)}
        disabled={isBusy || !(boxWidth(box) > 0)}
        onClick={fit}
      >
        {t('app.importScreen.fitToHoop', size)}
      </Button>
    </>
  )
}
