// Shares a way of stitches out among hoopings so that it is cheapest as a whole: each change of the hooping is a cut.

/** What a cut costs, in the measure of the stitches. */
const CUT = 6

/**
 * The hooping of each stitch, as a place in the list of hoopings.
 * @param costOf what it costs when that hooping sews that stitch
 * @param isCut whether the thread is cut before that stitch in any case
 */
export function sharedWay(
  stitches: number,
  hoopings: number,
  costOf: (stitch: number, hooping: number) => number,
  isCut: (stitch: number) => boolean = () => false,
): Uint8Array {
  const cameFrom = new Uint8Array(stitches * hoopings)
  const total = new Float64Array(hoopings)
  for (let stitch = 0; stitch < stitches; stitch++) {
    let cheapest = 0
    for (let hooping = 1; hooping < hoopings; hooping++)
      if (total[hooping] < total[cheapest]) cheapest = hooping
    const changed = total[cheapest] + (stitch === 0 || isCut(stitch) ? 0 : CUT)
    for (let hooping = 0; hooping < hoopings; hooping++) {
      const stays = total[hooping] <= changed
      cameFrom[stitch * hoopings + hooping] = stays ? hooping : cheapest
      total[hooping] = (stays ? total[hooping] : changed) + costOf(stitch, hooping)
    }
  }
  const way = new Uint8Array(stitches)
  let hooping = total.reduce((best, cost, i) => (cost < total[best] ? i : best), 0)
  for (let stitch = stitches - 1; stitch >= 0; stitch--) {
    way[stitch] = hooping
    hooping = cameFrom[stitch * hoopings + hooping]
  }
  return way
}
