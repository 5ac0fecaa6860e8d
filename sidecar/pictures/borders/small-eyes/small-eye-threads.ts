// The threads that show the dot, the pupil and the white of a small eye.
import { hexToLab, type Lab, labDistance } from '../../../../src/shared/threads/colour'

/** What is dark in an eye is no lighter than this, and darker than the skin by so much. */
const DARK = 45
const DARKER = 10
/** Its thread is so far from the colour of the skin: on dark skin an iris may be the lighter one of both. */
const UNLIKE_SKIN = 10
/** A pupil covers no more of an iris. */
const PUPIL_SHARE = 0.7
/** A thread that is farther from the colour of an iris isn't used for it. */
const OTHER_IRIS = 25

export const isDarkOn = (skin: Lab, { L }: Lab): boolean => L <= Math.min(DARK, skin.L - DARKER)

export const darkThread = (threads: readonly string[], seen: Lab, skin: Lab): string | undefined =>
  nearestThread(threads, seen, (thread) => isDarkOn(skin, thread))

/** `seen` are the colours of the dot's pixels, the darkest first. A grey iris for a brown one would look blind: then all of it is a pupil. */
export function dotThread(threads: readonly string[], seen: readonly Lab[], skin: Lab): string | undefined {
  const iris = seen[Math.floor(PUPIL_SHARE * seen.length)]
  const hex = nearestThread(threads, iris, (thread) => labDistance(thread, skin) >= UNLIKE_SKIN)
  const isLikeIris = hex && labDistance(hexToLab(hex), iris) <= OTHER_IRIS
  return isLikeIris ? hex : darkThread(threads, seen[0], skin)
}

/** Compression lends a small white the hue of the skin: the whitest colour of the picture has none. */
export const whiteThread = (colours: readonly string[], own: string): string =>
  colours.reduce((most, hex) => (hexToLab(hex).L > hexToLab(most).L ? hex : most), own)

function nearestThread(
  threads: readonly string[],
  seen: Lab,
  isFit: (thread: Lab) => boolean,
): string | undefined {
  const distance = (hex: string) => labDistance(hexToLab(hex), seen)
  return threads.filter((hex) => isFit(hexToLab(hex))).sort((a, b) => distance(a) - distance(b))[0]
}
