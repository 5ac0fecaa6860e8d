import { memo, type RefObject, useEffect, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import type { LibraryShapeDef } from '../../../shape-library/model'
import { ShapeButton } from '../../shape-icons/ShapeButton'
import { drawInTurn } from '../../ui/draw-in-turn'
import { watchSight } from '../../ui/in-sight'
import styles from './LibraryPanel.module.css'

/** The least width of a column. */
const CELL = 36

export const columnsIn = (width: number): number => Math.max(1, Math.floor(width / CELL))

interface ShapeGridProps {
  shapes: readonly LibraryShapeDef[]
  columns: number
  pending: LibraryShapeDef | null
  meant: LibraryShapeDef | null
  onPick: (shape: LibraryShapeDef) => void
}

/** The shapes of a section. */
export const ShapeGrid = memo(function ShapeGrid({ shapes, columns, ...row }: ShapeGridProps) {
  return Array.from({ length: Math.ceil(shapes.length / columns) }, (_, i) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a row is a place, whatever a search puts into it
    <ShapeRow {...row} key={i} shapes={shapes} first={i * columns} columns={columns} />
  ))
})

/** Its shapes are there only while it is in sight: the whole library may stand open. */
const ShapeRow = memo(function ShapeRow({
  shapes,
  first,
  columns,
  pending,
  meant,
  onPick,
}: ShapeGridProps & { first: number }) {
  const row = useRef<HTMLDivElement>(null)
  const isSeen = useIsSeen(row)
  return (
    <div ref={row} className={styles.row} style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
      {isSeen &&
        shapes
          .slice(first, first + columns)
          .map((shape) => (
            <ShapeButton
              key={shape.id}
              shape={shape}
              isPending={shape === pending}
              isMeant={shape === meant}
              isStop={shape === shapes[0]}
              onPick={onPick}
            />
          ))}
    </div>
  )
})

/** Many rows that come into sight together are filled a few in each frame. */
function useIsSeen(element: RefObject<Element | null>): boolean {
  const [isSeen, setSeen] = useState(false)
  useEffect(() => {
    let callOff = () => {}
    const end = watchSight(element.current!, (isInSight) => {
      callOff()
      if (isInSight) callOff = drawInTurn(() => flushSync(() => setSeen(true)))
      else setSeen(false)
    })
    return () => {
      callOff()
      end()
    }
  }, [element])
  return isSeen
}
