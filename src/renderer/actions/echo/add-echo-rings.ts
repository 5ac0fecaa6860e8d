// Echo Outline: running-stitch rings at growing distances round the design, as a quilter echoes a motif.
import type { Command } from '../../../shared/document/commands'
import { ECHO_RING_ID_PREFIX, traceableShapes } from '../../../shared/document/edits/smart-trace'
import type { Shape } from '../../../shared/document/shape'
import { isRegionShape } from '../../../shared/document/shape-types'
import { pinnedThread } from '../../../shared/document/thread-info'
import { angleVector } from '../../../shared/geometry/angle'
import { vectorDot } from '../../../shared/geometry/vector'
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

/** The colour that reaches farthest out on most sides. An outline of satin counts, running lines don't. */
function outermostColour(design: readonly Shape[]): string {
  const areas = design.filter(({ closed, type }) => closed && isRegionShape(type))
  const sides: Record<string, number> = {}
  let outermost = design.at(-1)!.color
  for (let degrees = 0; areas.length && degrees < 360; degrees += 10) {
    const side = angleVector(degrees)
    const reaches = areas.map(({ points }) =>
      points.reduce((far, point) => Math.max(far, vectorDot(point, side)), -Infinity),
    )
    const { color } = areas[reaches.indexOf(Math.max(...reaches))]
    sides[color] = (sides[color] ?? 0) + 1
    if (sides[color] > (sides[outermost] ?? 0)) outermost = color
  }
  return outermost
}

export const addEchoRings = ({ rings, startMm, spacingMm, stitchMm }: EchoSettings): Promise<Refusal> =>
  runAction('layout', async ({ design: { shapes }, send }) => {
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
        .map((points, i) => ({ id: `${ECHO_RING_ID_PREFIX}${stamp}-${ring}-${i}`, points })),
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
  })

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
