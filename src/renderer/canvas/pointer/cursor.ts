// The pointer's shape over the canvas: it tells what a press would do.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { useTool } from '../../tool-kit/armed-tool'
import type { Drag } from '../../tool-kit/drag'
import { useGrip } from '../../tool-kit/hover'
import { TOOLS } from '../../tools/tool-table'
import { useIsSpaceHeld } from './space-key'

/**
 * Set by followPointer when a press begins a drag, and back to null when it ends.
 */
const running = createStore<{ drag: Drag | null }>(() => ({ drag: null }))

export const setRunning = (drag: Drag | null): void => running.setState({ drag })

export function useCursor(): string {
  const { drag } = useStore(running)
  const grip = useGrip()
  const isSpaceHeld = useIsSpaceHeld()
  const tool = useTool()
  // A drag without a cursor of its own shows the closed hand; one that says 'kept' falls through
  // to the choice below. Space comes before any grip, as a press would then pan.
  if (drag && drag.cursor !== 'kept') return drag.cursor ?? 'grabbing'
  if (isSpaceHeld) return 'grab'
  return grip ?? (tool && TOOLS[tool].cursor) ?? 'crosshair'
}
