/*
 * Shows the queue as rows, or an invitation when it is empty, and takes dropped files in both
 * cases. A drop goes to addDropped, which changes the store, and the new rows come back from there
 * with their statuses looked up by path. During a run drops are ignored.
 */
import { type DragEvent, useState } from 'react'
import { useTranslation } from '../localisation'
import { classes, EmptyState, ScrollArea } from '../ui'
import { addDropped } from './add-files'
import { useConversion } from './conversion'
import { READABLE_FORMATS } from './convert-formats'
import styles from './FileList.module.css'
import { FileRow } from './FileRow'

/**
 * The empty state subtracts 4 from the number of readable formats for these four, so change both
 * together.
 */
const NAMED = '.pes, .dst, .exp, .jef'

/** The files to convert. More can be dropped here. */
export function FileList() {
  const { t } = useTranslation()
  const files = useConversion((state) => state.files)
  const statuses = useConversion((state) => state.statuses)
  const isRunning = useConversion((state) => state.isRunning)
  const [isOver, setIsOver] = useState(false)

  // Serves entering and hovering alike. Browsers allow a drop only where dragover's default is
  // prevented.
  const drag = (event: DragEvent) => {
    event.preventDefault()
    event.dataTransfer.dropEffect = isRunning ? 'none' : 'copy'
    setIsOver(!isRunning)
  }
  const leave = (event: DragEvent) => {
    // Moving onto a child also fires dragleave; the area then contains relatedTarget and stays
    // lit. Outside the window it is null, which clears the highlight.
    if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setIsOver(false)
  }
  const drop = (event: DragEvent) => {
    // Needed during a run too, or the browser might open the file itself.
    event.preventDefault()
    setIsOver(false)
    if (!isRunning) addDropped([...event.dataTransfer.files]).catch(console.error)
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the buttons above add the same files
    <div
      className={classes(styles.area, isOver && styles.over)}
      onDragEnter={drag}
      onDragOver={drag}
      onDragLeave={leave}
      onDrop={drop}
    >
      {files.length ? (
        <ScrollArea>
          <ul
            className={styles.files}
            data-running={isRunning || undefined}
            aria-label={t('app.convertScreen.files')}
          >
            {files.map((file) => (
              <FileRow key={file.filePath} file={file} state={statuses.get(file.filePath)} />
            ))}
          </ul>
        </ScrollArea>
      ) : (
        <EmptyState icon="importFile" title={t('app.convertScreen.dropHere')}>
          {t('app.convertScreen.accepts', { formats: NAMED, more: READABLE_FORMATS - 4 })}
        </EmptyState>
      )}
    </div>
  )
}
