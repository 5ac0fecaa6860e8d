import type { Handlers } from '../../bridge/operation'
import type { ColumnRails, pictureOperations } from '../../bridge/pictures'
import { callSidecar, sidecarErrorText } from '../engine-client'

export const pictureHandlers: Handlers<typeof pictureOperations> = {
  regionToSatinColumn: (points, options) => ask<ColumnRails>('regionToSatinColumn', { points, ...options }),
}

/** A failure reaches the window in the user's words. */
async function ask<Answer>(method: string, params: Record<string, unknown>): Promise<Answer> {
  try {
    return await callSidecar<Answer>(method, params)
  } catch (error) {
    throw new Error(sidecarErrorText(error))
  }
}
