// Dark strands of blond hair come nearest to the thread of a brown wall, and people see holes in the hair, or a bald head. So near the
// ground its thread costs more in all that is neither ground nor skin.
import { between } from '../faces/face-colours'
import type { CalmPhoto } from '../grounds/calm-grounds'
import { blurred } from '../light/blurred'
import type { PhotoRows } from '../light/photo-rows'
import { nearestThread, type SewnThread } from './chosen-threads'

const PRICE = 3000
/** How far from the ground, and how much of what lies round a cell is ground where it costs all of that. */
const REACH_MM = 6
const BESIDE = 0.12

export interface HairPrices {
  /** The place of the ground's thread. */
  readonly thread: number
  /** What it costs in each cell. */
  readonly prices: Float32Array
}

export function hairPrices(
  { columns, rows, cellMm, rowMm }: PhotoRows,
  { portrait, calm, regions, grounds: [ground], mayHideHeads }: CalmPhoto,
  skin: Float32Array,
  threads: readonly SewnThread[],
): HairPrices | undefined {
  if (!mayHideHeads) return undefined
  const behind = new Float32Array(calm.length)
  for (const { kind, places } of regions) {
    if (kind === 'ground') for (const cell of places.flatMap(({ cells }) => cells)) behind[cell] = 1
  }
  const [along, across] = [cellMm, rowMm].map((mm) => Math.round(REACH_MM / mm / 2))
  const plain = behind.map((share, cell) => share * calm[cell])
  const prices = blurred(plain, columns, rows, along, across).map((near, cell) => {
    const other = Math.max(behind[cell], calm[cell], skin[cell], portrait.features[cell])
    return PRICE * between(near, 0, BESIDE) * (1 - other)
  })
  return { thread: threads.indexOf(nearestThread(threads, ground)), prices }
}
