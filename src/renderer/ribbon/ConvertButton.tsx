/*
 * Shows the ribbon button that starts the conversion to satin and passes its outcome on to be told
 * if it is refused. It is disabled without a candidate in the selection or while a conversion
 * runs.
 */
import { convertCandidate, convertToSatin } from '../actions/convert-satin/convert-to-satin'
import { useIsRunning } from '../actions/run-action'
import { tellRefusal } from '../actions/tell-refusal'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { RibbonButton } from './RibbonButton'

export function ConvertButton() {
  const { t } = useTranslation()
  const selection = useSelection()
  const canConvert = useDesign(({ shapes }) => convertCandidate(shapes, selection) !== null)
  // A running conversion comes first when the reason for the disabled button is chosen.
  const isBusy = useIsRunning('convert')
  return (
    <RibbonButton
      icon="convertSatin"
      name={t('app.ribbon.convertSatin')}
      tip={t('app.ribbon.convertSatinTip')}
      disabled={!canConvert || isBusy}
      reason={isBusy ? t('app.uiToolPanel.working') : t('app.ribbon.needsOneArea')}
      onClick={() => tellRefusal(t('app.canvasArea.convertSatinColumn'), convertToSatin())}
    />
  )
}
