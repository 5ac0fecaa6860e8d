import { type HTMLAttributes, memo, type ReactNode } from 'react'
import type { LibraryFile } from '../../../bridge/user-library'
import { fileSize } from '../../../shared/localisation'
import { formatDate, useTranslation } from '../../localisation'
import { classes, Spinner, tipAttributes } from '../../ui'
import { useThumbnail } from '../thumbnails'
import styles from './Cards.module.css'

interface FileCardProps extends HTMLAttributes<HTMLDivElement> {
  file: LibraryFile
  isList: boolean
  isSelected: boolean
  isPrimary: boolean
  /** Tells where the file lies. */
  isFound: boolean
  /** What a double click does. */
  action: string
  /** Stands in the place of the name while that is changed. */
  nameField: ReactNode
}

export function FileCard({
  file,
  isList,
  isSelected,
  isPrimary,
  isFound,
  action,
  nameField,
  tabIndex,
  ...native
}: FileCardProps) {
  const { t } = useTranslation()
  const { name, ext, folder } = file
  const told = { name: `${name}.${ext}`, action, folder }
  return (
    <div
      {...native}
      {...tipAttributes({ tip: t(isFound && folder ? 'library.cardTipFolder' : 'library.cardTip', told) })}
      role="option"
      tabIndex={tabIndex}
      aria-selected={isSelected}
      aria-label={told.name}
      className={classes(styles.card, isList && styles.listed, isPrimary && styles.primary)}
      draggable={!nameField}
    >
      <div className={styles.picture}>
        <Thumbnail file={file} />
      </div>
      {nameField || <div className={styles.name}>{name}</div>}
      <FileLine file={file} isList={isList} isFound={isFound} />
    </div>
  )
}

// These two are drawn once, however often their cards are drawn while they scroll.

const FileLine = memo(({ file, isList, isFound }: Pick<FileCardProps, 'file' | 'isList' | 'isFound'>) => {
  useTranslation() // draws the date anew in another language
  const date = formatDate(new Date(file.modifiedMs), 'medium')
  const facts = [file.ext.toUpperCase(), ...(isList ? [fileSize(file.sizeBytes)] : []), date]
  if (isFound && file.folder) facts.push(file.folder)
  return <div className={styles.facts}>{facts.join(' · ')}</div>
})

export const Thumbnail = memo(({ file }: { file: LibraryFile }) => {
  const { t } = useTranslation()
  const picture = useThumbnail(file)
  if (picture) return <img src={picture} alt="" draggable={false} />
  return picture === null ? (
    <span className={styles.noPicture}>{t('library.noPicture')}</span>
  ) : (
    <Spinner size={20} />
  )
})
