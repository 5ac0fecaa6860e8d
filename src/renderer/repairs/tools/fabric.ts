// Repairs that set the selected objects up for a fabric, or bring thread that lies too thick back to normal.
import type { SewAttributes } from '../../../shared/document/settings/sew-attributes'
import { DEFAULT_MAX_STITCH_MM, FILL_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import type { Shape } from '../../../shared/document/shape'
import { densestOf } from '../../../shared/preflight/sew-limits'
import { applied, type RepairAnswer, type RepairChange, refused } from '../../../shared/repairs/change'
import { isEditableLine, settableBody } from '../../../shared/sewing/body-kind'
import {
  KNIT_PULL_MM,
  LEATHER_DENSITY_FACTOR,
  LEATHER_FILL_STITCH_MM,
  LEATHER_LINE_STITCH_MM,
  LEATHER_LINE_TYPES,
  LEATHER_PULL_MM,
  LEATHER_SATIN_CAP_MM,
  SHEER_FACTOR,
  STANDARD_DENSITY,
} from '../../../shared/sewing/fabric-presets'
import type { OwnRepair } from '../own-repair'
import {
  type BodyKind,
  DENSITY_EPS,
  type DensityMove,
  densityMoveTexts,
  rangeText,
  roundDensity,
  sentences,
  text,
  untouchedNote,
} from '../words'
import { stackedPairs } from './stacked-fills'

/**
 * Each kind other than fill shares the satin standard.
 */
export const normalDensity = (kind: BodyKind): number => STANDARD_DENSITY[kind === 'fill' ? 'fill' : 'satin']

/**
 * The bound is what densestOf allows for the normal density, not the normal density itself, and a
 * density right on the bound still passes.
 */
export const isOverDense = (density: number, kind: BodyKind): boolean =>
  density > densestOf(normalDensity(kind))

/** What was changed, with the values that it had. */
class Notes {
  readonly moves: DensityMove[] = []
  /**
   * Each noted change adds one old value under its name, so the length of a list is the count and
   * its values give the range shown as "from".
   */
  readonly #old = new Map<string, number[]>()

  add(what: string, old = 0): void {
    this.#old.set(what, [...(this.#old.get(what) ?? []), old])
  }
  /**
   * An arrow field keeps its this when handed over as a bare function, which knitStabilizer relies
   * on when it passes notes.count to map.
   */
  count = (what: string): number => this.#old.get(what)?.length ?? 0
  from = (what: string): string => rangeText(this.#old.get(what) ?? [0])
}

/**
 * A rule returns only the fields to change and records them in the notes as it goes. Both must
 * match, because the report is built from the notes and the repair from the returned fields.
 */
type Rule = (attributes: SewAttributes, kind: BodyKind, notes: Notes) => Partial<SewAttributes>

/** Lays a rule over every body; nothing is changed where the rule gives back what was there. */
function setUp(bodies: readonly Shape[], rule: Rule) {
  const notes = new Notes()
  const changes = bodies.flatMap((shape): RepairChange[] => {
    // Shapes without a settable body yield no change, so the rule never sees them.
    const kind = settableBody(shape)
    if (!kind) return []
    const fresh = rule(shape.sewAttributes, kind, notes)
    // Only the presence of keys is tested, not their values. A rule must leave a field out when it
    // is fine; returning the same value would count as a change.
    if (!Object.keys(fresh).length) return []
    // The change carries a full set of attributes, so the old ones are spread first and the fresh
    // fields laid over them.
    return [{ kind: 'sew', shapeId: shape.id, sewAttributes: { ...shape.sewAttributes, ...fresh } }]
  })
  return { notes, changes }
}

const bodiesOf = (targets: readonly Shape[]) => targets.filter(settableBody)
const leftOf = (targets: readonly Shape[]) => targets.filter((shape) => !settableBody(shape))

const lighterDensity = (density: number, kind: BodyKind, most: number, notes: Notes) => {
  // Density is only ever lowered here. A body already at or below the limit keeps its value, and
  // nothing is noted.
  if (density <= most + DENSITY_EPS) return {}
  notes.moves.push({ kind, from: density, to: most })
  return { density: most }
}

/** Under sheer cloth and on leather a foundation is a single run. */
const singleRun = ({ underSew, underSewPattern }: SewAttributes, kind: BodyKind, notes: Notes) => {
  // A grid under a column does not count as heavy, so it stays. An underlay that is switched off
  // is not touched either, whatever pattern it holds.
  const isHeavy = underSewPattern === 'zigzag' || (kind !== 'column' && underSewPattern === 'grid')
  if (!underSew || !isHeavy) return {}
  notes.add('underlay')
  return { underSewPattern: kind === 'column' ? ('center' as const) : ('edges' as const) }
}

export const sheerFabricLightener: OwnRepair = ({ targets }) => {
  const target = (kind: BodyKind) => roundDensity(SHEER_FACTOR * normalDensity(kind))
  const bodies = bodiesOf(targets)
  if (!bodies.length) return refused(text('noBody'))
  // The inner notes are the same object that setUp returns, so what the rule records can be read
  // once all bodies are done.
  const { notes, changes } = setUp(bodies, (attributes, kind, notes) => ({
    ...lighterDensity(attributes.density, kind, target(kind), notes),
    ...singleRun(attributes, kind, notes),
  }))
  if (!changes.length) {
    return refused(text('sheer.already', { fill: target('fill'), satin: target('satin') }))
  }
  const underlays = notes.count('underlay')
  const detail = [
    ...densityMoveTexts(notes.moves),
    ...(underlays ? [text('sheer.underlays', { count: underlays })] : []),
  ].join(', ')
  return applied(
    changes,
    sentences(text('sheer.done', { count: changes.length, detail }), untouchedNote(leftOf(targets))),
  )
}

export const softenBulletproofFills: OwnRepair = ({ targets }) => {
  const bodies = bodiesOf(targets)
  if (!bodies.length) return refused(text('noBody'))
  const { notes, changes } = setUp(bodies, ({ density, underSew, underSewPattern }, kind, notes) => {
    // The bound decides whether a body is touched, but the normal density is where it goes. A body
    // within the bound also keeps its grid underlay.
    if (!isOverDense(density, kind)) return {}
    const lighter = lighterDensity(density, kind, normalDensity(kind), notes)
    // Only an active grid under something other than a column is thinned out; in the other cases
    // the change of density is enough.
    if (kind === 'column' || !underSew || underSewPattern !== 'grid') return lighter
    notes.add('grid')
    return { ...lighter, underSewPattern: 'zigzag' }
  })
  // Stacked fills are counted only to be reported. The note is added to the refusal as well as to
  // the success, since lighter densities do not undo the stacking.
  const stacked = stackedPairs(bodies.filter(({ type }) => type !== 'satinColumn'))
  const stackNote = stacked
    ? text('soften.butStacked', { note: text('soften.stacked', { count: stacked }) })
    : ''
  if (!changes.length) {
    const bound = text('soften.bound', {
      fill: densestOf(normalDensity('fill')),
      satin: densestOf(normalDensity('satin')),
    })
    return refused(sentences(text('soften.nothing', { bound }), stackNote))
  }
  const grids = notes.count('grid')
  const detail = [
    ...densityMoveTexts(notes.moves),
    ...(grids ? [text('soften.grids', { count: grids })] : []),
  ].join(', ')
  return applied(
    changes,
    sentences(
      text('soften.done', { count: changes.length, detail }),
      untouchedNote(leftOf(targets)),
      stackNote,
    ),
  )
}

export const knitStabilizer: OwnRepair = ({ targets }) => {
  const bodies = bodiesOf(targets)
  if (!bodies.length) return refused(text('noBody'))
  const { notes, changes } = setUp(bodies, ({ underSew, underSewPattern, pullCompensation }, kind, notes) => {
    // The pattern serves both as the new attribute value and as the name in the notes, which is
    // why 'grid' and 'zigzag' are read back below.
    const pattern = kind === 'column' ? 'zigzag' : 'grid'
    // The right pattern with the underlay switched off still counts as missing, so both fields are
    // written together.
    const isFounded = underSew && underSewPattern === pattern
    // Pull compensation is only raised: a wider value stays, and the small tolerance keeps
    // rounding from causing a change.
    const isWide = pullCompensation >= KNIT_PULL_MM - 1e-9
    if (!isFounded) notes.add(pattern)
    if (!isWide) notes.add('pull')
    return {
      ...(!isFounded && { underSew: true, underSewPattern: pattern }),
      ...(!isWide && { pullCompensation: KNIT_PULL_MM }),
    }
  })
  if (!changes.length) return refused(text('knit.already', { pull: KNIT_PULL_MM }))
  // The order of the names must match the order of the variables on the left.
  const [meshes, zigzags, pulls] = ['grid', 'zigzag', 'pull'].map(notes.count)
  const detail = [
    ...(meshes ? [text('knit.mesh', { count: meshes })] : []),
    ...(zigzags ? [text('knit.zigzag', { count: zigzags })] : []),
    ...(pulls ? [text('knit.pull', { mm: KNIT_PULL_MM, count: pulls })] : []),
  ].join(', ')
  return applied(
    changes,
    sentences(text('knit.done', { count: changes.length, detail }), untouchedNote(leftOf(targets))),
  )
}

const LEATHER_FILL = roundDensity(LEATHER_DENSITY_FACTOR * STANDARD_DENSITY.fill)
/**
 * The density of a line is stitches per millimetre, the inverse of stitch length. A 4 mm stitch
 * would be 0.25 before rounding, so longer stitches mean a lower density.
 */
const LEATHER_LINE = roundDensity(1 / LEATHER_LINE_STITCH_MM)

/**
 * Shutting out settable bodies keeps lines and bodies apart, so no shape gets both a body change
 * and a line change.
 */
const isLeatherLine = (shape: Shape) =>
  !settableBody(shape) &&
  !shape.manualStitches &&
  isEditableLine(shape) &&
  LEATHER_LINE_TYPES.includes(shape.sewAttributes.sewType)

export const leatherPerforationShield: OwnRepair = ({ targets }): RepairAnswer => {
  const lines = targets.filter(isLeatherLine)
  const bodies = bodiesOf(targets)
  if (!lines.length && !bodies.length) return refused(text('leather.select'))
  const { notes, changes } = setUp(bodies, (attributes, kind, notes) => {
    // Lengths that are not set are judged as the defaults, so such an object can still be found
    // too short and be given an explicit value.
    const { fillStitchLengthMm = FILL_STITCH_MM, maxStitchLengthMm: cap = DEFAULT_MAX_STITCH_MM } = attributes
    const isShort = kind === 'fill' && fillStitchLengthMm < LEATHER_FILL_STITCH_MM - 1e-9
    // A cap of 0 is left as it is; only a positive cap below the leather limit is raised.
    const isSplit = kind !== 'fill' && cap > 0 && cap < LEATHER_SATIN_CAP_MM - 1e-9
    const isPulled = attributes.pullCompensation > LEATHER_PULL_MM + 1e-9
    if (isShort) notes.add('fillStitch', fillStitchLengthMm)
    if (isSplit) notes.add('cap', cap)
    if (isPulled) notes.add('pull', attributes.pullCompensation)
    // Density is lowered for fills alone. The underlay rule applies to all kinds, and stitch
    // lengths go up while pull compensation goes down.
    return {
      ...(kind === 'fill' && lighterDensity(attributes.density, kind, LEATHER_FILL, notes)),
      ...(isShort && { fillStitchLengthMm: LEATHER_FILL_STITCH_MM }),
      ...(isSplit && { maxStitchLengthMm: LEATHER_SATIN_CAP_MM }),
      ...singleRun(attributes, kind, notes),
      ...(isPulled && { pullCompensation: LEATHER_PULL_MM }),
    }
  })
  // A higher density means shorter stitches, so these are the lines with holes closer together
  // than leather should have. Lines with longer stitches stay.
  const lengthened = lines.filter(({ sewAttributes }) => sewAttributes.density > LEATHER_LINE + DENSITY_EPS)
  // Keyed by shape so that body and line changes can be put back into the order of the targets at
  // the end. The changes from setUp all carry a shapeId.
  const byId = new Map<string, RepairChange>(
    changes.map((change) => ['shapeId' in change ? change.shapeId : '', change]),
  )
  for (const { id, sewAttributes } of lengthened) {
    byId.set(id, { kind: 'sew', shapeId: id, sewAttributes: { ...sewAttributes, density: LEATHER_LINE } })
  }
  if (!byId.size) {
    return refused(
      text('leather.already', {
        density: LEATHER_FILL,
        fillStitch: LEATHER_FILL_STITCH_MM,
        satinCap: LEATHER_SATIN_CAP_MM,
        pull: LEATHER_PULL_MM,
        lineStitch: LEATHER_LINE_STITCH_MM,
      }),
    )
  }
  // An empty array drops the phrase when nothing was noted under that name. The names must match
  // those used in the rule and in singleRun.
  const part = (key: string, what: string, to: number) =>
    notes.count(what)
      ? [text(`leather.${key}`, { count: notes.count(what), from: notes.from(what), to })]
      : []
  const detail = [
    ...densityMoveTexts(notes.moves),
    ...part('fillStitches', 'fillStitch', LEATHER_FILL_STITCH_MM),
    ...part('satinCap', 'cap', LEATHER_SATIN_CAP_MM),
    ...part('underlays', 'underlay', 0),
    ...part('pulls', 'pull', LEATHER_PULL_MM),
    ...(lengthened.length
      ? [
          text('leather.lines', {
            count: lengthened.length,
            from: `${rangeText(lengthened.map(({ sewAttributes }) => 1 / sewAttributes.density))} mm`,
            to: LEATHER_LINE_STITCH_MM,
          }),
        ]
      : []),
  ].join(', ')
  // Counts what is neither a body nor a line that this repair handles; lines that were already
  // fine are not among them.
  const others = leftOf(targets).filter((shape) => !isLeatherLine(shape)).length
  return applied(
    targets.flatMap(({ id }) => byId.get(id) ?? []),
    sentences(
      text('leather.done', { count: byId.size, detail }),
      others ? text('leather.othersNote', { count: others }) : '',
    ),
  )
}
