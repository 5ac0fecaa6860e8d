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

/** The problems of a split, one line each and no two alike: the worst first, which a machine refuses to sew. */
export function problemLines(
  { problems, failed, parts }: HoopingPreview,
  { shapes, textObjects }: Design,
): string[] {
  const numberOf = hoopingNumbers(parts.map(({ index }) => index))
  const names = objectNames(shapes, textObjects)
  const nameOf = (id: string) => names.get(id) ?? t('multiHoop.anObject')
  const unstitched = failed.map(({ shapeId, isPartly }) =>
    t(isPartly ? 'multiHoop.couldNotStitchPiece' : 'multiHoop.couldNotStitch', {
      name: capitalised(nameOf(shapeId)),
    }),
  )
  const lines = [outsideText(parts) ?? [], problemTexts(problems, nameOf, numberOf), unstitched]
  return [...new Set(lines.flat())]
}

/** Null when all stitches lie within the fields of their hoopings. */
export function outsideText(parts: readonly PreviewPart[]): string | null {
  const reaching = parts.filter(({ outside }) => outside)
  if (!reaching.length) return null
  const count = reaching.reduce((sum, { outside }) => sum + outside, 0)
  if (reaching.length === 1) return t('multiHoop.outsideStitches', { hooping: reaching[0].number, count })
  const list = numberRanges(reaching.map(({ number }) => number))
  return t('multiHoop.outsideStitchesOfSeveral', { list, count })
}
