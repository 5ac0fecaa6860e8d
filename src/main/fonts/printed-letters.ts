import type { OwnLetters } from '../../shared/pdf/own-letters'
import { callSidecar } from '../engine'
import { log } from '../log'

/** What a PDF needs to show these signs. Without it the PDF is written all the same: it has plainer letters then. */
export async function printedLetters(signs: readonly string[]): Promise<OwnLetters> {
  if (signs.length) {
    try {
      return await callSidecar('printedLetters', { signs })
    } catch (error) {
      log.warn(`[fonts] No letters for a PDF: ${(error as Error).message}`)
    }
  }
  return { regular: [], bold: [] }
}
