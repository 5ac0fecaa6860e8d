// A plain click makes a block of the area.
import type { Command } from '../../../shared/document/commands'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import type { ClickedOutline } from '../../../shared/tracing/traced/clicked-area'
import { trapRegion } from '../../../shared/tracing/traced/trapping'
import { appBridge } from '../../bridge'
import { nextShapeId } from '../../document/shape-ids'
import { t } from '../../localisation'
import { nextObject } from '../../tool-kit/next-object'
import type { ClickedArea, ToldOutcome } from './clicked-area'
import { threadForArea } from './clicked-thread'
import { clickRefusal } from './refusal'

/**
 * Traces the mask, grows the outline by the trap and sends the block as one change. Each refusal
 * returns its message early, so the selection changes only after the block has been made.
 */
export async function makeBlock({ mask, placement, hex, design, change, select }: ClickedArea): ToldOutcome {
  const traced = await appBridge.traceClickMask({ mask, placement })
  if (!traced.ok) return clickRefusal(traced.reason)
  const outline = trapped(traced)
  const { points, holes } = outline
  const id = nextShapeId()
  // Comes after nextShapeId(), because a colour taken in turn goes by the new id.
  const { color, thread } = threadForArea(design, hex)
  const geometry = { ...outline, cornersExplicit: true } as const
  // The attributes are spread last, so they win over a field of the same name from blockPayload().
  // They are worked out from the trapped outline, the same one that is stored.
  const commands: Command[] = [
    {
      type: 'CreateShapeWithPoints',
      payload: {
        ...blockPayload(outline),
        id,
        color,
        ...nextRegionAttributes(nextObject.get(), 'curvedBlock', geometry),
      },
    },
  ]
  // Travels in the same change as the creation, so a refusal leaves no block without its thread.
  if (thread) commands.push({ type: 'SetShapeColor', payload: { shapeIds: [id], color, thread } })
  const answer = await change(commands)
  if (!answer.ok) return t('app.clickObjectTool.notMadeError', { error: answer.error })
  select([id])
  const made = t('app.clickObjectTool.madeBlock', {
    count: points.length,
    holes: holes.length ? t('app.clickObjectTool.withHoles', { count: holes.length }) : '',
  })
  return traced.pieces > 1 ? `${made} ${t('app.clickObjectTool.largestPart')}` : made
}

/** The outline grown by the trap. Its nodes stay as many, and so do those of the holes that are left. */
export function trapped({ points, holes, cornerNodes, holeCornerNodes }: ClickedOutline): ClickedOutline {
  // Trapping can close a hole, and keptHoles gives the old indexes of those left. With three holes
  // and keptHoles [0, 2], the second list of corner nodes is dropped, and the others stay in step
  // with region.holes. The outer corner nodes stay valid because the node count doesn't change.
  const region = trapRegion(points, holes)
  return {
    points: region.points,
    holes: region.holes,
    cornerNodes,
    holeCornerNodes: region.keptHoles.map((hole) => holeCornerNodes[hole] ?? []),
  }
}

/** A new block with an outline that came from the engine. */
export const blockPayload = ({ points, holes, cornerNodes, holeCornerNodes }: ClickedOutline) => ({
  type: 'curvedBlock' as const,
  points: [...points],
  closed: true,
  ...(holes.length > 0 && { holes: holes.map((hole) => [...hole]) }),
  ...(cornerNodes.length > 0 && { cornerNodes: [...cornerNodes] }),
  cornersExplicit: true as const,
  holeCornerNodes: holeCornerNodes.map((nodes) => [...nodes]),
})
