// Eels: swimming, in a rock and in the sand.
import { k, layered, limb, type Piece, taper } from '../../../drawing'
import { placeOn } from '../../../drawing/words/ways'
import { wandering } from '../../../kits/limb-ways'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

export const eel = (): Piece =>
  k`71 -43, 70 -39, 58 -35, 46 -31, 37 -24, 28 -12, 16 -4, 3 -3, -10 -10, -20 -22, -30 -28, -40 -24, -50 -12, -62 -2,
    -74 -1, -80 -8, -76 -18, -64 -32, -50 -46, -34 -54, -18 -49, -6 -36, 4 -26, 11 -27, 19 -40, 29 -55 c, 34 -53 c, 46 -59,
    60 -56`.holed(
    dot(55, -49, 1.9),
    slot(k`64 -42.6, 52 -41`, 3.1),
    slot(k`29 -45, 22 -33, 12 -20, 3 -19, -8 -28, -18 -39, -31 -45, -44 -39, -56 -27`, 3.1),
  )

const MORAY = k`-40 -6, -40 -34, -26 -54, -2 -58, 18 -48, 34 -46`

/** It looks out of its rock, with a fin all along its back. */
export function moray(): Piece[] {
  const { nodes } = limb(MORAY, taper(28, 27), { tip: 'point' })
  const back = limb(MORAY, taper(10, 9), { tip: 'point' }).nodes.slice(1, MORAY.nodes.length - 1)
  return layered(
    [
      k`-74 0 c, -76 -12, -66 -22, -56 -18, -48 -24, -38 -19, -28 -23, -18 -14, -8 -16, -2 -8, 0 0 c`,
      k`${nodes.slice(0, MORAY.nodes.length)}, 54 -62, 70 -54, 74 -44 c, 60 -44, 46 -41 c, 58 -38, 69 -36 c, 66 -29, 52 -27, 40 -31,
        ${nodes.slice(MORAY.nodes.length + 1)}`.holed(dot(54, -52, 3), slot(back, 4.8), dot(28, -44, 2.8)),
    ],
    { gap: 4.8 },
  )
}

/** It sways, and its head is bowed over. */
const gardenEel = (x: number, steps: number, lean: number) =>
  wandering({ x, y: -8 }, lean - 90, steps, 6, (i) => {
    if (i >= steps - 4) return 32
    return i < (steps - 4) / 2 ? 3.2 : -3.2
  })

export function gardenEels(): Piece {
  const eels = [gardenEel(-45, 10, 4), gardenEel(-15, 14, 2), gardenEel(15, 12, 5), gardenEel(45, 9, 4)]
  const runs = eels.flatMap((way, i) => [
    ...(i > 0 ? k`${way[0].x - 15} -8`.nodes : []),
    ...limb(way, taper(7.8, 7.2)),
  ])
  return k`-60 0 c, -62.5 -4, -60 -7.6, -54 -8, ${runs}, 56 -8, 62 -7.6, 64.5 -4, 62 0 c`.holed(
    eels.map((way) => {
      const { x, y } = placeOn(way, 0.89).point
      return dot(x, y - 0.4, 1.35)
    }),
  )
}
