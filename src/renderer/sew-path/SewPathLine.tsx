/*
 * Shows the shared run as a notice: a running tool with a button to stop it, otherwise the last
 * message, which can be closed.
 */
import { useTranslation } from '../localisation'
import { Button, Notice } from '../ui'
import { dismissSewPathMessage, stopSewPathTool, useSewPathRun } from './run-tool'
import { toolName } from './tool-states'

/** What a tool for the sewing path is doing, or has done. */
export function SewPathLine() {
  const { t } = useTranslation()
  const { running, message } = useSewPathRun()
  if (running) {
    return (
      <Notice
        actions={
          <Button size="small" onClick={() => void stopSewPathTool()}>
            {t('sewPath.stop')}
          </Button>
        }
      >
        {t('app.activeDesignPanel.vWorkingOutEveryObject', { v: toolName(running) })}
      </Notice>
    )
  }
  // A tool that was stopped leaves no message, so the line goes away.
  if (!message) return null
  return (
    <Notice kind={message.kind} onClose={dismissSewPathMessage}>
      {message.text}
    </Notice>
  )
}
