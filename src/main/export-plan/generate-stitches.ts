// Has the engine stitch the objects of a design as they are exported: each with what lies over it.
import type { SewnShape } from '../../bridge/stitches'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultOverlapSettings } from '../../shared/document/overlap-settings'
import type { Shape } from '../../shared/document/shape'
import { coveringShapes } from '../../shared/overlap/covering'
import { occluderRecord } from '../../shared/overlap/occluder-record'
import { inOrder, sidecarErrorText, stitchRequestsInFlight } from '../engine-client'
import type { EngineStitches } from '../stitches/engine-stitches'
import type { EngineCall } from './stitch-memo'

export interface GeneratedShape {
  readonly shape: Shape
  readonly result: EngineStitches
}

/** An object that can't be sewn, and why. */
export interface UnstitchedShape {
  readonly shapeId: string
  readonly message: string
}

export interface GeneratedShapes {
  /** In sewing order; objects that sew nothing are in neither list. */
  readonly generated: GeneratedShape[]
  readonly failed: UnstitchedShape[]
}

/**
 * One failed object doesn't stop the others.
 * @param payloadFor what is sent in place of an object
 * @param only the ids of the objects to stitch; all others still lie over them
 */
export async function generateEmittableShapes(
  { shapes, overlapSettings }: Pick<DesignDocument, 'shapes' | 'overlapSettings'>,
  call: EngineCall,
  payloadFor: (shape: Shape) => Shape = (shape) => shape,
  only?: ReadonlySet<string>,
): Promise<GeneratedShapes> {
  const settings = overlapSettings ?? defaultOverlapSettings()
  const places = shapes.flatMap(({ id, closed }, place) => (closed && (!only || only.has(id)) ? place : []))
  const answers = await inOrder(
    places,
    stitchRequestsInFlight(),
    async (place): Promise<GeneratedShape | UnstitchedShape> => {
      const shape = shapes[place]
      const occluders = coveringShapes(shapes, place, settings).map(occluderRecord)
      const payload: SewnShape = { ...payloadFor(shape), ...(occluders.length > 0 && { occluders }) }
      try {
        return { shape, result: await call<EngineStitches>('generateStitches', { shape: payload }) }
      } catch (error) {
        return { shapeId: shape.id, message: sidecarErrorText(error) }
      }
    },
  )
  const sews = ({ result }: GeneratedShape) => result.stitches?.length > 0 || !!result.border_stitches?.length
  return {
    generated: answers.filter((answer) => 'shape' in answer).filter(sews),
    failed: answers.filter((answer) => 'message' in answer),
  }
}
