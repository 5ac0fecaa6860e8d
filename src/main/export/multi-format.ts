import type {
  ExportFileResult,
  MultiFormatAnswer,
  MultiFormatRequest,
  WrittenFormatId,
} from '../../bridge/export'
import type { DesignDocument } from '../../shared/document/design-document'
import { machinePaceOf } from '../../shared/sewing/sewing-time'
import { sidecarErrorText } from '../engine-client'
import { saveQndl } from '../files/design-file'
import { writeWholeFile } from '../files/write-file'
import { appPreferences } from '../preferences/app-preferences'
import { machineBlocks } from '../stitches/machine-blocks'
import { sewDesign } from '../stitches/sewn-design'
import { cleanBaseName } from './file-names'
import { writeFreeFile } from './free-file'
import { nothingSewn, writeMachineFile } from './machine-file'
import { buildSpecSheet } from './spec-sheet'

/** Writes a design in several formats under one name. A file that fails stops none of the others. */
export async function runMultiFormatExport(
  design: DesignDocument,
  { outputFolder, baseName, formats }: MultiFormatRequest,
): Promise<MultiFormatAnswer> {
  const base = cleanBaseName(baseName)
  const sewn = formats.some((format) => format !== 'qndl') ? await sewDesign(design) : null
  const blocks = sewn ? machineBlocks(sewn.objects, sewn.planned) : []
  const failed = sewn?.failed ?? []

  const writers = {
    design: (file: string) => saveQndl(file, design),
    async machine(file: string) {
      if (!blocks.length) throw new Error(nothingSewn(failed))
      const { warnings, ...counts } = await writeMachineFile(file, blocks, design.hoopSize)
      return { ...counts, ...(warnings.length && { warnings }) }
    },
    sheet: (file: string) =>
      writeWholeFile(
        file,
        buildSpecSheet(design.shapes, sewn!.figures!, base, machinePaceOf(appPreferences)),
      ),
  }

  const files: ExportFileResult[] = []
  const add = async (
    format: WrittenFormatId | 'spec',
    extension: string,
    write: (file: string) => Promise<unknown>,
  ) => {
    try {
      const { path, written } = await writeFreeFile(outputFolder, base, extension, write)
      files.push({ format, path, ...(written as Partial<ExportFileResult>) })
    } catch (error) {
      files.push({ format, error: sidecarErrorText(error) })
    }
  }
  for (const format of formats) {
    await add(format, `.${format}`, format === 'qndl' ? writers.design : writers.machine)
  }
  const ok = files.some(({ path }) => path)
  if (blocks.length && sewn?.figures) await add('spec', '.md', writers.sheet)
  return { ok, files, skipped: [...failed] }
}
