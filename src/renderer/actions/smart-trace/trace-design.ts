// Lays borders, tack-downs and cut-lines round the whole design. All follow the same contours, so that each covers the one
// that sews before it. Every object is an undo step of its own.
import type { Command } from '../../../shared/document/commands'
import {
  isSmartTraceShape,
  outlineId,
  TRACED_GROUP_ID_PREFIX,
  traceableShapes,
} from '../../../shared/document/edits/smart-trace'
import {
  type BorderSewAttributes,
  LEGACY_BORDER_WIDTH_MM,
} from '../../../shared/document/settings/border-attributes'
import { type Shape, sewsSomething } from '../../../shared/document/shape'
import { pinnedThread } from '../../../shared/document/thread-info'
import { appBridge } from '../../bridge'
import { readDesign } from '../../document/command-series'
import { newStamp } from '../../document/shape-ids'
import { t } from '../../localisation'
import { nextObject } from '../../tool-kit/next-object'
import { type Refusal, runAction } from '../run-action'
import { backgroundShape } from './design-facts'
import { makeOutlines } from './make-outlines'
import type { OutlineSettings } from './outlines'

export interface SmartTraceSettings extends OutlineSettings {
  /** Negative is inside the design's edge. */
  readonly distanceMm: number
  readonly removesBackground: boolean
  /** One outline round separate parts. */
  readonly isOneOutline: boolean
  readonly smoothingMm: number
}

export const traceDesign = (settings: SmartTraceSettings): Promise<Refusal> =>
  runAction('layout', async ({ design: { shapes }, tabId, trySend }) => {
    const design = traceableShapes(shapes)
    if (!design.length) throw new Error(t('app.canvasArea.nothingTraceDesignEmpty'))
    const { distanceMm, isOneOutline, smoothingMm, borderWidthMm, removesBackground } = settings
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
      const { borderAttributes } = background
      if (borderAttributes && isCovered(borderAttributes, settings)) {
        const payload = {
          shapeId: background.id,
          borderAttributes: { ...borderAttributes, enabled: false },
        }
        await send({ type: 'SetBorderAttributes', payload })
      }
    }
    const { thread } = nextObject.get()
    const color = thread?.hex ?? design.at(-1)!.color
    const stamp = newStamp()
    const made = await makeOutlines({
      ...{ settings, contours, color, stamp, shapes, send },
      // Nobody has to thread the machine for one line alone.
      placementColor: design.find((shape) => shape !== background && isDrawn(shape))?.color ?? color,
      readIds: async () => (await readDesign(tabId)).shapes.map(({ id }) => id),
    })
    if (thread && made.length) {
      const payload = { shapeIds: made, color, thread: pinnedThread(thread) }
      await send({ type: 'SetShapeColor', payload })
    }
    const earlier = shapes.filter(isSmartTraceShape)
    const shapeIds = [...[...design, ...earlier].map(({ id }) => id), ...made]
    if (shapeIds.length >= 2)
      await send({ type: 'GroupShapes', payload: { shapeIds, groupId: TRACED_GROUP_ID_PREFIX + stamp } })
  })

/** The new border lies on this one: twice the thread, and cut through when the fabric is cut back. */
const isCovered = (
  { enabled, widthMm = LEGACY_BORDER_WIDTH_MM }: BorderSewAttributes,
  { distanceMm, borderWidthMm }: SmartTraceSettings,
): boolean => enabled && Math.abs(distanceMm) < (widthMm + borderWidthMm) / 2

const isDrawn = (shape: Shape): boolean => sewsSomething(shape) && !outlineId(shape.id)
