/*
 * Shows the stored `edgeSnap` choice as a toggle that can be used only while the design has a
 * picture to trace. Without one it appears off and disabled, but the stored choice is kept and
 * shows again once there is a picture.
 */
import { guidePicture } from '../../../shared/document/guide-image'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { Toggle } from '../../ui'
import { edgeSnap } from './aids'

/** Keeps what is drawn on the edges of the picture under it. */
export function SnapSwitch() {
  const { t } = useTranslation()
  const hasPicture = useDesign(guidePicture) !== null
  const isOn = edgeSnap.use()
  const tip = hasPicture
    ? t('app.canvasDock.outlineFollowsTracingArtworkS')
    : t('app.canvasDock.needsArtworkTraceTRACEIMPORT', {
        TRACE_IMPORT_PATH: t('dockHints.traceImportPath'),
      })
  return (
    <Toggle
      label={t('app.canvasDock.snapEdgesE')}
      tip={isOn && hasPicture ? `${tip}\n${t('app.canvasDock.ctrlClickPlacesNodeExactly')}` : tip}
      checked={isOn && hasPicture}
      disabled={!hasPicture}
      onChange={edgeSnap.set}
    />
  )
}
