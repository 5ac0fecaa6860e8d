/*
 * Answers the window's requests about photo stitching. Photos and their stitching go to the
 * engine, while finished blocks are sewn and joined here, with the overlap and connector settings
 * of a design's state. Nothing is kept between calls.
 */
import type { Handlers } from '../../bridge/operation'
import type { photoStitchOperations } from '../../bridge/photo-stitch'
import { stitchBlockShapes } from '../document/commands/new-shape'
import { callSidecar, sidecarErrorText } from '../engine'
import { EngineAnswerError } from '../engine/engine-answer-error'
import { stagePhoto } from '../pictures/pictures-at-work'
import { joinObjects } from '../stitches/sewn-design'
import { stitchObjects } from '../stitches/stitched-objects'
import { busOf } from '../tabs/open-designs'

export const photoStitchHandlers: Handlers<typeof photoStitchOperations> = {
  async photoStitch(photo) {
    try {
      return await callSidecar('photoStitch', photo)
    } catch (error) {
      const text = sidecarErrorText(error)
      // This one failure is an answer, not an error: the caller gets `empty` with the text to
      // show. Others are thrown with their text.
      if (error instanceof EngineAnswerError && error.failure?.problem === 'photoEmpty')
        return { empty: text }
      throw new Error(text)
    }
  },
  photoStitchStage: stagePhoto,
  async photoStitchJoined(blocks, border) {
    const { overlapSettings, connectorSettings } = busOf(null).getState()
    const shapes = [...stitchBlockShapes(blocks, 'auto'), ...(border ? [border] : [])]
    const { objects } = await stitchObjects({ shapes, overlapSettings })
    const { figures } = await joinObjects(objects, connectorSettings)
    // The border is found by identity, so `stitchObjects` has to hand back the very shape it was
    // given. Without a border nothing matches, and the answer is null.
    return { border: objects.find(({ shape }) => shape === border)?.stitches ?? null, figures }
  },
}
