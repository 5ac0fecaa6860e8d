// What dancers wear.
import { both, box, corner, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'

export const balletShoes = (): Piece[] => {
  // The shoe is drawn lying flat with its toe to the right; at() then turns it by 96 degrees, so
  // it hangs with the toe down. Its partner is the mirror image.
  const shoe =
    k`-30 -4, -29.6 -14, -28.6 -23 c, -16 -19.4, -4 -17.4, 10 -17.6, 24 -18, 35.4 -14.6 c, 36.4 -3.6 c,
    26 0, 12 0.4, -6 -2, -20 0, -27 -0.6`
      .holed(
        k`-24 -17, -14 -15.2, -4 -12.6, 0 -9.4, -4 -6.4, -13 -5, -22 -5, -25.4 -10`,
        slot(k`20 -14, 18.6 -4`),
      )
      .at(-30, -46, 96)
  const bow = fused(
    both(
      stroke(3.6, k`10 -77, 12 -86, 14 -96, 8 -106, 0 -110`, 'butt'),
      k`3 -114 c, 12 -122, 22 -125, 26 -119, 20 -112, 9 -111.4`.holed(
        k`9 -115.4, 15 -119, 21 -120.4, 21.4 -117.6, 16 -115`,
      ),
    ),
    box(-4.4, -117, 4.4, -107, 2),
  )
  return [shoe, shoe.mirrored(), bow]
}

interface Tier {
  /**
   * Half the width at the top edge; across is likewise half the width, at the hem.
   */
  readonly waist: number
  readonly top: number
  readonly across: number
  /**
   * Height of the hem at its two outer ends; the middle lies lower by sag.
   */
  readonly hem: number
  /**
   * Must be a whole number above zero, since the hem's width is divided by it.
   */
  readonly scallops: number
  readonly sag: number
}

/** One layer of tulle; its hem sags in the middle. */
const tier = ({ waist, top, across, hem, scallops, sag }: Tier): Piece => {
  // A parabola with its full drop in the middle and none at the ends: with hem -58, sag 4 and
  // across 42 it gives -54 at x 0 and -58 at x 42.
  const hemAt = (x: number) => hem + sag * (1 - (x / across) ** 2)
  const step = (2 * across) / scallops
  // Scallops run from right to left. With a step of 16.8 the first goes from x 42 to 25.2 and is
  // lowest at 33.6, 6 below the hem line. It returns no starting node, because the previous
  // scallop or the outline has already placed it.
  const scallop = (i: number) => {
    const from = across - i * step
    const low = [0.2, 0.5, 0.8].map((share) => {
      const x = from - share * step
      return { x, y: hemAt(x) + (share === 0.5 ? 6 : 4.3) }
    })
    return [...low, corner({ x: from - step, y: hemAt(from - step) })]
  }
  // The side bends here, 62 percent of the way out but just 36 percent of the way down, which
  // makes the tulle bulge outwards. For the top tier that is about (30.6, -63.8).
  const [x, y] = [waist + 0.62 * (across - waist), top + 0.36 * (hem - top)]
  return k`${-x} ${y}, ${-waist} ${top} c, ${waist} ${top} c, ${x} ${y}, ${across} ${hem} c,
    ${Array.from({ length: scallops }, (_, i) => scallop(i)).flat()}`
}

/**
 * The tiers are listed from front to back, the short upper one first, so it overlaps the wider
 * ones beneath. Scallops increase with the width, which keeps their steps similar, 16.8 to about
 * 18.9.
 */
export const tutu = (): Piece[] => [
  half`0 -96, 5 -98, 10 -100.4, 14 -99 c, 15 -92, 13 -80, 10 -69.8 c, 0 -69.8`,
  ...layered(
    [
      tier({ waist: 12, top: -67, across: 42, hem: -58, scallops: 5, sag: 4 }),
      tier({ waist: 10, top: -63, across: 54, hem: -45, scallops: 6, sag: 5 }),
      tier({ waist: 9, top: -59, across: 66, hem: -32, scallops: 7, sag: 6 }),
    ],
    { gap: 2.8 },
  ),
]

/**
 * The taps start at y 0.4 and the sole ends at -2, so they stay separate pieces with a gap of 2.4.
 */
export const tapShoe = (): Piece[] => [
  fused(
    k`-35 -2 c, -20 -2 c, -18 -7 c, 2 -7 c, 9 -2 c, 30 -2, 37.6 -4, 39 -9, 34 -15, 22 -19.4, 11 -23.4,
      4 -28 c, -8 -24.6, -20 -27, -30 -33 c, -36.6 -30, -37.4 -18, -36 -9`,
    k`-8 -34 c, -2 -33.6, 2 -30 c, 6 -33.6, 12 -34 c, 12.6 -29, 11 -24.6 c, 6 -25.6, 2 -28 c, -2 -25.6,
      -7 -24.6 c, -8.6 -29`,
  ).holed(slot(k`3 -18, 9 -14`, 2.4), slot(k`11 -16, 17 -12`, 2.4)),
  k`8 0.4 c, 34 0.4 c, 37 1.6, 34 3.8 c, 8 3.8 c`,
  box(-34, 0.4, -20, 3.8),
]
