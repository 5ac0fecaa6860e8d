// Objects made from what a command says of them.
import type { CheckedPayload } from '../../../shared/document/commands'
import type { StitchBlock } from '../../../shared/document/commands/elements'
import { nodesWithin } from '../../../shared/document/edits/node-edits'
import { encodeSatinColumn, pairedRailB } from '../../../shared/document/satin-column'
import { DENSITY_MAX, DENSITY_MIN } from '../../../shared/document/settings/densities'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import type { Provenance, Shape } from '../../../shared/document/shape'
import { isBlockType, isRegionShape, type ShapeType } from '../../../shared/document/shape-types'
import type { Point } from '../../../shared/geometry/point'
import { NEW_COLUMN_CORNERS } from '../../../shared/outlines/corners/corners-in-force'
import { explicitCornersApply } from '../../../shared/outlines/corners/node-kind'

type Outline = Omit<CheckedPayload<'CreateShapeWithPoints'>, 'type'> & { type: ShapeType; knockdown?: true }

/** An object from its complete outline. Corner lists are kept where the type reads them. */
export function shapeFromPoints(outline: Outline): Shape {
  const { id, type, points, closed, color, holes, cornerNodes, directionLines } = outline
  const curved = outline.curved || undefined
  const explicit = outline.cornersExplicit && explicitCornersApply({ type, curved })
  const corners = cornerNodes?.filter((node) => node < points.length)
  const block = isBlockType(type)
  return {
    id,
    type,
    points,
    holes: holes?.length ? holes : undefined,
    closed,
    color,
    curved,
    cornerNodes: corners?.length ? corners : undefined,
    cornersExplicit: explicit || undefined,
    holeCornerNodes:
      explicit && type === 'curvedBlock'
        ? (holes ?? []).map((hole, i) => nodesWithin(outline.holeCornerNodes?.[i] ?? [], hole.length))
        : undefined,
    sewAttributes: outline.sewAttributes ?? defaultSewAttributes(type),
    borderAttributes: outline.borderAttributes ?? null,
    provenance: outline.provenance ?? 'user',
    knockdown: outline.knockdown,
    directionLines: block && directionLines?.length ? directionLines : undefined,
    punchBlock: block ? outline.punchBlock : undefined,
    name: outline.name,
    haltAfter: outline.haltAfter,
  }
}

/** An object without points, which a drawing tool then fills. */
export function emptyShape(payload: CheckedPayload<'CreateShape'>): Shape {
  const { id, type, color, provenance = 'user' } = payload
  const curved = (payload.curved && !isRegionShape(type)) || undefined
  return {
    id,
    type,
    points: [],
    closed: false,
    color,
    curved,
    cornersExplicit: (payload.cornersExplicit && explicitCornersApply({ type, curved })) || undefined,
    sewAttributes: defaultSewAttributes(type),
    borderAttributes: null,
    provenance,
  }
}

/** A satin column from its two sides, which may have been placed station by station. */
export function satinColumn(column: {
  id: string
  color: string
  railA: readonly Point[]
  railB: readonly Point[]
  railsPaired?: boolean
  provenance?: Provenance
}): Shape {
  const { id, color, railA, railB, provenance = 'user' } = column
  const paired = column.railsPaired ? pairedRailB(railA, railB) : null
  return {
    id,
    type: 'satinColumn',
    ...encodeSatinColumn(railA, paired ?? railB),
    closed: true,
    color,
    sewAttributes: defaultSewAttributes('satinColumn'),
    borderAttributes: null,
    provenance,
    ...(paired && { railsPaired: true, corners: NEW_COLUMN_CORNERS }),
  }
}

/** Raw stitches that follow one another in a machine file. */
export const stitchBlockShapes = (blocks: readonly StitchBlock[], provenance: Provenance): Shape[] =>
  blocks.map((block, i) => {
    const before = runsOn(blocks[i - 1], block) ? blocks[i - 1].points.at(-1) : undefined
    const after = runsOn(block, blocks[i + 1]) ? blocks[i + 1].points[0] : undefined
    return {
      ...stitchBlockShape(block, provenance),
      uncutThread:
        before || after ? { ...(before && { from: before }), ...(after && { to: after }) } : undefined,
    }
  })

/** Whether the thread stays uncut between two blocks, also at a stop. */
const runsOn = (before: StitchBlock | undefined, next: StitchBlock | undefined): boolean =>
  before !== undefined && next !== undefined && (next.leadKind ?? 'trim') !== 'trim' && !isCutAfter(before)

const isCutAfter = ({ breaks = [], points }: StitchBlock): boolean =>
  breaks.some(({ index, kind }) => index >= points.length && kind === 'trim')

/** An object of raw stitches: its points are needle points, and its density is only shown. */
function stitchBlockShape(block: StitchBlock, provenance: Provenance): Shape {
  const { id, color, points, breaks, beneath, leadKind, bodyEnd, medianStitchMm, name } = block
  const sewAttributes = defaultSewAttributes('runningPattern')
  const density = medianStitchMm
    ? Math.min(DENSITY_MAX, Math.max(DENSITY_MIN, 1 / medianStitchMm))
    : sewAttributes.density
  return {
    id,
    type: 'runningPattern',
    points,
    closed: true,
    color,
    sewAttributes: { ...sewAttributes, density },
    borderAttributes: null,
    provenance,
    name,
    manualStitches: true,
    stitchBreaks: breaks?.length ? breaks : undefined,
    nodesBeneath: beneath,
    stitchLeadKind: leadKind,
    stitchBodyEnd: bodyEnd !== undefined && bodyEnd < points.length ? bodyEnd : undefined,
    importedStitchLenMm: medianStitchMm || undefined,
  }
}
