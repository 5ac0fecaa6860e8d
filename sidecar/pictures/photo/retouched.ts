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

/** So much of a place is a mouth for sure. */
const KNOWN = 0.5

export interface Retouched {
  readonly photo: LightField
  /** How much of each pixel is lips, teeth and a mouth as a whole, in place of red, green and blue. Unsure mouths have none. */
  readonly mouths: LightField
  /** Faces whose mouths are known and show no teeth. */
  readonly closed: readonly KnownFace[]
}

/** Null when no face has parts that are known. */
export function retouched(photo: LightField, pixelMm: number, faces: readonly KnownFace[]): Retouched | null {
  if (!faces.some(({ parts }) => parts)) return null
  const light = Float32Array.from(photo.light)
  const mouths = Float32Array.from(light, (_, i) => (i % 4 === 3 ? 1 : 0))
  const closed: KnownFace[] = []
  for (const face of faces) {
    if (!face.parts) continue
    const view = faceView({ ...photo, light }, pixelMm, face.parts)
    const skin = softSkin(view)
    const teeth = paintTeeth(view, skin)
    const painted = paintLips(view, skin, teeth)
    view.lips.forEach((share, at) => {
      const told = [painted?.lips, teeth, painted?.mouth].map((part) => part?.[at] ?? 0)
      if (share > 0) mouths.set(told, view.inPhoto(at))
    })
    if (!teeth && painted?.mouth.some((share) => share > KNOWN)) closed.push(face)
    clearEyes(view)
    paintOver(light, view)
  }
  return { photo: { ...photo, light }, mouths: { ...photo, light: mouths }, closed }
}
