// The engine method "scoreArtworkMatch": how well stitches show what the picture shows that they were made of.
import { type Box, boxHeight, boxUnion, boxWidth } from '../../../src/shared/geometry/box'
import type { ArtworkMatch, MatchRequest } from '../../../src/shared/tracing/traced/artwork-match'
import type { ClickPlacement } from '../../../src/shared/tracing/traced/clicked-area'
import { failureOf } from '../../protocol/answer'
import { EngineError } from '../../protocol/engine-error'
import { listParam, recordParam, textParam } from '../../protocol/params'
import { compared } from './compared'
import { inkBox, pictureInk } from './picture-ink'
import { squareRound, threadPicture } from './sewn-picture'

export async function scoreArtworkMatch(params: MatchRequest): Promise<ArtworkMatch> {
  const file = textParam(params, 'image_path')
  const blocks = listParam(params, 'generated_stitch_blocks')
  const extent = recordParam(params, 'generated_extent')
  const sewn: Box = { minX: extent.min_x, minY: extent.min_y, maxX: extent.max_x, maxY: extent.max_y }
  const thumbnail = await threadPicture(blocks, squareRound(sewn))
  try {
    const ink = await pictureInk(file, params.include_background === true)
    const drawn = inkBox(ink)
    if (!drawn) throw new EngineError('pictureEmpty')
    const placement = params.placement ?? fitted(drawn, sewn)
    const viewport = squareRound(boxUnion([sewn, placed(drawn, placement)])!)
    return { vsArtwork: compared(ink, placement, blocks, viewport), thumbnail }
  } catch (error) {
    // A picture that has gone since it was traced leaves the design as good as it was.
    if (error instanceof EngineError) return { failure: failureOf(error), thumbnail }
    throw error
  }
}

const placed = (box: Box, { ox, oy, sx, sy }: ClickPlacement): Box => ({
  minX: ox + box.minX * sx,
  minY: oy + box.minY * sy,
  maxX: ox + box.maxX * sx,
  maxY: oy + box.maxY * sy,
})

/** All of the ink in the middle of what is sewn, at its size. */
function fitted(ink: Box, sewn: Box): ClickPlacement {
  const scale = Math.max(boxWidth(sewn), boxHeight(sewn)) / Math.max(boxWidth(ink), boxHeight(ink))
  return {
    ox: (sewn.minX + sewn.maxX - (ink.minX + ink.maxX) * scale) / 2,
    oy: (sewn.minY + sewn.maxY - (ink.minY + ink.maxY) * scale) / 2,
    sx: scale,
    sy: scale,
  }
}
