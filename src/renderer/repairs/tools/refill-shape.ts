/*
 * Turns each patchy filled area among the targets into one plain fill. It keeps the targets that
 * have an inside, picks those whose settings differ from the solid defaults or that carry angle
 * guides or holes, and lists the changes shape by shape. Nothing is edited here: the result is
 * either a refusal with its reason or a list of changes with a text that sums them up.
 */
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import { isAppliqueShape, isBorderObject, type Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { applied, type RepairChange, refused } from '../../../shared/repairs/change'
import type { OwnRepair } from '../own-repair'
import { text } from '../words'

const SOLID = defaultSewAttributes('straightBlock')
const SETTINGS = [
  'sewType',
  'density',
  'direction',
  'pullCompensation',
  'underSew',
  'underSewPattern',
] as const

/** An outline is its border, and a mesh is to be open. */
const hasInside = (shape: Shape) =>
  isBlockType(shape.type) &&
  !shape.manualStitches &&
  !shape.knockdown &&
  !isBorderObject(shape) &&
  shape.points.length >= 3
/** The fabric of an appliqué has no rows: only its holes can make it patchy. */
const isSetSolid = (shape: Shape) =>
  isAppliqueShape(shape) || SETTINGS.every((name) => shape.sewAttributes[name] === SOLID[name])

/** A patchy area becomes one plain fill. */
export const refillShape: OwnRepair = ({ targets }) => {
  const areas = targets.filter(hasInside)
  // An empty list of guides or holes has length 0 and counts as none.
  const patchy = areas.filter(
    (shape) => !isSetSolid(shape) || shape.angleGuides?.length || shape.holes?.length,
  )
  if (!patchy.length) {
    if (areas.length) return refused(text('refill.alreadySolid'))
    return refused(text(targets.length ? 'refill.selectFilled' : 'refill.nothing'))
  }
  // Holes are listed from the last to the first, so three give the indexes 2, 1, 0. Removed in
  // that order, none shifts the index of one still to go.
  const changes = patchy.flatMap((shape): RepairChange[] => [
    ...(isSetSolid(shape) ? [] : [{ kind: 'sew' as const, shapeId: shape.id, sewAttributes: SOLID }]),
    ...(shape.angleGuides?.length
      ? [{ kind: 'angleGuides' as const, shapeId: shape.id, angleGuides: null }]
      : []),
    ...(shape.holes ?? [])
      .map((_, holeIndex) => ({ kind: 'removeHole' as const, shapeId: shape.id, holeIndex }))
      .reverse(),
  ])
  // Each hole has a change of its own, while guides have one for each shape, so the second number
  // counts shapes.
  const holes = changes.filter(({ kind }) => kind === 'removeHole').length
  const guides = changes.filter(({ kind }) => kind === 'angleGuides').length
  const parts = [
    text('refill.part', { count: patchy.length }),
    ...(holes ? [text('refill.holes', { count: holes })] : []),
    ...(guides ? [text('refill.guides', { count: guides })] : []),
  ]
  return applied(changes, parts.join(', '))
}
