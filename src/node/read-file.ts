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
      let content = Buffer.allocUnsafeSlow(stats.size + 1)
      let length = 0
      for (;;) {
        const { bytesRead } = await handle.read(
          content,
          length,
          Math.min(PIECE_BYTES, content.length - length),
        )
        answered()
        if (!bytesRead) return content.subarray(0, length)
        length += bytesRead
        // It is no plain file, or somebody writes to it.
        if (length === content.length) content = Buffer.concat([content], 2 * length)
      }
    } finally {
      await handle.close()
    }
  })
