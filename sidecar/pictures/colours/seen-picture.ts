import type { Picture, Raster } from '../picture-file'
import type { ColourPair } from './pixels/colour-borders'
import type { Palette } from './pixels/palette'

/** What is known of a picture while its colours are looked for. */
export interface SeenPicture {
  readonly picture: Picture
  /** The pixels that are looked at. */
  readonly raster: Raster
  /** Few colours, each the same to the last level, and no JPEG. */
  readonly isExact: boolean
  /** It was small and compressed, and has clear edges again. */
  readonly isRestored: boolean
  /** By how many levels neighbouring pixels differ as a rule: in a compressed drawing by none. */
  readonly grain: number
  readonly kinds: Uint8Array
  readonly palette: Palette
  /** Which colour of the palette each pixel has; `NO_COLOUR` where the picture is transparent. */
  readonly labels: Uint8Array
  /** What was measured on the borders between colours, those that were given to others included. */
  readonly pairs: readonly ColourPair[]
  /** How many colours of soft edges and of uneven light were given to the areas beside them. */
  readonly blends: number
}
