import * as z from 'zod'
import { mappedInTurns } from '../../node/take-turns'
import { withOwnNodes } from '../../shared/document/edits/own-nodes'
import { isRecord } from '../../shared/document/is-record'
import { FARTHEST_UNITS } from '../../shared/document/point-schemas'
import { storedDirection } from '../../shared/document/settings/angles'
import { defaultAppliqueAttributes } from '../../shared/document/settings/applique-attributes'
import { defaultBorderSewAttributes } from '../../shared/document/settings/border-attributes'
import { defaultPuffAttributes } from '../../shared/document/settings/puff-attributes'
import { defaultSewAttributes } from '../../shared/document/settings/sew-attributes'
import { type Shape, ShapeSchema } from '../../shared/document/shape'
import type { ShapeType } from '../../shared/document/shape-types'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { type Fitted, type FittingRules, fitted } from './fitted-record'
import { PULL_COMP_MM_VERSION, QNDL_FORMAT_VERSION } from './format-version'

const coordinate = z.number().min(-FARTHEST_UNITS).max(FARTHEST_UNITS)
const outline = z.array(z.object({ x: coordinate, y: coordinate }))

const StoredShapeSchema = ShapeSchema.extend({ points: outline, holes: z.array(outline).optional() })

const rulesFor = (type: unknown, formatVersion: number): FittingRules => ({
  defaults: { borderAttributes: null, provenance: 'user' },
  standIns: {
    // Of several objects with one id, the later ones get others.
    id: 'shape-1',
    closed: true,
    color: '#000000',
    sewAttributes: defaultSewAttributes(type as ShapeType),
    borderAttributes: defaultBorderSewAttributes(),
    appliqueAttributes: defaultAppliqueAttributes(),
    puffAttributes: defaultPuffAttributes(),
  },
  essentials: ['points', 'holes', 'sewAttributes'],
  isNewer: formatVersion > QNDL_FORMAT_VERSION,
})

const readAhead = new WeakMap<Record<string, unknown>, Fitted<Shape> | null>()

/** Reads the objects of a design in turns with all that the process has to do besides. */
export const readShapesAhead = (stored: readonly unknown[], formatVersion: number): Promise<unknown> =>
  mappedInTurns(stored, (shape) => {
    if (isRecord(shape)) readAhead.set(shape, storedShape(shape, formatVersion))
  })

/** An object of a design file, as far as it can be read; null when it can't. */
export function storedShape(stored: Record<string, unknown>, formatVersion: number): Fitted<Shape> | null {
  const known = readAhead.get(stored)
  if (known !== undefined) return known
  const current = upToDate(stored, formatVersion)
  const own = withOwnNodes(current)
  const found = fitted<Shape>(StoredShapeSchema, own, rulesFor(stored.type, formatVersion))
  return found && { ...found, isWhole: found.isWhole && own === current }
}

/** An object as this version writes it. */
function upToDate(shape: Record<string, unknown>, formatVersion: number): Record<string, unknown> {
  if (!isRecord(shape.sewAttributes)) return shape
  const { sewAttributes } = shape
  const { direction } = sewAttributes
  const turned = {
    ...shape,
    sewAttributes: {
      ...sewAttributes,
      ...(typeof direction === 'number' && { direction: storedDirection(direction) }),
    },
  }
  return formatVersion < PULL_COMP_MM_VERSION ? migratePullCompensation(turned) : turned
}

function migratePullCompensation(shape: Record<string, unknown>): Record<string, unknown> {
  const migrated = { ...shape }
  for (const field of ['sewAttributes', 'borderAttributes']) {
    const attributes = shape[field]
    if (!isRecord(attributes) || typeof attributes.pullCompensation !== 'number') continue
    migrated[field] = { ...attributes, pullCompensation: attributes.pullCompensation / UNITS_PER_MM }
  }
  return migrated
}
