// Children who are carried. A leg or an arm that crosses the grown-up is part of the same body; a slot runs under it.
import { both, box, dot, fused, k, layered, slot, stroke, taper } from '../../../drawing'
import { bodyOf, group, HEAD, limb, person } from './person'

/**
 * The child's near leg is fused into the father's body as a held piece, since it hangs down over
 * his chest. The child itself is a second body behind his.
 */
export const shoulderRide = () => {
  // The order of the names relies on group, which returns the joined body first and the limbs seen
  // behind it after that.
  const [father, far] = group(
    [person({ x: 0, arms: [k`2 -75, -9 -64, -11 -50`] })],
    limb(k`0 -79, 7 -77, 9 -64`, [6.8, 5.6, 4.6]),
    stroke(4.4, k`9 -63, 15 -62.6`),
  )
  // At size 0.76 and moved by -48, the hip at -49 lands at about -85, level with the father's
  // shoulders. Foot and far leg are null and not left out, because a missing value would bring
  // back the default ones.
  const child = person({
    x: -7,
    y: -48,
    size: 0.76,
    headSize: 1.1,
    leg: k`0 -49, 6 -48`,
    foot: null,
    farLeg: null,
    arms: [k`2 -75, 19 -80, 31 -92`, k`0 -75, -16 -78, -28 -89`],
  })
  // The slot follows the edge of the child's leg and sets it off from the chest it is fused with.
  // The far leg stays out of the layering, as group has already cut it back behind the father.
  return [...layered([father.holed(slot(k`-2.4 -73, 3 -71.6, 4.6 -63`, 2.2)), bodyOf([child])]), far]
}

/** The baby sits on her arm and holds on to her. */
export const hipBaby = () => {
  // Seen from the front, so she is built by hand and not with person. Only one arm is part of her;
  // the other has to pass in front of the baby.
  const mother = fused(
    dot(0, -104, 10, 12),
    dot(0, -119, 6.6),
    k`-4 -96 c, 4 -96 c, 5 -88, 16 -85, 19 -78, 13 -60, 24 -26 c, -24 -26 c, -13 -60, -19 -78, -16 -85, -5 -88`,
    both(stroke(8, k`8 -30, 8 -3`), box(3, -7, 18, 0, 3)),
    stroke(taper(8, 7), k`-15 -80, -25 -64, -22 -44`),
  )
  const baby = fused(
    dot(27, -84, 9.6),
    k`20 -77, 34 -77, 39 -66, 37 -54, 28 -50, 17 -54, 15 -66`,
    stroke(7, k`20 -70, 8 -74`),
    stroke(taper(9, 7), k`31 -56, 40 -49`),
  )
  const arm = stroke(taper(7.6, 7), k`42 -58, 32 -46, 14 -46, 2 -50`)
  // The first piece lies in front and each later one gives way to those before it: the arm crosses
  // the baby, and the baby covers her side.
  return layered([arm, baby, mother], { gap: 3.2, opening: 1.6, least: 40 })
}

/** The child's arms lie round his neck, its legs at his sides. */
export const piggyback = () => {
  // These points are in the father's own frame and get moved by x 6, so his shoulder at 12 -76
  // ends up at 18 -76. The child below is given straight in the scene's coordinates, and moving
  // the father leaves it where it is.
  const father = person({
    x: 6,
    nod: 6,
    head: k`17 -88`,
    neck: k`15 -83, 11 -75`,
    torso: k`0 -49, 5 -63, 12 -76`,
    leg: k`1 -49, 10 -28, 8 -5`,
    foot: k`7 -2.8, 17 -2.8`,
    farLeg: k`-1 -49, -6 -27, -18 -9`,
    farFoot: k`-20 -8, -14 -2`,
  })
  // The width of the hair goes from 5 at its ends to 8 halfway, where the sine is 1. The last
  // stroke is the arm, which reaches forward past the father's neck.
  const child = fused(
    HEAD.at(5, -103, 4, 1),
    stroke((share) => 5 + 3 * Math.sin(Math.PI * share), k`-1 -108, -10 -108, -15 -99`),
    stroke(6, k`2 -96, 0 -86`),
    stroke(taper(14, 15), k`1 -88, -4 -74, -4 -60`),
    stroke(6.4, k`2 -87, 14 -84, 24 -78`),
  )
  // A thigh, shin and foot, kept apart from the child's body so that the father can lie between
  // the two.
  const hold = fused(
    stroke(taper(11, 7), k`-2 -57, 14 -56, 24 -52`),
    stroke(7, k`24 -52, 22 -38`),
    stroke(5.6, k`22 -37, 28 -36`),
  )
  // Leg, father, child, far leg, from front to back. The father's far leg goes in uncut, so that
  // it gives way to the child and the near leg too and not just to his own body.
  return layered([hold, bodyOf([father]), child, father.far], { gap: 2.9, opening: 1, least: 24 })
}

/**
 * The baby is handed to group as held pieces, so it becomes one body with the father. His arms end
 * at 19 -110, on the lower edge of the baby's trunk, which runs near -115 and is 10 to 12 thick.
 * Move the trunk up and the two come apart.
 */
export const liftBaby = () =>
  group(
    [
      person({
        x: 0,
        nod: -14,
        leg: k`1 -49, 8 -27, 11 -5`,
        farLeg: k`-1 -49, -7 -27, -12 -6`,
        arms: [k`2 -75, 19 -89, 19 -110`],
      }),
    ],
    stroke(taper(10, 12), k`8 -115, 25 -116`),
    HEAD.at(33, -121.6, -6, 0.8),
    limb(k`25 -115, 35 -108, 43 -109`, [5, 4.4, 4.6]),
    limb(k`8 -115, -3 -113, -13 -117`, [7, 5.4, 4.6]),
    dot(-14, -119, 2.6, 4.4),
  )
