/*
 * Draws the angular versions of gym gear and a heart, each as a solid outline handed to `paned`
 * with the shapes that open it. Outlines that are the same left and right are mostly given by
 * their right half.
 */
import { arc, box, half, joined, k, paned, single } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

export const geoKettlebell = () =>
  paned(
    single(
      joined(
        half`0 -62, 12 -61, 24 -54, 33 -43, 36 -29, 33 -14, 25 -3, 18 0, 0 0`,
        half`0 -96, 14 -95, 24 -89, 27 -80, 25 -68, 20 -50, 0 -50`,
      ),
    ),
    half`0 -87, 11 -86.4, 17 -82, 18 -75, 15.4 -66, 0 -67`,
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

/**
 * Each grip runs out along radius 35 and back along radius 26, so the two arcs close into one
 * band.
 */
export const geoPlate = () =>
  paned(
    facetedDisc(44),
    facetedDisc(7, 12),
    [-90, 30, 150].map(
      (degrees) => k`${arc(35, degrees - 24, degrees + 24, 4)}, ${arc(26, degrees + 20, degrees - 20, 3)}`,
    ),
  )

export const geoHeartPulse = () =>
  paned(
    half`0 -70, 18 -88, 34 -88, 44 -74, 44 -56, 0 -4`,
    k`-34 -58, -22 -58, -15 -70, -5 -46, 12 -80, 20 -58, 34 -58, 34 -54, 17 -54, 12 -66, -4 -32, -15 -60,
      -19 -54, -34 -54`,
  )
