const MOST_PASSES = 8

/**
 * The order with the scattered items of each key gathered into one block wherever that leaves fewer changes of key and
 * is legal. Of equally good places `isBetter` may choose.
 * @param roomFor the first and the last gap between the others in which a block may be legal; the rest isn't tried
 */
export function mergeColourRuns<T>(
  start: readonly T[],
  keyOf: (item: T) => string,
  isLegal: (order: readonly T[]) => boolean,
  isBetter: (a: readonly T[], b: readonly T[]) => boolean = () => false,
  roomFor: (others: readonly T[], block: readonly T[]) => readonly [first: number, last: number] = (
    others,
  ) => [0, others.length],
): readonly T[] {
  const changes = (order: readonly T[]) =>
    order.filter((item, i) => i > 0 && keyOf(item) !== keyOf(order[i - 1])).length
  let order = start
  for (let pass = 0; pass < MOST_PASSES; pass++) {
    const before = order
    for (const key of new Set(before.map(keyOf))) {
      const block = order.filter((item) => keyOf(item) === key)
      if (block.length < 2) continue
      const others = order.filter((item) => keyOf(item) !== key)
      const othersChange = changes(others)
      let best: readonly T[] | null = null
      let fewest = changes(order)
      const [first, last] = roomFor(others, block)
      for (let gap = first; gap <= last; gap++) {
        // The block changes the thread on each side, and takes the place of a change when it stands between two runs.
        const hasBoth = gap > 0 && gap < others.length
        const splitsRun = hasBoth && keyOf(others[gap - 1]) === keyOf(others[gap])
        const count = othersChange + (others.length === 0 ? 0 : splitsRun ? 2 : 1)
        if (count > fewest || (count === fewest && !best)) continue
        const candidate = [...others.slice(0, gap), ...block, ...others.slice(gap)]
        if (!isLegal(candidate)) continue
        if (count === fewest && best && !isBetter(candidate, best)) continue
        best = candidate
        fewest = count
      }
      order = best ?? order
    }
    if (order === before) break
  }
  return order
}
