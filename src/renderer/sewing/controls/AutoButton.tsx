import { useTranslation } from '../../localisation'
import { Button, type TipProps } from '../../ui'
import styles from './AutoButton.module.css'

interface AutoButtonProps extends TipProps {
  isOn: boolean
  disabled?: boolean
  onChange: (on: boolean) => void
}

/** Stands behind a value that the application can choose by itself. */
export function AutoButton({ isOn, disabled, onChange, ...tip }: AutoButtonProps) {
  const { t } = useTranslation()
  return (
    <Button
      {...tip}
      look="quiet"
      size="small"
      role="switch"
      aria-checked={isOn}
      className={styles.auto}
      disabled={disabled}
      onClick={() => onChange(!isOn)}
    >
      {t('app.sewAttributePanel.auto')}
    </Button>
  )
}
