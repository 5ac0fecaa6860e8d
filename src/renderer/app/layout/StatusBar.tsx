import { useHints } from '../../dock/use-hints'
import { IS_MAC, useTranslation } from '../../localisation'
import { useGrip } from '../../tool-kit/hover'
import { classes, tipAttributes } from '../../ui'
import styles from './StatusBar.module.css'

/** The line at the foot of the window: what the armed tool waits for, else how to move about the canvas. */
export function StatusBar() {
  const { t } = useTranslation()
  // The pointer of a corner handle, also while that is dragged.
  const isOnCorner = /^n(wse|esw)-resize$/.test(useGrip() ?? '')
  const [prompt = isOnCorner ? t('app.statusBar.cornerKeepsProportions') : null] = useHints()
  const hint = IS_MAC ? 'app.statusBar.twoFingerScrollPanPinch' : 'app.statusBar.scrollZoomSpaceDragMiddle'
  const text = prompt ?? t(hint)
  return (
    <footer
      className={classes(styles.bar, prompt !== null && styles.prompt)}
      aria-live={prompt === null ? 'off' : 'polite'}
      {...tipAttributes({ tip: text })}
    >
      {text}
    </footer>
  )
}
