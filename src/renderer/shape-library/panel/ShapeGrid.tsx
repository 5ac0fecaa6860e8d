import { memo, type RefObject, useEffect, useRef, useState } from 'react'
import type { LibraryShapeDef } from '../../../shape-library/model'
import { ShapeButton } from '../ShapeButton'
import styles from './LibraryPanel.module.css'

/** The height of a row, and the least width of a column. */
const CELL = 36

export const columnsIn = (width: number): number => Math.max(1, Math.floor(width / CELL))

interface ShapeGridProps {
  shapes: readonly LibraryShapeDef[]
  columns: number
  pending: LibraryShapeDef | null
  onPick: (shape: LibraryShapeDef) => void
}

/** The shapes of a section. They are there only while the section is in sight: the whole library may stand open. */
export const ShapeGrid = memo(function ShapeGrid({ shapes, columns, pending, onPick }: ShapeGridProps) {
  const grid = useRef<HTMLDivElement>(null)
  const isSeen = useIsSeen(grid)
  return (
    <div
      ref={grid}
      className={styles.grid}
      style={{
        height: Math.ceil(shapes.length / columns) * CELL,
        gridTemplateColumns: `repeat(${columns}, 1fr)`,
      }}
    >
      {isSeen &&
        shapes.map((shape) => (
          <ShapeButton key={shape.id} shape={shape} isPending={shape === pending} onPick={onPick} />
        ))}
    </div>
  )
})

function useIsSeen(element: RefObject<Element | null>): boolean {
  const [isSeen, setSeen] = useState(false)
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => setSeen(entries.at(-1)!.isIntersecting))
    observer.observe(element.current!)
    return () => observer.disconnect()
  }, [element])
  return isSeen
}
