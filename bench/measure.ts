/** Runs a task until the figures settle and prints the median and the 95th percentile in milliseconds. */
export async function measure(
  name: string,
  task: () => unknown,
  { runs = 30, warmUp = 5 } = {},
): Promise<{ median: number; p95: number }> {
  const times: number[] = []
  for (let run = -warmUp; run < runs; run++) {
    const started = performance.now()
    await task()
    if (run >= 0) times.push(performance.now() - started)
  }
  return reportTimes(name, times)
}

/** Prints the median and the 95th percentile. */
export function reportTimes(name: string, times: readonly number[]): { median: number; p95: number } {
  const sorted = times.toSorted((a, b) => a - b)
  const median = sorted[Math.floor(sorted.length / 2)]
  const p95 = sorted[Math.floor(sorted.length * 0.95)]
  report(name, `${milliseconds(median)} median, ${milliseconds(p95)} at the 95th percentile`)
  return { median, p95 }
}

export function report(name: string, figure: string): void {
  console.log(`  ${name.padEnd(58)} ${figure}`)
}

export const milliseconds = (time: number) => `${time < 10 ? time.toFixed(2) : time.toFixed(0)} ms`
