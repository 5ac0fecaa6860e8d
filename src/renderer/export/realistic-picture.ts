import { appBridge } from '../bridge'
import { captureLooks } from '../captures/capture'
import { t } from '../localisation'
import type { FileResult } from './FileResults'

/** Writes a picture of the design as it will be sewn beside the other files of an export. */
export async function exportRealisticPng(folder: string, baseName: string): Promise<FileResult> {
  try {
    const [{ picture }] = await captureLooks([{ look: 'realistic', paper: 'alone' }], {
      timedOut: t('app.app.stitchGenerationTimedOut'),
    })
    if (!picture) throw new Error(t('app.app.canvasCaptureFailed'))
    const answer = await appBridge.exportPngToFolder(picture, folder, baseName)
    if (answer.ok) return { kind: '.png', path: answer.path }
    throw new Error((!answer.canceled && answer.error) || t('app.app.pngWriteFailed'))
  } catch (error) {
    return { kind: '.png', error: (error as Error).message }
  }
}
