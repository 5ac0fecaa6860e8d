// A neck that gets the thread of the chin above it makes a face long and heavy, so it is sewn with more shade below the jaw where the photo
// has little. Threads are chosen before: others would change the whole face.
import { faceAreas } from './face-areas'
import { between, skinLikeness } from './face-colours'
import type { FaceParts } from './face-parts'
import { labOfLight, lightOfLab } from './lab-of-light'
import type { PhotoRows } from './photo-rows'
import type { KnownFace } from './retouched'

/** A neck is at least so much darker than the chin. */
const DARKER = 16

export function shadeUnderChins(photo: PhotoRows, faces: readonly KnownFace[]): PhotoRows {
  const light = Float32Array.from(photo.light)
  for (const { parts } of faces) if (parts) shadeUnder(photo, parts, light)
  return { ...photo, light }
}

function shadeUnder(photo: PhotoRows, parts: FaceParts, light: Float32Array): void {
  const { columns, rowMm, cellMm, inside, onCloth } = photo
  const { face, chin } = faceAreas(parts)
  const labAt = (cell: number) => labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2])
  const neck = new Map<number, number>()
  const [above, below] = [new Mean(), new Mean()]
  for (let cell = 0; cell < inside.length; cell++) {
    if (!inside[cell]) continue
    const { x, y } = onCloth(((cell % columns) + 0.5) * cellMm, (Math.floor(cell / columns) + 0.5) * rowMm)
    const near = chin(x, y)
    if (near === 0) continue
    const lab = labAt(cell)
    const skin = near * skinLikeness(lab)
    if (face(x, y) > 0) above.add(lab.L, skin)
    else {
      below.add(lab.L, skin)
      neck.set(cell, skin)
    }
  }
  // Below a beard a neck is lighter, and stands out as it is.
  const missing = between(Math.abs(above.value - below.value), DARKER, 0) * DARKER
  for (const [cell, share] of neck) {
    const lab = labAt(cell)
    light.set(lightOfLab({ ...lab, L: lab.L - missing * share }), cell * 3)
  }
}

class Mean {
  #sum = 0
  #weight = 0

  add(value: number, weight: number): void {
    this.#sum += weight * value
    this.#weight += weight
  }

  get value(): number {
    return this.#weight > 0 ? this.#sum / this.#weight : 0
  }
}
