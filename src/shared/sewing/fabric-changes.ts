// What a fabric preset changes on objects, and what it leaves alone.
import type { CommandPayload } from '../document/commands'
import { objectCount } from '../document/edits/words'
import type { Immutable } from '../document/immutable'
import type { SewAttributes } from '../document/settings/sew-attributes'
import { DEFAULT_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import { isAppliqueShape, type Shape } from '../document/shape'
import { isBlockType } from '../document/shape-types'
import { bodyOf, isEditableLine } from './body-kind'
import {
  FABRIC_PRESETS,
  type FabricPreset,
  fabricLabel,
  LEATHER_LINE_TYPES,
  STANDARD_DENSITY,
} from './fabric-presets'
import { fabricText } from './fabric-texts'

type Attributes = Immutable<SewAttributes>

/** Densities nearer to one another are the same. */
const EPS = 0.005

const PRESET_SATIN_CAPS = new Set(FABRIC_PRESETS.flatMap(({ satinCapMm }) => satinCapMm ?? []))

const round2 = (value: number) => Math.round(value * 100) / 100

const isStretchableLine = (shape: Shape) =>
  isEditableLine(shape) && LEATHER_LINE_TYPES.includes(shape.sewAttributes.sewType)

const appliesTo = (preset: FabricPreset, shape: Shape) =>
  bodyOf(shape) !== null || (preset.lineStitchMinMm !== null && isStretchableLine(shape))

/** Where satin stitches split under a preset. A tighter limit that the user chose stays. */
function satinCapUnder({ satinCapMm }: FabricPreset, current: number | undefined): number | undefined {
  if (satinCapMm === null) return PRESET_SATIN_CAPS.has(current!) ? undefined : current
  if (satinCapMm > DEFAULT_MAX_STITCH_MM) return satinCapMm
  return current !== undefined && current > 0 && current < satinCapMm ? current : satinCapMm
}

/** The object's settings under a preset; null when it leaves them alone. */
export function fabricAttributes(preset: FabricPreset, shape: Shape): Attributes | null {
  const { sewAttributes } = shape
  const body = bodyOf(shape)
  if (!body) {
    if (preset.lineStitchMinMm === null || !isStretchableLine(shape)) return null
    const density = round2(1 / preset.lineStitchMinMm)
    return sewAttributes.density > density + EPS ? { ...sewAttributes, density } : null
  }
  const { fillStitchLengthMm, maxStitchLengthMm, ...kept } = sewAttributes
  const base = { ...kept, pullCompensation: preset.pullMm }
  if (body === 'fill') {
    return {
      ...base,
      density: round2(STANDARD_DENSITY.fill * preset.fillFactor),
      underSew: true,
      underSewPattern: preset.regionUnderlay,
      ...(maxStitchLengthMm !== undefined && { maxStitchLengthMm }),
      ...(preset.fillStitchMm !== null && { fillStitchLengthMm: preset.fillStitchMm }),
    }
  }
  const cap = satinCapUnder(preset, maxStitchLengthMm)
  const satin = {
    ...base,
    ...(fillStitchLengthMm !== undefined && { fillStitchLengthMm }),
    ...(cap !== undefined && { maxStitchLengthMm: cap }),
  }
  const density = round2(STANDARD_DENSITY.satin * preset.satinFactor)
  if (body === 'satin') return { ...satin, density, underSew: true, underSewPattern: preset.regionUnderlay }
  const isTooDense = preset.satinFactor < 1 && base.density > density + EPS
  return {
    ...satin,
    ...(isTooDense && { density }),
    // Small letters have no underlay until they grow.
    underSewPattern: preset.columnUnderlay,
  }
}

/** Whether two objects agree in everything that a preset sets. */
const sameAttributes = (a: Attributes, b: Attributes) =>
  Math.abs(a.density - b.density) <= EPS &&
  Math.abs(a.pullCompensation - b.pullCompensation) <= 0.001 &&
  a.underSew === b.underSew &&
  a.underSewPattern === b.underSewPattern &&
  a.fillStitchLengthMm === b.fillStitchLengthMm &&
  a.maxStitchLengthMm === b.maxStitchLengthMm

export interface FabricChange {
  /** Null when nothing has to change. */
  command: { type: 'CompositeEdit'; payload: CommandPayload<'CompositeEdit'> } | null
  changed: number
  /** How many objects the preset is for, changed or not. */
  acted: number
}

export function applyFabricPreset(preset: FabricPreset, shapes: readonly Shape[]): FabricChange {
  const acted = shapes.filter((shape) => appliesTo(preset, shape))
  const changed: Shape[] = []
  const commands = acted.flatMap((shape) => {
    const sewAttributes = fabricAttributes(preset, shape)
    if (!sewAttributes || sameAttributes(sewAttributes, shape.sewAttributes)) return []
    changed.push(shape)
    return [{ type: 'SetSewAttributes' as const, payload: { shapeId: shape.id, sewAttributes } }]
  })
  const payload = { label: fabricText('undoStep', { label: fabricLabel(preset) }), commands }
  return {
    command: commands.length ? { type: 'CompositeEdit', payload } : null,
    changed: objectCount(changed),
    acted: objectCount(acted),
  }
}

/** The limits of satin stitches that the user had set and that stay, one for each satin. */
export const fabricPresetKeptCaps = (preset: FabricPreset, shapes: readonly Shape[]): number[] =>
  shapes.flatMap((shape) => {
    const { maxStitchLengthMm } = shape.sewAttributes
    const body = bodyOf(shape)
    const isKept =
      maxStitchLengthMm !== undefined &&
      maxStitchLengthMm !== (preset.satinCapMm ?? DEFAULT_MAX_STITCH_MM) &&
      satinCapUnder(preset, maxStitchLengthMm) === maxStitchLengthMm
    return body && body !== 'fill' && isKept ? [maxStitchLengthMm] : []
  })

export const fabricPresetApplies = (shapes: readonly Shape[]): boolean => shapes.some(bodyOf)

/**
 * The preset that objects are already set up for. Two presets can ask the same of some objects: then it is the one that
 * was chosen for them.
 */
export function matchingFabricPreset(
  shapes: readonly Shape[],
  chosen?: FabricPreset['id'],
): FabricPreset | null {
  const bodies = shapes.filter(bodyOf)
  const isSetUp = (preset: FabricPreset) =>
    bodies.every((shape) => {
      const wanted = fabricAttributes(preset, shape)!
      const { underSewPattern } = wanted.underSew ? shape.sewAttributes : wanted
      return sameAttributes(wanted, { ...shape.sewAttributes, underSewPattern })
    })
  const fitting = bodies.length > 0 ? FABRIC_PRESETS.filter(isSetUp) : []
  return fitting.find(({ id }) => id === chosen) ?? fitting[0] ?? null
}

/** Why a preset leaves an object as it is. */
function leftReason(shape: Shape) {
  if (shape.manualStitches) return 'leftImported'
  if (shape.knockdown) return 'leftKnockdown'
  if (isAppliqueShape(shape)) return 'leftApplique'
  if (shape.textGroupId) return 'leftLettering'
  if (!isBlockType(shape.type)) return 'leftLine'
  return shape.sewAttributes.sewType === 'notSewn' ? 'leftUnsewn' : 'leftTexture'
}

/** Tells which objects a preset leaves as they are, and why; "" when it is for all of them. */
export function fabricPresetLeftNote(
  preset: FabricPreset,
  shapes: readonly Shape[],
  sewTypeLabel: (sewType: string) => string,
): string {
  const left = shapes.filter((shape) => !appliesTo(preset, shape))
  if (!left.length) return ''
  const alike = new Map<string, Shape[]>()
  for (const shape of left) {
    const reason = leftReason(shape)
    const key = reason === 'leftTexture' ? shape.sewAttributes.sewType : reason
    alike.set(key, [...(alike.get(key) ?? []), shape])
  }
  const items = [...alike.values()].map((some) =>
    fabricText(leftReason(some[0]), {
      count: objectCount(some),
      name: sewTypeLabel(some[0].sewAttributes.sewType),
    }),
  )
  return fabricText('left', { count: objectCount(left), items: items.join('; ') })
}
