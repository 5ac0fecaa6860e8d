import type { Box } from '../../src/shared/geometry/box'

/** What two boxes share. Its sides are negative where they lie apart. */
export const boxShared = (a: Box, b: Box): Box => ({
  minX: Math.max(a.minX, b.minX),
  minY: Math.max(a.minY, b.minY),
  maxX: Math.min(a.maxX, b.maxX),
  maxY: Math.min(a.maxY, b.maxY),
})
