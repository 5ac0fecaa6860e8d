// The window's side of the measurement: asks, and stops the time when the stitches can be read.
import { connectBridge } from '../../src/bridge/client'
import type { PageDesktop } from '../../src/bridge/page'
import { bridgeBench } from './operations'

const { desktop } = window as unknown as { desktop: PageDesktop }
const { ping, asTypedArrays, asRecords, done } = connectBridge(bridgeBench, desktop.channel)

async function time(task: () => Promise<unknown>, runs: number): Promise<number[]> {
  const times: number[] = []
  for (let run = -3; run < runs; run++) {
    const started = performance.now()
    await task()
    if (run >= 0) times.push(performance.now() - started)
  }
  return times
}

const times = async () => ({
  ping: await time(ping, 100),
  asTypedArrays: await time(asTypedArrays, 30),
  asRecords: await time(asRecords, 10),
})

void times().then(done)
