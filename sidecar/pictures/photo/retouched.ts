// Faces as a portrait painter sees them, before a photo is laid in rows: few threads can't show each fold, and a face is known by
// its eyes, nose and mouth. Where these lie is told by `faceParts`; what belongs to them the photo itself tells, for their lines may
// be a little off.
import { clearEyes } from './clear-eyes'
import type { FaceParts } from './face-parts'
import { faceView, paintOver } from './face-view'
import type { Face } from './faces'
import { paintLips, paintTeeth } from './painted-mouth'
import type { LightField } from './resampled'
import { softSkin } from './soft-skin'

export interface KnownFace extends Face {
  /** Null when they can't be told. */
  readonly parts: FaceParts | null
}

export function retouched(photo: LightField, pixelMm: number, faces: readonly KnownFace[]): LightField {
  if (!faces.some(({ parts }) => parts)) return photo
  const light = Float32Array.from(photo.light)
  for (const { parts } of faces) {
    if (!parts) continue
    const view = faceView({ ...photo, light }, pixelMm, parts)
    const skin = softSkin(view)
    paintLips(view, skin)
    paintTeeth(view, skin)
    clearEyes(view)
    paintOver(light, view)
  }
  return { ...photo, light }
}
