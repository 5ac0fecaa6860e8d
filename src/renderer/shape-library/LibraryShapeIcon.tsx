import type { LibraryShapeDef, Ring } from '../../shape-library/model'
import { inBox } from '../../shape-library/placement'
import { remembered } from '../../shared/remembered'

const ICON_PX = 20.5
const ICON_BOX = { centre: { x: 8, y: 8 }, halfWidth: 6.4, halfHeight: 6.4 }
const WIDE_ICON_BOX = { ...ICON_BOX, halfHeight: 4.2 }

const iconPath = remembered((shape: LibraryShapeDef): string => {
  const ringPath = (ring: Ring) =>
    `M${inBox(shape.wide ? WIDE_ICON_BOX : ICON_BOX, ring)
      .map(({ x, y }) => `${x.toFixed(2)} ${y.toFixed(2)}`)
      .join('L')}${shape.open ? '' : 'Z'}`
  return shape.parts.flatMap(({ outline, holes = [] }) => [outline, ...holes].map(ringPath)).join('')
})

/** A shape of the library, drawn from its own outline. */
export const LibraryShapeIcon = ({ shape, size = ICON_PX }: { shape: LibraryShapeDef; size?: number }) => (
  <svg width={size} height={size} viewBox="0 0 16 16" aria-hidden="true" style={{ flex: 'none' }}>
    <path
      d={iconPath(shape)}
      fill={shape.open ? 'none' : 'currentColor'}
      fillOpacity={0.3}
      fillRule="evenodd"
      stroke="currentColor"
      strokeWidth={0.9}
      strokeLinejoin="round"
    />
  </svg>
)
