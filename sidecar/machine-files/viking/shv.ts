// SHV: a notice, a picture, the length and thread of each colour, then the steps of all colours one after another.
// The middle of the header is poorly known and gets zeros.
import { cutsAsJumps } from '../../../src/shared/machine-files/needle-points'
import { EngineError } from '../../protocol/engine-error'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { plainText } from '../bytes/plain-text'
import { atMost } from '../limits'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import type { StitchFormat } from '../stitch-format'
import { nearestPlaces, threadTable } from '../thread-table'
import { LONGEST_MOVE, LONGEST_STEP, putMove, readSteps } from './steps'
import { SHV_PALETTE, shvThreads } from './thread-tables'

const NOTICE_SIZE = 86
const MARK = 'Embroidery'
const NOTICE = `${MARK} made with Quendle Studio`
const NAME_LENGTH = 12
const PICTURE_SIDE = 4

export const shv: StitchFormat = {
  hasHoop: true,
  palette: SHV_PALETTE,
  knownInPart: true,
  cuts: false,
  adapt: cutsAsJumps,
  read(bytes) {
    const file = new ByteReader(bytes, 'big')
    if (file.text(MARK.length) !== MARK) throw new EngineError('notThisFormat', { format: 'SHV' })
    file.seek(NOTICE_SIZE)
    file.skip(file.u8())
    const rows = file.u8()
    const columns = file.u8()
    // Four bytes stand before the picture, which packs two columns into a byte and starts each row
    // on a new one. The 4 by 4 picture from write takes 4 + 4 * 2 = 12 bytes here.
    file.skip(4 + rows * Math.ceil(columns / 2))
    const colours = file.u8()
    file.skip(16)
    const parts = Array.from({ length: colours }, () => {
      // The file counts pairs of bytes, so the length is doubled here and halved in write. An
      // entry takes 2 + 4 + 1 + 7 = 14 bytes.
      const length = 2 * file.skip(2).u32()
      const thread = shvThreads.get(file.u8())
      file.skip(7)
      return { length, thread }
    })
    const needle = new Needle('down')
    // The steps begin right behind the last entry. The ends add up from here, as nothing in the
    // steps marks where a colour stops.
    let end = file.position
    for (const [i, { length }] of parts.entries()) {
      needle.changeThread(i)
      end += length
      readSteps(file, Math.min(bytes.length, end), needle, { trims: false })
    }
    // No description of the lengths is sure enough to refuse a file for them.
    needle.end({ isMarked: end <= bytes.length })
    return needle.design(parts.map(({ thread }) => thread))
  },

  write(design, name) {
    atMost(design.threads.length, 0xff, 'tooManyColourBlocks', 'SHV')
    const colours = [new ByteWriter('big')]
    const current = () => colours[colours.length - 1]
    writeMoves(
      design,
      { yAxis: 'down', longestStitch: LONGEST_STEP, longestJump: LONGEST_MOVE },
      {
        // A dx of -128 would be the byte 80 and be read as a command, so stitches must stay within
        // LONGEST_STEP.
        stitch: (dx, dy) => current().i8(dx, dy),
        // A long move takes eight bytes, which are four whole pairs, so the length of a colour
        // stays even and can be halved.
        jump: (dx, dy) => putMove(current(), dx, dy),
        changeThread: () => colours.push(new ByteWriter('big')),
      },
    )

    const title = plainText(name).slice(0, NAME_LENGTH)
    const half = PICTURE_SIDE / 2
    const file = new ByteWriter('big').text(NOTICE).fillTo(NOTICE_SIZE, 0x20)
    file.u8(title.length).text(title).u8(PICTURE_SIDE, PICTURE_SIDE, half, half, half, half)
    file
      .fill(PICTURE_SIDE * half)
      .u8(colours.length)
      .fill(16)
    // The count above comes from the lists of steps and the entries from the threads. Both must be
    // equally many and in the same order, or the reader takes steps for entries.
    for (const [i, place] of nearestPlaces(design.threads, threadTable(SHV_PALETTE)).entries()) {
      file
        .fill(2)
        .u32(colours[i].length / 2)
        .u8(place)
        .fill(7)
    }
    for (const steps of colours) file.put(steps.done())
    return file.done()
  },
}
