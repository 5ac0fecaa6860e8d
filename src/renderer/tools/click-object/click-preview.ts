// What a click with Click to Object would take up from the picture under the design. The tool finds it out, from where the
// pointer is (hover.ts), and its marks show it.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'

export interface ClickPreview {
  /** The area under the pointer, tinted, and where it lies in the document. */
  readonly area: {
    readonly picture: CanvasImageSource
    readonly x: number
    readonly y: number
    readonly width: number
    readonly height: number
  } | null
  /** The outlines of strokes that would be made. */
  readonly rings: readonly (readonly Point[])[]
}

export const clickPreview = createStore<{ preview: ClickPreview | null }>(() => ({ preview: null }))
export const showClickPreview = (preview: ClickPreview | null): void => clickPreview.setState({ preview })
