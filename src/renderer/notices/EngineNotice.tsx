import { useState } from 'react'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { Button, Dialog, Notice } from '../ui'
import { editorHasKeys } from '../ui/layers/layer-stack'
import { useHasEngineStopped } from './engine'

/** Tells that the stitch engine has stopped, and starts it again. */
export const EngineNotice = () => useHasEngineStopped() && <StoppedEngine />

function StoppedEngine() {
  const { t } = useTranslation()
  const [isStarting, setStarting] = useState(false)
  // Under a screen nobody would see the notice, and whoever leaves the screen for it loses what is set up there.
  const [isOver, setOver] = useState(() => !editorHasKeys())

  const restart = async () => {
    setStarting(true)
    try {
      await appBridge.restartSidecar()
    } catch (error) {
      console.error('[app] The engine did not start:', error)
    }
    setStarting(false)
  }
  const title = t('app.engineNotice.stopped')
  const button = (
    <Button
      size={isOver ? 'large' : 'small'}
      look={isOver ? 'primary' : 'plain'}
      icon="again"
      data-first-focus
      disabled={isStarting}
      onClick={restart}
    >
      {t(isStarting ? 'app.engineNotice.restarting' : 'app.engineNotice.restart')}
    </Button>
  )
  return isOver ? (
    <Dialog alert icon="error" tone="danger" title={title} actions={button} onClose={() => setOver(false)}>
      {t('app.engineNotice.designsSafe')}
    </Dialog>
  ) : (
    <Notice floating kind="error" title={title} actions={button}>
      {t('app.engineNotice.designsSafe')}
    </Notice>
  )
}
