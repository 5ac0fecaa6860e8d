import type { LibraryShapeDef } from '../../shape-library/model'
import { remembered } from '../../shared/remembered'
import { iconPath } from './icon-path'

const ICON_PX = 20.5

/** A shape whose drawing fails has an empty icon. */
const knownPath = remembered((shape: LibraryShapeDef): string => {
  try {
    return iconPath(shape)
  } catch (error) {
    console.error(`[shapes] "${shape.id}" could not be drawn:`, error)
    return ''
  }
})

/** A shape of the library, drawn from its own outline. */
export const LibraryShapeIcon = ({ shape, size = ICON_PX }: { shape: LibraryShapeDef; size?: number }) => (
  <svg width={size} height={size} viewBox="0 0 16 16" aria-hidden="true" style={{ flex: 'none' }}>
    <path
      d={knownPath(shape)}
      fill={shape.open ? 'none' : 'currentColor'}
      fillOpacity={0.3}
      fillRule="evenodd"
      stroke="currentColor"
      strokeWidth={0.9}
      strokeLinejoin="round"
    />
  </svg>
)
