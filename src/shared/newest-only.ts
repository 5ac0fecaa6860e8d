/**
 * Does long work for the newest wish alone. While it works, only the last of the wishes that come waits; those before it are
 * never worked on, but for what `pass` does with them. The work has to take care of its own failures.
 */
export function newestOnly<Wish>(
  work: (wish: Wish) => Promise<void>,
  pass?: (wish: Wish) => void,
): (wish: Wish) => void {
  let waiting: { readonly wish: Wish } | null = null
  let isWorking = false

  const goOn = async () => {
    isWorking = true
    while (waiting) {
      const { wish } = waiting
      waiting = null
      await work(wish)
    }
    isWorking = false
  }
  return (wish) => {
    if (waiting) pass?.(waiting.wish)
    waiting = { wish }
    if (!isWorking) void goOn()
  }
}
