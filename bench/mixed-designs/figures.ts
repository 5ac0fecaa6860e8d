// What a change makes of a design: its findings, its thread, and the cloth that this covers.
import type { DesignDocument } from '../../src/shared/document/design-document'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { FindingCode } from '../../src/shared/preflight/checks'
import type { PreflightResult } from '../../src/shared/preflight/findings'
import { checkedDesign, sewnHere } from '../checked-designs/check'

/** Thread that moves by less stays where it was; in document units. */
const CELL = 5
const CELL_MM2 = (CELL / UNITS_PER_MM) ** 2
const STEP = 3

export const problems = ({ findings }: PreflightResult) =>
  findings.filter(({ severity }) => severity !== 'info')
export const codesOf = (result: PreflightResult): FindingCode[] => [
  ...new Set(problems(result).map(({ code }) => code)),
]

export interface Measured {
  readonly checked: PreflightResult
  readonly colourChanges: number
  readonly covered: ReadonlySet<string>
}

export function measured(design: DesignDocument): Measured {
  const { shapes } = design
  return {
    checked: checkedDesign(design),
    colourChanges: shapes.filter(({ color }, i) => i && color !== shapes[i - 1].color).length,
    covered: coveredCells(design),
  }
}

function coveredCells(design: DesignDocument): Set<string> {
  const cells = new Set<string>()
  const lines = sewnHere(design).objects.flatMap(({ stitches }) => [
    stitches.stitches,
    stitches.borderStitches,
  ])
  for (const needles of lines) {
    for (let i = 2; i < needles.length; i += 2) {
      const [x, y] = [needles[i - 2], needles[i - 1]]
      const [dx, dy] = [needles[i] - x, needles[i + 1] - y]
      const steps = Math.ceil(Math.hypot(dx, dy) / STEP)
      for (let k = 0; k <= steps; k++) {
        const share = steps && k / steps
        cells.add(`${Math.floor((x + dx * share) / CELL)} ${Math.floor((y + dy * share) / CELL)}`)
      }
    }
  }
  return cells
}

const lacking = (cells: ReadonlySet<string>, from: ReadonlySet<string>) =>
  [...cells].filter((cell) => !from.has(cell)).length * CELL_MM2

/** Kinds of findings that weren't there. */
const freshCodes = (before: Measured, after: Measured): string[] =>
  codesOf(after.checked).filter((code) => !codesOf(before.checked).includes(code))

/** Pairs are before and after. */
export const compared = (before: Measured, after: Measured) => ({
  fresh: freshCodes(before, after),
  findings: [before, after].map(({ checked }) => problems(checked).length),
  stitches: [before, after].map(({ checked }) => checked.metrics.totalStitches),
  trims: [before, after].map(({ checked }) => checked.metrics.trims),
  colourChanges: [before.colourChanges, after.colourChanges],
  lostMm2: lacking(before.covered, after.covered),
  gainedMm2: lacking(after.covered, before.covered),
})
