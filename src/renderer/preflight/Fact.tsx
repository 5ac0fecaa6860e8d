import type { ReactNode } from 'react'
import { Icon, type IconName } from '../icons'
import { useTranslation } from '../localisation'
import { classes, tipAttributes } from '../ui'
import styles from './Fact.module.css'

interface FactProps {
  name:
    | 'objects'
    | 'size'
    | 'selection'
    | 'stitches'
    | 'estTime'
    | 'colors'
    | 'changes'
    | 'trims'
    | 'source'
    | 'tool'
  tip: string
  /** What stands before it in place of its name. */
  icon?: IconName
  /** The design has changed: a new figure is on its way. */
  isOld?: boolean
  children: ReactNode
}

export function Fact({ name, tip, icon, isOld, children }: FactProps) {
  const { t } = useTranslation()
  return (
    <div className={classes(styles.fact, isOld && styles.old)} data-fact={name} {...tipAttributes({ tip })}>
      <dt>{icon ? <Icon name={icon} size={14} /> : t(`app.designInfoBar.${name}`)}</dt>
      <dd>{children}</dd>
    </div>
  )
}
