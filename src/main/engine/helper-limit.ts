import os from 'node:os'
import { freeMemory } from './free-memory'

const MAX_ENGINE_HELPERS = 5
const HELPER_MEMORY_BYTES = 400 * 1024 ** 2
const MEMORY_RESERVE_BYTES = 1024 ** 3
/** The environment variable that caps the number of helper engines. */
const ENGINE_HELPERS_ENV = 'KORVEX_ENGINE_HELPERS'

/** How many helper engines the machine has processors and memory to spare for. */
export function engineHelperLimit(logicalCpus: number, freeMemBytes: number, cap?: string): number {
  const cores = Math.max(1, Math.floor(logicalCpus / 2))
  const byMemory = Math.floor((freeMemBytes - MEMORY_RESERVE_BYTES) / HELPER_MEMORY_BYTES)
  const byUser = cap !== undefined && /^\s*\d+\s*$/.test(cap) ? Number(cap) : MAX_ENGINE_HELPERS
  return Math.max(0, Math.min(MAX_ENGINE_HELPERS, cores - 1, byMemory, byUser))
}

/** To ask the system for its free memory takes longer than to hand over a request, and on a Mac a program has to be started. */
const HOLDS_MS = process.platform === 'darwin' ? 10_000 : 1000
let known = { limit: 0, until: 0 }

export function helperLimitOfThisMachine(): number {
  const now = Date.now()
  if (now >= known.until) {
    const limit = engineHelperLimit(os.availableParallelism(), freeMemory(), process.env[ENGINE_HELPERS_ENV])
    known = { limit, until: now + HOLDS_MS }
  }
  return known.limit
}
