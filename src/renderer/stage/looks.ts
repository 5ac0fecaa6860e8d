import type { StartViewMode } from '../../shared/preferences/preferences'
import type { StitchLook } from './thread/sewn-object'

/** How a design is drawn. */
export type ViewMode = StartViewMode

/** The flat looks show objects as areas and outlines, the others their stitches. */
export const isFlat = (mode: ViewMode): boolean => mode === 'solid' || mode === 'wireframe'

/** What stitches look like in each; in the flat ones, those that have no object. */
export const STITCH_LOOKS: Readonly<Record<ViewMode, StitchLook>> = {
  solid: 'solid',
  wireframe: 'stitch',
  stitch: 'stitch',
  realistic: 'realistic',
}
