import { commandSeries, readDesign } from '../../document/command-series'
import { gatheringPoints } from '../gathering-points'

/** Lines that the rows of a fill follow. An object takes two: a third takes the place of the earliest. */
export const layingGuide = (shapeId: string) =>
  gatheringPoints({
    least: 2,
    shapeId,
    draft: (points) => ({ kind: 'angleGuide', shapeId, points }),
    make(points) {
      const { tabId, step } = commandSeries()
      step(async (send) => {
        const shape = (await readDesign(tabId)).shapes.find(({ id }) => id === shapeId)
        const angleGuides = [...(shape?.angleGuides ?? []).slice(-1), points]
        await send({ type: 'SetAngleGuides', payload: { shapeId, angleGuides } })
      })
    },
  })
