// The stitches of objects in the form in which they are painted. As long as nothing about an object changes it keeps its
// record, and with it its picture.
import type { ConnectorRuns } from '../../../shared/connectors/connector-runs'
import { appliqueFabricColor } from '../../../shared/document/settings/applique-attributes'
import { isOpenFill, isSewnInRows, type SewType } from '../../../shared/document/settings/sew-types'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { isPuffShape } from '../../../shared/puff/eligibility'
import { remembered } from '../../../shared/remembered'
import { hasKind } from '../../../shared/sewing/stitch-kinds'
import type { GeneratedStitches } from '../../../shared/stitches/object-stitches'
import type { SewnObject } from '../thread/sewn-object'
import { shapedRings } from './outline'

/** What is sewn of an object; nothing while it has no stitches that lie where it does. */
export type StitchesOf = (shape: Shape) => GeneratedStitches | undefined

interface SewnParts {
  /** Ties and travels between the objects, by their ids. */
  readonly runs?: Readonly<Record<string, ConnectorRuns>> | null
  /** The fabric of appliqués too. */
  readonly showsFabric?: boolean
  /** The appliqués whose fabric isn't laid yet, by their ids. */
  readonly awaitsFabric?: readonly string[]
  /** Everything that the machine sews of an object is one run: its body can't be told from its border. */
  readonly isWholeRun?: boolean
}

const fabricOf = remembered((shape: Shape): SewnObject['fabric'] => {
  const { color, appliqueAttributes: applique } = shape
  if (!isAppliqueShape(shape) || shape.points.length < 3) return undefined
  const [outline, ...holes] = shapedRings(shape)
  const rings = [outline, ...(applique!.traceHoles ? holes : [])]
  return { colour: appliqueFabricColor(color, applique!), rings }
})

/** Their rows are cut into short satins. */
const SATIN_BLOCKS: readonly SewType[] = ['herringbone', 'basketWeave']

function laidAs(shape: Shape): SewnObject['laid'] {
  const { manualStitches, sewAttributes, appliqueAttributes } = shape
  const { sewType } = sewAttributes
  // Its cover is sewn its own way, whatever the shape would be filled with.
  if (isAppliqueShape(shape)) return appliqueAttributes!.coverType === 'satin' ? 'satin' : undefined
  if (manualStitches || SATIN_BLOCKS.includes(sewType)) return undefined
  if (sewType === 'satin') return 'satin'
  if (sewType === 'running' || sewType === 'triple' || isOpenFill(sewType)) return 'line'
  return isSewnInRows(sewType) ? 'rows' : undefined
}

const FIELDS = ['color', 'foamMm', 'laid', 'isOfPhoto', 'fabric', 'before', 'after'] as const
const made = new WeakMap<GeneratedStitches, SewnObject>()

function sewnObject(shape: Shape, stitches: GeneratedStitches, parts: SewnParts): SewnObject {
  const object: SewnObject = {
    color: shape.color,
    stitches,
    foamMm: isPuffShape(shape) ? shape.puffAttributes!.foamMm : undefined,
    laid: parts.isWholeRun && shape.borderAttributes?.enabled ? undefined : laidAs(shape),
    isOfPhoto: hasKind(shape, 'photo'),
    fabric: parts.showsFabric && !parts.awaitsFabric?.includes(shape.id) ? fabricOf(shape) : undefined,
    ...parts.runs?.[shape.id],
  }
  const last = made.get(stitches)
  if (last && FIELDS.every((field) => last[field] === object[field])) return last
  made.set(stitches, object)
  return object
}

export const sewnObjects = (
  shapes: readonly Shape[],
  stitchesOf: StitchesOf,
  parts: SewnParts = {},
): SewnObject[] =>
  shapes.flatMap((shape) => {
    const stitches = stitchesOf(shape)
    return stitches ? [sewnObject(shape, stitches, parts)] : []
  })
