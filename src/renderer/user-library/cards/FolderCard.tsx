import type { HTMLAttributes, ReactNode } from 'react'
import type { LibraryFolder } from '../../../bridge/user-library'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { classes, tipAttributes } from '../../ui'
import styles from './Cards.module.css'
import { type Dropped, useDropPlace } from './use-drop-place'

interface FolderCardProps extends HTMLAttributes<HTMLDivElement> {
  folder: LibraryFolder
  isList: boolean
  isSelected: boolean
  nameField: ReactNode
  onDropped: (dropped: Dropped) => void
}

export function FolderCard({
  folder,
  isList,
  isSelected,
  nameField,
  onDropped,
  tabIndex,
  ...native
}: FolderCardProps) {
  const { t } = useTranslation()
  const { name, files: count } = folder
  const { isOver, handlers } = useDropPlace(onDropped)
  return (
    <div
      {...native}
      {...handlers}
      {...tipAttributes({ tip: t('library.folderTip', { name }) })}
      role="option"
      tabIndex={tabIndex}
      aria-selected={isSelected}
      aria-label={name}
      className={classes(styles.card, isList && styles.listed, isOver && styles.over)}
    >
      <div className={classes(styles.picture, styles.folder)}>
        <Icon name="folder" size={isList ? 18 : 44} />
      </div>
      {nameField || <div className={styles.name}>{name}</div>}
      <div className={styles.facts}>
        {count ? t('library.folderFiles', { count }) : t('library.emptyFolder')}
      </div>
    </div>
  )
}
