import type { Stats } from 'node:fs'
import { open } from 'node:fs/promises'
import { unlessSilent } from './unless-silent'

/** A disk that is slow shows with each piece that it is there. */
const PIECE_BYTES = 4 * 1024 * 1024

export interface ReadOptions {
  /** What isn't asked again while it is silent. Whoever reads many files of a folder names the folder. */
  place?: string
  /** Throws where the file isn't to be read. */
  check?(stats: Stats): void
}

/** The content of a file, as long as its disk answers. */
export const readWholeFile = (file: string, { place = file, check }: ReadOptions = {}): Promise<Buffer> =>
  unlessSilent(place, async (answered) => {
    const handle = await open(file)
    try {
      answered()
      const stats = await handle.stat()
      check?.(stats)
      const pieces: Buffer[] = []
      for (;;) {
        const piece = Buffer.allocUnsafeSlow(Math.min(PIECE_BYTES, stats.size + 1))
        const { bytesRead } = await handle.read(piece)
        answered()
        if (!bytesRead) break
        pieces.push(piece.subarray(0, bytesRead))
      }
      return pieces.length === 1 ? pieces[0] : Buffer.concat(pieces)
    } finally {
      await handle.close()
    }
  })
