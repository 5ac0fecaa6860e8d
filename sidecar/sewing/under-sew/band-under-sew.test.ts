/*
 * Sews borders round a circle and reads from the needle points alone whether a layer lies beneath
 * the band. As the circle's centre is the origin, the angle swept tells a point's round and its
 * distance from there how far it strays from the outline. A layer beneath adds a round before the
 * band's own.
 */
import { expect, it } from 'vitest'
import { sampleBorder } from '../../../bench/sewing/sample-shapes'
import type { BorderSewAttributes } from '../../../src/shared/document/settings/border-attributes'
import { sewObject } from '../sew-object'

const RADIUS = 200
const circle = Array.from({ length: 90 }, (_, i) => ({
  x: RADIUS * Math.cos((i * Math.PI) / 45),
  y: RADIUS * Math.sin((i * Math.PI) / 45),
}))

/** How far from the outline the needle comes down in each round that it makes. */
function roundsOf(settings: Partial<BorderSewAttributes>): number[] {
  const sample = sampleBorder({ points: circle }, settings.sewType ?? 'satin')
  const borderAttributes = { ...sample.borderAttributes!, ...settings }
  // With the area itself unsewn, only the border is left to measure.
  const sewAttributes = { ...sample.sewAttributes, sewType: 'notSewn' as const }
  const { needles } = sewObject({ ...sample, sewAttributes, borderAttributes }).border!
  const reaches: number[] = []
  let turned = 0
  for (let i = 2; i < needles.length; i += 2) {
    const [beforeX, beforeY, x, y] = needles.subarray(i - 2, i + 2)
    // Signed angle seen from the centre, so steps back along the outline are subtracted again.
    turned += Math.atan2(beforeX * y - beforeY * x, beforeX * x + beforeY * y)
    const rounds = Math.abs(turned) / (2 * Math.PI)
    // At 1.3 turns a point counts for round 1; at 0.95 or 1.05 it is skipped.
    const round = Math.floor(rounds)
    // One may end just beyond the place where the next begins.
    if (Math.abs(rounds - round - 0.5) > 0.4) continue
    reaches[round] = Math.max(reaches[round] ?? 0, Math.abs(Math.hypot(x, y) - RADIUS))
  }
  return reaches
}

it.each<[string, Partial<BorderSewAttributes>, number | null]>([
  ['a narrow satin has a run along its middle', { widthMm: 1.5 }, 1],
  ['a wide one a zigzag well inside it', { widthMm: 4 }, 15],
  ['a zigzag as close as a satin too', { sewType: 'zigzag', density: 1.6, widthMm: 4 }, 15],
  ['an open zigzag would show it', { sewType: 'zigzag', widthMm: 4 }, null],
  ['so would an open satin', { density: 0.5, widthMm: 4 }, null],
])('%s', (_, settings, reach) => {
  const rounds = roundsOf(settings)
  // Null stands for a band sewn alone, in a single round.
  expect(rounds).toHaveLength(reach === null ? 1 : 2)
  if (reach !== null) expect(rounds[0]).toBeLessThan(reach)
})
