// Blond hair is a little yellower than skin, and few threads can't tell such shades: people would look bald, older or like somebody
// else. So it gets yellower still.
import { rememberedOfTwo } from '../../../../src/shared/remembered'
import type { Lab } from '../../../../src/shared/threads/colour'
import { between } from '../faces/face-colours'
import type { PhotoRows } from '../light/photo-rows'
import { recoloured } from '../light/recoloured'
import { hairAndSkin, hairCells, usualTone } from './hair-cells'
import type { Portrait } from './portrait'

/** How many times as far from skin it gets. */
const FURTHER = 1.9
/** Dark hair stays as it is, and so do the dark strands of light hair. */
const LIGHT_HAIR = [38, 45]
const LIGHT_STRANDS = [25, 45]
/** How many steps yellower than skin blond hair usually is. */
const BLOND = [0, 3]

export const goldenHair = rememberedOfTwo((photo: PhotoRows, portrait: Portrait): PhotoRows => {
  const tones = hairAndSkin(photo, portrait)
  if (!tones) return photo
  const [skin, usual] = [tones.cheeks, tones.crown].map(usualTone)
  const isBlond =
    between(usual.L, LIGHT_HAIR[0], LIGHT_HAIR[1]) * between(yellower(usual, skin), BLOND[0], BLOND[1])
  // In coloured light hair may be less red than skin without being yellow.
  if (isBlond === 0 || usual.b < usual.a) return photo
  return recoloured(photo, hairCells(photo, portrait, tones), (lab, share) => {
    const own = isBlond * share * between(lab.L, LIGHT_STRANDS[0], LIGHT_STRANDS[1])
    const more = own * (FURTHER - 1) * Math.max(0, yellower(lab, skin))
    return more > 0 ? { ...lab, b: lab.b + more } : null
  })
})

/** How much yellower a colour is than skin in the same light; what is redder, too, is no blond. */
function yellower({ L, a, b }: Lab, skin: Lab): number {
  const lit = (L + 16) / (skin.L + 16)
  return b - lit * skin.b - Math.max(0, a - lit * skin.a)
}
