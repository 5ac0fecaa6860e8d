import type { ExportSetFileResult, ExportSetRequest } from '../../bridge/export'
import type { DesignDocument } from '../../shared/document/design-document'
import { cleanBaseName } from '../../shared/export/file-names'
import { inchLabel } from '../../shared/export/inch-label'
import { finishedBox, longerSideMm } from '../../shared/export/longer-side'
import { boxCentre } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import type { Point } from '../../shared/geometry/point'
import { frameCentre, hoopPlace } from '../../shared/multi-hoop/design-frame'
import { groupMessage } from '../../shared/preflight/finding-texts'
import { NEEDLE_SLACK, sewingField } from '../../shared/preflight/hoop-field'
import { machineBlocks } from '../../shared/stitches/machine-blocks'
import type { StitchedObject } from '../../shared/stitches/stitched-object'
import { writeFreeFile } from '../disk/free-file'
import { designScaled } from '../document/commands/hoop-commands'
import { sidecarErrorText } from '../engine'
import { mainT } from '../localisation'
import { nothingSewn, writeMachineFile } from '../machine-files/machine-file'
import { type SewnDesign, sewDesign } from '../stitches/sewn-design'
import { usableSize } from './export-set-sizes'
import { faultsOf } from './faults-told'

/** A size that is missed by less is the one that was asked for. */
const CLOSE_MM = 0.3
const MOST_TRIES = 3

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
      const { resized, sewn, scaleFactor } = await sewnAtSize(design, sizeMm)
      const { failed } = sewn
      const { path, written } = await writeFreeFile(outputFolder, `${base}_${label}`, '.pes', (file) =>
        writeMachineFile(file, machineBlocks(sewn.objects, sewn.planned), {
          ...hoopPlace(design),
          origin: hoopCentreOf(resized, sewn.objects, design),
        }),
      )
      const { stitchCount, colorCount } = written
      const warnings = [...(await faultsAtSize(resized, sewn)), ...written.warnings]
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

/** What would go wrong with a design that may be sound at its own size. Its hoop is not that of every size. */
async function faultsAtSize(resized: DesignDocument, sewn: SewnDesign): Promise<string[]> {
  const faults = await faultsOf(resized, sewn)
  return faults.filter(({ code }) => code !== 'out-of-hoop').map(groupMessage)
}

/**
 * The middle of the hoop round a resized design. It lies in its hoop where the design does, and in the middle once it would
 * reach out there.
 */
function hoopCentreOf(
  resized: DesignDocument,
  sewn: readonly StitchedObject[],
  design: DesignDocument,
): Point {
  // It was scaled about the middle of all objects: with unfinished ones on one side, the design would leave the hoop's centre.
  const [now, before] = [resized, design].map(({ shapes }) => boxCentre(finishedBox(shapes)!))
  const [dx, dy] = [now.x - before.x, now.y - before.y]
  const field = sewingField(design, NEEDLE_SLACK)
  const runs = sewn.flatMap(({ stitches }) => [stitches.stitches, stitches.borderStitches])
  const staysWithin = runs.every((run) => run.every((x, i) => i % 2 === 1 || field(x - dx, run[i + 1] - dy)))
  if (!staysWithin) return boxCentre(flatPointsBox(runs)!)
  const { x, y } = frameCentre(design)
  return { x: x + dx, y: y + dy }
}

/**
 * The design with its longer side as long as the size. Covers of appliqués stay as wide as they are, and other borders keep to
 * their limits: what was scaled is measured and scaled again.
 */
async function sewnAtSize(design: DesignDocument, sizeMm: number) {
  if (usableSize(sizeMm) === null) throw new Error(mainT('export.sizeUnusable'))
  const longer = longerSideMm(design.shapes, (await sewDesign(design)).figures)
  if (!longer) throw new Error(mainT('export.noShapesToSize'))
  let scaleFactor = sizeMm / longer
  for (let tries = 1; ; tries++) {
    const resized = designScaled(design, scaleFactor)
    const sewn = await sewDesign(resized)
    if (!sewn.objects.length) throw new Error(nothingSewn(sewn.failed))
    const side = longerSideMm(resized.shapes, sewn.figures) ?? sizeMm
    if (tries === MOST_TRIES || Math.abs(side - sizeMm) < CLOSE_MM) return { resized, sewn, scaleFactor }
    scaleFactor *= sizeMm / side
  }
}
