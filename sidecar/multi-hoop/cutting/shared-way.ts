// Shares a way of stitches out among hoopings so that it is cheapest as a whole: each change of the hooping is a cut.

/** What a cut costs, in the measure of the stitches. */
const CUT = 3

/**
 * The hooping of each stitch, as a place in the list of hoopings.
 * @param costs what it costs when a hooping sews a stitch: those of the first stitch, those of the second …
 * @param isCut whether the thread is cut before a stitch in any case
 */
export function sharedWay(
  costs: Float32Array,
  hoopings: number,
  isCut: (stitch: number) => boolean = () => false,
): Uint8Array {
  const stitches = costs.length / hoopings
  const cameFrom = new Uint8Array(costs.length)
  const total = new Float64Array(hoopings)
  const cheapestOf = () => total.reduce((best, cost, i) => (cost < total[best] ? i : best), 0)
  for (let stitch = 0; stitch < stitches; stitch++) {
    const cheapest = cheapestOf()
    const changed = total[cheapest] + (stitch === 0 || isCut(stitch) ? 0 : CUT)
    for (let hooping = 0; hooping < hoopings; hooping++) {
      const at = stitch * hoopings + hooping
      const stays = total[hooping] <= changed
      cameFrom[at] = stays ? hooping : cheapest
      total[hooping] = (stays ? total[hooping] : changed) + costs[at]
    }
  }
  const way = new Uint8Array(stitches)
  let hooping = cheapestOf()
  for (let stitch = stitches - 1; stitch >= 0; stitch--) {
    way[stitch] = hooping
    hooping = cameFrom[stitch * hoopings + hooping]
  }
  return way
}
