// A picture as its colours are looked for: restored or without grain, and in a size in which its areas can be told apart.
import type { Picture, Raster } from '../../picture-file'
import { restoredPicture } from '../../restored/restored-picture'
import { hasExactColours } from './exact-colours'
import { pictureGrain, withoutGrain } from './grain'
import { pixelKinds } from './pixel-kinds'
import { settleColours } from './settled-colours'
import { enlargedDrawing, isRestorable, reducedPhoto } from './working-size'

export interface SeenPicture {
  readonly picture: Picture
  /** Few colours, each the same to the last level; exact is what no JPEG has mixed, either. */
  readonly isClean: boolean
  readonly isExact: boolean
  readonly isRestored: boolean
  readonly grain: number
  /** Its own pixels without their grain, which tell its colours. */
  readonly clean: Raster
  readonly cleanKinds: Uint8Array
  /** The same or, of a small drawing, larger ones: they would blur its colours, but its areas gain by it. */
  readonly raster: Raster
  readonly kinds: Uint8Array
}

export function seenPicture(picture: Picture): SeenPicture {
  const isClean = hasExactColours(picture.raster)
  const isExact = isClean && !picture.isJpeg
  const isRestored = !isExact && isRestorable(picture.raster)
  const sized = isRestored ? restored(picture.raster) : reducedPhoto(picture.raster, isExact)
  const grain = isExact ? 0 : pictureGrain(sized)
  const clean = withoutGrain(sized, grain)
  const cleanKinds = pixelKinds(clean, grain)
  const raster = isRestored ? clean : enlargedDrawing(clean, isExact)
  const kinds = raster === clean ? cleanKinds : pixelKinds(raster, grain)
  return { picture, isClean, isExact, isRestored, grain, clean, cleanKinds, raster, kinds }
}

function restored(raster: Raster): Raster {
  const picture = restoredPicture(raster)
  settleColours(picture)
  return picture
}
