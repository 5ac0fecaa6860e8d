// `npm run check areas [-- TYPE … --mm N --every N]`: sews parts of the library as small areas and tells how long they take, in
// time of the processor, what the measure of sewing finds at them, and how often a stippling crosses itself. A part that
// doesn't come to an end is named, too. It takes a sample; `--every 1` takes them all. `--tried` leaves every other one drawn badly,
// and all with settings, lines and guides by chance: then only what breaks needles or ruins cloth is told.
import { parseArgs } from 'node:util'
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads'
import { regionTypes } from '../sidecar/sewing/families'
import { seededNoise } from '../sidecar/sewing/seeded-noise'
import { sewObject } from '../sidecar/sewing/sew-object'
import type { SewnObject } from '../sidecar/sewing/sewn-object'
import type { Shape } from '../src/shared/document/shape'
import { pointList } from '../src/shared/geometry/flat-points'
import { segmentCrossing } from '../src/shared/geometry/segment'
import { harmDone } from './areas/harm'
import { libraryParts, partOfSize } from './areas/parts'
import { ROUGH_KINDS, roughOutline } from './areas/rough-outlines'
import { triedOut } from './areas/tried-out'
import { qualityFaults, sewingQuality } from './sewing/quality'
import { sampleBlock } from './sewing/sample-shapes'
import { outlineOfSize } from './sewing/samples'

const SIZES_MM = [3, 5, 8, 12]
const TRIED_SIZES_MM = [5, 12, 25, 50, 90, 300]
const LIMIT_MS = 100
/** An object that takes this long is given up. */
const LOST_MS = 20_000
/** Whatever is slow once is sewn again: the compiler and others on the machine take time as well. */
const TRIES = 4
const WARM_UP = 400
const NAMED = 3

type Type = keyof typeof regionTypes

interface Task {
  types: Type[]
  sizes: number[]
  every: number
  tried: boolean
  from: number
}
interface Finding {
  name: string
  type: Type
  ms: number
  faults: string[]
}

/** What is too thin for its type says so, and that takes time as well. */
function timed(shape: Shape): { ms: number; sewn: SewnObject | null } {
  const started = process.cpuUsage()
  let sewn: SewnObject | null = null
  try {
    sewn = sewObject(shape)
  } catch {}
  const { user, system } = process.cpuUsage(started)
  return { ms: (user + system) / 1000, sewn }
}

function hasCrossings({ body }: SewnObject): boolean {
  const needles = pointList(body)
  const isBetween = (share: number) => share > 0.05 && share < 0.95
  return needles.some((from, i) =>
    needles.slice(i + 2, -1).some((other, k) => {
      const crossing = segmentCrossing(from, needles[i + 1], other, needles[i + 3 + k])
      return crossing && isBetween(crossing.shareAB) && isBetween(crossing.shareCD)
    }),
  )
}

interface Sample {
  type: Type
  name: string
  shape: Shape
}

function triedSample({ type, name, shape }: Sample, mm: number, number: number): Sample {
  const noise = seededNoise(number)
  let asked = 0
  const chance = () => noise(asked++)
  if (chance() < 0.5) return { type, name: `${name}, as ${number}`, shape: triedOut(shape, chance) }
  const kind = ROUGH_KINDS[Math.floor(chance() * ROUGH_KINDS.length)]
  const outline = outlineOfSize(roughOutline(kind, chance), mm)
  return {
    type,
    name: `${kind}, ${mm} mm, as ${number}`,
    shape: triedOut(sampleBlock(outline, type), chance),
  }
}

async function sewAll({ types, sizes, every, tried, from }: Task) {
  const parts = await libraryParts()
  const kinds = sizes.flatMap((mm) => types.map((type) => ({ mm, type })))
  const count = parts.length * kinds.length
  const sample = (number: number) => {
    const { mm, type } = kinds[number % kinds.length]
    const part = parts[Math.floor(number / kinds.length)]
    const drawn = { type, name: `${part.name}, ${mm} mm`, shape: partOfSize(part, mm, type) }
    return tried ? triedSample(drawn, mm, number) : drawn
  }
  if (from === 0) for (let i = 0; i < WARM_UP; i++) timed(sample((i * 7919) % count).shape)
  for (let number = from; number < count; number += every) {
    const { type, name, shape } = sample(number)
    parentPort!.postMessage({ number, name: `${name}, ${type}` })
    let { ms, sewn } = timed(shape)
    for (let i = 1; i < TRIES && ms > LIMIT_MS / 2; i++) ms = Math.min(ms, timed(shape).ms)
    const faultsOf = (sewn: SewnObject) =>
      tried ? harmDone(shape, sewn) : qualityFaults(shape, sewingQuality(shape, sewn))
    const faults = sewn ? faultsOf(sewn) : []
    if (!tried && sewn && type === 'stippling' && hasCrossings(sewn)) faults.push('crosses itself')
    parentPort!.postMessage({ finding: { name, type, ms, faults } })
  }
}

/** Sews in a thread that can be ended, and goes on behind a part that never finishes. */
async function findings(task: Task): Promise<Finding[]> {
  const all: Finding[] = []
  let from = 0
  for (let isLost = true; isLost; ) {
    isLost = await new Promise<boolean>((resolve, reject) => {
      const worker = new Worker(new URL(import.meta.url), { workerData: { ...task, from } })
      let waiting: NodeJS.Timeout | undefined
      worker.on('message', (message: { finding: Finding } | { number: number; name: string }) => {
        clearTimeout(waiting)
        if ('finding' in message) {
          all.push(message.finding)
          return
        }
        from = message.number + task.every
        waiting = setTimeout(() => {
          console.log(`  never ends: ${message.name}`)
          worker.terminate().then(() => resolve(true), reject)
        }, LOST_MS)
      })
      worker.on('error', reject)
      worker.on('exit', () => resolve(false))
    })
  }
  return all
}

async function report() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      mm: { type: 'string', multiple: true },
      every: { type: 'string', default: '331' },
      tried: { type: 'boolean', default: false },
    },
  })
  const types = (Object.keys(regionTypes) as Type[]).filter(
    (type) => positionals.length === 0 || positionals.includes(type),
  )
  const sizes = values.mm?.map(Number) ?? (values.tried ? TRIED_SIZES_MM : SIZES_MM)
  const all = await findings({ types, sizes, every: Number(values.every), tried: values.tried, from: 0 })
  for (const type of types) {
    const found = all.filter((finding) => finding.type === type).sort((a, b) => b.ms - a.ms)
    if (found.length === 0) continue
    const mean = found.reduce((sum, { ms }) => sum + ms, 0) / found.length
    const slow = found.filter(({ ms }) => ms > LIMIT_MS)
    const faulty = found.filter(({ faults }) => faults.length > 0)
    console.log(
      `  ${type.padEnd(18)} ${found.length} parts, ${mean.toFixed(1)} ms each, the slowest ${Math.round(found[0].ms)} ms, ` +
        `${slow.length} over ${LIMIT_MS} ms, ${faulty.length} with faults`,
    )
    for (const { name, ms } of slow.slice(0, NAMED)) console.log(`      ${Math.round(ms)} ms: ${name}`)
    for (const { name, faults } of faulty.slice(0, NAMED)) console.log(`      ${name}: ${faults.join(', ')}`)
  }
}

await (isMainThread ? report() : sewAll(workerData))
