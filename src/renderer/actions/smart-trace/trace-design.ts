// Lays borders, tack-downs and cut-lines round the whole design. All follow the same contours, so that each covers the one
// that sews before it.
import type { Command } from '../../../shared/document/commands'
import { withoutAppliques } from '../../../shared/document/edits/fabric-lines'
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
import type { Point } from '../../../shared/geometry/point'
import { ringArea, ringLength } from '../../../shared/geometry/ring'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { appBridge } from '../../bridge'
import { readDesign } from '../../document/open-designs'
import { newStamp, nextShapeId } from '../../document/shape-ids'
import { selectMade } from '../../editing/select'
import { t } from '../../localisation'
import { nextObject } from '../../tool-kit/next-object'
import { oneStep, type Refusal, runAction } from '../run-action'
import { backgroundShape, edgeBorders, openHoles } from './design-facts'
import { makeOutlines } from './make-outlines'
import { type OutlineSettings, outlineObjects } from './outlines'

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
    const { all, design } = outlinedPart(shapes, settings.isOnFabric)
    if (!design.length) {
      const isDone = traceableShapes(shapes).length > 0
      throw new Error(t(`app.canvasArea.${isDone ? 'appliqueFinished' : 'nothingTraceDesignEmpty'}`))
    }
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
    const stamp = newStamp()
    const undoGroup = `trace:${stamp}`
    const send = async (command: Command) => (await trySend({ ...command, undoGroup })).ok
    const background = removesBackground ? backgroundShape(design) : null
    const replaced: Command[] = []
    if (background) {
      const sewAttributes = { ...background.sewAttributes, sewType: 'notSewn' } as const
      replaced.push({ type: 'SetSewAttributes', payload: { shapeId: background.id, sewAttributes } })
    }
    const { thread } = nextObject.get()
    const color = thread?.hex ?? design.at(-1)!.color
    // Nobody has to thread the machine for a few lines alone.
    const colours = design.flatMap((shape) => (shape !== background && isDrawn(shape) ? shape.color : []))
    const open = background ? openHoles(background, design) : []
    // An area that stands alone is cut out at its holes. Of those that a border would mostly cover, a line tells.
    const staysOpen = (hole: readonly Point[]) =>
      ringLength(hole) * (borderWidthMm / 2) * UNITS_PER_MM < (2 / 3) * ringArea(hole)
    const cutOut = design.length === 1 ? open.filter(staysOpen) : []
    const holes = open.filter((hole) => !cutOut.includes(hole))
    const eyes = outlineObjects(holes, 'cutline', settings, colours.at(-1) ?? color, stamp).map((line) => ({
      type: 'CreateShapeWithPoints' as const,
      payload: { ...line, id: nextShapeId(), name: undefined },
    }))
    const edges =
      settings.isOnFabric && settings.kinds.includes('border') ? edgeBorders(design, isOneOutline) : []
    const followed = edges.flatMap(({ shape, isFollowed }) => (isFollowed ? shape : []))
    for (const { id: shapeId, borderAttributes: border } of new Set([background ?? [], followed].flat())) {
      if (!border || !isCovered(border, settings)) continue
      const payload = { shapeId, borderAttributes: { ...border, enabled: false } }
      replaced.push({ type: 'SetBorderAttributes', payload })
    }
    replaced.push(...eyes)
    if (replaced.length) await send(oneStep(t('app.smartToolCopy.appliqueApply'), replaced))
    const earlier = all.filter(isSmartTraceShape)
    const { made, places } = await makeOutlines({
      ...{ settings, contours: [...contours, ...cutOut], color, stamp, design, earlier, send },
      placementColor: colours[0] ?? color,
      readShapes: async () => (await readDesign(tabId)).shapes,
    })
    if (thread && made.length) {
      const payload = { shapeIds: made, color, thread: pinnedThread(thread) }
      await send({ type: 'SetShapeColor', payload })
    }
    const objects = [...design, ...earlier, ...eyes.map(({ payload }) => payload)]
    const shapeIds = [...objects.map(({ id }) => id), ...places, ...made]
    if (shapeIds.length >= 2)
      await send({ type: 'GroupShapes', payload: { shapeIds, groupId: TRACED_GROUP_ID_PREFIX + stamp } })
    selectMade(shapeIds, tabId)
  })

/** Fabric is laid only under what lies on none yet, and all outlines go round that as long as there is any. */
export function outlinedPart(shapes: readonly Shape[], isOnFabric: boolean) {
  const unfinished = withoutAppliques(shapes)
  const isWanted = isOnFabric || traceableShapes(unfinished).length > 0
  const all = isWanted ? unfinished : shapes
  return { all, design: traceableShapes(all) }
}

/** The new border lies on this one: twice the thread, and cut through when the fabric is cut back. */
const isCovered = (
  { enabled, widthMm = LEGACY_BORDER_WIDTH_MM }: BorderSewAttributes,
  { distanceMm, borderWidthMm }: SmartTraceSettings,
): boolean => enabled && Math.abs(distanceMm) < (widthMm + borderWidthMm) / 2

const isDrawn = (shape: Shape): boolean => sewsSomething(shape) && !outlineId(shape.id)
