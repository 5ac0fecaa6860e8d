/*
 * Draws two motorbikes with riders in side view. Each fuses the bike into one piece and the rider
 * into another, sets the bike behind rider and tyres, and then lists bike, rider and wheels in
 * that order. The helmet of the first rider is borrowed from the cars.
 */
import { behind, dot, fused, k, type Piece, stroke, taper } from '../../../drawing'
import { knobbyDisc, wheel } from '../../../kits/vehicles'
import { smallHelmet } from './cars'

export const raceBike = () => {
  const bike = fused(
    k`-60 -47 c, -40 -43, -24 -36, -6 -40, 12 -44, 30 -42 c, 40 -50 c, 52 -38, 62 -24 c, 50 -22, 38 -26 c,
      26 -8 c, 6 -6, -14 -7 c, -20 -24, -34 -32`,
    stroke(5, k`-40 -14, -8 -14`, 'round', 'butt'),
    stroke(4.4, k`42 -14, 38 -30`, 'round', 'butt'),
  )
  const rider = fused(
    smallHelmet(24, -57, 1.25),
    stroke(taper(12, 10), k`-20 -47, -4 -55, 14 -54`),
    stroke(5, k`14 -52, 18 -42, 32 -42`, 'round'),
    stroke(taper(10, 8), k`-20 -46, 4 -32`),
    stroke(taper(7, 5.4), k`4 -32, -14 -20`),
    stroke(5.4, k`-15 -20, -6 -17`),
  )
  // Plain discs used only to cut the bike; they must keep the place and radius given to wheel
  // below, or the gap would no longer follow the tyre.
  const tyres = [dot(-40, -14, 14), dot(42, -14, 14)]
  return [...behind(bike, [rider, ...tyres]), rider, ...wheel(-40, 14), ...wheel(42, 14)]
}

/** In the air, its nose up; the rider stands on the pegs. */
export const motocross = () => {
  const bike = fused(
    k`-62 -43 c, -40 -48, -14 -47, 4 -52, 20 -52 c, 33 -48 c, 33 -42 c, 24 -36 c, 6 -38, -16 -38, -36 -38`,
    k`28 -42 c, 44 -46, 62 -38 c, 60 -35 c, 44 -38, 30 -35 c`,
    stroke(4.6, k`40 -16, 30 -54`, 'round', 'butt'),
    stroke(4.4, k`23 -57, 31 -53`),
    stroke(5, k`-38 -16, -4 -24`, 'round', 'butt'),
    k`-14 -40 c, 14 -40 c, 12 -18 c, -8 -17 c`,
    k`-40 -42 c, -6 -44 c, -14 -28 c`,
  )
  // The leg widens along its path from 6.4 at the foot to 10.4 at the hip, as share goes from 0 to
  // 1.
  const rider = fused(
    stroke((share) => 6.4 + 4 * share, k`-2 -24, 10 -46, -8 -66`),
    stroke(6, k`-5 -23, 5 -23`),
    stroke(taper(13, 12), k`-6 -66, 8 -84`),
    stroke(6, k`8 -82, 14 -90`, 'butt'),
    k`7 -92, 9 -101, 18 -104, 25 -101, 33 -101 c, 32.4 -98 c, 26 -95 c, 27 -87 c, 18 -84, 10 -86`,
    stroke(5.6, k`10 -82, 24 -74, 28 -59`),
  )
  const places = [-38, 40]
  const tyres = places.map((x) => knobbyDisc(12, 17.4, 2.4).at(x, -16))
  // The tyre's hole of 10.8 around a hub disc of 8.2 leaves a ring of 2.6 open. Wheels pair with
  // tyres by index, so both must come from places.
  const wheels = places.map((x, i) => [
    tyres[i].holed(dot(x, -16, 10.8)),
    dot(x, -16, 8.2)
      .holed(dot(x, -16, 3))
      .detail(),
  ])
  // All is drawn level and turned at the very end, by one angle for every piece, so that parts and
  // cuts stay aligned. The wheels arrive as a nested list, hence the second flat.
  return [...behind(bike, [rider, ...tyres]), rider, wheels.flat()]
    .flat()
    .map((piece: Piece) => piece.turned(-14))
}
