/*
 * Wraps its children in an area that accepts files dragged in from outside and lays a card over
 * them while such a drag is above it. Entering and moving share one handler, which accepts the
 * drag and shows the card; leaving the area or dropping hides it. A drop passes its files on to
 * openDroppedFiles, which does the import and tells of the result. The only state is whether the
 * card is shown.
 */
import { type DragEvent, type ReactNode, useState } from 'react'
import { useTranslation } from '../localisation'
import { openDroppedFiles } from './dropped-files'
import styles from './FileDropArea.module.css'

/** Tabs, objects and library items are dragged over the canvas, too. */
const carriesFiles = ({ dataTransfer }: DragEvent) => dataTransfer.types.includes('Files')

/** The canvas takes files from the system's file manager. */
export function FileDropArea({ children }: { children: ReactNode }) {
  const { t } = useTranslation()
  const [isOver, setIsOver] = useState(false)

  const drag = (event: DragEvent) => {
    // Leaving before preventDefault keeps a drag without files unaccepted here, so its own
    // handlers decide what becomes of it.
    if (!carriesFiles(event)) return
    // An element refuses drops by default: without this on both enter and over, the drop event
    // would not come.
    event.preventDefault()
    event.dataTransfer.dropEffect = 'copy'
    // This runs again and again while the pointer moves, but setting the same value does not draw
    // the area anew.
    setIsOver(true)
  }
  const leave = (event: DragEvent) => {
    // Leave events also bubble up from the children, so crossing from one child to another must
    // not hide the card. relatedTarget is the element being entered; when the drag leaves the
    // window it is null, which contains answers with false, and the card goes.
    if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setIsOver(false)
  }
  const drop = (event: DragEvent) => {
    if (!carriesFiles(event)) return
    // Otherwise the browser would deal with the file itself and could navigate away from the app.
    event.preventDefault()
    setIsOver(false)
    // The files are copied into an array during the event, since the browser empties dataTransfer
    // once the handler has returned. Nothing waits for the promise: openDroppedFiles logs a failed
    // handover itself.
    void openDroppedFiles([...event.dataTransfer.files])
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the menu opens the same files
    <div className={styles.area} onDragEnter={drag} onDragOver={drag} onDragLeave={leave} onDrop={drop}>
      {children}
      {isOver && (
        <div className={styles.over}>
          <div className={styles.card}>
            <strong>{t('app.canvasArea.dropToImport')}</strong>
            {t('app.canvasArea.dropWhat')}
          </div>
        </div>
      )}
    </div>
  )
}
