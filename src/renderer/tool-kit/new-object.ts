// What every tool needs that makes a new object: an id, a colour, and a series of commands that is one undo step.
import type { Command } from '../../shared/document/commands'
import type { Shape } from '../../shared/document/shape'
import { pinnedThread } from '../../shared/document/thread-info'
import { type CommandSeries, commandSeries } from '../document/command-series'
import { lastShapeNumber, nextShapeId } from '../document/shape-ids'
import { nextObject } from './next-object'

/** New objects take these in turn while no thread is chosen for them. */
export const SHAPE_COLORS = [
  '#e94560',
  '#4ade80',
  '#60a5fa',
  '#fbbf24',
  '#a78bfa',
  '#f97316',
  '#06b6d4',
  '#ec4899',
]

/** Of the object that got its id last. */
export const nextColour = (): string =>
  nextObject.get().thread?.hex ?? SHAPE_COLORS[(lastShapeNumber() - 1) % SHAPE_COLORS.length]

export interface NewObject extends Omit<CommandSeries, 'begin'> {
  readonly id: string
  readonly color: string
  /** Sends the command that creates the object, and gives it its thread. */
  create(command: Command, onRefused?: () => void): void
  /** It was in the design once and is among these objects no more. */
  isGone(shapes: readonly Shape[]): boolean
}

/** Objects that are made together share an undo group. */
export function newObject(undoGroup?: string): NewObject {
  const id = nextShapeId()
  const { thread } = nextObject.get()
  const color = nextColour()
  const { begin, ...rest } = commandSeries(undoGroup ?? `draw:${id}`)
  let wasThere = false
  return {
    ...rest,
    id,
    color,
    create(command, onRefused) {
      begin(command, onRefused)
      rest.step(async () => {
        wasThere = true
      })
      if (thread) {
        const payload = { shapeIds: [id], color, thread: pinnedThread(thread) }
        rest.send({ type: 'SetShapeColor', payload })
      }
    },
    isGone: (shapes) => wasThere && !shapes.some((shape) => shape.id === id),
  }
}
