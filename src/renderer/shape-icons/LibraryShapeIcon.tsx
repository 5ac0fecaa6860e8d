import type { LibraryShapeDef } from '../../shape-library/model'
import { iconPath } from './icon-path'

interface ShapeIconProps {
  shape: LibraryShapeDef
  size?: number
}

/** A shape of the library, drawn from its own outline. */
export const LibraryShapeIcon = ({ shape, size = 20.5 }: ShapeIconProps) => (
  <svg width={size} height={size} viewBox="0 0 16 16" aria-hidden="true" style={{ flex: 'none' }}>
    <path
      d={iconPath(shape)}
      fill={shape.open ? 'none' : 'currentColor'}
      fillOpacity={0.3}
      fillRule="evenodd"
      stroke="currentColor"
      strokeWidth={0.7}
      strokeLinejoin="round"
    />
  </svg>
)
