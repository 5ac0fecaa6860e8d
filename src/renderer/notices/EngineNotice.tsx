import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'
import { useTranslation } from '../localisation'
import { Button, Notice } from '../ui'

/** Tells that the stitch engine has stopped, and starts it again. */
export function EngineNotice() {
  const { t } = useTranslation()
  const [hasStopped, setStopped] = useState(false)
  const [isStarting, setStarting] = useState(false)
  useEffect(() => appBridge.onSidecarCrashed(() => setStopped(true)), [])
  useEffect(() => appBridge.onSidecarRestarted(() => setStopped(false)), [])
  if (!hasStopped) return null

  const restart = async () => {
    setStarting(true)
    try {
      await appBridge.restartSidecar()
    } catch (error) {
      console.error('[app] The engine did not start:', error)
    }
    setStarting(false)
  }
  return (
    <Notice
      floating
      kind="error"
      title={t('app.engineNotice.stopped')}
      actions={
        <Button size="small" icon="again" disabled={isStarting} onClick={restart}>
          {t(isStarting ? 'app.engineNotice.restarting' : 'app.engineNotice.restart')}
        </Button>
      }
    >
      {t('app.engineNotice.designsSafe')}
    </Notice>
  )
}
