/** Cuts a list wherever neighbours are not alike. */
export function runsOf<T>(list: readonly T[], areAlike: (a: T, b: T) => boolean): T[][] {
  const runs: T[][] = []
  for (const item of list) {
    const run = runs.at(-1)
    if (run && areAlike(run[run.length - 1], item)) run.push(item)
    else runs.push([item])
  }
  return runs
}
