/*
 * Poses figures for yoga, running and lifting by giving joint positions to `athlete`, which turns
 * them into pieces. The trunk runs from shoulders to hips, and limbs start at or near its ends, so
 * moving it means moving them too. In the broad poses the arms start 9 to either side of the
 * trunk's line.
 */
import { box, fused, k, slot, stroke } from '../../../drawing'
import { arm, athlete, faceOn, head, leg, legInShorts, PONYTAIL, sleevedArm } from '../../../kits/athletes'

export const treePose = () =>
  athlete({
    trunk: k`0 -92, 0 -62`,
    isBroad: true,
    head: faceOn(0, -111),
    far: [
      arm(k`-9 -90, -19 -112, -3 -136`),
      arm(k`9 -90, 19 -112, 3 -136`),
      leg(k`-3 -60, -4 -34, -4 -5, -14 -5`),
    ],
    near: [leg(k`5 -60, 30 -48, 8 -38, 0 -33`)],
  })

export const warriorPose = () =>
  athlete({
    trunk: k`0 -88, 0 -57`,
    isBroad: true,
    head: head(2, -107, 0, PONYTAIL),
    far: [
      arm(k`-9 -87, -33 -89, -54 -89`),
      arm(k`9 -87, 33 -89, 54 -89`),
      leg(k`-4 -56, -26 -32, -46 -6, -55 -4`),
      leg(k`5 -56, 34 -52, 36 -5, 46 -5`),
    ],
  })

export const downwardDog = () =>
  athlete({
    trunk: k`24 -36, 0 -66`,
    head: head(21, -17, 150),
    far: [arm(k`24 -36, 37 -20, 48 -4`), leg(k`0 -64, -20 -36, -40 -5, -30 -5`)],
  })

/**
 * The legs cross in front, where they would merge into one mass; the slot across them marks the
 * upper shin. It is cut through `map`, since `athlete` returns a list.
 */
export const lotusPose = () =>
  athlete({
    trunk: k`0 -60, 0 -22`,
    isBroad: true,
    head: faceOn(0, -79),
    far: [
      arm(k`-9 -58, -26 -38, -36 -18`),
      arm(k`9 -58, 26 -38, 36 -18`),
      leg(k`-5 -16, -38 -9, -8 -6, 0 -6`),
      leg(k`5 -16, 38 -9, 8 -6, 0 -6`),
    ],
  }).map((body) => body.holed(slot(k`-24 -14, -4 -11, 18 -6`)))

export const runner = () =>
  athlete({
    trunk: k`8 -84, 0 -56`,
    head: head(15, -104, 4, PONYTAIL),
    far: [sleevedArm(k`8 -84, 22 -70, 36 -82`), legInShorts(k`0 -56, -14 -34, -38 -30, -42 -20`)],
    near: [legInShorts(k`0 -56, 22 -46, 14 -18, 24 -14`), sleevedArm(k`6 -84, -14 -76, -12 -56`)],
  })

export const weightlifter = () => {
  // Plates and inner discs are centred on the bar's height, -138, and meet at 46.5 from the
  // middle. The hands end at -136, so they overlap the bar and everything fuses.
  const plates = [-50, 50].map((x) => box(x - 3.5, -155, x + 3.5, -121))
  const inner = [-44, 44].map((x) => box(x - 2.5, -150, x + 2.5, -126))
  return fused(
    athlete({
      trunk: k`0 -94, 0 -60`,
      isBroad: true,
      head: faceOn(0, -113),
      far: [
        sleevedArm(k`-9 -92, -24 -112, -27 -136`),
        sleevedArm(k`9 -92, 24 -112, 27 -136`),
        legInShorts(k`-5 -58, -16 -33, -18 -5, -28 -5`),
        legInShorts(k`5 -58, 16 -33, 18 -5, 28 -5`),
      ],
    }),
    stroke(4.4, k`-62 -138, 62 -138`, 'butt'),
    plates,
    inner,
  )
}
