// VIP: built like HUS, but its colours are stored mixed with fixed bytes. Only the first one can be mixed and read here, and the
// others are left dark: the machine sews the same stitches and shows other threads.
import { hexToRgb, rgbToHex } from '../../../src/shared/threads/colour'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import type { StitchFormat } from '../stitch-format'
import { readPackedRecords, writePackedRecords } from './hus'

const MASK = [0x2e, 0x82, 0xe4, 0x6f]
const FIRST_COLOUR_AT = 46

export const vip: StitchFormat = {
  hasHoop: true,
  colours: 'first',
  read(bytes) {
    const needle = readPackedRecords(bytes)
    const stored = new ByteReader(bytes).seek(FIRST_COLOUR_AT).take(4)
    const [r, g, b] = MASK.map((mask, i) => stored[i] ^ mask ^ (stored[i - 1] ?? 0))
    return needle.design([{ color: rgbToHex({ r, g, b }) }])
  },

  write(design) {
    const count = design.threads.length
    const { r, g, b } = hexToRgb(design.threads[0].color)
    let before = 0
    const masked = [r, g, b, 0].map((plain, i) => {
      before ^= plain ^ MASK[i]
      return before
    })
    const colours = new ByteWriter().u32(FIRST_COLOUR_AT + 8 * count).put(masked)
    colours.fill(4 * (count - 1)).u32(...Array(count + 1).fill(1))
    return writePackedRecords(design, [0x5d, 0xfc, 0x90, 0x01], colours.fill(6).done())
  },
}
