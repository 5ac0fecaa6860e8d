import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { useAppearance } from '../../theme/appearance-store'
import { baseOf } from '../../theme/themes'
import { Button, IconButton, Toolbar } from '../../ui'
import { FILE_ACTIONS, LIBRARY_ACTIONS, NEW_DESIGN, type PanelAction, switchTheme } from './panel-actions'
import styles from './ToolPanel.module.css'

const act = (run: PanelAction['run']) => async () => {
  try {
    await run()
  } catch (error) {
    console.error('[app] The command failed:', error)
  }
}

/** What is done with the design as a whole. It stays in place while the properties scroll. */
export function PanelButtons() {
  const { t } = useTranslation()
  const { theme } = useAppearance()
  // The button of the notes tells whether there are any.
  useDesign(({ notes }) => notes)
  return (
    <Toolbar className={styles.buttons} aria-label={t('app.toolPanel.wholeDesign')}>
      <div className={styles.files}>
        {FILE_ACTIONS.map(({ id, icon, label, run, isMarked }) => (
          <IconButton
            key={id}
            data-action={id}
            icon={icon}
            label={label(t)}
            className={isMarked?.() ? styles.marked : undefined}
            onClick={act(run)}
          />
        ))}
        <IconButton
          icon={baseOf(theme) === 'dark' ? 'themeLight' : 'themeDark'}
          label={switchTheme.label(t)}
          className={styles.theme}
          onClick={switchTheme.run}
        />
      </div>
      <div className={styles.designs}>
        {[NEW_DESIGN, ...LIBRARY_ACTIONS].map(({ id, icon, label, run }) => (
          <Button key={id} icon={icon} look="quiet" size="small" onClick={act(run)}>
            {label(t)}
          </Button>
        ))}
      </div>
    </Toolbar>
  )
}
