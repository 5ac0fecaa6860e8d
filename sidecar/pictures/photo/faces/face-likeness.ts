// How like a face a square is, by the edges in and round it, as a small learnt network sees it. `bench/photo/learning` tells how
// it is learnt.
import { once } from '../../../../src/shared/remembered'
import learnt from './learnt-faces.json'

/** Above 0 for most faces. What doesn't look like one at a glance isn't looked at any closer. */
export function faceLikeness(edges: Float32Array): number {
  const { glance, values } = layers()
  if (answers(glance, edges)[0] < 0) return -Infinity
  return answers(values, edges).reduce(
    (sum, value, i) => sum + Math.max(0, value) * learnt.says[i],
    learnt.start,
  )
}

interface Layer {
  readonly starts: readonly number[]
  /** Those of all answers for an edge lie side by side. */
  readonly weights: Float32Array
}

const layers = once(() => ({ glance: layer(learnt.glance), values: layer(learnt.values) }))

/** A learnt weight is a byte: its part of the largest one of its answer. */
function layer({ starts, scales, weights }: typeof learnt.values): Layer {
  const bytes = new Int8Array(Buffer.from(weights, 'base64'))
  return { starts, weights: Float32Array.from(bytes, (weight, i) => weight * scales[i % scales.length]) }
}

function answers({ starts, weights }: Layer, edges: Float32Array): Float32Array {
  const sums = Float32Array.from(starts)
  const count = sums.length
  for (let i = 0, at = 0; i < edges.length; i++, at += count) {
    const edge = edges[i]
    if (edge === 0) continue
    for (let k = 0; k < count; k++) sums[k] += edge * weights[at + k]
  }
  return sums
}
