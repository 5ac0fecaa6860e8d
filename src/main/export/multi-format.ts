import type {
  ExportFileResult,
  MultiFormatAnswer,
  MultiFormatRequest,
  WrittenFormatId,
} from '../../bridge/export'
import type { DesignDocument } from '../../shared/document/design-document'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import { machinePaceOf } from '../../shared/sewing/sewing-time'
import { sidecarErrorText } from '../engine-client'
import { saveQndl } from '../files/design-file'
import { writeWholeFile } from '../files/write-file'
import { exportHoopings, type HoopingExportRequest } from '../multi-hoop/export-hoopings'
import { appPreferences } from '../preferences/app-preferences'
import { machineBlocks } from '../stitches/machine-blocks'
import { sewDesign } from '../stitches/sewn-design'
import type { UnstitchedShape } from '../stitches/stitched-objects'
import { cleanBaseName } from './file-names'
import { writeFreeFile } from './free-file'
import { nothingSewn, writeMachineFile } from './machine-file'
import { buildSpecSheet } from './spec-sheet'

/** Writes a design in several formats under one name. A file that fails stops none of the others. */
export async function runMultiFormatExport(
  design: DesignDocument,
  { outputFolder, baseName, formats, perHooping }: MultiFormatRequest,
): Promise<MultiFormatAnswer> {
  const base = cleanBaseName(baseName)
  const sewn = formats.some((format) => format !== 'qndl') ? await sewDesign(design) : null
  const blocks = sewn ? machineBlocks(sewn.objects, sewn.planned) : []
  const failed = sewn?.failed ?? []

  const writers = {
    design: (file: string) => saveQndl(file, design),
    async machine(file: string) {
      if (!blocks.length) throw new Error(nothingSewn(failed))
      const { warnings, ...counts } = await writeMachineFile(file, blocks, frameCentre(design))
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
  const inHoopings: readonly WrittenFormatId[] =
    perHooping && design.multiHoop ? formats.filter((format) => format !== 'qndl') : []
  for (const format of formats) {
    if (inHoopings.includes(format)) continue
    await add(format, `.${format}`, format === 'qndl' ? writers.design : writers.machine)
  }
  const skipped = [...failed]
  if (inHoopings.length) {
    const hoopings = await writeHoopings(design, { outputFolder, baseName: base, formats: inHoopings })
    files.push(...hoopings.files)
    skipped.push(...hoopings.failed.filter(({ shapeId }) => !failed.some((one) => one.shapeId === shapeId)))
  }
  const ok = files.some(({ path }) => path)
  if (blocks.length && sewn?.figures) await add('spec', '.md', writers.sheet)
  return { ok, files, skipped }
}

async function writeHoopings(
  design: DesignDocument,
  wanted: HoopingExportRequest,
): Promise<{ files: readonly ExportFileResult[]; failed: readonly UnstitchedShape[] }> {
  try {
    const { files, problems, plan } = await exportHoopings(design, wanted)
    // What concerns the whole set is told with its guide.
    const told = files.map((file) =>
      file.format === 'guide' && problems.length ? { ...file, warnings: [...problems] } : file,
    )
    return { files: told, failed: plan.failed }
  } catch (error) {
    const message = sidecarErrorText(error)
    return { files: wanted.formats.map((format) => ({ format, error: message })), failed: [] }
  }
}
