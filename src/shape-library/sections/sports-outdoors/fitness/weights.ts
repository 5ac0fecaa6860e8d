// Dumbbells, kettlebells, barbells and plates.
import { arc, behind, both, box, dot, fused, half, k, type Piece, slot, stroke } from '../../../drawing'

/** Lying along the x axis, about its middle. */
const dumbbell = (): Piece => {
  // Only the left weight is drawn; `both` adds its mirror image. The handle reaches to 23, 1 past
  // the weights' inner edges at 22, so that the parts fuse.
  const weight = k`-38 -11, -34 -15, -26 -15, -22 -11, -22 11, -26 15, -34 15, -38 11`
  return fused(both(weight), box(-23, -3.4, 23, 3.4)).holed(both(slot(k`30 -8, 30 8`)))
}

export const dumbbellPair = () => {
  const front = dumbbell().at(-2, -30, -24)
  return [...behind(dumbbell().at(8, -60, -24), [front]), front]
}

/**
 * The handle's ends start inside the body, so no seam shows between them.
 */
export const kettlebell = () =>
  fused(
    half`0 -54, 16 -51, 28 -40, 33 -25, 30 -10, 22 0 c, 0 0`,
    stroke(7.4, k`-15 -48, -21 -64, -15 -80, 0 -85, 15 -80, 21 -64, 15 -48`, 'butt'),
  ).holed(slot(k`-18 -9, 18 -13`, 2.8))

/**
 * Centred on y = -25, the middle of the bar, whatever its height.
 */
const discAt = (from: number, to: number, height: number) =>
  box(from, -25 - height / 2, to, -25 + height / 2, 1.6)

/**
 * Neighbouring discs overlap by 0.4, as from 34 to 34.4, which lets them fuse.
 */
export const barbell = () =>
  fused(box(-66, -27.4, 66, -22.6), both(discAt(29, 34.4, 12.8), discAt(34, 43.4, 48), discAt(43, 49, 34)))

export const weightPlate = () => {
  // Arcs about the plate's own centre, 0 -44. The grips lie at radius 25 and the slots at 37,
  // turned by 60 degrees so that each slot falls between two grips.
  const rounds = (radius: number, from: number, to: number) => arc(radius, from, to, 6, 0, -44)
  return dot(0, -44, 43)
    .holed(
      dot(0, -44, 6),
      [-90, 30, 150].map((degrees) => stroke(8, rounds(25, degrees - 26, degrees + 26))),
      [-30, 90, 210].map((degrees) => slot(rounds(37, degrees - 26, degrees + 26))),
    )
    .detail()
}

export const medicineBall = () =>
  fused(dot(0, -40, 34), both(stroke(6.4, k`28 -59, 44 -56, 49 -40, 44 -24, 28 -21`, 'butt'))).holed(
    slot(k`-13 -66, -20 -40, -13 -14`, 3.4),
    slot(k`13 -66, 20 -40, 13 -14`, 3.4),
    slot(k`-10 -40, 10 -40`, 3.4),
  )

export const weightBench = () => {
  // The plain disc cuts back the frame behind it; its hole and slot are added only to the returned
  // piece, so the post does not show through them.
  const plate = dot(-46, -78, 15)
  const frame = fused(
    stroke(9, k`-26.5 -30.5, 46.5 -30.5`),
    [-20, 40].map((x) => stroke(5, k`${x} -27, ${x} -4`, 'butt')),
    box(-56, -5, -10, 0),
    box(30, -5, 50, 0),
    stroke(5.4, k`-46 -4, -46 -76`, 'butt'),
    k`-46 -66 c, -40 -62 c, -36 -62 c, -36 -68 c, -39.4 -68 c, -43.4 -74 c`,
  )
  return [
    ...behind(frame, [plate]),
    plate.holed(dot(-46, -78, 4.2), slot(arc(10.4, 205, 335, 8, -46, -78))).detail(),
  ]
}
