import { useStore } from 'zustand'
import { frameSizeMm, type HoopSize } from '../../../shared/document/hoop-size'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { Button, Dialog } from '../../ui'
import { closeFrameQuestion, frameQuestion, sewInOneFrame } from './choose-frame'

/** Asks how a frame is meant that was chosen for a design with several hoopings. */
export function FrameQuestion() {
  const { frame } = useStore(frameQuestion)
  return frame && <Question frame={frame} />
}

function Question({ frame }: { frame: HoopSize }) {
  const { t } = useTranslation()
  const layout = useDesign(({ multiHoop }) => multiHoop)
  const size = ({ width, height }: Pick<HoopSize, 'width' | 'height'>) =>
    t('multiHoop.summary.size', { w: width, h: height })
  const hoopings =
    layout && t('multiHoop.summary.hoopings', { count: layout.hoopings.length, size: size(layout.hoop) })
  return (
    <Dialog
      alert
      closesOnPressOutside
      icon="hoop"
      title={t('framePicker.useHow', {
        name: `${frame.name ?? t('framePicker.thisFrame')} (${frameSizeMm(frame)})`,
      })}
      onClose={closeFrameQuestion}
      actions={
        <>
          <Button size="large" onClick={closeFrameQuestion}>
            {t('framePicker.cancel')}
          </Button>
          <Button
            size="large"
            look="primary"
            data-first-focus
            tip={t('framePicker.asSingleTip')}
            onClick={() => sewInOneFrame(frame)}
          >
            {t('framePicker.asSingle')}
          </Button>
        </>
      }
    >
      {t('framePicker.sewnInLayout', { layout: hoopings })}
    </Dialog>
  )
}
