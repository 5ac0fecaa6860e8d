import { box, half, k, ngon, paned, spot } from '../../../drawing'

export const geoKettlebell = () =>
  paned(
    half`0 -84, 12 -84, 20 -72, 20 -60, 16 -52, 22 -50, 32 -36, 32 -14, 22 0, 0 0`,
    k`-6 -54, 6 -54, 13 -60, 13 -70, 6 -76, -6 -76, -13 -70, -13 -60`,
  )

export const geoDumbbell = () => {
  const slit = box(46, -33, 50, -7)
  return paned(
    k`-54 -40, -42 -40, -36 -30, -36 -23, 36 -23, 36 -30, 42 -40, 54 -40, 60 -30, 60 -10, 54 0, 42 0, 36 -10,
      36 -17, -36 -17, -36 -10, -42 0, -54 0, -60 -10, -60 -30`,
    slit,
    slit.mirrored(),
  )
}

export const geoPlate = () =>
  paned(
    ngon(8, 42, -67.5),
    ngon(8, 6.4, -67.5),
    [-90, 30, 150].map(
      (degrees) =>
        k`${[spot(19, degrees - 22), spot(19, degrees + 22), spot(29, degrees + 18), spot(29, degrees - 18)]}`,
    ),
  )

export const geoHeartPulse = () =>
  paned(
    half`0 -70, 18 -88, 34 -88, 44 -74, 44 -56, 0 -4`,
    k`-34 -58, -22 -58, -15 -70, -5 -46, 12 -80, 20 -58, 34 -58, 34 -54, 17 -54, 12 -66, -4 -32, -15 -60, -19 -54,
      -34 -54`,
  )
