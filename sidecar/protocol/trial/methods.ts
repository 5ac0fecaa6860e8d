// Methods that do to their thread whatever a bad picture or a bad shape might.
import { EngineError } from '../engine-error'
import type { MethodEntry } from '../method'
import { numberParam } from '../params'

/**
 * One thread each, so a second request in a lane has to wait for the first. The limit of "hasty"
 * is 0.002 minutes, or 120 ms.
 */
export const lanes = {
  work: { threads: 1, limitMinutes: 10 },
  quick: { threads: 1, limitMinutes: 10 },
  hasty: { threads: 1, limitMinutes: 0.002 },
}

/**
 * Never gives control back, so only ending the thread from outside can stop it.
 */
const endless = () => {
  for (;;);
}

export const methods: Record<string, MethodEntry<keyof typeof lanes>> = {
  ping: { lane: 'atOnce', load: () => () => 'pong' },
  double: { lane: 'quick', load: () => (params: { value: number }) => numberParam(params, 'value') * 2 },
  echo: { lane: 'quick', load: () => (params: never) => params },
  points: { lane: 'quick', load: () => () => ({ flat: new Float64Array([1, 2.5]), open: Number.NaN }) },
  print: { lane: 'quick', load: () => () => void console.log('{"id":1,"result":"not an answer"}') },
  refuse: {
    lane: 'quick',
    load: () => () => {
      throw new EngineError('formatNotRead', { format: 'XYZ' })
    },
  },
  fail: { lane: 'quick', load: () => () => (undefined as unknown as { points: [] }).points },
  endProcess: { lane: 'quick', load: () => () => process.exit(3) },
  eatMemory: {
    lane: 'quick',
    load: () => () => {
      // Keeps hold of every array, so garbage collection can free none and the thread runs into
      // its memory limit.
      const all: unknown[] = []
      for (;;) all.push(new Array(10_000).fill(all.length))
    },
  },
  endless: { lane: 'work', load: () => endless },
  stopped: { lane: 'hasty', load: () => endless },
  newest: {
    lane: 'work',
    // Shares its lane with `endless`, behind which requests wait long enough to be superseded.
    load: () => () => 'done',
    newestOnly: ({ picture }: { picture: string }) => picture,
  },
}
