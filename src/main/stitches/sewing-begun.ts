// A large design takes a while on its way into its tab. Its first objects are sewn meanwhile.
import type { Shape } from '../../shared/document/shape'
import { isSidecarRunning } from '../engine'
import { askedArea, mayAsk } from './asked-at-once'
import { stitchStore } from './stitch-store'

export interface BegunSewing {
  /** Takes the objects of one design in sewing order, each with what lies over it. */
  take(shape: Shape, covering: readonly Shape[]): void
  /** From now on somebody else says what is sewn next. */
  end(): void
}

export function beginSewing(): BegunSewing {
  let waiting: [shape: Shape, covering: readonly Shape[]][] = []
  let next = 0
  const inFlight = new Map<Shape, number>()

  function sewMore() {
    while (next < waiting.length && isSidecarRunning() && mayAsk(inFlight)) {
      const [shape, covering] = waiting[next++]
      inFlight.set(shape, askedArea(shape))
      const done = () => {
        inFlight.delete(shape)
        sewMore()
      }
      // Whoever needs the stitches asks again, and is told what went wrong.
      stitchStore.sew(shape, covering).then(done, done)
    }
  }

  return {
    take(shape, covering) {
      if (shape.closed) waiting.push([shape, covering])
      sewMore()
    },
    end() {
      waiting = []
    },
  }
}
