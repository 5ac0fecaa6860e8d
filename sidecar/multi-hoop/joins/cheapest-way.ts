// The cheapest way through a field of lanes that never runs back: from lane to lane sideways, and on along them.

export interface Lanes {
  /** How many steps there are along the lanes. */
  length: number
  count: number
  /** What a step along a lane costs; Infinity closes it there. */
  onward(step: number, lane: number): number
  /** What it costs to go over to the next lane before a step. */
  sideways(step: number, lane: number): number
}

/** The lane of each step; null when no way is open. */
export function cheapestWay({ length, count, onward, sideways }: Lanes): number[] | null {
  const cameFrom = new Int32Array(length * count)
  const total = new Float64Array(count)
  for (let step = 0; step < length; step++) {
    const from = cameFrom.subarray(step * count, (step + 1) * count)
    for (let lane = 0; lane < count; lane++) from[lane] = lane
    const goOver = (lane: number, next: number, cost: number) => {
      if (total[lane] + cost >= total[next]) return
      total[next] = total[lane] + cost
      from[next] = from[lane]
    }
    if (step > 0) {
      for (let lane = 0; lane < count - 1; lane++) goOver(lane, lane + 1, sideways(step, lane))
      for (let lane = count - 1; lane > 0; lane--) goOver(lane, lane - 1, sideways(step, lane - 1))
    }
    for (let lane = 0; lane < count; lane++) total[lane] += onward(step, lane)
  }

  let lane = total.reduce((best, cost, i) => (cost < total[best] ? i : best), 0)
  if (!Number.isFinite(total[lane])) return null
  const way: number[] = []
  for (let step = length - 1; step >= 0; step--) {
    way.push(lane)
    lane = cameFrom[step * count + lane]
  }
  return way.reverse()
}
