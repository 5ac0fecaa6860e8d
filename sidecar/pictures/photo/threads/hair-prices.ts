// Dark strands of blond hair come nearest to the thread of a brown wall, and people see holes in the hair, or a bald head. So near the
// ground its thread costs more in all that is neither ground nor skin.
import { between } from '../faces/face-colours'
import type { CalmPhoto } from '../grounds/calm-grounds'
import { blurred } from '../light/blurred'
import { reachOf } from '../light/extremes'
import type { PhotoRows } from '../light/photo-rows'
import { type ChosenThread, nearestThread } from './chosen-threads'

const PRICE = 3000
/** How far round a cell ground is looked for, in heights of a face. */
const REACH = 0.075
/** Where so much of what lies there is ground, its thread costs the whole price. */
const BESIDE = 0.12

export interface HairPrices {
  /** The place of the ground's thread. */
  readonly thread: number
  /** What it costs in each cell. */
  readonly prices: Float32Array
}

export function hairPrices(
  photo: PhotoRows,
  { portrait, calm, regions, grounds: [ground], mayHideHeads }: CalmPhoto,
  skin: Float32Array,
  threads: readonly ChosenThread[],
): HairPrices | undefined {
  if (!mayHideHeads) return undefined
  const behind = new Float32Array(calm.length)
  for (const { kind, places } of regions) {
    if (kind === 'ground') for (const cell of places.flatMap(({ cells }) => cells)) behind[cell] = 1
  }
  const reach = reachOf(photo, REACH * Math.max(...portrait.found.map(({ height }) => height)))
  const plain = behind.map((share, cell) => share * calm[cell])
  const prices = blurred(plain, photo.columns, photo.rows, ...reach).map((near, cell) => {
    const other = Math.max(behind[cell], calm[cell], skin[cell], portrait.features[cell])
    return PRICE * between(near, 0, BESIDE) * (1 - other)
  })
  return { thread: threads.indexOf(nearestThread(threads, ground)), prices }
}
