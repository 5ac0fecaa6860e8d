// Echo Outline: running-stitch rings at growing distances round the design, as a quilter echoes a motif.
import type { Command } from '../../../shared/document/commands'
import { SMART_SHAPE_ID_PREFIX, traceableShapes } from '../../../shared/document/edits/smart-trace'
import type { Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { pinnedThread } from '../../../shared/document/thread-info'
import { ringArea } from '../../../shared/geometry/ring'
import { appBridge } from '../../bridge'
import { t } from '../../localisation'
import { nextObject } from '../../tool-kit/next-object'
import { oneStep, type Refusal, runAction } from '../run-action'
import { UNSEWN_BODY } from '../smart-trace/outlines'
import { stitchLengthToDensity } from '../stitch-length'

export interface EchoSettings {
  readonly rings: number
  /** From the design's edge to the innermost ring. */
  readonly startMm: number
  readonly spacingMm: number
  readonly stitchMm: number
}

export const DEFAULT_ECHO: EchoSettings = { rings: 3, startMm: 3, spacingMm: 3, stitchMm: 2.2 }

/** The colour of the object that encloses the largest area. */
function outermostColour(design: readonly Shape[]): string {
  let outermost = design.at(-1)!
  let largest = 0
  for (const shape of design) {
    if (!shape.closed || !isRegionShape(shape.type) || shape.points.length < 3) continue
    const area = Math.abs(ringArea(shape.points))
    if (area <= largest) continue
    largest = area
    outermost = shape
  }
  return outermost.color
}

export const addEchoRings = ({ rings, startMm, spacingMm, stitchMm }: EchoSettings): Promise<Refusal> =>
  runAction(
    'layout',
    async ({ design: { shapes }, send }) => {
      const design = traceableShapes(shapes)
      if (!design.length) throw new Error(t('app.canvasArea.nothingEchoDesignEmpty'))
      const { thread } = nextObject.get()
      const color = thread?.hex ?? outermostColour(design)

      const traced = await Promise.all(
        Array.from({ length: Math.max(1, Math.round(rings)) }, (_, ring) =>
          appBridge.tracePerimeter(design, startMm + ring * spacingMm, false, 0),
        ),
      )
      const stamp = Date.now()
      const outlines = traced.flatMap(({ contours }, ring) =>
        contours
          .filter((points) => points.length >= 3)
          .map((points, i) => ({ id: `${SMART_SHAPE_ID_PREFIX}cutline-echo-${stamp}-${ring}-${i}`, points })),
      )
      if (!outlines.length) throw new Error(t('app.canvasArea.designHasNoTraceableArea'))

      const commands = outlines.map(
        (outline): Command => ({
          type: 'CreateShapeWithPoints',
          payload: {
            ...outline,
            type: 'straightBlock',
            color,
            closed: true,
            provenance: 'user',
            ...sewing(stitchMm),
          },
        }),
      )
      if (thread) {
        const shapeIds = outlines.map(({ id }) => id)
        commands.push({ type: 'SetShapeColor', payload: { shapeIds, color, thread: pinnedThread(thread) } })
      }
      await send(oneStep(t('app.canvasArea.echoOutline'), commands))
    },
    t('app.canvasArea.perimeterTraceFailedStitchEngine'),
  )

/** Only the outline sews. */
const sewing = (stitchMm: number) =>
  ({
    sewAttributes: UNSEWN_BODY,
    borderAttributes: {
      enabled: true,
      sewType: 'running',
      density: stitchLengthToDensity(stitchMm),
      pullCompensation: 0,
    },
  }) as const
