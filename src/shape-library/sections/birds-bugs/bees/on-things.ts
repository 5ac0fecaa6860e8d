// Bees on flowers, on combs and round their hive.
import { ringArea } from '../../../../shared/geometry/ring'
import { around, behind, disc, dot, fused, k, limb, type Piece, slot, stroke } from '../../../drawing'
import { comb, rowsOfCells } from '../../../kits/honeycomb'
import { openingFor } from '../../../kits/openings'
import { babyBee, bumblebee, honeybeeFromAbove, smallBee } from './figures'
import { skep } from './honey'

/** Whether a window keeps its distance from an opening. */
const clearOf = (opening: Piece) => (window: Piece) => {
  const seen = behind(window, [opening], { gap: 3.2 })
  // The count is tested first, so seen[0] is read only when there is exactly one piece. The share
  // of area then tells a window that was trimmed from one left alone: of an area of 200, more than
  // 198 must remain.
  return seen.length === 1 && ringArea(seen[0].nodes) > 0.99 * ringArea(window.nodes)
}

export const onDaisy = (): Piece[] => {
  const bee = honeybeeFromAbove({
    scale: 0.56,
    stripes: [
      [10, 5, 1.8],
      [25, 5.5, 2],
    ],
  }).at(1, 2, 24, 0.56)
  const petal = k`0 0 c, 38 -10.2 c, 50 -10.6, 61 -10.8, 69 -8, 74 0, 69 8, 61 10.8, 50 10.6, 38 10.2 c`
  const daisy = fused(disc(39, 60), around(12, petal, { first: -81 }))
  return [daisy.whole().holed(openingFor(bee)), bee]
}

export const onComb = (): Piece[] => {
  const bee = honeybeeFromAbove({
    scale: 0.55,
    stripes: [
      [9, 5.5, 2],
      [27, 6, 2.2],
    ],
  }).at(6, -5, -24, 0.55)
  const cells = rowsOfCells([
    [1, 4],
    [0, 4],
    [0, 5],
    [0, 4],
    [0, 5],
    [1, 4],
  ])
  // The last number centres the comb from top to bottom: rows of hexagons with a side of 10.5 lie
  // 15.75 apart, so six rows make five steps, 78.75 in all, and half of that is 39.375.
  const { outline, windows } = comb(cells, 10.5, -50.01, -39.375)
  const opening = openingFor(bee)
  // A window too near the bee is dropped whole instead of being trimmed, which would leave slivers
  // beside the opening.
  return [outline.holed(windows.filter(clearOf(opening)), opening), bee]
}

/** A leaf of clover, by its middle. */
const trefoil = (x: number, y: number, degrees: number): Piece =>
  fused(around(3, k`-2 0, 6 -9, 15 -11, 20 -6, 18 0, 20 6, 15 11, 6 9`)).at(x, y, degrees)

export const onClover = (): Piece => {
  // The slot turns about a point 13 below the middle of the flower head, so the five fan out from
  // low down. With no turn it runs from y 52 up to 35.
  const floret = (turn: number) => slot(k`0 -9, 0 -26`, 3.4).at(17, 61, turn)
  return fused(
    bumblebee(),
    around(13, disc(7.4, 14), { radius: 22 }).map((tip) => tip.at(17, 48)),
    disc(23, 28).at(17, 48).holed([-72, -36, 0, 36, 72].map(floret)),
    stroke(6.4, k`17 68, 16 88, 18 104`),
    stroke(5, k`17 98, 4 92, -10 88`),
    stroke(5, k`17 98, 30 92, 44 88`),
    trefoil(-18, 84, -20),
    trefoil(52, 84, 20),
  )
}

export const babyOnFlower = (): Piece[] => {
  const petal = around(5, k`0 -6 c, 15 -15, 25 -15.4, 31.4 -9, 34 0, 31.4 9, 25 15.4, 15 15, 0 6 c`)
  // The round hole is cut after fusing, through petals and middle alike. Its radius of 8.6 round
  // the loose disc of 5.4 leaves a ring 3.2 wide.
  return [
    fused(
      babyBee(),
      [-6, 6.5].map((x) => stroke(5, k`${x} -3, ${x} 9`)),
      [...petal, disc(15, 24)].map((piece) => piece.at(0, 35)),
      stroke(6.6, k`0 46, 0 70, 0 89`, 'butt'),
      limb(k`1 75.6, 13 72.5, 24 68.5`, [4, 8.5, 4.5], { tip: 'point' }),
      limb(k`-1 79.6, -13 76.5, -24 72.5`, [4, 8.5, 4.5], { tip: 'point' }),
    ).holed(dot(0, 35, 8.6)),
    disc(3, 18).at(15, -30).detail(),
    disc(5.4, 18).at(0, 35).detail(),
  ]
}

export const skepWithBees = (): Piece[] => [
  skep(3.8),
  smallBee().at(-44, -82, -12),
  smallBee().mirrored().at(40, -96, 16),
]
