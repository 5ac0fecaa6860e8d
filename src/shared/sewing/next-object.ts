// What the next new object is made of, as the user sets it beside the drawing tools.
import type { Immutable } from '../document/immutable'
import type { BorderSewAttributes } from '../document/settings/border-attributes'
import { defaultSewAttributes, type SewAttributes } from '../document/settings/sew-attributes'
import type { RegionShapeType } from '../document/shape-types'
import type { ChartThread } from '../threads/chart-thread'
import { borderSewTypePatch, DEFAULT_BORDER } from './borders'
import { fitSatinRegion, type RegionGeometry } from './satin-fit'

export interface NextObject {
  /** Null gives each new object another colour. */
  readonly thread: ChartThread | null
  readonly stitch: 'fill' | 'satin' | 'run'
  /** Whether closed shapes get a border. */
  readonly border: boolean
}

/** How a new region is sewn. Without sew attributes it keeps those that every new region has. */
export function nextRegionAttributes(
  { stitch, border }: Pick<NextObject, 'stitch' | 'border'>,
  type: RegionShapeType,
  geometry?: RegionGeometry,
): { sewAttributes?: SewAttributes; borderAttributes: Immutable<BorderSewAttributes> | null } {
  if (stitch === 'run') {
    return {
      sewAttributes: { ...defaultSewAttributes(type), sewType: 'notSewn' },
      borderAttributes: borderSewTypePatch(DEFAULT_BORDER, 'running'),
    }
  }
  const borderAttributes = border ? DEFAULT_BORDER : null
  if (stitch === 'fill') return { borderAttributes }
  const satin: SewAttributes = { ...defaultSewAttributes(type), sewType: 'satin' }
  return { sewAttributes: geometry ? fitSatinRegion(satin, type, geometry) : satin, borderAttributes }
}
