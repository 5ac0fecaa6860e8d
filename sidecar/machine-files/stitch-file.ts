import path from 'node:path'
import { type FileFormat, fileFormatOf } from '../../src/shared/machine-files/formats'
import type { MachineDesign } from '../../src/shared/machine-files/machine-design'
import { LARGEST_MACHINE_FILE } from '../../src/shared/machine-files/read-file'
import { EngineError } from '../protocol/engine-error'
import { readInput, writeOutput } from '../protocol/files'
import type { RecordedDesign } from './needle'
import { beginsAsOther, isOtherFormat, isScattered, isText } from './other-files'
import { faultOf } from './reading-back'
import { asWritten, type StitchFormat } from './stitch-format'
import { STITCH_FORMATS } from './stitch-formats'
import { sewnPart, writtenPart } from './written-part'

/** Reads a machine file in the format that its name tells. It has a stitch at least. */
export async function readStitches(file: string): Promise<RecordedDesign> {
  const kind = kindOf(file)
  if (!kind.read) throw new EngineError('formatNotRead', { format: kind.name })
  const whole = await readInput(file, (size) => {
    if (size > LARGEST_MACHINE_FILE) throw new EngineError('fileTooLarge')
  })
  const { read, takesAnyBytes, endsAnywhere } = STITCH_FORMATS[kind.id]
  const { bytes, mayBeDamaged } = endsAnywhere ? sewnPart(whole) : writtenPart(whole)
  if (beginsAsOther(bytes)) throw new EngineError('noStitchFile')
  if (isOtherFormat(bytes, kind.id)) throw new EngineError('notThisFormat', { format: kind.id.toUpperCase() })
  const design = read(bytes)
  if (!design.count) throw new EngineError('noStitchesInFile')
  if (isText(bytes) || (takesAnyBytes && isScattered(design))) throw new EngineError('noStitchFile')
  if (mayBeDamaged) design.mayBeDamaged = true
  return design
}

/** Whether a file of this kind tells a stop from a change of thread. */
export const saysStops = (file: string): boolean => STITCH_FORMATS[kindOf(file).id].hasStops === true

/** Whether the machines of such a file have a hoop of their own. */
export const hasHoop = (file: string): boolean => STITCH_FORMATS[kindOf(file).id].hasHoop === true

/** Reads a file of which every stitch counts. */
export async function readAllStitches(file: string): Promise<RecordedDesign> {
  const design = await readStitches(file)
  if (design.stitchCount > design.count) {
    throw new EngineError('moreStitchesThanRead', { most: design.count })
  }
  return design
}

export type WritingFormat = StitchFormat & Required<Pick<StitchFormat, 'write'>> & { name: string }

/** The format in which a file of this name is written; any other name is refused. */
export function writingFormat(file: string): WritingFormat {
  const kind = kindOf(file)
  const format = STITCH_FORMATS[kind.id]
  if (!kind.written || !format?.write) {
    if (kind.id !== 'csd') throw new EngineError('formatNotWritten', { format: kind.name })
    throw new EngineError('formatNotWrittenUse', { format: kind.name, instead: 'Singer/Compucon XXX' })
  }
  return { ...format, write: format.write, name: kind.name }
}

/** Answers the number of bytes. The file is read back before it is put in place, so that no unsound one gets there. */
export async function writeStitches(file: string, source: MachineDesign, format = writingFormat(file)) {
  const design = asWritten(format, source)
  const bytes = format.write(design, path.parse(file).name)
  const fault = faultOf(design, format.read(bytes))
  if (fault) throw fault
  await writeOutput(file, bytes)
  return bytes.length
}

function kindOf(file: string): FileFormat {
  const kind = fileFormatOf(file)
  if (kind?.machine) return kind
  const extension = path.extname(file)
  throw extension ? new EngineError('formatUnknown', { extension }) : new EngineError('formatMissing')
}
