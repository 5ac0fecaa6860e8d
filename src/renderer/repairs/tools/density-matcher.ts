/*
 * Evens out the fill and satin densities of selected objects that share a colour and kind. The
 * targets are put into sibling groups, and groups whose densities already lie close together are
 * left alone. Each other group is pulled to one target, the area-weighted median from
 * prevailingDensity. Words that the new density would not improve are held back as a whole. The
 * answer either carries the sew changes or refuses with the reason that fits best.
 */
import type { Shape } from '../../../shared/document/shape'
import { isBetter } from '../../../shared/preflight/troubles'
import { applied, type RepairChange, refused } from '../../../shared/repairs/change'
import { shapeAreaMm2 } from '../../../shared/repairs/shape-measures'
import { bodyKind } from '../../../shared/sewing/body-kind'
import { t } from '../../localisation'
import { matchKind, matchSiblings, type Siblings } from '../density-siblings'
import type { OwnRepair } from '../own-repair'
import {
  BODY_KINDS,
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
import { normalDensity } from './fabric'

/** Densities this near to each other look the same. */
const ALIKE = 0.3

/**
 * A letter answers for its whole text group, while a shape outside any group stands only for
 * itself.
 */
const wordOf = ({ id, textGroupId }: Shape) => textGroupId ?? id
const densities = ({ members }: Siblings) => members.map(({ sewAttributes }) => sewAttributes.density)
const spread = (siblings: Siblings) => {
  const all = densities(siblings)
  return Math.max(...all) - Math.min(...all)
}

/** Objects of one colour and kind get the density that most of their area is sewn at. */
export const densityMatcher: OwnRepair = ({ targets }) => {
  const all = matchSiblings(targets)
  const groups = BODY_KINDS.flatMap((kind) =>
    all.filter((group) => group.kind === kind && group.members.length > 1),
  )
  // A group agrees when its lightest and densest members are at most 0.3 apart. These groups are
  // skipped below, but agreement still needs them to word the refusal.
  const agreeing = groups.filter((group) => spread(group) <= ALIKE + DENSITY_EPS)
  const moves: DensityMove[] = []
  const changed = new Map<string, RepairChange>()
  // Shared by all groups of the run, so a word held back in one group is also skipped in the
  // groups that come after it.
  const spoilt = new Set<string>()
  for (const group of groups) {
    if (agreeing.includes(group)) continue
    const to = roundDensity(prevailingDensity(group.members, normalDensity(group.kind)))
    const evened = ({ sewAttributes }: Shape) => ({ ...sewAttributes, density: to })
    // Small words are sewn lighter than what is beside them, for a reason.
    const light = group.members.filter(
      (shape) => !isBetter({ ...shape, sewAttributes: evened(shape) }, shape, null),
    )
    // This must finish before the next loop starts, because one letter that fails the check keeps
    // every letter of its word from changing, including those earlier in the list.
    for (const shape of light) spoilt.add(wordOf(shape))
    for (const shape of group.members) {
      const { id, sewAttributes } = shape
      // Half of ALIKE on either side of the target keeps the members left alone within 0.3 of each
      // other. With a target of 4, a density of 4.1 stays.
      if (Math.abs(sewAttributes.density - to) <= ALIKE / 2 + DENSITY_EPS) continue
      if (spoilt.has(wordOf(shape))) continue
      moves.push({ kind: group.kind, from: sewAttributes.density, to })
      changed.set(id, { kind: 'sew', shapeId: id, sewAttributes: evened(shape) })
    }
  }
  const aside = targets.filter((shape) => bodyKind(shape) && !matchKind(shape)).length
  const asideNote = aside ? text('match.aside', { count: aside }) : ''
  if (!changed.size && spoilt.size) return refused(t('autofix.wouldSpoil'))
  if (!changed.size) {
    const what = BODY_KINDS.flatMap((kind) => agreement(kind, agreeing) ?? []).join('; ')
    if (what) return refused(sentences(text('match.nothingAgree', { what }), asideNote))
    // Here all still holds groups with a single member. Several groups of one kind mean that there
    // was something to compare but no colour in common; otherwise the user is asked to select
    // more.
    const isOneKind = BODY_KINDS.some((kind) => all.filter((group) => group.kind === kind).length > 1)
    return refused(isOneKind ? sentences(text('match.nothingShared'), asideNote) : text('match.select'))
  }
  const detail = densityMoveTexts(moves).join(', ')
  // Changes go out in the order of the targets, not in the order in which the groups were worked
  // through.
  return applied(
    targets.flatMap(({ id }) => changed.get(id) ?? []),
    sentences(
      text('match.done', { count: changed.size, detail }),
      untouchedNote(targets.filter((shape) => !bodyKind(shape))),
      asideNote,
    ),
  )
}

/** How the groups of a kind agree already. */
function agreement(kind: BodyKind, agreeing: readonly Siblings[]): string | null {
  const groups = agreeing.filter((group) => group.kind === kind)
  if (!groups.length) return null
  const what = text(`kinds.${kind}`, { count: 2 })
  const widest = groups.reduce((best, group) => (spread(group) > spread(best) ? group : best))
  if (groups.length === 1) return text('match.agree', { what, span: rangeText(densities(widest)) })
  // With no spread inside any group, the span runs over the densities of all groups, which may
  // differ from one another. Otherwise it shows the group that agrees least.
  return spread(widest) === 0
    ? text('match.agreeSame', { what, span: rangeText(groups.flatMap(densities)) })
    : text('match.agreeWidest', { what, span: rangeText(densities(widest)) })
}

/** The density that half of the area is sewn at or below; halfway between two, the one nearer to normal. */
function prevailingDensity(members: readonly Shape[], normal: number): number {
  // Areas 10, 30 and 20 at densities 4, 5 and 6 make 60 in all. The running sum passes 30 at the
  // second entry, so the answer is 5.
  const sorted = members
    .map((shape) => ({ density: shape.sewAttributes.density, area: shapeAreaMm2(shape) }))
    .sort((a, b) => a.density - b.density)
  // Without any area to weigh by, each member counts once, which makes this a plain median.
  const isFlat = sorted.every(({ area }) => area === 0)
  const weights = sorted.map(({ area }) => (isFlat ? 1 : area))
  const total = weights.reduce((sum, weight) => sum + weight, 0)
  let passed = 0
  for (const [i, { density }] of sorted.entries()) {
    passed += weights[i]
    if (passed > total / 2 + total * 1e-9) return density
    // The sum stands at exactly half, give or take rounding. Equal areas at 4 and 6 with a normal
    // of 5.5 give 6; at equal distance the lower density wins.
    if (passed >= total / 2 - total * 1e-9) {
      const next = sorted[i + 1]?.density ?? density
      return Math.abs(next - normal) < Math.abs(density - normal) ? next : density
    }
  }
  return sorted[sorted.length - 1].density
}
