import { boxHeight, boxWidth } from '../../src/shared/geometry/box'
import {
  designBox,
  lead,
  type MachineDesign,
  type MachineThread,
} from '../../src/shared/machine-files/machine-design'
import { FARTHEST, NeedlePoints } from '../../src/shared/machine-files/needle-points'
import { EngineError } from '../protocol/engine-error'
import { threadOfRow } from './thread-row'

/** A file may hold more; they are counted and not kept. */
export const MOST_STITCHES = 1_500_000
/** Nor does any design cut, stop or move without sewing so often. */
export const MOST_BREAKS = 100_000
/** Nor does any sew so often in one place: it is what fills the rest of a damaged file. */
const MOST_IN_PLACE = 1000

/**
 * A disk reads a part that it has lost as zeros or ones, 512 bytes at the least. To most formats those are stitches that go
 * nowhere, and no design has so many in a row.
 */
const MOST_IDLE = 40
const NOWHERE = 1
const LEAST_LOST_BYTES = 512
/** In whatever else lies behind the stitches, fewer bytes differ from the one before. */
const MOST_CHANGES = 64

/** The share of records with bits that none of their kind has, from which on a file is of another kind. */
const FOREIGN = 1 / 4

/** Records by which the counts of programs differ: some leave out the last one. */
const MISCOUNTED = 2

/** A header that miscounts the stitches by more than this share is left from another design. */
const CARELESS = 1 / 10
/** Others leave out borders: by so much the width and height together may be larger than they say, in document units. */
const MISMEASURED = 50

/** The last stitches of a thread that can't slip out, in document units: one of them at least is short. */
const KNOT = { stitches: 3, shortest: 17, longest: 22 }
/** A design ties its threads off when so many of them end, and nearly all with a knot. */
const TIED_OFF = { ends: 3, share: 0.9 }

/** What a header says of the stitches behind it. Some leave it empty. */
export interface NamedStitches {
  /** How many they are, or how long. */
  readonly named?: number
  /** Their width and height in document units, or how far they reach to each side. */
  readonly sides?: readonly number[]
}

/** What shows whether all of a file is there, as it was written. */
export interface FileEnd extends NamedStitches {
  /** Whether the mark was found that ends the stitches. Absent for files without one, or where nobody knows it. */
  readonly isMarked?: boolean
  /** How much there was, in the unit of what the header names. */
  readonly found?: number
  /** How many of the records found can't be of this format. */
  readonly foreign?: number
  /** What lies behind the mark, where nothing but stitches has its place there. */
  readonly behind?: Uint8Array
  /** Something else shows that a part within is not as it was written. */
  readonly hasGap?: boolean
}

export interface RecordedDesign extends MachineDesign {
  /** Needle points of the file, those that were not kept included. */
  stitchCount: number
  /** Without them each thread gets a colour that tells it from the others. */
  hasColours: boolean
  /** There is reason to think that the file breaks off, has a gap or is damaged otherwise, and no proof. */
  mayBeDamaged: boolean
}

/**
 * The needle that a reader leads through a file, move by move. It starts at the centre of the hoop, lays a point
 * where it goes down, and keeps in mind what the machine did on the way there.
 */
export class Needle {
  private x = 0
  private y = 0
  private leads: number = lead.sewn
  private thread = 0
  private readonly kept = new NeedlePoints()
  private count = 0
  private inPlace = 0
  /** Moves in a row that lead nowhere, and whether the design went on after too many of them. */
  private idle = 0
  private hasGap = false
  private readonly steps: number[] = []
  /** Where the machine halted or moved on: how often, and how often with a knot before. */
  private ends = 0
  private knots = 0
  private mayBeDamaged = false

  constructor(private readonly yAxis: 'up' | 'down') {}

  /** Moves and goes down. Jumps on the way are one long stitch with it, unless the needle goes down where they end. */
  sew(dx: number, dy: number) {
    if (this.leads === lead.jump && (dx || dy)) this.leads = lead.sewn
    this.move(dx, dy)
    this.goDown()
  }

  jump(dx: number, dy: number) {
    this.noteMove(dx, dy)
    this.move(dx, dy)
    this.leads |= lead.jump
  }

  /** A record that says nothing: room that was never written, or was lost. */
  skip() {
    this.noteMove(0, 0)
  }

  /** For files that hold places in place of moves. */
  moveTo(x: number, y: number) {
    this.x = x
    this.y = this.yAxis === 'up' ? -y : y
  }

  trim() {
    this.leads |= lead.trim
  }

  stop() {
    this.leads |= lead.stop
  }

  /** Takes a thread by its number, from 0: the next one, or before the first stitch the first. */
  changeThread(number = this.count ? this.thread + 1 : 0) {
    this.leads |= lead.threadChange
    this.thread = number
  }

  /** Where one code means both, a second one in the same place can't be another thread. */
  changeThreadOrStop() {
    if (this.count && this.leads & lead.threadChange) this.stop()
    else this.changeThread()
  }

