import { useStore } from 'zustand'
import { frameSizeMm, type HoopSize } from '../../../shared/document/hoop-size'
import { layoutSummary } from '../../../shared/multi-hoop/summary'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { useSewnCount } from '../../stitches/sewn-hoopings'
import { Button, Dialog } from '../../ui'
import { closeFrameQuestion, frameQuestion, layOutAnew, sewInOneFrame } from './choose-frame'

/** Asks how a frame is meant that was chosen for a design with several hoopings. */
export function FrameQuestion() {
  const { frame } = useStore(frameQuestion)
  return frame && <Question frame={frame} />
}

function Question({ frame }: { frame: HoopSize }) {
  const { t } = useTranslation()
  const sewn = useSewnCount()
  const layout = useDesign(({ multiHoop }) => multiHoop)
  return (
    <Dialog
      alert
      closesOnPressOutside
      icon="hoop"
      width={520}
      title={t('framePicker.useHow', {
        name: `${frame.name ?? t('framePicker.thisFrame')} (${frameSizeMm(frame)})`,
      })}
      onClose={closeFrameQuestion}
      actions={
        <>
          <Button size="large" onClick={closeFrameQuestion}>
            {t('framePicker.cancel')}
          </Button>
          <Button size="large" tip={t('framePicker.asSingleTip')} onClick={() => sewInOneFrame(frame)}>
            {t('framePicker.asSingle')}
          </Button>
          <Button
            size="large"
            look="primary"
            data-first-focus
            tip={t('framePicker.asHoopTip')}
            onClick={() => layOutAnew(frame)}
          >
            {t('framePicker.asHoop')}
          </Button>
        </>
      }
    >
      {t('framePicker.sewnInLayout', { layout: layout && layoutSummary(layout, sewn) })}
    </Dialog>
  )
}
