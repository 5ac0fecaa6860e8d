import { useEffect, useState } from 'react'
import type { LibraryShapeDef } from '../../shape-library/model'
import { drawIconInTurn, drawnIcon, knownIcon } from './icons-in-turn'

const ICON_PX = 20.5

interface ShapeIconProps {
  shape: LibraryShapeDef
  size?: number
}

/** A shape of the library, drawn from its own outline. */
export const LibraryShapeIcon = ({ shape, size }: ShapeIconProps) => (
  <Picture path={drawnIcon(shape)} isOpen={shape.open} size={size} />
)

/** One of many: it shows when it is drawn. */
export function ShapeIconInTurn({ shape }: ShapeIconProps) {
  const known = knownIcon(shape)
  const [drawn, setDrawn] = useState(known)
  useEffect(() => (known === undefined ? drawIconInTurn(shape, setDrawn) : undefined), [shape, known])
  return <Picture path={known ?? drawn ?? ''} isOpen={shape.open} />
}

const Picture = ({ path, isOpen, size = ICON_PX }: { path: string; isOpen?: boolean; size?: number }) => (
  <svg width={size} height={size} viewBox="0 0 16 16" aria-hidden="true" style={{ flex: 'none' }}>
    <path
      d={path}
      fill={isOpen ? 'none' : 'currentColor'}
      fillOpacity={0.3}
      fillRule="evenodd"
      stroke="currentColor"
      strokeWidth={0.7}
      strokeLinejoin="round"
    />
  </svg>
)
