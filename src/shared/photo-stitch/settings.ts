// What the user may set for a photo that is sewn. Lengths are in millimetres.
import type { SettingRange } from '../document/settings/setting-ranges'

export const PHOTO_STYLES = ['colour', 'mono'] as const
export const PHOTO_SHAPES = ['rectangle', 'rounded', 'oval', 'circle'] as const
export const PHOTO_EDGES = ['straight', 'feathered'] as const
export const PHOTO_BORDERS = ['none', 'running', 'satin'] as const
export const PHOTO_LIGHTS = ['sparse', 'line', 'none'] as const

export type PhotoStyle = (typeof PHOTO_STYLES)[number]
export type PhotoShape = (typeof PHOTO_SHAPES)[number]
export type PhotoEdge = (typeof PHOTO_EDGES)[number]
export type PhotoBorder = (typeof PHOTO_BORDERS)[number]
/** What one thread sews where the photo is light: a line on every third row, on every row, or nothing. */
export type PhotoLight = (typeof PHOTO_LIGHTS)[number]

/** A part of the photo, in shares of its width and height. It may reach past the photo. */
export interface PhotoCrop {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
}

export interface PhotoStitchSettings {
  /** Threads blended row by row, or one thread whose lines widen in the dark. */
  readonly style: PhotoStyle
  readonly shape: PhotoShape
  readonly edge: PhotoEdge
  readonly border: PhotoBorder
  readonly borderWidthMm: number
  /** The code of a thread; null is the darkest of the photo. */
  readonly borderThread: string | null
  readonly widthMm: number
  readonly heightMm: number
  readonly crop: PhotoCrop
  readonly autoLevels: boolean
  readonly brightness: number
  readonly contrast: number
  readonly midtones: number
  readonly saturation: number
  readonly sharpen: number
  readonly detail: number
  readonly angleDeg: number
  readonly stitchMm: number
  readonly threadCount: number
  /** Codes of threads that stay when threads are chosen anew. */
  readonly locked: readonly string[]
  readonly fabricShows: boolean
  readonly rowMm: number
  readonly underlay: boolean
  /** The code of the only thread; null leaves the choice to the engine. */
  readonly monoThread: string | null
  readonly lineMm: number
  readonly light: PhotoLight
}

export const PHOTO_STITCH_DEFAULTS: PhotoStitchSettings = {
  style: 'colour',
  shape: 'rectangle',
  edge: 'straight',
  border: 'none',
  borderWidthMm: 2,
  borderThread: null,
  widthMm: 100,
  heightMm: 100,
  crop: { x: 0, y: 0, w: 1, h: 1 },
  autoLevels: true,
  brightness: 0,
  contrast: 0,
  midtones: 0,
  saturation: 0,
  sharpen: 20,
  detail: 50,
  angleDeg: 0,
  stitchMm: 3,
  threadCount: 8,
  locked: [],
  fabricShows: false,
  rowMm: 0.4,
  underlay: true,
  monoThread: null,
  lineMm: 1.2,
  light: 'sparse',
}

export const PHOTO_STITCH_RANGES = {
  sizeMm: { min: 10, max: 400 },
  borderWidthMm: { min: 1, max: 6, step: 0.1 },
  /** Brightness, contrast, midtones and saturation. */
  adjust: { min: -100, max: 100 },
  sharpen: { min: 0, max: 100 },
  threadCount: { min: 2, max: 16 },
  detail: { min: 0, max: 100 },
  angleDeg: { min: 0, max: 179 },
  rowMm: { min: 0.3, max: 1, step: 0.05 },
  lineMm: { min: 0.8, max: 3, step: 0.1 },
  stitchMm: { min: 1.5, max: 5, step: 0.1 },
} as const satisfies Record<string, SettingRange>
