// KSM: 512 bytes of header that nobody describes, then records of y, x and control. One code serves all moves:
// whether they are sewn depends on the command before them.
import { withoutLongStitches } from '../../../src/shared/machine-files/needle-points'
import { putRecord, type RecordLayout, readRecords } from '../barudan/control-records'
import { ByteReader } from '../bytes/byte-reader'
import { ByteWriter } from '../bytes/byte-writer'
import { writeMoves } from '../moves'
import { Needle } from '../needle'
import { needleSteps } from '../needle-numbers'
import type { StitchFormat } from '../stitch-format'

const HEADER_SIZE = 512
const layout: RecordLayout = { order: 'y x control', always: 0x80, left: 0x40, down: 0x20, code: 0x1f }
const does = { move: 0, stop: 5, trim: 7, end: 8, firstNeedle: 11, lastNeedle: 18, sew: 23 }
const trims = [does.trim, 19, 29]
const startsSewing = [does.sew, 24, 25]
/** Old files for one needle change the thread with this code, while they sew. */
const changeWhileSewing = 25
const LONGEST = 127
/**
 * Both ends count: 18 - 11 + 1 = 8.
 */
const NEEDLES = does.lastNeedle - does.firstNeedle + 1

export const ksm: StitchFormat = {
  knownInPart: true,
  hasStops: true,
  needles: NEEDLES,
  colours: 'none',
  adapt: (design) => withoutLongStitches(design, LONGEST),

  read(bytes) {
    const needle = new Needle('up')
    let sewing = false
    const end = readRecords(new ByteReader(bytes).seek(HEADER_SIZE), layout, (code, dx, dy) => {
      if (code === does.end) return 'end'
      // The state from before this record decides, since its own command is only looked at below.
      // So the record that starts the sewing is itself still a jump.
      if (code === does.move && sewing) needle.sew(dx, dy)
      else needle.jump(dx, dy)
      // The order matters: 25 is also among the codes that start sewing, and changes the thread
      // only when sewing is already on. A stop leaves the state as it is.
      if (code === does.stop) needle.stop()
      else if (code === changeWhileSewing && sewing) needle.changeThread()
      else if (startsSewing.includes(code)) sewing = true
      else if (trims.includes(code)) {
        needle.trim()
        sewing = false
      } else if (code >= does.firstNeedle && code <= does.lastNeedle) {
        // Here the code names the needle, 11 for thread 0 up to 18 for thread 7, and sewing has to
        // be started anew.
        needle.changeThread(code - does.firstNeedle)
        sewing = false
      }
    })
    needle.end(end)
    return needle.design()
  },

  write(design) {
    const file = new ByteWriter().fillTo(HEADER_SIZE)
    const record = (code: number, dx?: number, dy?: number) => putRecord(file, layout, code, dx, dy)
    let sewing = false
    // One step is taken for each thread: the first before any move, the others as the changes
    // come.
    const steps = needleSteps(design.threads, NEEDLES).values()
    const rest = (code: number) => {
      record(code)
      sewing = false
    }
    const takeNeedle = () => {
      const { needle, isRethreaded } = steps.next().value!
      // With nine colours the ninth step gets needle 8 % 8 = 0, which held the first colour. The
      // stop gives the user time to put the new thread on.
      if (isRethreaded) record(does.stop)
      rest(does.firstNeedle + needle)
    }
    takeNeedle()
    writeMoves(
      design,
      { yAxis: 'up', longestStitch: LONGEST },
      {
        stitch(dx, dy) {
          if (!sewing) record(does.sew)
          sewing = true
          record(does.move, dx, dy)
        },
        jump(dx, dy) {
          // A move is read as a stitch while sewing is on, so a jump has to end the sewing first.
          // It comes back as a cut.
          if (sewing) rest(does.trim)
          record(does.move, dx, dy)
        },
        trim: () => rest(does.trim),
        stop: () => record(does.stop),
        changeThread: takeNeedle,
      },
    )
    record(does.end)
    return file.done()
  },
}
