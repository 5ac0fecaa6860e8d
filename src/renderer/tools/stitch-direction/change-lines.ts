import type { DirectionLine, Shape } from '../../../shared/document/shape'
import { commandSeries } from '../../document/command-series'
import { readDesign } from '../../document/open-designs'

export type ObjectLines = readonly DirectionLine[]

export const linesIn = (shapes: readonly Shape[], shapeId: string | null): ObjectLines =>
  shapes.find(({ id }) => id === shapeId)?.directionLines ?? []

/** Changes the lines of an object as they are once every earlier change is done; then tells how many there are. */
export function changeLines(
  shapeId: string,
  change: (lines: ObjectLines) => ObjectLines,
  changed?: (count: number) => void,
): void {
  const { tabId, step } = commandSeries()
  step(async (send) => {
    const lines = change(linesIn((await readDesign(tabId)).shapes, shapeId))
    const directionLines = lines.length ? lines : null
    await send({ type: 'SetDirectionLines', payload: { shapeId, directionLines } })
    changed?.(lines.length)
  })
}
