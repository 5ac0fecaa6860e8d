// What each hooping of a design sews, from the first cross to the last.
import type { DesignDocument } from '../../shared/document/design-document'
import { objectsAfterHalts } from '../../shared/document/halts'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { type HoopingPart, hoopingPart } from '../../shared/multi-hoop/hooping-part'
import type { SplitReply } from '../../shared/multi-hoop/split'
import type { StitchedObject } from '../../shared/stitches/stitched-object'
import { callSidecar } from '../engine'
import { mainT } from '../localisation'
import { joinObjects } from '../stitches/sewn-design'
import { stitchObjects } from '../stitches/stitched-objects'
import { withNotedThreads } from './noted-threads'
import { splitDesign } from './split-design'
import { splitRequest } from './split-request'
import { stitchHoopings, type UnsewnObject } from './stitched-hoopings'

export interface HoopingPlan {
  /** The hoopings that sew anything, in sewing order. */
  readonly parts: readonly HoopingPart[]
  readonly split: SplitReply
  /** Objects of the design that no hooping sews, or not whole. */
  readonly failed: readonly UnsewnObject[]
}

export function layoutOf({ multiHoop }: Pick<DesignDocument, 'multiHoop'>): MultiHoopLayout {
  if (!multiHoop?.hoopings.length) throw new Error(mainT('hooping.noLayout'))
  return multiHoop
}

export async function buildHoopingPlan(design: DesignDocument): Promise<HoopingPlan> {
  const layout = layoutOf(design)
  const { connectorSettings = defaultConnectorSettings() } = design
  const { objects, failed } = await stitchObjects(design)
  const reply = await splitObjects(layout, objects)
  const divided = splitDesign(withNotedThreads(objects), reply.objects, connectorSettings)
  const stitched = await stitchHoopings(design, divided, layout.hoopings.length)

  // Hoopings are numbered by what they truly sew, and a cross needs both of its hoopings.
  const sewn = layout.hoopings.flatMap((_, index) => (stitched.hoopings[index].length ? [index] : []))
  const marks = reply.marks.filter(({ sewnBy, aligns }) => sewn.includes(sewnBy) && sewn.includes(aligns))
  const split = { ...reply, sewn, marks }
  const ids = new Set(objects.map(({ shape }) => shape.id))
  /** Of the object that a piece was cut from. */
  const dividedId = ({ shape: { id } }: Pick<StitchedObject, 'shape'>) =>
    ids.has(id) ? id : id.slice(0, id.lastIndexOf('~'))
  const parts = await Promise.all(
    sewn.map(async (index, place) => {
      const inHooping = objectsAfterHalts(stitched.hoopings[index], objects, dividedId)
      const { planned } = await joinObjects(inHooping, connectorSettings)
      return hoopingPart({ layout, index, number: place + 1, marks }, inHooping, planned)
    }),
  )
  return { parts, split, failed: [...failed, ...stitched.failed] }
}

export const splitObjects = (
  layout: MultiHoopLayout,
  objects: Parameters<typeof splitRequest>[1],
): Promise<SplitReply> => callSidecar('multiHoopSplit', splitRequest(layout, objects))
