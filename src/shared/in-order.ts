/**
 * Runs the task for every item, at most `limit` at once, and answers the results in the order of the items. The first
 * failure is the call's failure.
 */
export async function inOrder<T, R>(
  items: readonly T[],
  limit: number,
  task: (item: T, index: number) => R | Promise<R>,
): Promise<R[]> {
  const results = new Array<R>(items.length)
  let next = 0
  const work = async () => {
    while (next < items.length) {
      const index = next++
      results[index] = await task(items[index], index)
    }
  }
  const workers = Math.min(Math.max(1, Math.floor(limit) || 1), items.length)
  await Promise.all(Array.from({ length: workers }, work))
  return results
}
