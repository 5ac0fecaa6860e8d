// Whether two quiet areas were drawn in different tones, or differ only by the dirt of compression.
import { labDistance } from '../../../../src/shared/threads/colour'
import { colourDistance, hueOffset } from '../pixels/colour-distance'
import type { Area } from '../pixels/quiet-areas'

/** Two tones are so different. Half of it is still the dirt of compression, and twice as much loses the shade in a drawn face. */
const OTHER_TONE = 3.4
/** That dirt is hue more than light. What was drawn in another tone is lighter or darker, by this share of the difference. */
const LIGHTER_BY = 0.5
/** A JPEG keeps hue in steps, and what lies between two of them comes out as either: they differ by no more levels. */
const HUE_STEP = 4.5
/** What differs in hue alone is that dirt, which stays in its block: twice as different, it's half as broad, in pixels. */
const DIRT_REACH = 85
/** The dirt is different everywhere: a tone that areas show again and again, in so many pixels, was drawn, however narrow they are. */
const SHOWN_AGAIN = { alike: 1.2, pixels: 1000 }

/** Tells for some areas of a picture. `size` is that of a pixel of the file: in an enlarged one the blocks of a JPEG are larger. */
export function otherTones(areas: readonly Area[], size: number): (one: Area, other: Area) => boolean {
  const isShownAgain = ({ lab }: Area) =>
    areas.reduce((sum, area) => sum + (labDistance(area.lab, lab) < SHOWN_AGAIN.alike ? area.pixels : 0), 0) >
    SHOWN_AGAIN.pixels * size
  return (one, other) => {
    const distance = labDistance(one.lab, other.lab)
    if (colourDistance(one.lab, other.lab) <= OTHER_TONE) return false
    if (Math.abs(one.lab.L - other.lab.L) > LIGHTER_BY * distance) return true
    if (hueOffset(one.colour, other.colour) <= HUE_STEP) return false
    return distance * Math.min(one.breadth, other.breadth) > DIRT_REACH || isShownAgain(other)
  }
}
