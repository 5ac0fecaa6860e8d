// One machine file for each hooping and format, with a guide for whoever sews them.
import path from 'node:path'
import type { ExportFileResult, WrittenFormatId } from '../../bridge/export'
import { writeWholeFile } from '../../node/write-file'
import type { DesignDocument } from '../../shared/document/design-document'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import type { Size } from '../../shared/geometry/size'
import { pointTransformed } from '../../shared/geometry/transform'
import type { ExportStitchBlock } from '../../shared/machine-files/stitch-block'
import { partFileName } from '../../shared/multi-hoop/colours'
import type { HoopingPart } from '../../shared/multi-hoop/hooping-part'
import { partTransform } from '../../shared/multi-hoop/layout'
import { signsToLearn } from '../../shared/pdf/pdf-text'
import { machinePaceOf } from '../../shared/sewing/sewing-time'
import { plan as inPlanningThread } from '../compute'
import { writeFreeFiles } from '../disk/free-file'
import { sidecarErrorText } from '../engine'
import { printedLetters } from '../fonts/printed-letters'
import { mainT } from '../localisation'
import { extensionOf, writeMachineFile } from '../machine-files/machine-file'
import { appPreferences } from '../preferences/app-preferences'
import { buildHoopingPlan, type HoopingPlan, layoutOf } from './hooping-plan'
import { hoopingProblems } from './hooping-problems'
import { mapBlock } from './map-block'

export interface HoopingExportRequest {
  readonly outputFolder: string
  /** The name of the set, without extension. */
  readonly baseName: string
  readonly formats: readonly WrittenFormatId[]
}

export interface HoopingExport {
  readonly plan: HoopingPlan
  /** Under which the files stand: another one, when the name was taken. */
  readonly baseName: string
  /** Machine files by format and hooping, then the guide. */
  readonly files: readonly ExportFileResult[]
  readonly problems: readonly string[]
}

const guideFileName = (base: string): string => `${base}-hooping-guide.pdf`

/** Either all files of the set get the name, or all get the same other one. */
export async function exportHoopings(
  design: DesignDocument,
  { outputFolder, baseName, formats }: HoopingExportRequest,
): Promise<HoopingExport> {
  const layout = layoutOf(design)
  const machineFormats = formats.filter((format) => format !== 'qndl')
  const plan = await buildHoopingPlan(design)
  const { parts } = plan
  const problems = hoopingProblems(plan, design, layout)
  if (!parts.length) {
    const error = mainT('hooping.nothingToSew')
    return { plan, baseName, problems, files: machineFormats.map((format) => ({ format, error })) }
  }

  const partFiles = (base: string) =>
    machineFormats.flatMap((format) =>
      parts.map(({ number }) => partFileName(base, number, extensionOf(format))),
    )
  const namesOf = (base: string) => [...partFiles(base), guideFileName(base)]
  return writeFreeFiles(outputFolder, baseName, namesOf, async (base) => {
    const files: ExportFileResult[] = []
    const blocks = parts.map((part) => fileBlocks(layout, part))
    for (const format of machineFormats) {
      for (const [i, { number }] of parts.entries()) {
        const file = path.join(outputFolder, partFileName(base, number, format))
        files.push({ format, hooping: number, ...(await writePart(file, blocks[i], layout.hoop)) })
      }
    }
    if (files.some((file) => file.path)) {
      const guide = path.join(outputFolder, guideFileName(base))
      files.push({ format: 'guide', ...(await writeGuide(guide, baseName, layout, plan, files)) })
    }
    return { plan, baseName: base, problems, files }
  })
}

function fileBlocks(layout: MultiHoopLayout, { hooping, blocks }: HoopingPart): ExportStitchBlock[] {
  const toFile = partTransform(layout, hooping)
  return blocks.map((block) => mapBlock(block, (point) => pointTransformed(point, toFile)))
}

async function writePart(
  file: string,
  blocks: readonly ExportStitchBlock[],
  { width, height }: Size,
): Promise<Partial<ExportFileResult>> {
  try {
    const { warnings, ...counts } = await writeMachineFile(file, blocks, {
      origin: { x: 0, y: 0 },
      hoop: { width, height },
    })
    return { path: file, ...counts, ...(warnings.length && { warnings }) }
  } catch (error) {
    return { error: sidecarErrorText(error) }
  }
}

async function writeGuide(
  file: string,
  designName: string,
  layout: MultiHoopLayout,
  plan: HoopingPlan,
  files: readonly ExportFileResult[],
): Promise<Partial<ExportFileResult>> {
  const writtenFor = (number: number) =>
    files.flatMap(({ hooping, path: written }) =>
      written && hooping === number ? path.basename(written) : [],
    )
  const names = [
    ...[designName, layout.hoop.name, ...files.map((file) => file.path && path.basename(file.path))],
    ...plan.parts.flatMap(({ steps }) => steps.map(({ name }) => name)),
  ]
  try {
    const guide = await inPlanningThread('buildHoopingGuide', {
      designName,
      layout,
      parts: plan.parts.map(({ blocks, ...part }) => part),
      split: plan.split,
      files: plan.parts.map(({ number }) => writtenFor(number)),
      date: new Date(),
      pace: machinePaceOf(appPreferences),
      letters: await printedLetters(signsToLearn(names)),
    })
    await writeWholeFile(file, guide)
    return { path: file }
  } catch (error) {
    return { error: sidecarErrorText(error) }
  }
}
