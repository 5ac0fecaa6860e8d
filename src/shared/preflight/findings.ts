// What the design checks answer. A finding holds no words: it names its texts, and they are looked up where it is shown.
import type { Point } from '../geometry/point'
import type { QuotedValues } from '../localisation'
import type { FindingCode, MessageOf, RemedyOf } from './checks'

/** "info" is advice: the design sews well without it. */
export type Severity = 'error' | 'warning' | 'info'
const SEVERITIES: readonly Severity[] = ['error', 'warning', 'info']

export interface PreflightFinding {
  readonly code: FindingCode
  readonly severity: Severity
  /** The names of its sentence and of its remedy under `preflight.msg` and `preflight.rem`. */
  readonly message: MessageOf
  readonly remedy: RemedyOf
  /** What both of them quote. */
  readonly params: QuotedValues
  /** The objects concerned, the worst first; none when it is about the design as a whole. */
  readonly shapeIds: readonly string[]
  /** Where it is worst, when that is a place within the objects. */
  readonly place?: Point
}

/** One name for the message and its remedy, or the name of each. */
export type Words<Code extends FindingCode> =
  (MessageOf<Code> & RemedyOf<Code>) | readonly [message: MessageOf<Code>, remedy: RemedyOf<Code>]

export function finding<Code extends FindingCode>(
  code: Code,
  severity: Severity,
  words: Words<Code>,
  params: PreflightFinding['params'] = {},
  where: Partial<Pick<PreflightFinding, 'shapeIds' | 'place'>> = {},
): PreflightFinding {
  const [message, remedy] = typeof words === 'string' ? [words, words] : words
  return { code, severity, message, remedy, params, shapeIds: [], ...where }
}

export interface PreflightMetrics {
  readonly totalStitches: number
  readonly stitchedAreaMm2: number
  readonly densityPerMm2: number
  /** Stitches shorter than half a millimetre, and their share of all needle points in per cent. */
  readonly subHalfMmCount: number
  readonly subHalfMmPct: number
  /** Those of them that stand in streaks, and the longest streak. */
  readonly subHalfMmClustered: number
  readonly subHalfMmLongestRun: number
  readonly coincidentCount: number
  readonly longestStitchMm: number
  /** Stitches that are longer than a machine can make. */
  readonly overCeilingCount: number
  readonly trims: number
  readonly colorCount: number
}

export interface PreflightResult {
  /** Errors first, then warnings, then advice. */
  readonly findings: readonly PreflightFinding[]
  readonly metrics: PreflightMetrics
}

/** All findings of one code, as lists show them. */
export interface FindingGroup {
  readonly code: FindingCode
  readonly severity: Severity
  readonly count: number
  readonly shapeIds: readonly string[]
  readonly first: PreflightFinding
}

const rank = ({ severity }: { severity: Severity }) => SEVERITIES.indexOf(severity)

export const inOrderOfSeverity = (findings: readonly PreflightFinding[]): PreflightFinding[] =>
  findings.toSorted((a, b) => rank(a) - rank(b))

export function groupFindings(findings: readonly PreflightFinding[]): FindingGroup[] {
  const codes = [...new Set(findings.map(({ code }) => code))]
  const groups = codes.map((code) => {
    const ofCode = findings.filter((finding) => finding.code === code)
    const [first] = ofCode
    const shapeIds = [...new Set(ofCode.flatMap(({ shapeIds }) => shapeIds))]
    return { code, severity: first.severity, count: ofCode.length, shapeIds, first }
  })
  return groups.sort((a, b) => rank(a) - rank(b) || b.count - a.count)
}
