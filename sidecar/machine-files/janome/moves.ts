/*
 * Turns a design into pairs of signed bytes and back, for formats that keep their header
 * elsewhere. A pair that begins with 80 is a command, and each command but the end mark has a
 * second pair with its move.
 */
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { type NamedStitches, Needle } from '../needle'

/**
 * As a signed byte this would be -128. With no stitch longer than 127, a move can't be taken for a
 * command.
 */
const COMMAND = 0x80
const does = { changeThread: 0x01, jump: 0x02, otherJump: 0x04, end: 0x10 }

export function writeJanomeMoves(design: MachineDesign): Uint8Array {
  const file = new ByteWriter()
  writeMoves(
    design,
    { yAxis: 'up', longestStitch: 127 },
    {
      stitch: (dx, dy) => file.i8(dx, dy),
      // Without a move it would be a trim.
      jump: (dx, dy) => (dx || dy) && file.u8(COMMAND, does.jump).i8(dx, dy),
      trim: () => file.u8(COMMAND, does.jump, 0, 0),
      changeThread: () => file.u8(COMMAND, does.changeThread, 0, 0),
    },
  )
  return file.u8(COMMAND, does.end).done()
}

/** Headers that name the length count in pairs of bytes. */
export function readJanomeMoves(file: ByteReader, named?: NamedStitches): Needle {
  const needle = new Needle('up')
  const start = file.position
  let isMarked = false
  while (file.left >= 2) {
    const first = file.u8()
    if (first !== COMMAND) {
      needle.sew((first << 24) >> 24, file.i8())
      continue
    }
    const command = file.u8()
    isMarked = command === does.end
    if (isMarked || file.left < 2) break
    const dx = file.i8()
    const dy = file.i8()
    // The move comes first, so a thread change takes place where it ends. Any other command
    // without a move is a trim.
    needle.jump(dx, dy)
    if (command === does.changeThread) needle.changeThread()
    else if (!dx && !dy) needle.trim()
  }
  // Counted in pairs, with the end mark: one stitch, one jump and the end mark make 1 + 2 + 1 = 4.
  needle.end({ isMarked, ...named, found: (file.position - start) / 2, behind: file.rest() })
  return needle
}
