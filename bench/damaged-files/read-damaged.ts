import { rmSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { EngineError } from '../../sidecar/protocol/engine-error'
import { TangledOutlines } from '../../src/shared/geometry/regions/noding'
import { seededChance } from '../../src/shared/sew-path/seeded-chance'
import { READERS } from './readers'

export interface Finding {
  kind: string
  number: number
  /** Of the processor, on all threads, in milliseconds. */
  time: number
  fault?: string
}

/** Good files come first, so that readers are timed and not their compiler. */
const WARM_UP = 30
const WORTH_TELLING = 250
const MOST_MEMORY = 500 * 1024

/** Tells the number of each file before it is read, and what was found. */
export async function readDamaged(
  kind: string,
  from: number,
  to: number,
  folder: string,
  tell: (told: number | Finding) => void,
  leastTime = WORTH_TELLING,
) {
  const { good, damage, read, uses = [] } = READERS[kind]
  const files = await good()
  for (let number = from - WARM_UP; number < to && files.length; number++) {
    const isWarm = number >= from
    if (isWarm) tell(number)
    const file = files[Math.abs(number) % files.length]
    const place = path.join(folder, kind.includes('.') ? kind : `${number}.${kind}`)
    writeFileSync(place, isWarm ? damage(file, seededChance(number)) : file)

    const finding: Finding = { kind, number, time: 0 }
    const timed = async <T>(task: () => T): Promise<Awaited<T> | undefined> => {
      const before = process.cpuUsage()
      try {
        return await task()
      } catch (error) {
        // What the user is told comes as one of these.
        if (![EngineError, TangledOutlines, Error].some((known) => (error as Error)?.constructor === known))
          finding.fault = (error as Error)?.stack ?? `${error}`
        return undefined
      } finally {
        const { user, system } = process.cpuUsage(before)
        finding.time = Math.max(finding.time, (user + system) / 1000)
      }
    }
    const { maxRSS } = process.resourceUsage()
    const held = await timed(() => read(place))
    if (held !== undefined) for (const use of uses) await timed(() => use(held))
    const memory = process.resourceUsage().maxRSS - maxRSS
    if (memory > MOST_MEMORY) finding.fault ??= `${Math.round(memory / 1024)} MB`
    if (isWarm && (finding.fault || finding.time >= leastTime)) tell(finding)
    if (leastTime) rmSync(place, { force: true })
  }
  tell(to)
}
