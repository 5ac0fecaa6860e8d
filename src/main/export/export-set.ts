import type { ExportSetFileResult, ExportSetRequest } from '../../bridge/export'
import type { DesignDocument } from '../../shared/document/design-document'
import { inchLabel } from '../../shared/export/inch-label'
import { finishedBox, longerSideMm } from '../../shared/export/longer-side'
import { boxCentre } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import { machineBlocks } from '../../shared/stitches/machine-blocks'
import { writeFreeFile } from '../disk/free-file'
import { designScaled } from '../document/commands/hoop-commands'
import { sidecarErrorText } from '../engine'
import { mainT } from '../localisation'
import { nothingSewn, writeMachineFile } from '../machine-files/machine-file'
import { sewDesign } from '../stitches/sewn-design'
import { usableSize } from './export-set-sizes'
import { cleanBaseName } from './file-names'

/** Writes a design once for each size of its longer side, stitched anew, so that its density stays. */
export async function runExportSet(
  design: DesignDocument,
  { outputFolder, baseName, sizesMm }: ExportSetRequest,
): Promise<{ ok: boolean; files: ExportSetFileResult[] }> {
  const base = cleanBaseName(baseName)
  const files: ExportSetFileResult[] = []
  for (const sizeMm of new Set(sizesMm.map((size) => usableSize(size) ?? size))) {
    const label = inchLabel(sizeMm)
    try {
      const scaleFactor = scaleToSize(design, sizeMm)
      const resized = designScaled(design, scaleFactor)
      const sewn = await sewDesign(resized)
      const { failed } = sewn
      if (!sewn.objects.length) throw new Error(nothingSewn(failed))
      const { path, written } = await writeFreeFile(outputFolder, `${base}_${label}`, '.pes', (file) =>
        writeMachineFile(file, machineBlocks(sewn.objects, sewn.planned), hoopCentreOf(resized, design)),
      )
      const { stitchCount, colorCount, warnings } = written
      files.push({
        ...{ sizeMm, label, path, scaleFactor, stitchCount, colorCount },
        ...(failed.length && { missingObjects: failed.length }),
        ...(warnings.length && { warnings }),
      })
    } catch (error) {
      files.push({ sizeMm, label, error: sidecarErrorText(error) })
    }
  }
  return { ok: files.some(({ path }) => path), files }
}

/** It was scaled about the middle of all objects: with unfinished ones on one side, the design would leave the hoop's centre. */
function hoopCentreOf(resized: DesignDocument, design: DesignDocument): Point {
  const [now, before] = [resized, design].map(({ shapes }) => boxCentre(finishedBox(shapes)!))
  const { x, y } = frameCentre(design)
  return { x: x + now.x - before.x, y: y + now.y - before.y }
}

/** The factor that makes the longer side of the finished objects as long as the size. */
function scaleToSize({ shapes }: DesignDocument, sizeMm: number): number {
  if (usableSize(sizeMm) === null) throw new Error(mainT('export.sizeUnusable'))
  const longer = longerSideMm(shapes)
  if (!longer) throw new Error(mainT('export.noShapesToSize'))
  return sizeMm / longer
}
