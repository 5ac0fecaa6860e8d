// The stage, its light, and what one takes along to the opera.
import { behind, box, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'

export const curtains = (): Piece[] => {
  // The lower edge runs from right to left, so the swag centres are listed in that order. Each
  // swag ends 21.33 left of its centre, where the next begins: 21.33, -21.33, then -63.99, which
  // meets the left edge at -64.
  const valance = k`-64 -120 c, 64 -120 c, 64 -100 c,
    ${[42.66, 0, -42.66].flatMap(
      (x) => k`${x + 10.7} -92, ${x} -89.6, ${x - 10.7} -92, ${x - 21.33} -100 c`.nodes,
    )}`.holed([-42.66, 0, 42.66].map((x) => slot(k`${x - 15} -110, ${x} -101, ${x + 15} -110`)))
  const curtain = k`-64 -112 c, -20 -112 c, -24 -90, -34 -70, -46 -54 c, -40 -40, -34 -22, -30 -8.4 c,
    -64 -8.4 c`.holed(
    slot(k`-57 -84, -53 -72, -56 -64`, 2.8),
    slot(k`-45 -80, -43 -68`, 2.8),
    slot(k`-56 -44, -50 -28, -46 -14`, 2.8),
  )
  const tie = stroke(3.6, k`-67 -60, -42 -51`, 'butt', 'round')
  // The curtain's top at -112 lies under the valance, and the tie crosses its waist near x = -46,
  // so both cut it.
  const left = [...behind(curtain, [valance, tie], { gap: 2.8 }), tie]
  // Mirroring the cut curtain works because the valance is symmetric; the valance itself is added
  // once.
  return [...left, ...left.map((piece) => piece.mirrored()), valance]
}

export const spotlight = (): Piece[] => {
  const lamp = k`-30 -8, -27 -11.4, -22 -12 c, -16 -12 c, -16 -17 c, -12 -17 c, -12 -12 c, -6 -12 c, -6 -17 c,
    -2 -17 c, -2 -12 c, 4 -12 c, 4 -17 c, 8 -17 c, 8 -12 c, 18 -12 c, 18 -15 c, 26 -15 c, 26 15 c, 18 15 c,
    18 12 c, -22 12 c, -27 11.4, -30 8`
    .holed(dot(0, 0, 3))
    .at(-24, -92, 28)
  // Drawn in the lamp's own frame, 2.6 beyond its front at x = 26. Lamp and beam must keep the
  // same placement.
  const beam = k`28.6 -12 c, 86 -30 c, 86 30 c, 28.6 12 c`.holed(
    slot(k`46 -8, 72 -16`, 3.2),
    slot(k`46 8, 72 16`, 3.2),
  )
  // The post ends 8 below the lamp's middle, inside the lamp's body, and is trimmed there.
  const stand = fused(stroke(4.4, k`-24 -84, -24 -2`, 'butt'), stroke(4, k`-40 -2, -8 -2`))
  return [...behind(stand, [lamp]), lamp, beam.at(-24, -92, 28)]
}

export const operaGlasses = (): Piece[] => [
  fused(
    dot(-16, -82, 15),
    dot(16, -82, 15),
    box(-6, -88, 6, -76, 2),
    box(-3, -100, 3, -86, 1.4),
    stroke(4.4, k`27 -73, 36 -44, 44 -14`, 'butt', 'round'),
    dot(45, -12, 3.6),
  ).holed(dot(-16, -82, 9.4), dot(16, -82, 9.4)),
  dot(-16, -82, 6.8).detail(),
  dot(16, -82, 6.8).detail(),
]

export const topHatWithCane = (): Piece[] => {
  const crown = half`0 -101, 24 -100 c, 22.6 -72, 21.4 -46.4 c, 0 -46.4`
  // The brim starts at -43.6, which is 2.8 below the crown's foot at -46.4 and matches the
  // layering gap.
  const brim = half`0 -43.6, 21.2 -43.6 c, 21 -31 c, 34 -34, 42 -30, 40.6 -24.4, 24 -21, 0 -20`
  const cane = stroke(4.4, k`-46 2, 30 -104, 33 -112, 40 -117, 48 -115, 51 -108, 50 -100`)
  return layered([[crown, brim], cane], { gap: 2.8 })
}
