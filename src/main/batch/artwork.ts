// What is in an artwork file, ready to become objects.
import path from 'node:path'
import { type Box, boxHeight, boxUnion, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { assignColorRoles } from '../../shared/tracing/traced/colour-roles'
import { DEFAULT_PIPELINE_PARAMS } from '../../shared/tracing/traced/pipeline-params'
import { tracedShapeBox } from '../../shared/tracing/traced/placement'
import { pipelineTraceFields } from '../../shared/tracing/traced/trace-fields'
import type { TracedRegion, TraceRequest } from '../../shared/tracing/traced/traced-picture'
import { callSidecar } from '../engine'
import { mainT } from '../localisation'
import { warningTexts } from '../machine-files/machine-file'
import { readPicture } from '../pictures/read-picture'
import { sizedDrawing } from '../pictures/sized-drawing'

export interface Artwork {
  readonly shapes: readonly TracedRegion[]
  /** Round all that is sewn. */
  readonly box: Box
  /** The picture itself, as a data URL. */
  readonly sourceImage?: string
  /** Sentences for the user. */
  readonly notes: readonly string[]
}

/** `finishedMm` is the longer side of the design: what is too small to be sewn at that size is left out. */
export const readArtwork = (file: string, finishedMm: number): Promise<Artwork> =>
  path.extname(file).toLowerCase() === '.svg' ? drawing(file, finishedMm) : picture(file, finishedMm)

async function picture(file: string, finishedMm: number): Promise<Artwork> {
  const { dataUrl } = await readPicture(file)
  const { maxColors } = DEFAULT_PIPELINE_PARAMS
  const segmentation = await callSidecar('segmentImage', {
    image_path: file,
    max_colors: maxColors,
  })
  const { colors, fringes, image_width: width, image_height: height } = segmentation
  if (!colors.length) throw new Error(mainT('batch.noColors'))
  const request: TraceRequest = {
    image_path: file,
    color_roles: assignColorRoles(colors),
    ...pipelineTraceFields(DEFAULT_PIPELINE_PARAMS, { width, height, finishedMm }),
    fringes: fringes?.length ? fringes : undefined,
  }
  const { shapes, left_out, is_too_fine } = await callSidecar('vectorizeRegions', request)
  if (!shapes.length) throw new Error(mainT('batch.noShapes'))
  const box = boxUnion(shapes.map(tracedShapeBox))
  if (!box || !Math.max(boxWidth(box), boxHeight(box))) throw new Error(mainT('batch.noUsableShapes'))
  return {
    shapes,
    box,
    sourceImage: dataUrl,
    notes: [
      ...(is_too_fine ? [mainT('app.importScreen.pictureTooFine')] : []),
      ...skippedNote(left_out.length),
    ],
  }
}

async function drawing(file: string, finishedMm: number): Promise<Artwork> {
  const answer = await callSidecar('parseSvgRegions', { svg_path: file })
  const warnings = warningTexts(answer)
  const artwork = await sizedDrawing(
    answer.regions,
    (drawn) => (finishedMm * UNITS_PER_MM) / Math.max(boxWidth(drawn), boxHeight(drawn)),
  )
  if (!artwork) throw new Error([mainT('batch.svgNoRegions'), ...warnings].join(' '))
  const { shapes, box, hasBackground, skipped, unreadable } = artwork
  if (!shapes.length) throw new Error(mainT('batch.svgTooSmall'))
  const notes = [
    ...(hasBackground ? [mainT('batch.artboardNote')] : []),
    ...skippedNote(skipped),
    ...(unreadable ? [mainT('dialogs.svgUnreadable', { count: unreadable })] : []),
    ...warnings,
  ]
  return { shapes, box, notes }
}

const skippedNote = (count: number): string[] => (count ? [mainT('dialogs.svgSkipped', { count })] : [])
