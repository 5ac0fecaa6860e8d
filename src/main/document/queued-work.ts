// Work on a design that waits for the engine, and that later work of its kind must not overtake.
import { setTimeout as wait } from 'node:timers/promises'
import type { CommandBus } from './command-bus'

/** The order of new artwork is sought for minutes, and is no step: nothing but a file waits for it. */
type Kind = 'commands' | 'words' | 'import' | 'order'

const lastOfKind = new WeakMap<CommandBus, Map<Kind, Promise<void>>>()

/** Resolves when all that was asked of this design so far is done, but for these kinds. */
export const workDone = (bus: CommandBus, ...except: Kind[]): Promise<unknown> =>
  Promise.all([...(lastOfKind.get(bus) ?? [])].map(([kind, work]) => !except.includes(kind) && work))

const settled = () => {}

/** Runs the task when everything of its kind that was asked of this design before is done, or has failed. */
export function queued<T>(bus: CommandBus, kind: Kind, task: () => T | Promise<T>): Promise<T> {
  const last = lastOfKind.get(bus) ?? new Map<Kind, Promise<void>>()
  lastOfKind.set(bus, last)
  const work = (last.get(kind) ?? Promise.resolve()).then(task)
  last.set(kind, work.then(settled, settled))
  return work
}

/** Answers undefined when the work takes longer: whatever hangs keeps no design from being saved, copied or closed. */
export const unlessLong = <T>(work: Promise<T>, longestMs = 8000): Promise<T | undefined> =>
  Promise.race([work, wait(longestMs, undefined, { ref: false })])
