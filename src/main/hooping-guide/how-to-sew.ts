/*
 * Puts together the advice for a whole set of files as a list of sentences, one list for each mode
 * of the guide. Facts about the layout and the parts are worked out first, then they switch single
 * sentences on or off. A sentence that does not apply is left as false or undefined and filtered
 * out at the end. The overview numbers the sentences as it draws them, so one that is left out
 * makes no gap in the count.
 */
import { trimMm } from '../../shared/geometry/units'
import { stopNotes } from '../../shared/machine-files/step-tasks'
import type { GuideContent, GuideMode } from './guide-content'

/** How the whole set is sewn, or how a calibration is read. */
export function howToSew({ mode, layout, parts, word, marks, frameName = 'frame' }: GuideContent): string[] {
  const { basting, positions, corrections = [], pieceOverlapMm } = layout
  // A correction of zero both ways does not count as measured, and neither does an empty list. One
  // entry of 0 and 0.5 is enough to drop the sentence about the estimate.
  const isMeasured = corrections.some(({ dx, dy }) => dx || dy)
  // Parts with at least one step at which fabric is laid; a step may have no tasks at all.
  const onFabric = parts.filter(({ steps }) => steps.some(({ tasks }) => tasks?.includes('layFabric')))
  // Needs two such parts or more. With fewer the value is false, and the filter removes it.
  const acrossJoins =
    onFabric.length > 1 &&
    `Appliqué fabric that reaches over a join is one piece. Cut it back only along the line that is sewn, fold the rest out of the way, and smooth it flat where the next ${word} asks for it.`
  // Parts often stop for the same reason. The set keeps each note once, in the order of first
  // appearance, so three parts with one note in common print it a single time.
  const stops = new Set(parts.flatMap(({ figures }) => stopNotes(figures.steps)))
  // The type demands a list for every mode. All three are built on each call, whichever is used,
  // so their conditions must hold up for any layout: positions may be missing, for instance. In
  // the rehoop list, the sentence on crosses and the one on lining up by eye shut each other out,
  // and a single hooping without marks gets neither.
  const steps: Record<GuideMode, readonly (string | false | undefined)[]> = {
    calibration: [
      `Hoop a piece of scrap fabric, with stabilizer, in the ${frameName}. Sew the files in number order, attaching the frame at that position first.`,
      'Each position sews its number in a thread of its own, and two crosses on the fabric it shares with each neighbouring position: at the very points that neighbour sews its two.',
      "Where two neighbouring positions' crosses land on each other, the spacing between them is right.",
      "Where they do not, measure how far the later position's cross lies from the earlier one's: to the right, and down, in mm (left and up are negative). Enter it for that position in Multi-Hoop, under Calibrate.",
    ],
    multiPosition: [
      `Hoop the fabric once, in the ${frameName}. Sew the files in number order, each at the position its page names (attach the frame there first): the fabric is not moved in the frame.`,
      basting
        ? 'Each position starts with a basting box round its field (its first thread step, "Basting (remove after)"): it holds the fabric, and keeps the part in place on a machine that centres a design. Pull it out when the design is done.'
        : 'There is no basting box: a machine that centres a design will centre each part on its own stitches, not on its position. Check each part sits where its page shows before you sew it.',
      'There are no registration crosses: the fabric does not move between positions.',
      positions?.inferred &&
        !isMeasured &&
        "The spacing between this frame's positions is an estimate (its makers do not publish it). Sew the frame's calibration sew-out once to check it: Multi-Hoop, Calibration sew-out.",
      acrossJoins,
      ...stops,
    ],
    rehoop: [
      "Sew the hoopings in number order, each from its own file. Each one's page shows the part of the fabric to hoop, and the part as the machine will sew it.",
      marks.length > 0 &&
        'Every hooping after the first starts with two registration crosses (its first thread step, "Registration (remove after)"), sewn where the hooping before it left two. Line the needle up over the old crosses first: when the new crosses land on the old ones, the fabric is hooped right. Pull both sets out, then sew on.',
      basting &&
        'Each hooping sews a basting box round its field before the design ("Basting (remove after)"): it holds the fabric, and keeps the part in place on a machine that centres a design. Pull it out when the hooping is done.',
      !marks.length &&
        parts.length > 1 &&
        'There are no registration crosses: line each hooping up by eye against what the hooping before it sewed, as its page shows.',
      `Where an object is cut at a join, the piece sewn first runs ${trimMm(pieceOverlapMm)} mm on under the piece sewn after it, so no gap shows.`,
      acrossJoins,
      ...stops,
    ],
  }
  // Testing for strings, not for truth, also narrows the type to what is returned.
  return steps[mode].filter((step) => typeof step === 'string')
}
