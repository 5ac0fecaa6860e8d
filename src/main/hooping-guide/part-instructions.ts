/*
 * Writes the sentences that go with one part, in the order in which they are needed: hooping or
 * attaching the frame, lining up, basting, and the crosses left for a later part. The mode chooses
 * how the list opens, and the part's own marks choose between lining up by crosses, by eye or not
 * at all. Sentences that do not apply are false until the last filter drops them.
 */
import { type GuideContent, type GuidePart, numbersOf } from './guide-content'

/** How one part is hooped and lined up. */
export function partInstructions({ mode, layout, parts, word }: GuideContent, part: GuidePart): string[] {
  // The part's aligns are the marks it starts on, while the aligns of a mark is the part that will
  // use it. A mark with sewnBy 0 and aligns 1 is among what hooping 1 leaves and what hooping 2
  // lines up by.
  const { number, aligns, leaves, position, hooping } = part
  const isFirst = number === 1
  // Looks back, to the hoopings that sewed the crosses this one starts on.
  const before = numbersOf(
    parts,
    aligns.map(({ sewnBy }) => sewnBy),
  )
  // Looks ahead, to the hoopings that will start on the crosses this one leaves.
  const after = numbersOf(
    parts,
    leaves.map(({ aligns }) => aligns),
  )
  // Crosses are tested before isFirst, so "nothing to line up" is said only of a first hooping
  // without them.
  const texts =
    mode === 'rehoop'
      ? [
          layout.turned
            ? "Hoop the fabric so the area outlined in the left picture lies inside the hoop, with the hoop turned a quarter: the top of the design towards the hoop's right side (the part file is turned to match)."
            : 'Hoop the fabric so the area outlined in the left picture lies inside the hoop, the top of the design towards the top of the hoop.',
          aligns.length > 0
            ? liningUpText(aligns.length, before)
            : isFirst
              ? 'Nothing to line up: this is the first hooping.'
              : 'It starts with no registration cross: line it up by eye against what is sewn already, as the left picture shows.',
        ]
      : [
          `Attach the frame at position ${position}. ${
            isFirst
              ? 'Hoop the fabric first, with the whole design area inside the frame.'
              : 'Leave the fabric as it is in the frame.'
          }`,
          hooping.rotated180 &&
            'This position is sewn with the frame turned round, end for end: the part file is turned to match.',
        ]
  return [
    ...texts,
    layout.basting &&
      `It sews a basting box round its field ("Basting (remove after)") before the design: pull it out when ${word} ${number} is done.`,
    leaves.length > 0 &&
      `It ends with ${crossesText(leaves.length)} (its last thread step) for hooping ${after} to line up by. Leave ${leaves.length === 1 ? 'it' : 'them'} in until then.`,
    mode === 'calibration' &&
      'Its crosses are the ones its neighbours sew too: compare them once every position is sewn.',
  ].filter((text) => typeof text === 'string')
}

/** One cross alone shows where the fabric lies, but not whether it is turned. */
const liningUpText = (count: number, before: string) =>
  `It starts with ${crossesText(count)} (thread step 1, "Registration (remove after)"), sewn where hooping ${before} left ${count === 1 ? 'one' : 'them'}. Before you sew, ${
    count === 1
      ? 'line the needle up over the centre of the old cross (the machine starts there; its positioning keys move the design), and check by eye that the fabric is not turned. Sew the cross: if it lands on the old one, the fabric is hooped right. Pull out both, then sew on. If it does not, hoop again and start over.'
      : 'line the needle up over the centre of the first old cross (the machine starts there; its positioning keys move the design), and check it reaches the second. Sew the crosses: if they land on the old ones, the fabric is hooped right. Pull out both sets, then sew on. If they do not, hoop again and start over.'
  }`

/**
 * Used for the crosses a part starts with as well as those it leaves, so the singular is settled
 * in one place.
 */
const crossesText = (count: number) =>
  count === 1 ? 'a registration cross' : `${count} registration crosses`
