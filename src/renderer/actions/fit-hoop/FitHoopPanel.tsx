import { useState } from 'react'
import { designFrame } from '../../../shared/multi-hoop/design-frame'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { formatHoop } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { ActionPanel, ApplyRow, LengthRow, type PanelProps, Summary } from '../panel/ActionPanel'
import { useIsRunning } from '../run-action'
import { fitPreviewFor, fitToHoop } from './fit-to-hoop'

export function FitHoopPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const [marginMm, setMargin] = useState(5)
  const design = useDesign((whole) => whole)
  const unit = useUnitSystem()
  // Once it is known how far the thread reaches, less may fit.
  useStitches(stitchVersion)
  const preview = fitPreviewFor(design, marginMm, unit)
  const hasImported = design.shapes.some(({ manualStitches }) => manualStitches)
  return (
    <ActionPanel
      anchor={anchor}
      onClose={onClose}
      title={t('app.uiToolCopy.fitHoopTitle')}
      blurb={t(hasImported ? 'app.uiToolCopy.fitHoopImported' : 'app.uiToolCopy.fitHoopBlurb')}
    >
      <LengthRow
        label={t('app.uiToolPanel.marginInsideHoop')}
        value={marginMm}
        range={[0, 50, 1]}
        onChange={setMargin}
      />
      <Summary>
        {preview
          ? t('app.uiToolPanel.fitsInside', { ...preview, hoop: formatHoop(designFrame(design), unit) })
          : t('app.uiToolPanel.nothingFitDesignEmptyMargin')}
      </Summary>
      <ApplyRow
        cancels
        label={t('app.uiToolCopy.fitHoopApply')}
        busyLabel={t('app.uiToolPanel.working')}
        isBusy={useIsRunning('layout')}
        run={() => fitToHoop(marginMm)}
        onClose={onClose}
      />
    </ActionPanel>
  )
}
