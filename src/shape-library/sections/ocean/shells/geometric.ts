// Shells and a starfish of straight edges.
import { k, ngon, type Piece, spot } from '../../../drawing'

export function cushionStar(): Piece {
  const edge = Array.from({ length: 10 }, (_, i) => spot(i % 2 ? 38 : 58, -90 + 36 * i))
  const window = k`${[spot(22, 0), spot(30, 9), spot(41, 0), spot(30, -9)]}`.straight()
  return k`${edge}`.straight().holed(
    ngon(5, 9, 90).straight(),
    [-90, -18, 54, 126, 198].map((arm) => window.turned(arm)),
  )
}

export function limpet(): Piece[] {
  const apex = { x: 0, y: -40 }
  const rib = (x: number) => {
    const [across, down] = [x - apex.x, -18.5 - apex.y]
    const length = Math.hypot(across, down)
    const at = (share: number, aside: number) => ({
      x: apex.x + share * across - (aside * down) / length,
      y: apex.y + share * down + (aside * across) / length,
    })
    return k`${[at(0.32, 1.8), at(1, 2.7), at(1, -2.7), at(0.32, -1.8)]}`.straight()
  }
  return [
    k`-50 -14, -46 -23, -32 -34, -18 -41, -4 -44, 10 -42, 24 -36, 38 -28, 47 -21, 50 -14`
      .straight()
      .holed([-38, -16, 10, 32].map(rib)),
    k`-64 3, -57 -7, -40 -10, 32 -10, 43 -6, 57 -8, 66 3, 42 10, -50 9`.straight(),
  ]
}

export function clam(): Piece {
  const at = (radius: number, degrees: number) => spot(radius, degrees, 0, -6)
  const rim = [-158, -138, -118, -99, -81, -62, -42, -22].map((degrees, i) =>
    at(60 + 2.5 * Math.sin((i * Math.PI) / 7), degrees),
  )
  const [inner, outer] = [1.6 / 20, 2.2 / 54].map((angle) => (angle * 180) / Math.PI)
  const rib = (degrees: number) =>
    k`${[
      at(20, degrees - inner),
      at(54, degrees - outer),
      at(54, degrees + outer),
      at(20, degrees + inner),
    ]}`.straight()
  return k`-22 1, -23 -6, -12 -12, ${rim}, 12 -12, 23 -6, 22 1`
    .straight()
    .holed([-132, -107, -73, -48].map(rib))
}
