import { CellHeap } from '../cell-heap'
import type { Shape } from '../document/shape'
import { coverageConstraints } from './coverage'

/**
 * The places of the objects in the order that comes nearest to a wished one and still sews each after all that it covers.
 * @param turns the wished turn of each object
 */
export function nearestOrder(shapes: readonly Shape[], turns: readonly number[]): number[] {
  const waits = new Int32Array(shapes.length)
  const uppers = shapes.map((): number[] => [])
  for (const { lower, upper } of coverageConstraints(shapes)) {
    uppers[lower].push(upper)
    waits[upper]++
  }
  const free = new CellHeap()
  for (const place of shapes.keys()) if (waits[place] === 0) free.push(turns[place], place)
  const order: number[] = []
  while (!free.isEmpty) {
    const next = free.pop()
    order.push(next)
    for (const upper of uppers[next]) if (--waits[upper] === 0) free.push(turns[upper], upper)
  }
  return order
}
