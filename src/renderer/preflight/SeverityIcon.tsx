/*
 * Draws the icon for a severity, taking its shape from a table and its style class from the
 * severity's name.
 */
import type { Severity } from '../../shared/preflight/findings'
import { Icon, type IconName } from '../icons'
import styles from './SeverityIcon.module.css'

const ICONS: Readonly<Record<Severity, IconName>> = { error: 'error', warning: 'warning', info: 'info' }

export const SeverityIcon = ({ severity }: { severity: Severity }) => (
  <Icon name={ICONS[severity]} className={styles[severity]} />
)
