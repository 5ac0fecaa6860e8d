/*
 * Draws three fighters by giving athlete a trunk line, a head and limbs sorted into far and near
 * lists. Height runs towards negative y, so heads sit near -95 and feet near -5. The foil and the
 * gloves travel as an extra argument of arm, the trousers as one of leg.
 */
import { dot, fused, k, slot, stroke, taper } from '../../../drawing'
import { arm, athlete, head, leg, legInShorts, TOUSLED } from '../../../kits/athletes'

/** His mask covers the whole head, the foil points at the other. */
export const fencer = () => {
  const mask = k`-8 -3, -4 -10, 4 -11, 11 -6, 13 2, 9 10, 4 15 c, -3 12 c, -8 5`
  const foil = fused(
    k`36 -81 c, 40 -80, 43 -71, 40 -62, 36 -61 c`,
    stroke(
      taper(3.6, 2.8),
      k`38 -71,
    90 -75`,
      'butt',
      'round',
    ),
  )
  return athlete({
    trunk: k`2 -74, -2 -48`,
    head: head(9, -93, 0, mask),
    far: [
      arm(k`0 -74, -18 -80, -20 -98`),
      arm(k`4 -74, 20 -68, 36 -71`, foil),
      leg(k`-2 -48, -24 -28, -48 -6, -38 -5`),
      leg(k`-2 -48, 24 -38, 26 -5, 36 -5`),
    ],
  })
}

/** Wide trousers, a belt with loose ends. */
export const highKick = () => {
  // The cloth follows the leg's path but stops before the foot: the standing leg goes on to -8 -5,
  // while its trouser ends at -8 -14.
  const trousers = (way: ReturnType<typeof k>) => stroke(taper(15, 13.4), way, 'butt')
  // The belt ends are fused to the first piece and the belt slot is cut from it, so this relies on
  // athlete putting the body first.
  const [body, ...others] = athlete({
    trunk: k`-18 -80, -5 -55`,
    head: head(-24, -100, -14, TOUSLED),
    far: [
      arm(k`-18 -80, -2 -70, 6 -84`),
      leg(k`-5 -55, -7 -30, -8 -5, 2 -5`, trousers(k`-5 -55, -7 -30, -8 -14`)),
      leg(k`-4 -56, 20 -70, 42 -86, 36 -95`, trousers(k`-4 -56, 20 -70, 35 -81`)),
      arm(k`-20 -80, -36 -70, -26 -60`),
    ],
  })
  return [
    fused(body, stroke(3.8, k`-12 -62, -24 -44`, 'butt'), stroke(3.8, k`-11 -62, -13 -40`, 'butt')).holed(
      slot(k`-13 -64,
    -3 -59`),
    ),
    ...others,
  ]
}

export const boxer = () =>
  athlete({
    trunk: k`6 -78, -2 -50`,
    head: head(15, -95, 8),
    far: [leg(k`0 -50, 16 -30, 16 -5, 26 -5`), arm(k`8 -80, 28 -78, 44 -88`, dot(47, -90, 8.6))],
    near: [legInShorts(k`-2 -50, -8 -28, -24 -6, -14 -5`), arm(k`4 -77, 6 -56, 19 -63`, dot(23, -65, 8.4))],
  })
