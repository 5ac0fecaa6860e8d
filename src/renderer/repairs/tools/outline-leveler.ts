/*
 * Brings selected outlines of the same family and sewing type to one weight. Lines and enabled
 * borders are first turned into a common Outline form, then a lone running or triple outline may
 * be counted with the other type. Sets of two or more are levelled to their median density, and
 * band borders also to their median width and pull. Each set returns its changes together with the
 * phrases for the report.
 */
import { isTackDown } from '../../../shared/document/edits/fabric-lines'
import { LEGACY_BORDER_WIDTH_MM } from '../../../shared/document/settings/border-attributes'
import { isBandBorder } from '../../../shared/document/settings/sew-types'
import type { Shape } from '../../../shared/document/shape'
import { withDecimals } from '../../../shared/localisation'
import { median } from '../../../shared/median'
import { applied, type RepairChange, refused } from '../../../shared/repairs/change'
import { isEditableLine } from '../../../shared/sewing/body-kind'
import type { OwnRepair } from '../own-repair'
import { DENSITY_EPS, rangeText, roundDensity, sentences, text } from '../words'

/**
 * The sewing types are cast to this without a check, so the lookup in NOUNS is what keeps other
 * types out.
 */
type OutlineType = 'running' | 'triple' | 'zigzag' | 'satin'
type Family = 'line' | 'border'

/** What a set of alike outlines is called. */
const NOUNS: Readonly<Record<string, string>> = {
  'line:running': 'runningLine',
  'line:triple': 'beanStitchLine',
  'line:zigzag': 'zigzagLine',
  'border:running': 'runningBorder',
  'border:triple': 'beanStitchBorder',
  'border:zigzag': 'zigzagBorder',
  'border:satin': 'satinBorder',
}

/**
 * A share of the target density, so the tolerance grows with it, whereas the width tolerance is a
 * fixed length.
 */
const ALIKE_PCT = 5
const ALIKE_WIDTH_MM = 0.1

interface Outline {
  readonly shape: Shape
  readonly family: Family
  readonly type: OutlineType
  /** What it was sewn as, when it is the odd one out and now goes with the others. */
  readonly converted?: 'running' | 'triple'
  /**
   * For running and triple stitches this is stitches per millimetre, which is why the report shows
   * its inverse.
   */
  readonly density: number
  readonly widthMm: number
  readonly pullMm: number
}

/** All outlines of a kind get one weight. */
export const outlineLeveler: OwnRepair = ({ targets }) => {
  const all = targets.flatMap((shape) => outlineOf(shape) ?? [])
  // A family and type pair without a noun cannot be levelled, such as a satin line. It is still
  // counted in the note about others.
  const known = all.filter(({ family, type }) => `${family}:${type}` in NOUNS)
  // This has to run before the sets are formed, because it changes the type that an outline is
  // grouped by.
  const outlines = [...withOddOnes(known, 'line'), ...withOddOnes(known, 'border')]
  const sets = [...new Set(outlines.map(({ family, type }) => `${family}:${type}`))]
    .map((key) => ({ key, members: outlines.filter(({ family, type }) => `${family}:${type}` === key) }))
    .filter(({ members }) => members.length > 1)

  const levelled = sets.map(levelledSet)
  const changes = levelled.flatMap((set) => set.changes)
  if (!changes.length) {
    if (sets.length) return refused(text('level.already', { tol: ALIKE_PCT, width: ALIKE_WIDTH_MM }))
    return refused(text(known.length ? 'level.onlyOne' : 'level.select'))
  }
  const converted = outlines.flatMap(({ converted, type }) =>
    converted
      ? text('level.converted', {
          from: text(`level.typeAdj.${converted}`),
          among: text(`level.typeAdj.${type}`),
          to: text(`level.typePred.${type}`),
        })
      : [],
  )
  const detail = [...levelled.flatMap(({ phrases }) => phrases), ...converted].join('; ')
  const others = all.length - known.length
  return applied(
    changes,
    sentences(
      text('level.done', { count: changes.length, detail }),
      others ? text('level.others', { count: others }) : '',
    ),
  )
}

