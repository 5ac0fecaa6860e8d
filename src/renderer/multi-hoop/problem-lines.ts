// What the user should know about a layout before it is used.
import type { HoopingPreview, PreviewPart } from '../../bridge/multi-hoop'
import { objectNames } from '../../shared/document/edits/object-names'
import type { Shape } from '../../shared/document/shape'
import type { TextObject } from '../../shared/document/text-object'
import { trimMm } from '../../shared/geometry/units'
import { capitalised } from '../../shared/localisation/capitalised'
import { hoopingNumbers } from '../../shared/multi-hoop/colours'
import { numberRanges, problemTexts } from '../../shared/multi-hoop/problem-text'
import { t } from '../localisation'
import type { LayingOut } from './laying-out/use-laying-out'

interface Design {
  readonly shapes: readonly Shape[]
  readonly textObjects: readonly TextObject[]
}

/** Null for a hoop that the design can be laid out in. */
export const noRoomText = ({ tooSmall, setup }: LayingOut): string | null =>
  tooSmall &&
  t('multiHoop.noRoomOverlap', {
    w: trimMm(tooSmall.width),
    h: trimMm(tooSmall.height),
    overlap: setup.settings.minOverlapMm,
  })

/** The problems of a split, one line each. */
export function problemLines(
  { problems, failed, parts }: HoopingPreview,
  { shapes, textObjects }: Design,
): string[] {
  const numberOf = hoopingNumbers(parts.map(({ index }) => index))
  const names = objectNames(shapes, textObjects)
  const nameOf = (id: string) => names.get(id) ?? t('multiHoop.anObject')
  return [
    ...problemTexts(problems, nameOf, numberOf),
    ...failed.map(({ shapeId, isPartly }) => {
      const name = nameOf(shapeId)
      return t(isPartly ? 'multiHoop.couldNotStitchPiece' : 'multiHoop.couldNotStitch', {
        name: capitalised(name),
      })
    }),
    ...outsideLines(parts.filter(({ outside }) => outside)),
  ]
}

function outsideLines(parts: readonly PreviewPart[]): string[] {
  if (!parts.length) return []
  const count = parts.reduce((sum, { outside }) => sum + outside, 0)
  if (parts.length === 1) return [t('multiHoop.outsideStitches', { hooping: parts[0].number, count })]
  const list = numberRanges(parts.map(({ number }) => number))
  return [t('multiHoop.outsideStitchesOfSeveral', { list, count })]
}
