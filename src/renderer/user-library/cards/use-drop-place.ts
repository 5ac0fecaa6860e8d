import { type DragEvent, useState } from 'react'

/** Files of the library that are dragged, as a list of their paths. */
const MOVED_FILES = 'application/x-quendle-library-move'

export function dragFiles({ dataTransfer }: DragEvent, paths: readonly string[]) {
  dataTransfer.setData(MOVED_FILES, JSON.stringify(paths))
  dataTransfer.effectAllowed = 'move'
}

export interface Dropped {
  readonly paths: readonly string[]
  /** They come from another program. */
  readonly areNew: boolean
}

/** A place that takes files of the library and of the desktop. One inside another has them for itself. */
export function useDropPlace(onDrop: (dropped: Dropped) => void) {
  const [isOver, setIsOver] = useState(false)
  const taken = (event: DragEvent): boolean => {
    const { types } = event.dataTransfer
    if (!types.includes(MOVED_FILES) && !types.includes('Files')) return false
    event.preventDefault()
    event.stopPropagation()
    return true
  }
  const drag = (event: DragEvent) => {
    if (!taken(event)) return
    event.dataTransfer.dropEffect = event.dataTransfer.types.includes(MOVED_FILES) ? 'move' : 'copy'
    setIsOver(true)
  }
  return {
    isOver,
    handlers: {
      onDragEnter: drag,
      onDragOver: drag,
      onDragLeave(event: DragEvent) {
        if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setIsOver(false)
      },
      async onDrop(event: DragEvent) {
        if (!taken(event)) return
        setIsOver(false)
        const moved = event.dataTransfer.getData(MOVED_FILES)
        const paths: readonly string[] = moved
          ? JSON.parse(moved)
          : (await window.desktop!.filePaths([...event.dataTransfer.files])).filter(Boolean)
        if (paths.length) onDrop({ paths, areNew: !moved })
      },
    },
  }
}
