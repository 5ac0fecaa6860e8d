import type { Point } from '../../../shared/geometry/point'
import { commandSeries } from '../../document/command-series'
import { readDesign } from '../../document/open-designs'
import { setSelection } from '../../document/selection'
import { takeUp, useDraft } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import { gatheringPoints } from '../../tool-kit/gathering-points'

export interface GuideDraft {
  readonly kind: 'angleGuide'
  readonly shapeId: string
  readonly points: readonly Point[]
}

/** Takes up the tool for one object. */
export function layGuide(shapeId: string): void {
  setSelection([shapeId])
  takeUp('angleGuide', layingGuide(shapeId))
}

/** The object that gets another guide. */
export const useGuidedId = (): string | null => draftOf<GuideDraft>(useDraft(), 'angleGuide')?.shapeId ?? null

/** Lines that the rows of a fill follow. An object takes two: a third takes the place of the earliest. */
const layingGuide = (shapeId: string) =>
  gatheringPoints({
    least: 2,
    shapeId,
    draft: (points): GuideDraft => ({ kind: 'angleGuide', shapeId, points }),
    make(points) {
      const { tabId, step } = commandSeries()
      step(async (send) => {
        const shape = (await readDesign(tabId)).shapes.find(({ id }) => id === shapeId)
        const angleGuides = [...(shape?.angleGuides ?? []).slice(-1), points]
        await send({ type: 'SetAngleGuides', payload: { shapeId, angleGuides } })
      })
    },
  })
