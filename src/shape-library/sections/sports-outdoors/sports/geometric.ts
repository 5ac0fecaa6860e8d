import { k, paned, star } from '../../../drawing'

export const geoStarTrophy = () => {
  const tips = star(5, 30, 13).at(0, -96).nodes
  // from the lower left tip over the top to the lower right one: the valley between them lies inside the column
  const lowest = tips.reduce((low, node, i) => (node.y > tips[low].y && Math.abs(node.x) < 1 ? i : low), 0)
  const crown = [...tips.slice(lowest + 1), ...tips.slice(0, lowest)]
  const right = k`5 -86, 5 -66, 11 -64, 11 -58, 6 -56, 6 -25, 23 -25, 23 -13, 32 -13, 32 0`
  return paned(
    k`${crown}, ${right}, ${right.mirrored()}`,
    k`${star(5, 10, 5.4)
      .at(0, -96)
      .nodes.filter((_, i) => i % 2 === 0)}`,
    k`-16 -9, 16 -9, 16 -4.6, -16 -4.6`,
  )
}

export const geoMegaphone = () => [
  paned(
    k`-56 -66, -44 -66, 30 -94, 38 -94, 38 -26, 30 -26, -9 -42, -12 -16, -24 -16, -27 -48, -44 -54, -56 -54`,
    k`22 -80, 26.6 -81.6, 26.6 -38.4, 22 -40`,
  ),
  ...[46, 56, 66].map((x, i) => {
    const reach = 16 + 8 * i
    return k`${x} ${-60 - reach}, ${x + 5} ${-63 - reach}, ${x + 5} ${-57 + reach}, ${x} ${-60 + reach}`.straight()
  }),
]
