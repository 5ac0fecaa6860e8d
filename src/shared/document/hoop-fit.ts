import type { HoopSize } from './hoop-size'

/** Artwork, pictures and shapes that are new in a design fill at most this share of its hoop. */
export const HOOP_FILL_FRACTION = 0.9

/**
 * The largest scale at which a box, in millimetres, fits into the hoop less a margin all round. In a round or oval hoop
 * its corners touch the outline. 0 when there is no box or no room.
 */
export function fitScaleInHoop(
  boxWidth: number,
  boxHeight: number,
  { width, height, shape }: HoopSize,
  marginMm = 0,
): number {
  const [roomX, roomY] = [width - 2 * marginMm, height - 2 * marginMm]
  if (!(boxWidth > 0 && boxHeight > 0 && roomX > 0 && roomY > 0)) return 0
  const isRound = shape === 'circle' || shape === 'oval'
  return isRound
    ? 1 / Math.hypot(boxWidth / roomX, boxHeight / roomY)
    : Math.min(roomX / boxWidth, roomY / boxHeight)
}
