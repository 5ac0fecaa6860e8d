// The objects of a design with their stitches, before anything joins them.
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultOverlapSettings } from '../../shared/document/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import { coveringShapes } from '../../shared/overlap/covering'
import { needlePointCount, type ObjectStitches } from '../../shared/stitches/object-stitches'
import { inOrder, sidecarErrorText, stitchRequestsInFlight } from '../engine-client'
import { type SewingWishes, type Sewn, stitchStore } from './stitch-store'

export interface StitchedObject {
  readonly shape: Shape
  readonly stitches: ObjectStitches
}

/** An object that can't be sewn, and why. */
export interface UnstitchedShape {
  readonly shapeId: string
  readonly message: string
}

export interface StitchedObjects {
  /** In sewing order; objects that sew nothing are in neither list. */
  readonly objects: readonly StitchedObject[]
  readonly failed: readonly UnstitchedShape[]
}

export interface ObjectWishes extends SewingWishes {
  /** The ids of the objects to sew; all others still lie over them. */
  readonly only?: ReadonlySet<string>
}

/** One object that can't be sewn doesn't stop the others. */
export async function stitchObjects(
  { shapes, overlapSettings }: Pick<DesignDocument, 'shapes' | 'overlapSettings'>,
  { only, ...wishes }: ObjectWishes = {},
): Promise<StitchedObjects> {
  const settings = overlapSettings ?? defaultOverlapSettings()
  const places = shapes.flatMap(({ id, closed }, place) => (closed && (!only || only.has(id)) ? place : []))
  const objects: StitchedObject[] = []
  const failed: UnstitchedShape[] = []
  const answers = await inOrder(places, stitchRequestsInFlight(), async (place): Promise<Sewn> => {
    try {
      return await stitchStore.sew(shapes[place], coveringShapes(shapes, place, settings), wishes)
    } catch (error) {
      return { error: sidecarErrorText(error) }
    }
  })
  answers.forEach((sewn, i) => {
    const shape = shapes[places[i]]
    if ('error' in sewn) failed.push({ shapeId: shape.id, message: sewn.error })
    else if (needlePointCount(sewn) > 0) objects.push({ shape, stitches: sewn })
  })
  return { objects, failed }
}
