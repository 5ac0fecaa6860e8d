// Things of stone and metal, and a power tool.
import {
  box,
  corner,
  disc,
  each,
  fused,
  half,
  k,
  type Node,
  oval,
  spot,
  stacked,
  stroke,
} from '../../../drawing'
import { gardenPen } from '../../../kits/pens'

const { slot, dot } = gardenPen

export const sundial = () => {
  // Each mark runs between two ellipses around the dial's centre at -78, the outer one 31 by 12.5.
  // The dial is 38 by 17, so the marks end short of its rim. The angles lie between 0 and 180,
  // which is the near, lower half.
  const marks = each([8, 38, 68, 98, 128, 158], (degrees) => {
    const way = spot(1, degrees)
    return slot(k`${24 * way.x} ${8.5 * way.y - 78}, ${31 * way.x} ${12.5 * way.y - 78}`)
  })
  const dial = fused(
    half`0 -68, 17 -68 c, 17 -63 c, 11 -61 c, 11 -14 c, 16 -12 c, 16 -6 c, 21 -5 c, 21 0 c, 0 0`,
    oval(38, 17, 24).at(0, -78),
  )
  return stacked([dial.holed(marks), k`-15 -79 c, -15 -106 c, -11 -106 c, 18 -79 c`], {
    dropsCutHoles: true,
  })
}

export const lantern = () => {
  const frame = half`0 -128, 4 -128 c, 4 -120 c, 21 -96 c, 21 -94 c, 16 -94 c, 16 -32 c, 21 -31 c, 21 -24 c, 15 -24 c,
    15 -18 c, 9 -18 c, 9 -24 c, 0 -24`
  // The wick runs from -60 to -69, into the wax that ends at -62 and the flame that starts at
  // -65.5, so the three fuse. The whole stands free in the opening, 4 above its lower edge.
  const candle = fused(
    box(-3.8, -62, 3.8, -43),
    stroke(2.6, k`0 -60, 0 -69`, 'butt'),
    k`0 -81 c, 3.4 -74, 3.8 -69, 0 -65.5, -3.8 -69, -3.4 -74`,
  )
  return [
    fused(frame, disc(6.5, 16).at(0, -133)).holed(
      dot(0, -133, 3.3),
      k`-10.5 -39 c, -10.5 -76, -6.5 -85, 0 -88, 6.5 -85, 10.5 -76, 10.5 -39 c`,
    ),
    candle,
  ]
}

export const tapAndHose = () => {
  const tap = k`-33 -105 c, -13 -105 c, -11 -110 c, -7 -110 c, -7 -116 c, -18 -116 c, -18 -122 c, 10 -122 c, 10 -116 c,
    -1 -116 c, -1 -110 c, 3 -110 c, 8 -106, 11 -99, 11 -86 c, -3 -86 c, -3 -95 c, -33 -95 c`
  const coil = each(
    Array.from({ length: 20 }, (_, i) => i),
    (i) => {
      const way = spot(1, 30 * i - 90)
      // One turn takes 12 steps and narrows the coil by 10 sideways and 9 in height. The hose is 5
      // thick, so at least about 4 stays open between its turns.
      return { x: 8 + (36 - (10 * i) / 12) * way.x, y: (22 - (9 * i) / 12) * way.y - 25 }
    },
  )
  return [
    fused(box(-41, -119, -30, -81), tap).holed(dot(-35.5, -112, 1.8), dot(-35.5, -88, 1.8)),
    stroke(5, k`4 -83.5, 4 -72, 6 -56, ${coil}`, 'butt', 'round'),
  ]
}

export const hedgeTrimmer = () => {
  const teeth = (y: number, out: number): Node[] => [
    ...each([0, 1, 2, 3, 4, 5, 6, 7], (i) => {
      const x = 3 + 10.5 * i
      return k`${x} ${y} c, ${x + 1} ${y + out} c, ${x + 5.4} ${y + out} c, ${x + 6.4} ${y} c`.nodes
    }).flat(),
    corner({ x: 87, y }),
  ]
  // Both rows of teeth are built from left to right. Reversing the lower one lets the outline go
  // out along the top, round the tip at 93 and back below. The out value sets the direction: -6
  // points up, 6 down.
  return fused(
    k`${teeth(-16, -6)}, 93 -12, ${teeth(-8, 6).reverse()}`,
    k`7 -16, 3 -24, -10 -27, -28 -26, -39 -20, -40 -9, -30 -2, -10 -1, 4 -5`,
    stroke(5.4, k`-36 -22, -50 -23, -60 -20, -62 -13, -58 -6, -48 -3, -37 -4`),
    stroke(5, k`-26 -24, -25 -38, -15 -43, -5 -38, -3 -23`),
  )
    .holed(slot(k`-28 -8, -22 -20`), slot(k`-20 -8, -14 -20`))
    .turned(-14)
}
