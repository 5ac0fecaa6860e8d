import { boxesMeet, pointsBox } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { commandSeries, readDesign } from '../../document/command-series'

/** Cuts a hole into an object. One that lies beside it is none. */
export function cutHole(shapeId: string, hole: readonly Point[]): void {
  const { tabId, step } = commandSeries()
  step(async (send) => {
    const shape = (await readDesign(tabId)).shapes.find(({ id }) => id === shapeId)
    const isBeside = !shape || !boxesMeet(pointsBox(shape.points)!, pointsBox(hole)!)
    if (!isBeside) await send({ type: 'AddHoleToShape', payload: { shapeId, hole } })
  })
}
