// Lays borders, tack-downs and cut-lines round the whole design. All follow the same contours, so that each covers the one
// that sews before it. What is sewn on fabric waits for that: a line shows its place first. Every object is an undo step of its own.
import type { Command } from '../../../shared/document/commands'
import {
  CUT_LINE_ID_PREFIX,
  ECHO_RING_ID_PREFIX,
  isSmartTraceShape,
  outlineId,
  SMART_SHAPE_ID_PREFIX,
  TRACED_GROUP_ID_PREFIX,
  traceableShapes,
} from '../../../shared/document/edits/smart-trace'
import type { HaltTask } from '../../../shared/document/halt-record'
import { isHalt } from '../../../shared/document/halts'
import type { Shape } from '../../../shared/document/shape'
import { pinnedThread } from '../../../shared/document/thread-info'
import { appBridge } from '../../bridge'
import { readDesign } from '../../document/command-series'
import { newStamp } from '../../document/shape-ids'
import { t } from '../../localisation'
import { nextObject } from '../../tool-kit/next-object'
import { type Refusal, runAction } from '../run-action'
import { backgroundShape } from './design-facts'
import { type BorderStyle, type OutlineKind, outlineObjects } from './outlines'

export interface SmartTraceSettings extends BorderStyle {
  /** Negative is inside the design's edge. */
  readonly distanceMm: number
  /** In the order in which they sew. */
  readonly kinds: readonly OutlineKind[]
  /** The design is sewn on a piece of fabric. */
  readonly isOnFabric: boolean
  readonly removesBackground: boolean
  /** One outline round separate parts. */
  readonly isOneOutline: boolean
  readonly smoothingMm: number
}

export const traceDesign = (settings: SmartTraceSettings): Promise<Refusal> =>
  runAction(
    'layout',
    async ({ design: { shapes }, tabId, trySend }) => {
      const design = traceableShapes(shapes)
      if (!design.length) throw new Error(t('app.canvasArea.nothingTraceDesignEmpty'))
      const { distanceMm, isOneOutline, smoothingMm, borderWidthMm, kinds, isOnFabric, removesBackground } =
        settings
      // A cut-line has the border's width too: it follows the same way as the border that will cover it.
      const { contours } = await appBridge.tracePerimeter(
        design,
        distanceMm,
        isOneOutline,
        smoothingMm,
        borderWidthMm,
      )
      if (!contours.length) {
        const reason = distanceMm < 0 ? 'nothingLeftInsetDesignNarrower' : 'designHasNoTraceableArea2'
        throw new Error(t(`app.canvasArea.${reason}`))
      }

      // An object that the design refuses is told of by itself, and left out.
      const send = async (command: Command) => (await trySend(command)).ok
      const background = removesBackground ? backgroundShape(design) : null
      if (background) {
        const sewAttributes = { ...background.sewAttributes, sewType: 'notSewn' } as const
        await send({ type: 'SetSewAttributes', payload: { shapeId: background.id, sewAttributes } })
      }
      const { thread } = nextObject.get()
      const color = thread?.hex ?? design.at(-1)!.color
      const stamp = newStamp()
      const made: string[] = []
      const outline = async (kind: OutlineKind, colour = color) => {
        for (const payload of outlineObjects(contours, kind, settings, colour, stamp))
          if (await send({ type: 'CreateShapeWithPoints', payload })) made.push(payload.id)
      }
      const halt = async (task: HaltTask) => {
        const id = `${SMART_SHAPE_ID_PREFIX}${task}-${stamp}`
        const payload = { id, type: 'runningPattern', color, halt: task } as const
        if (await send({ type: 'CreateShape', payload })) made.push(id)
      }

      const drawn = design.filter(({ id }) => !outlineId(id))
      const [first = design[0]] = drawn
      const isLaid = liesOnFabric(shapes, drawn.at(-1) ?? first)
      if (isOnFabric && !isLaid) {
        // Nobody has to thread the machine for the line alone.
        await outline('placement', drawn.find((shape) => shape !== background)?.color)
        await halt('layFabric')
        const order = (await readDesign(tabId)).shapes.flatMap(({ id }) => (made.includes(id) ? [] : id))
        order.splice(order.indexOf(first.id), 0, ...made)
        await send({ type: 'ReorderShapes', payload: { order } })
      }
      let isTrimmed = !isOnFabric && !hasOpenCutLine(shapes)
      for (const kind of kinds) {
        if (kind !== 'cutline' && !isTrimmed) {
          // A cut-line of an older version shows where fabric is still to be laid.
          await halt(isOnFabric || isLaid ? 'cutFabric' : 'layFabric')
          isTrimmed = true
        }
        await outline(kind)
      }
      if (thread && made.length) {
        const payload = { shapeIds: made, color, thread: pinnedThread(thread) }
        await send({ type: 'SetShapeColor', payload })
      }
      const earlier = shapes.filter(isSmartTraceShape)
      const shapeIds = [...[...design, ...earlier].map(({ id }) => id), ...made]
      if (shapeIds.length >= 2)
        await send({ type: 'GroupShapes', payload: { shapeIds, groupId: TRACED_GROUP_ID_PREFIX + stamp } })
    },
    t('app.canvasArea.perimeterTraceFailedStitchEngine'),
  )

/** Whether an object is sewn on fabric that is still whole. */
const liesOnFabric = (shapes: readonly Shape[], shape: Shape): boolean =>
  shapes.slice(0, shapes.indexOf(shape)).findLast(({ halt }) => halt === 'layFabric' || halt === 'cutFabric')
    ?.halt === 'layFabric'

/** Whether the fabric was not trimmed yet that a cut-line was sewn on. */
const hasOpenCutLine = (shapes: readonly Shape[]): boolean =>
  shapes.findLastIndex(({ id }) => id.startsWith(CUT_LINE_ID_PREFIX) && !id.startsWith(ECHO_RING_ID_PREFIX)) >
  shapes.findLastIndex(isHalt)
