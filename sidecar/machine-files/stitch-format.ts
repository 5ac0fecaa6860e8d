import type { Size } from '../../src/shared/geometry/size'
import type { MachineDesign } from '../../src/shared/machine-files/machine-design'
import type { ThreadRow } from '../../src/shared/threads/chart'
import type { RecordedDesign } from './needle'
import { stopsAsChanges } from './stops-as-changes'

/** How the stitches of one kind of file are read and written, and what such a file can't hold. */
export interface StitchFormat {
  /** Takes any bytes. A file that breaks off is refused, as far as it shows. */
  read(bytes: Uint8Array): RecordedDesign
  /** Any pair of bytes is a stitch, and nothing else tells such a file from others. */
  takesAnyBytes?: true
  /** Nothing in the file tells where its stitches end. */
  endsAnywhere?: true
  /** Takes designs `asWritten`. The name is for formats that show one at the machine. */
  write?(design: MachineDesign, name: string): Uint8Array
  /** Says what the format has no word for in words that it has. */
  adapt?(design: MachineDesign): MachineDesign
  /** Absent: each thread's own colour, or the nearest that the machine knows. */
  colours?: 'none' | 'first'
  /** The colours that the machine can show, where files only hold their places in its table. */
  palette?: readonly ThreadRow[]
  /** So many colours of a design are shown as they are; with more, the machine shows those of the palette. */
  ownColours?: number
  holdsThreadNames?: true
  /** So many threads can be on the machine at once. Absent: the machine tells, not the file. */
  needles?: number
  cuts?: false
  /** Absent: a change of thread stands in. */
  hasStops?: true
  /** Parts of such files, whose meaning nobody here knows, are written empty. */
  knownInPart?: true
  /** Its machines take (0, 0) for the middle of their hoop. Others begin there, wherever the needle stands. */
  hasHoop?: true
  /** The largest hoop that it can name, in millimetres. */
  largestHoop?: Size
  /** The hoop that its machines take only upright, although many a user sees it lying across. */
  uprightHoop?: Size
}

/** The design with nothing in it that the format has no word for. */
export function asWritten({ hasStops, adapt }: StitchFormat, design: MachineDesign): MachineDesign {
  const halted = hasStops ? design : stopsAsChanges(design)
  return adapt?.(halted) ?? halted
}
