// In cool light skin is purple, and in thread it looks bruised. So people get some of the yellow that their skin lacks.
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import { between } from '../faces/face-colours'
import { type Tint, usualSkin } from '../faces/usual-skin'
import { labOfCell, lightOfLab } from '../light/lab-of-light'
import type { PhotoRows } from '../light/photo-rows'
import type { Portrait } from './portrait'

/** How yellow skin is beside its red where it is surely purple, and where it may just be rosy. */
const PURPLE = [0.45, 0.55]
/** How yellow it usually is, and how much of what it lacks it gets. */
const USUAL = 0.8
const SHARE = 0.6

export const warmedPeople = rememberedOfTwo((photo: PhotoRows, { found, person }: Portrait): PhotoRows => {
  const lacks = found.flatMap((face) => {
    const skin = usualSkin(photo, face)
    return skin ? [missingYellow(skin)] : []
  })
  // Beside somebody whose skin isn't purple the light isn't cool.
  const more = lacks.length ? SHARE * Math.min(...lacks) : 0
  if (more === 0) return photo
  const light = photo.light.slice()
  for (const [cell, share] of person.entries()) {
    if (share === 0) continue
    const { L, a, b } = labOfCell(photo.light, cell)
    light.set(lightOfLab({ L, a, b: b + more * share * (L + 16) }), cell * 3)
  }
  return { ...photo, light }
})

function missingYellow({ red, yellow }: Tint): number {
  // What is blue is painted, or lit in colours that people want to see.
  if (yellow <= 0 || red <= 0) return 0
  return between(yellow / red, PURPLE[1], PURPLE[0]) * Math.max(0, USUAL * red - yellow)
}
