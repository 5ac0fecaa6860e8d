// SEW: the threads, a part that only the machine's own programs use, and the stitches at a fixed place.
import { JEF_THREADS } from '../../../src/shared/threads/machine-palettes'
import { EngineError } from '../../protocol/engine-error'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { atMost } from '../limits'
import type { StitchFormat } from '../stitch-format'
import { nearestPlaces, threadTable } from '../thread-table'
import { readJanomeMoves, writeJanomeMoves } from './moves'

const threads = threadTable(JEF_THREADS)
const STITCHES_AT = 7544
/**
 * The count takes 2 bytes and each thread 2 more: (7544 - 2) / 2 = 3771 threads fill the place
 * before the stitches exactly.
 */
const MOST_COLOURS = (STITCHES_AT - 2) / 2

export const sew: StitchFormat = {
  hasHoop: true,
  takesAnyBytes: true,
  palette: JEF_THREADS,
  knownInPart: true,
  read(bytes) {
    const file = new ByteReader(bytes)
    const colours = file.u16()
    // Checked before the list is read, as a longer one would run into the stitches.
    if (colours > MOST_COLOURS) throw new EngineError('notThisFormat', { format: 'SEW' })
    const named = Array.from({ length: colours }, () => threads[file.u16() - 1])
    return readJanomeMoves(file.seek(STITCHES_AT)).design(named)
  },

  write(design) {
    const colours = nearestPlaces(design.threads, threads)
    // Must come before fillTo, which throws a plain RangeError when the list already reaches past
    // the stitches' place.
    atMost(colours.length, MOST_COLOURS, 'tooManyColourBlocks', 'SEW')
    // Threads are stored from 1, so place 0 in the table is written as 1, and reading takes the 1
    // off again.
    const file = new ByteWriter().u16(colours.length, ...colours.map((place) => place + 1))
    return file.fillTo(STITCHES_AT).put(writeJanomeMoves(design)).done()
  },
}
