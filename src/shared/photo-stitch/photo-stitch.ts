// A photo stitch as the window asks for it and as the engine answers: the names are those of the engine's requests.
import type { Pair } from '../geometry/point'
import type { PhotoCrop, PhotoEdge, PhotoLight, PhotoShape, PhotoStyle } from './settings'

export interface PhotoThread {
  readonly code: string
  readonly name: string
  /** "#rrggbb". */
  readonly rgb: string
}

/** The threads that a photo stitch is chosen from. */
export interface PhotoChart {
  readonly id: string
  readonly threads: readonly PhotoThread[]
}

export interface PhotoAdjustments {
  readonly auto_levels: boolean
  readonly brightness: number
  readonly contrast: number
  readonly midtones: number
  readonly saturation: number
  readonly sharpen: number
}

export interface PhotoStitchRequest {
  readonly image_path: string
  readonly chart: PhotoChart
  readonly style: PhotoStyle
  readonly shape: PhotoShape
  readonly edge: PhotoEdge
  readonly width_mm: number
  readonly height_mm: number
  readonly crop: PhotoCrop
  readonly adjust: PhotoAdjustments
  readonly detail: number
  readonly angle_deg: number
  readonly stitch_mm: number
  readonly fabric: string
  readonly thread_count: number
  /** Codes of threads that have to be among the chosen ones. */
  readonly locked: readonly string[]
  readonly fabric_shows: boolean
  readonly row_mm: number
  readonly underlay: boolean
  readonly mono_thread?: string
  readonly line_mm: number
  readonly light: PhotoLight
  /** Codes of threads that must not be chosen. */
  readonly excluded: readonly string[]
}

export interface PhotoStitchBreak {
  /** The first point after it. */
  readonly index: number
  readonly kind: 'jump' | 'trim' | 'stop'
}

/** A run of one thread. */
export interface PhotoStitchBlock {
  /** x0, y0, x1, y1 …, from the top left corner of the photo stitch. */
  readonly points: readonly number[]
  readonly breaks: readonly PhotoStitchBreak[]
  /** The points that only lead beneath other thread, or hold the cloth there. */
  readonly beneath?: readonly number[]
  readonly color: string
  readonly lead?: 'continue' | 'jump' | 'trim' | 'stop'
  readonly name: string
  readonly thread: PhotoThread & { readonly chart: string }
}

export interface PhotoPaletteEntry extends PhotoThread {
  /** Of the area, or of the cover when there is one thread: 0 to 1. */
  readonly share: number
  readonly locked: boolean
}

export interface PhotoStitchResult {
  readonly width_mm: number
  readonly height_mm: number
  /** In the order in which they are sewn. */
  readonly blocks: readonly PhotoStitchBlock[]
  /** Millimetres; null for a photo that its own transparency shapes. */
  readonly outline: readonly Pair[] | null
  readonly palette: readonly PhotoPaletteEntry[]
  readonly previews?: {
    /** A data URL: which thread sews each spot. */
    readonly map?: string
  }
  readonly stats: {
    readonly stitches: number
    readonly threads: number
    /** Cuts within a colour. */
    readonly trims: number
    readonly stitches_per_mm2: number
    readonly min_stitch_mm?: number
  }
  readonly timing_ms: { readonly total_ms: number }
}
