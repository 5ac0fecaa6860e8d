// In cool light skin is purple or grey, and in thread it looks bruised or like stone. So people get some of the colour that it lacks.
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import { partCells } from '../faces/face-areas'
import { between } from '../faces/face-colours'
import type { KnownFace } from '../faces/known-faces'
import { hasColours, type Tint, tintOf, usualSkin } from '../faces/usual-skin'
import { labsWhere } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'
import type { Portrait } from './portrait'

type Colour = Pick<Tint, 'red' | 'yellow'>

/** How yellow skin is beside its red where it is surely purple, and where it may just be rosy. */
const PURPLE = [0.45, 0.55]
/** How yellow it usually is, and how much of what it lacks it gets. */
const USUAL = 0.8
const SHARE = 0.6
/** How red grey skin gets, as the palest is. With more of it, white hair would be pink. */
const PALEST = 0.09
/** By how much redder some of a face is than the rest, but for a few cells. In photos without colours, toned ones too, it hardly is. */
const COLOURFUL = 0.12
const FEW = 0.05

export const warmedPeople = rememberedOfTwo((photo: PhotoRows, { found, person }: Portrait): PhotoRows => {
  const lacks = found.flatMap((face) => {
    const skin = usualSkin(photo, face)
    return skin ? [missingColour(photo, face, skin)] : []
  })
  // Beside somebody whose skin lacks nothing the light isn't cool.
  const least = (of: keyof Colour) => Math.min(...lacks.map((colour) => colour[of]))
  const more = lacks.length ? { red: least('red'), yellow: least('yellow') } : NOTHING
  if (more.red === 0 && more.yellow === 0) return photo
  return recoloured(photo, person, ({ L, a, b }, share) => {
    const lit = share * (L + 16)
    return { L, a: a + more.red * lit, b: b + more.yellow * lit }
  })
})

const NOTHING: Colour = { red: 0, yellow: 0 }

function missingColour(photo: PhotoRows, face: KnownFace, skin: Tint): Colour {
  const { red, yellow } = skin
  if (yellow > 0 && red > 0) {
    const purple = between(yellow / red, PURPLE[1], PURPLE[0])
    return { red: 0, yellow: SHARE * purple * Math.max(0, USUAL * red - yellow) }
  }
  // What is clearly blue is painted, or lit in colours that people want to see.
  if (hasColours(skin) || !isInColours(photo, face)) return NOTHING
  return { red: PALEST - red, yellow: USUAL * PALEST - yellow }
}

function isInColours(photo: PhotoRows, face: KnownFace): boolean {
  const within = partCells(photo, [face], 'face')
  const reds = Float32Array.from(
    labsWhere(photo, (cell) => within[cell] === 1),
    (lab) => tintOf(lab).red,
  ).sort()
  const few = Math.floor(FEW * reds.length)
  return reds.length > 0 && reds[reds.length - 1 - few] - reds[few] > COLOURFUL
}