  /**
   * Refuses a file that breaks off. Headers are often wrong: where the stitches have their proper end, the header can only
   * raise a doubt. Where neither a mark nor the header tells that end, the stitches do: a design that ties its threads off has
   * lost its end when the last of them hangs loose.
   */
  end({ isMarked, named = 0, found = 0, sides = [], foreign = 0, behind, hasGap = false }: FileEnd) {
    if (this.count && foreign > found * FOREIGN) throw noStitches()
    if (isMarked === false && named - found > MISCOUNTED) throw new EngineError('fileCutShort')
    const isAllThere = named > 0 && named - found <= MISCOUNTED
    const isTiedOff = this.knots >= Math.max(TIED_OFF.ends, this.ends) * TIED_OFF.share
    // Some programs lead the needle home when all is sewn, and let it go down there once.
    const isHome = this.kept.leads[this.kept.count - 1] !== lead.sewn
    const isLoose = this.leads === lead.sewn && !isHome && !this.isKnotted()
    const isEnd = isMarked ?? (isAllThere || !isLoose || !(named || isTiedOff))
    const lacksEnd = isMarked === false ? !named : !isEnd || found < named / 2
    const isCareful = !named || Math.abs(named - found) <= found * CARELESS
    const isMoved = isCareful && this.isLargerThan(sides)
    this.mayBeDamaged = lacksEnd || hasGap || isMoved || (!!behind && goesOn(behind))
  }

  /** One damaged move takes all stitches behind it along: they reach farther than they did when the header was written. */
  private isLargerThan(sides: readonly number[]): boolean {
    const box = designBox(this.kept)
    const size = sides.reduce((sum, side) => sum + Math.abs(side), 0)
    return size > 0 && boxWidth(box) + boxHeight(box) > size + MISMEASURED
  }

  private noteMove(dx: number, dy: number) {
    if (Math.abs(dx) <= NOWHERE && Math.abs(dy) <= NOWHERE) this.idle++
    else {
      this.hasGap ||= this.idle > MOST_IDLE
      this.idle = 0
    }
  }

  /** Whether the last stitches hold the thread. */
  private isKnotted(): boolean {
    const { count, x, y } = this.kept
    const lengths = Array.from({ length: Math.min(KNOT.stitches, count - 1) }, (_, i) =>
      Math.hypot(x[count - 1 - i] - x[count - 2 - i], y[count - 1 - i] - y[count - 2 - i]),
    )
    return Math.min(...lengths) <= KNOT.shortest && Math.max(...lengths) <= KNOT.longest
  }

  goDown() {
    const { x, y } = this
    if (Math.abs(x) > FARTHEST || Math.abs(y) > FARTHEST) throw noStitches()
    const last = this.kept.count - 1
    const isSamePlace = last >= 0 && x === this.kept.x[last] && y === this.kept.y[last]
    if (last >= 0) this.noteMove(x - this.kept.x[last], y - this.kept.y[last])
    this.inPlace = isSamePlace ? this.inPlace + 1 : 0
    if (this.inPlace > MOST_IN_PLACE) throw noStitches()
    this.count++
    if (this.count > MOST_STITCHES) return
    if (this.count === 1 || this.leads & lead.threadChange) this.steps.push(this.thread)
    if (this.count > 1 && this.leads !== lead.sewn) {
      this.ends++
      if (this.isKnotted()) this.knots++
    }
    // What else the machine does always ends in a move without sewing.
    const how = this.leads > lead.jump ? this.leads & ~lead.jump : this.leads
    this.kept.add(x, y, this.count === 1 ? lead.sewn : how)
    this.leads = lead.sewn
  }

  /**
   * The design with the threads that the file names, by their number. A change to the thread that is on the machine
   * already is how files without a code for it write a stop.
   */
  design(named: readonly (MachineThread | undefined)[] = []): RecordedDesign {
    const { count, x, y, leads } = this.kept
    const breaks = leads.reduce((sum, how) => sum + +(how !== lead.sewn), 0)
    if (breaks > MOST_BREAKS) throw noStitches()
    const threads: MachineThread[] = []
    let step = 0
    for (let i = 0; i < count; i++) {
      if (i && !(leads[i] & lead.threadChange)) continue
      const number = this.steps[step++]
      const thread = named[number] ?? threadOfRow(number)
      if (thread.color !== threads.at(-1)?.color) threads.push(thread)
      else leads[i] = (leads[i] & ~lead.threadChange) | lead.stop
    }
    const hasColours = this.steps.some((number) => named[number])
    const mayBeDamaged = this.mayBeDamaged || this.hasGap || this.idle > MOST_IDLE
    return { count, x, y, leads, threads, stitchCount: this.count, hasColours, mayBeDamaged }
  }

  private move(dx: number, dy: number) {
    this.x += dx
    this.y += this.yAxis === 'up' ? -dy : dy
  }
}

/** Whether stitches follow: ones that a disk reads in place of what it has lost may be the mark of the end. */
function goesOn(behind: Uint8Array): boolean {
  return behind.length > LEAST_LOST_BYTES && changesIn(behind) > MOST_CHANGES
}

/** How often a byte differs from the one before: hardly ever in what fills a file up. */
export const changesIn = (bytes: Uint8Array): number =>
  bytes.reduce((sum, byte, i) => sum + +(i > 0 && byte !== bytes[i - 1]), 0)

const noStitches = () => new EngineError('noStitchFile')
