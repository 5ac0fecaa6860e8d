// Work on a design that waits for the engine, and that later work must not overtake.
import { setTimeout as wait } from 'node:timers/promises'
import type { CommandBus } from './command-bus'

const lastTurns = new WeakMap<CommandBus, Map<string, Promise<unknown>>>()

/** Resolves when all that was asked of this design so far is done, but for these things. */
export const turnsDone = (bus: CommandBus, ...except: string[]): Promise<unknown> =>
  Promise.allSettled([...(lastTurns.get(bus) ?? [])].map(([thing, turn]) => !except.includes(thing) && turn))

/** An engine that is at other work for long keeps no design from being saved, copied or closed. */
const LONGEST_MS = 8000

/** Answers undefined when the work takes longer than anybody should wait. */
export const unlessLong = <T>(work: Promise<T>): Promise<T | undefined> =>
  Promise.race([work, wait(LONGEST_MS, undefined, { ref: false })])

/** Runs the task when everything that was asked for the same thing of this design before is done, or has failed. */
export function inTurn<T>(
  bus: CommandBus,
  thing: string,
  task: (bus: CommandBus) => T | Promise<T>,
): Promise<T> {
  const turns = lastTurns.get(bus) ?? new Map<string, Promise<unknown>>()
  lastTurns.set(bus, turns)
  const turn = (turns.get(thing) ?? Promise.resolve()).then(
    () => task(bus),
    () => task(bus),
  )
  turns.set(thing, turn)
  const done = () => {
    if (turns.get(thing) === turn) turns.delete(thing)
  }
  turn.then(done, done)
  return turn
}
