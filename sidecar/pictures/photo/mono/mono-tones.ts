// In one thread a dark photo would be a plate of stitches. So its tones are spread before it is sewn, by its face when it has one:
// lit skin becomes nearly cloth, and eyes, mouth and hair stay dark. Light photos hardly change.
import { faceCells } from '../faces/faces'
import { knownFaces } from '../faces/known-faces'
import { labOfLight, lightOfLab } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { LightField } from '../light/resampled'

/** Lightness goes from 0 to 1 here. What becomes black or white lies within these, and so far apart at least. */
const LIGHTEST_BLACK = 0.15
const DARKEST_WHITE = 0.95
const LEAST_RANGE = 0.3
/** Shares of the cells that are darker than the dark, the middle and the light tones of a photo or face. */
const [DARK, MIDDLE, LIGHT] = [0.02, 0.5, 0.98]
/** What the middle and the light tones become: only what is lighter still is bare cloth. */
const MIDDLE_BECOMES = { face: 0.6, photo: 0.5 }
const LIGHT_BECOMES = 0.78
/** By night, more light would be noise. */
const LEAST_POWER = 0.4
/** A photo isn't about a face that takes less of it. */
const LEAST_FACE = 0.02

/** `photo` shows the same as `field`, in rows. */
export function monoTones(field: LightField, photo: PhotoRows): LightField {
  const curve = toneCurve(photo)
  const light = Float32Array.from(field.light)
  for (let at = 0; at < light.length; at += 4) {
    const alpha = light[at + 3]
    if (alpha < 1e-3) continue
    const { L } = labOfLight(light[at] / alpha, light[at + 1] / alpha, light[at + 2] / alpha)
    const [grey] = lightOfLab({ L: 100 * curve(L / 100), a: 0, b: 0 })
    light.fill(alpha * grey, at, at + 3)
  }
  return { ...field, light }
}

function toneCurve(photo: PhotoRows): (tone: number) => number {
  const { inside, light } = photo
  const onFaces = faceCells(photo, knownFaces(photo))
  const tones = Float32Array.from(
    inside,
    (_, cell) => labOfLight(light[cell * 3], light[cell * 3 + 1], light[cell * 3 + 2]).L / 100,
  )
  const all = tones.filter((_, cell) => inside[cell]).sort()
  const face = tones.filter((_, cell) => onFaces[cell] > 0.5).sort()
  const [seen, middle] =
    face.length > LEAST_FACE * all.length ? [face, MIDDLE_BECOMES.face] : [all, MIDDLE_BECOMES.photo]

  const black = Math.min(LIGHTEST_BLACK, toneAt(all, DARK))
  const white = Math.min(DARKEST_WHITE, Math.max(black + LEAST_RANGE, toneAt(seen, LIGHT) / LIGHT_BECOMES))
  const spread = (tone: number) => Math.max(0, Math.min(1, (tone - black) / (white - black)))
  // What is light enough already stays.
  const power = Math.log(middle) / Math.log(Math.min(middle, spread(toneAt(seen, MIDDLE))))
  return (tone) => spread(tone) ** Math.max(LEAST_POWER, power)
}

const toneAt = (sorted: Float32Array, share: number) => sorted[Math.floor(share * sorted.length)]
