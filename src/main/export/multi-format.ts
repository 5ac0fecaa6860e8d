import type {
  ExportFileResult,
  MultiFormatAnswer,
  MultiFormatRequest,
  WrittenFormatId,
} from '../../bridge/export'
import { writeWholeFile } from '../../node/write-file'
import type { DesignDocument } from '../../shared/document/design-document'
import { cleanBaseName } from '../../shared/export/file-names'
import type { ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import type { HoopPlace } from '../../shared/machine-files/written-file'
import { hoopPlace } from '../../shared/multi-hoop/design-frame'
import type { HoopingPart } from '../../shared/multi-hoop/hooping-part'
import { machinePaceOf } from '../../shared/sewing/sewing-time'
import { machineBlocks } from '../../shared/stitches/machine-blocks'
import { saveQndl } from '../design-file/design-file'
import { writeFreeFile, writeFreeOfEach } from '../disk/free-file'
import { sidecarErrorText } from '../engine'
import { extensionOf, nothingSewn, writeMachineFiles } from '../machine-files/machine-file'
import { exportHoopings, type HoopingExport, type HoopingExportRequest } from '../multi-hoop/export-hoopings'
import type { HoopingPlan } from '../multi-hoop/hooping-plan'
import { appPreferences } from '../preferences/app-preferences'
import { sewDesign } from '../stitches/sewn-design'
import { buildSpecSheet } from './spec-sheet'

/** Writes a design in several formats under one name. A file that fails stops none of the others. */
export async function runMultiFormatExport(
  design: DesignDocument,
  { outputFolder, baseName, formats, perHooping }: MultiFormatRequest,
): Promise<MultiFormatAnswer> {
  const base = cleanBaseName(baseName)
  const machineFormats = formats.filter((format) => format !== 'qndl')
  const sewn = machineFormats.length ? await sewDesign(design) : null
  const failed = sewn?.failed ?? []
  const blocks = sewn ? machineBlocks(sewn.objects, sewn.planned) : []
  const skipped = [...failed]
  const files: ExportFileResult[] = []

  const add = async (
    format: 'qndl' | 'spec',
    extension: string,
    write: (file: string) => Promise<unknown>,
  ) => {
    try {
      const { path } = await writeFreeFile(outputFolder, base, extension, write)
      files.push({ format, path })
    } catch (error) {
      files.push({ format, error: sidecarErrorText(error) })
    }
  }
  if (formats.includes('qndl')) await add('qndl', '.qndl', (file) => saveQndl(file, design))
  const layout = perHooping ? design.multiHoop : undefined
  let parts: readonly HoopingPart[] = []
  if (layout && machineFormats.length) {
    const hoopings = await writeHoopings(design, { outputFolder, baseName: base, formats: machineFormats })
    files.push(...hoopings.files)
    parts = hoopings.parts
    skipped.push(...hoopings.failed.filter(({ shapeId }) => !failed.some((one) => one.shapeId === shapeId)))
  } else if (blocks.length) {
    files.push(...(await writeWhole(blocks, hoopPlace(design), outputFolder, base, machineFormats)))
  } else {
    files.push(...machineFormats.map((format) => ({ format, error: nothingSewn(failed) })))
  }
  const ok = files.some(({ path }) => path)

  const figures = sewn?.figures
  // It goes with machine files: without one, there is nothing to sew by it.
  if (figures && files.some(({ format, path }) => path && format !== 'qndl')) {
    const divided = layout && { layout, parts }
    const sheet = buildSpecSheet(design, figures, base, machinePaceOf(appPreferences), divided)
    await add('spec', '.md', (file) => writeWholeFile(file, sheet))
  }
  return { ok, files, skipped }
}

/** The whole design as one file in each format. */
async function writeWhole(
  blocks: readonly ExportStitchBlock[],
  place: HoopPlace,
  folder: string,
  base: string,
  formats: readonly WrittenFormatId[],
): Promise<ExportFileResult[]> {
  try {
    return await writeFreeOfEach(folder, base, formats.map(extensionOf), async (paths) => {
      const written = await writeMachineFiles(paths, blocks, place)
      return written.map((file, i) => {
        if ('error' in file) return { format: formats[i], ...file }
        const { warnings, ...counts } = file
        return { format: formats[i], path: paths[i], ...counts, ...(warnings.length && { warnings }) }
      })
    })
  } catch (error) {
    const message = sidecarErrorText(error)
    return formats.map((format) => ({ format, error: message }))
  }
}

async function writeHoopings(
  design: DesignDocument,
  wanted: HoopingExportRequest,
): Promise<Pick<HoopingPlan, 'parts' | 'failed'> & Pick<HoopingExport, 'files'>> {
  try {
    const { files, problems, plan } = await exportHoopings(design, wanted)
    // What concerns the whole set is told with its guide.
    const told = files.map((file) =>
      file.format === 'guide' && problems.length ? { ...file, warnings: [...problems] } : file,
    )
    return { ...plan, files: told }
  } catch (error) {
    const message = sidecarErrorText(error)
    return { files: wanted.formats.map((format) => ({ format, error: message })), parts: [], failed: [] }
  }
}
