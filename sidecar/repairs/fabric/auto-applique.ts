/*
 * Picks the selected closed fills and satins that are better sewn as a patch of fabric with a
 * stitched cover, and returns one appliqué change for each. Every candidate gets a verdict: either
 * a refusal that carries its message, or the stitch counts before and after. The cheap checks come
 * first, and only a shape that passes them is sewn on trial. Refusals surface only when no
 * candidate is worth it; otherwise they just add to the note on what was left.
 */
import { defaultAppliqueAttributes } from '../../../src/shared/document/settings/applique-attributes'
import { isAppliqueShape, type Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { QuotedText } from '../../../src/shared/localisation'
import { sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { MeasuredStitches } from '../../../src/shared/repairs/request'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'
import { sewnOnTrial } from '../sew-trial'

/**
 * One settings object serves the width check, the trial and the final change, so the counts told
 * to the user belong to the settings that get applied.
 */
const SETTINGS = defaultAppliqueAttributes()
/** Fabric that shows between the edges of its cover. */
const LEAST_FABRIC_MM = 4
/** Fewer stitches saved are not worth the stop to lay the fabric. */
const WORTH_IT = 0.3

type Verdict = { readonly before: number; readonly after: number } | { readonly refusal: QuotedText }

/** Large fills become patches of fabric with a satin edge. */
export const autoApplique: Repair = ({ targets, stitchRuns }) => {
  const fills = targets.filter(
    ({ type, closed, manualStitches, sewAttributes }) =>
      isBlockType(type) && closed && !manualStitches && ['fill', 'satin'].includes(sewAttributes.sewType),
  )
  if (!fills.length)
    return refused(say(targets.some(isAppliqueShape) ? 'alreadyApplique' : 'selectFillForApplique'))
  const verdicts = fills.map((shape) => verdictOf(shape, stitchRuns[shape.id]))
  // Verdicts share their index with the fills, so neither list may be filtered before they are
  // paired here.
  const worth = fills.flatMap((shape, i) => {
    const verdict = verdicts[i]
    return 'before' in verdict ? { shape, ...verdict } : []
  })
  if (!worth.length) {
    // The fills are not empty and none has counts, so the first verdict is a refusal, and it
    // speaks for all.
    const [first] = verdicts
    return refused('refusal' in first ? first.refusal : say('selectFillForApplique'))
  }
  const sum = (counts: readonly number[]) => counts.reduce((total, count) => total + count, 0)
  return applied(
    worth.map(({ shape }) => ({ kind: 'applique', shapeId: shape.id, appliqueAttributes: SETTINGS })),
    say('turnedIntoApplique', {
      count: worth.length,
      before: sum(worth.map(({ before }) => before)),
      after: sum(worth.map(({ after }) => after)),
    }),
    leftNote(targets.length - worth.length),
  )
}

function verdictOf(shape: Shape, run: MeasuredStitches | undefined): Verdict {
  if (isAppliqueShape(shape)) return { refusal: say('alreadyApplique') }
  if (shape.knockdown) return { refusal: say('knockdownNotApplique') }
  if (shape.holes?.length) return { refusal: say('appliqueFillHasHole') }
  // The cover takes half its width from each of two opposite sides, one full width in total. With
  // a cover of 3 mm, a shape of 6.9 mm is refused and one of 7 mm passes.
  const widthMm = (2 * inscribedRadius(sewnOutline(shape))) / UNITS_PER_MM
  // The cover lies half on the fabric.
  if (widthMm < SETTINGS.coverWidthMm + LEAST_FABRIC_MM) {
    return { refusal: say('tooNarrowForApplique', { mm: told(SETTINGS.coverWidthMm) }) }
  }
  if (!run) return { refusal: say('stitchesNotMeasuredYet') }
  // The cover takes the place of the border.
  const sewn = sewnOnTrial({ ...shape, appliqueAttributes: SETTINGS, borderAttributes: null })
  if (!sewn) return { refusal: say('selectFillForApplique') }
  const before = run.body.length + run.border.length
  // The trial body is a flat list with two numbers for each needle point, hence the half.
  const after = sewn.body.length / 2
  const counts = {
    before,
    after,
    pct: say('clauses.percent', { pct: Math.round((100 * Math.abs(before - after)) / before) }),
  }
  if (after >= before) return { refusal: say('appliqueCostsMore', counts) }
  // Of 1000 stitches, 700 or fewer must remain: 701 is refused here, and 1000 or more was refused
  // one step earlier as costing more.
  return after > (1 - WORTH_IT) * before ? { refusal: say('appliqueNotWorth', counts) } : { before, after }
}
