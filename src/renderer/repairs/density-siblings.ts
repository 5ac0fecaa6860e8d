import { isAppliqueShape, type Shape } from '../../shared/document/shape'
import { bodyKind } from '../../shared/sewing/body-kind'
import { colourKey } from '../../shared/threads/colour'
import type { BodyKind } from './words'

/** Objects of one kind and colour: sewn at different densities side by side, they look patchy. */
export interface Siblings {
  readonly kind: BodyKind
  readonly members: Shape[]
}

/** Gradations, meshes and appliqués have densities of their own. */
export const matchKind = (shape: Shape): BodyKind | null =>
  shape.sewAttributes.gradation || shape.knockdown || isAppliqueShape(shape) ? null : bodyKind(shape)

export function matchSiblings(shapes: readonly Shape[]): Siblings[] {
  const groups = new Map<string, Siblings>()
  for (const shape of shapes) {
    const kind = matchKind(shape)
    if (!kind) continue
    const key = `${kind}|${colourKey(shape.color)}`
    const group = groups.get(key)
    if (group) group.members.push(shape)
    else groups.set(key, { kind, members: [shape] })
  }
  return [...groups.values()]
}
