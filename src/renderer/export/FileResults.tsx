import { Fragment, useEffect, useRef } from 'react'
import { useTranslation } from '../localisation'
import { classes, tipAttributes } from '../ui'
import styles from './ExportScreen.module.css'

export interface FileResult {
  /** What the file is: its extension, or its size. */
  kind: string
  path?: string
  error?: string
  stitchCount?: number
  /** It tells about the others. */
  isSheet?: boolean
  notes?: readonly string[]
}

const fileName = (path: string) => path.slice(Math.max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1)

/** One line for each file of an export: its name, or why it is not there. */
export function FileResults({ files }: { files: readonly FileResult[] }) {
  const { t } = useTranslation()
  const list = useRef<HTMLDivElement>(null)
  // In a low window they would come below what the screen shows.
  useEffect(() => void list.current!.scrollIntoView({ block: 'nearest' }), [])
  return (
    <div ref={list} className={styles.results} role="status">
      {files.map(({ kind, path, error, stitchCount, isSheet, notes = [] }) => (
        <Fragment key={`${kind} ${path}`}>
          <span className={styles.kind}>{kind}</span>
          {path ? (
            <span className={styles.file} {...tipAttributes({ tip: path })}>
              {fileName(path)}
            </span>
          ) : (
            <span className={classes(styles.failed)}>{error}</span>
          )}
          <span className={styles.count}>
            {stitchCount !== undefined && t('dialogs.exportStitchCount', { count: stitchCount })}
            {isSheet && t('app.exportDesignScreen.productionSheet')}
          </span>
          {notes.map((note) => (
            <span key={note} className={styles.note}>
              {note}
            </span>
          ))}
        </Fragment>
      ))}
    </div>
  )
}
