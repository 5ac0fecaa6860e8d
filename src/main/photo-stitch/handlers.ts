import type { Handlers } from '../../bridge/operation'
import type { photoStitchOperations } from '../../bridge/photo-stitch'
import { callSidecar, sidecarErrorText } from '../engine'
import { stitchStore } from '../stitches/stitch-store'
import { stagePhoto } from './staged-photos'

export const photoStitchHandlers: Handlers<typeof photoStitchOperations> = {
  async photoStitch(photo) {
    try {
      return await callSidecar('photoStitch', photo)
    } catch (error) {
      throw new Error(sidecarErrorText(error))
    }
  },
  photoStitchStage: stagePhoto,
  async photoStitchBorder(border) {
    const sewn = await stitchStore.sew(border)
    if ('error' in sewn) throw new Error(sewn.error)
    return sewn
  },
}