function outlineOf(shape: Shape): Outline | null {
  const { sewAttributes, borderAttributes: border, manualStitches } = shape
  // An editable line is taken as a line even if it has a border, so a shape gives at most one
  // outline.
  if (isEditableLine(shape)) {
    const { sewType, density, pullCompensation: pullMm } = sewAttributes
    return { shape, family: 'line', type: sewType as OutlineType, density, widthMm: 0, pullMm }
  }
  // A tack-down goes with the border that covers it.
  if (!border?.enabled || manualStitches || isTackDown(shape)) return null
  // A border without a stored width is measured at the legacy width.
  const { sewType, density, pullCompensation: pullMm, widthMm = LEGACY_BORDER_WIDTH_MM } = border
  return { shape, family: 'border', type: sewType as OutlineType, density, widthMm, pullMm }
}

/** A single running line among bean stitches is a slip, and the other way round. */
function withOddOnes(outlines: readonly Outline[], family: Family): Outline[] {
  const own = outlines.filter((outline) => outline.family === family)
  const running = own.filter(({ type }) => type === 'running')
  const triple = own.filter(({ type }) => type === 'triple')
  // With one of each there is no majority, so at least three are needed. This also means that the
  // two counts cannot both be 1 below.
  if (running.length + triple.length < 3) return own
  const odd = triple.length === 1 ? triple[0] : running.length === 1 ? running[0] : null
  if (!odd) return own
  const converted = odd.type as 'running' | 'triple'
  const type = converted === 'running' ? 'triple' : 'running'
  // Only the type in the Outline is replaced. The shape keeps its old attributes until levelledSet
  // writes the new sewType.
  return own.map((outline) => (outline === odd ? { ...odd, type, converted } : outline))
}

function levelledSet({ key, members }: { key: string; members: readonly Outline[] }) {
  const [{ family, type }] = members
  // A converted outline has no vote, so it takes on the weight of the others without shifting it.
  const settled = members.filter(({ converted }) => !converted)
  const voters = settled.length ? settled : members
  const middle = (value: (outline: Outline) => number) => roundDensity(median(voters.map(value)))
  const density = middle((outline) => outline.density)
  const widthMm = middle((outline) => outline.widthMm)
  const pullMm = middle((outline) => outline.pullMm)
  const isBand = family === 'border' && isBandBorder(type as 'satin' | 'zigzag' | 'running' | 'triple')
  // Width and pull count only for band borders; for other outlines this is false whatever the
  // values are.
  const isOff = (value: number, target: number) => isBand && Math.abs(value - target) > ALIKE_WIDTH_MM + 1e-9

  const from: number[] = []
  let widened = 0
  const changes = members.flatMap((member): RepairChange[] => {
    const off = Math.abs(member.density - density)
    // Despite the name, this holds for outlines that are too light as well. With a target of 2,
    // the 5 percent come to 0.1, so 2.08 stays and 2.2 moves. A converted outline moves for any
    // difference above DENSITY_EPS.
    const isDenser = off > DENSITY_EPS && (member.converted || off > (ALIKE_PCT / 100) * density)
    const isWider = isOff(member.widthMm, widthMm)
    if (isDenser) from.push(member.density)
    if (isWider) widened++
    const fresh = {
      ...(isDenser && { density }),
      ...(isWider && { widthMm }),
      ...(isOff(member.pullMm, pullMm) && { pullCompensation: pullMm }),
      ...(member.converted && { sewType: member.type as 'running' | 'triple' }),
    }
    // A converted outline gets past this even when its density fits, since its sewType is always
    // among the fresh fields.
    if (!Object.keys(fresh).length) return []
    const { id, sewAttributes, borderAttributes } = member.shape
    // The family decides where the values are written: a border must not alter the attributes of
    // the body it surrounds.
    if (family === 'border') {
      return [{ kind: 'border', shapeId: id, borderAttributes: { ...borderAttributes!, ...fresh } }]
    }
    return [{ kind: 'sew', shapeId: id, sewAttributes: { ...sewAttributes, ...fresh } }]
  })

  const noun = text(`level.noun.${NOUNS[key]}`)
  // As the panel shows them: a run by the length of its stitches.
  const lengths = from.map((density) => 1 / density)
  // Bands and zigzags are reported by density, the others by stitch length: a density of 0.4 is
  // shown as 2.5 mm. It is called only when some density has moved, so the range has values.
  const moved = () =>
    isBand || type === 'zigzag'
      ? text('level.move', { noun, from: rangeText(from), to: density })
      : text('level.moveStitches', { noun, from: rangeText(lengths, 1), to: withDecimals(1 / density, 1) })
  const phrases = [
    ...(from.length ? [moved()] : []),
    ...(widened ? [text('level.width', { noun, mm: widthMm })] : []),
  ]
  return { changes, phrases }
}
