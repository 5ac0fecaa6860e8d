// What the corner controls work on: the selected objects, or the corners that are picked on the canvas.
import type { Command } from '../../../shared/document/commands'
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import type { CornerSettings, CornerStyle } from '../../../shared/document/settings/corner-settings'
import type { Shape } from '../../../shared/document/shape'
import { sharedStyleRefusal } from '../../../shared/outlines/corners/corner-texts'
import {
  autoHasBand,
  cornerSettingsAt,
  DEFAULT_CORNER_RADIUS_MM,
  effectiveCorners,
  hasBandBorder,
  ownCornerAt,
} from '../../../shared/outlines/corners/corners-in-force'
import { AUTO_RADIUS_IN_HALF_WIDTHS } from '../../../shared/outlines/corners/shaped-outline'
import { borderMinWidthMm } from '../../../shared/sewing/borders'
import { editObjects } from '../../document/edit-objects'
import type { Corner } from '../../tools/corners/corner-radius'

export interface CornerTarget {
  /** Objects that take corner settings. */
  readonly shapes: readonly Shape[]
  /** Their picked corners; with none, the objects as a whole are meant. */
  readonly picked: readonly Corner[]
  readonly current: CornerSettings
  /** Null while a column sews its clicks as drawn. */
  readonly style: CornerStyle | null
  /** The corners differ from one another. */
  readonly isMixed: boolean
  readonly isStyleMixed: boolean
  /** Why no style can be chosen. */
  readonly refusal: string | null
  /** Every object has a band that Auto can follow. */
  readonly hasBand: boolean
  /** How many of the picked corners have settings of their own. */
  readonly own: number
}

const isUnshapedColumn = (shape: Shape) => shape.type === 'satinColumn' && !shape.corners

export function cornerTarget(shapes: readonly Shape[], allPicked: readonly Corner[]): CornerTarget {
  const picked = allPicked.filter(({ shapeId }) => shapes.some(({ id }) => id === shapeId))
  const each = picked.length
    ? picked.map(({ shapeId, node }) => {
        const shape = shapes.find(({ id }) => id === shapeId)!
        const settings = cornerSettingsAt(shape, node)
        return { shape, settings, style: settings.style ?? 'autoTurn', isOwn: !!ownCornerAt(shape, node) }
      })
    : shapes.map((shape) => {
        const settings = effectiveCorners(shape)
        const style = isUnshapedColumn(shape) ? null : (settings.style ?? 'autoTurn')
        return { shape, settings, style, isOwn: false }
      })
  const [{ settings: current, style }] = each
  const isMixed = each.some(
    ({ settings }) => settings.shape !== current.shape || settings.radiusMm !== current.radiusMm,
  )
  return {
    shapes,
    picked,
    current,
    style,
    isMixed,
    isStyleMixed: isMixed || each.some((one) => one.style !== style),
    refusal: sharedStyleRefusal(each),
    hasBand: shapes.every(autoHasBand),
    own: each.filter(({ isOwn }) => isOwn).length,
  }
}

/** A column sews its clicks as drawn until it has a style: its first setting brings one along. */
function styleAlong({ current, shapes }: CornerTarget): Pick<CornerSettings, 'style'> {
  const style = current.style ?? (isUnshapedColumn(shapes[0]) ? 'auto' : undefined)
  return style ? { style } : {}
}

const toTenth = (mm: number) => Math.round(mm * 10 + 1e-6) / 10

/** What Auto comes to. The half width of a column is the engine's. */
export function autoRadiusMm({ shapes, hasBand }: CornerTarget, columnHalfMm: number | undefined): number {
  const [{ borderAttributes: border }] = shapes
  if (shapes.length === 1 && columnHalfMm !== undefined)
    return toTenth(AUTO_RADIUS_IN_HALF_WIDTHS * columnHalfMm)
  if (!hasBand || !border || !hasBandBorder(shapes[0])) return DEFAULT_CORNER_RADIUS_MM
  const width = Math.max(border.widthMm ?? LEGACY_BORDER_WIDTH_MM, borderMinWidthMm(border.sewType))
  return toTenth((AUTO_RADIUS_IN_HALF_WIDTHS * width) / 2)
}

/** Changes the corners as they are when its turn comes. The picked ones get the setting of their objects back with null. */
export const changeCorners = (
  { shapes, picked }: CornerTarget,
  change: Partial<CornerSettings> | null,
  label: string,
): Promise<unknown> =>
  editObjects(shapes, (now) => {
    const target = cornerTarget(now, picked)
    const { shape, radiusMm } = target.current
    return cornersCommand(target, change && { shape, radiusMm, ...styleAlong(target), ...change }, label)
  })

function cornersCommand(
  { shapes, picked }: CornerTarget,
  corners: CornerSettings | null,
  label: string,
): Command {
  if (!picked.length) {
    return { type: 'SetCorners', payload: { shapeIds: shapes.map(({ id }) => id), corners } }
  }
  const shapeIds = [...new Set(picked.map(({ shapeId }) => shapeId))]
  const commands = shapeIds.map((shapeId) => {
    const nodes = picked.filter((corner) => corner.shapeId === shapeId).map(({ node }) => node)
    return { type: 'SetCornersAt' as const, payload: { shapeId, nodes, corners } }
  })
  return commands.length === 1 ? commands[0] : { type: 'CompositeEdit', payload: { label, commands } }
}
