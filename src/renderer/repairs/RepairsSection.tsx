import { useTranslation } from '../localisation'
import { CollapsibleSection, loadedLater, ScrollArea } from '../ui'
import styles from './RepairsSection.module.css'

const RepairGrid = loadedLater(() => import('./RepairGrid'), 'RepairGrid', { inPlace: true })

/** The repairs, folded away until the user wants them. */
export function RepairsSection() {
  const { t } = useTranslation()
  return (
    <div className={styles.section}>
      <ScrollArea>
        <CollapsibleSection id="autofix-panel" label={t('app.autoFixPanel.autoFixTools')} defaultOpen={false}>
          <RepairGrid onClose={() => {}} />
        </CollapsibleSection>
      </ScrollArea>
    </div>
  )
}
