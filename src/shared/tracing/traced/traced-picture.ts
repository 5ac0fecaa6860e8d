// What the stitch engine is asked, and answers, when a picture becomes outlines. Lengths are pixels of the picture unless
// they say otherwise.
import type { Point } from '../../geometry/point'

export interface SegmentedColor {
  /** "#rrggbb", lower case. */
  readonly hex: string
  /** Of the picture, 0 to 100. */
  readonly percentage: number
  /** Of the picture's border, 0 to 1. */
  readonly edge_share?: number
  /** How many of the picture's corners it has. */
  readonly corners?: number
  /** Of the box round what it has of the border, 0 to 1: a stripe fills its own, a page has the artwork in it. */
  readonly box_share?: number
  /** The sides of the picture, 0 to 3, that it reaches in a straight line, as if it went on beyond them. */
  readonly sides?: readonly number[]
  /** Of the outline of a picture that was cut out and has nothing in its corners, 0 to 1. */
  readonly outline_share?: number
  /** Of a photo or scan: what is pale there may be paper. */
  readonly grainy?: true
  /** The colours that it blends into over many pixels. Those with a sharp border between them were drawn as two. */
  readonly fades_into?: readonly string[]
}

/** A picture is parted into no more colours. */
export const MOST_COLOURS = 32

export interface SegmentRequest {
  readonly image_path: string
  readonly max_colors?: number
}

export interface Segmentation {
  /** The largest first. */
  readonly colors: readonly SegmentedColor[]
  /** A PNG as a data URL: every pixel in the exact colour of its segment. */
  readonly preview: string
  /** Blended colours of soft edges that were given to the areas beside them. */
  readonly merged_blends?: number
  /** Goes back unchanged with every trace of this segmentation. */
  readonly fringes?: readonly unknown[]
  readonly image_width: number
  readonly image_height: number
}

export type TraceRole = 'fill' | 'outline' | 'ignore'

export interface ColorRole {
  readonly hex: string
  readonly role: TraceRole
  /** Sewn with the thread of this colour, and traced as one with it. */
  readonly merge_into?: string
  /** Of the page: areas of it inside the design are sewn although the page is not. */
  readonly enclosed?: 'fill'
}

/** What steers a trace, as the engine reads it. */
export interface TraceFields {
  readonly epsilon_factor?: number
  readonly smooth_px?: number
  /** Pixels². */
  readonly min_area?: number
  readonly detail_mm?: number
  readonly despeckle_mm2?: number
  readonly hole_despeckle_mm2?: number
  readonly corner_deg?: number
  readonly max_smooth_turn_deg?: number
  readonly corner_scale_mm?: number
  readonly node_fit_mm?: number
  readonly stroke_floor_mm?: number
  readonly stroke_floor_trap_mm?: number
  readonly region_floor_mm2?: number
  /** The longer side of what is sewn. */
  readonly finished_mm?: number
}

export interface TraceRequest extends TraceFields {
  readonly image_path: string
  readonly color_roles: readonly ColorRole[]
  readonly fringes?: readonly unknown[]
}

/** Areas meet edge to edge. Their order is that in which they are sewn. */
export interface TracedRegion {
  readonly points: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  readonly role: 'fill' | 'outline'
  /** Of an outline: its ends don't meet. */
  readonly open?: true
  /** A small letter, or a mark of one: thread from one to the next would look like a part of it. */
  readonly stands_free?: true
  /** Of a photo, in which nothing was drawn, and no figures stand apart on cloth. */
  readonly of_photo?: true
  readonly hex: string
  readonly corner_nodes?: readonly number[]
  readonly corners_explicit?: boolean
  readonly hole_corner_nodes?: readonly (readonly number[])[]
  /** Pixels². */
  readonly area?: number
}

export interface TracedPicture {
  readonly shapes: readonly TracedRegion[]
  /** The middle of each part of the picture that is too small to sew. */
  readonly left_out: readonly Point[]
  /** Most of it is finer than thread, and was drawn together into larger areas. */
  readonly is_too_fine?: true
}
