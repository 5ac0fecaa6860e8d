// Heads and a wing by themselves.
import { behind, fused, k, layered, slot, stroke, taper } from '../../../drawing'
import { APART, creature, dragonHead } from '../../../kits/dragons'

/**
 * The neck ends flat on y 0, as a bust. Its spines are part of the outline: corner nodes alternate
 * between root and tip up the back, and the last stretch comes down the throat.
 */
export const profile = () =>
  creature(
    dragonHead(4, -68, 10, { scale: 2.4 }),
    k`-46 0 c, -47 -10, -62 -20 c, -50 -24, -42 -20 c, -40 -30, -54 -42 c, -40 -44, -33 -38 c, -30 -48,
      -42 -61 c, -29 -62, -23 -54 c, -20 -64, -31 -79 c, -18 -78, -13 -70 c, -10 -84, -16 -96 c, -2 -90,
      12 -52, 4 -34, 0 -18, 4 0 c`,
  )

/** The flame leaves the open jaws. */
export const breathingFire = () =>
  layered(
    [
      creature(
        dragonHead(-34, -58, -4, { scale: 2, roars: true }),
        k`-84 0 c, -85 -10, -98 -18 c, -86 -22, -79 -18 c, -76 -28, -87 -38 c, -75 -41, -68 -36 c, -63 -44,
          -72 -56 c, -60 -57, -54 -50 c, -50 -60, -56 -72 c, -44 -74, -28 -44, -36 -28, -40 -14, -36 0 c`,
      ),
      k`10 -52 c, 34 -66, 46 -82, 66 -86 c, 62 -76, 66 -72, 84 -74 c, 78 -64, 80 -58, 98 -54 c, 82 -50,
        80 -44, 90 -34 c, 72 -38, 66 -34, 68 -22 c, 50 -30, 30 -34, 8 -40 c`.holed(
        slot(k`38 -54, 54 -58, 72 -56`, 3.4),
      ),
    ],
    APART,
  )

/** Its skin lies behind the bones of its arm and its fingers. */
export const wing = () => {
  const wrist = { x: -4, y: -104 }
  // Tips and bends are paired by index: finger i runs from the wrist through bends[i] to tips[i],
  // so both lists need the same length and order.
  const tips = k`68 -92, 62 -48, 34 -16, -4 -4`.nodes
  const bends = k`34 -112, 34 -78, 20 -54, -2 -50`.nodes
  const bones = fused(
    stroke(taper(11, 8), k`-58 -30, -50 -54, -36 -76, -18 -94, ${[wrist]}`),
    k`-8 -102, -14 -122 c, 2 -108`,
    tips.map((tip, i) => stroke(taper(7, 4), [wrist, bends[i], tip], 'round', 'point')),
  )
  // The corners at 68 -92, 62 -48, 34 -16 and -4 -4 repeat the finger tips, and the hem sags
  // between them. If a tip moves, its corner must follow, or the skin no longer ends at the
  // finger.
  const skin = k`-58 -30 c, -50 -54, -36 -76, -4 -104, 34 -112, 68 -92 c, 54 -70, 62 -48 c, 40 -38, 34 -16 c,
    14 -20, -4 -4 c, -18 -22, -40 -14 c, -42 -26`
  // The bones are handed to behind() so that the skin is trimmed round them, with a gap of 2.6
  // that keeps the two apart.
  return [bones, behind(skin, [bones], { gap: 2.6 })]
}
