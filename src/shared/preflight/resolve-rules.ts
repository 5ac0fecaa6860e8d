// What Resolve does about each finding.
import { DEFAULT_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import type { QuotedText } from '../localisation'
import type { FindingCode, RemedyOf } from './checks'
import type { PreflightFinding } from './findings'

/** In the order in which they are resolved: what an object is comes before how it is sewn, and the sewing order last. */
export const RESOLVABLE = [
  'unclosed-region',
  'unclosed-line',
  'degenerate-region',
  'sewn-twice',
  'stitch-generation-failed',
  'satin-too-narrow',
  'fill-cannot-cover',
  'lettering-too-dense',
  'long-satin',
  'fill-rows-too-short',
  'density-overload',
  'short-stitch-clusters',
  'short-stitches',
  'out-of-hoop',
  'excess-trims',
] as const satisfies readonly FindingCode[]

export type ResolvableCode = (typeof RESOLVABLE)[number]

export const isResolvable = (code: FindingCode): code is ResolvableCode =>
  (RESOLVABLE as readonly FindingCode[]).includes(code)

/** What pressing Resolve would do. */
export const resolveAction = (code: ResolvableCode): QuotedText => ({
  text: `preflight.resolve.rules.${code}`,
  values: { mm: DEFAULT_MAX_STITCH_MM },
})

/** Findings that Resolve can't mend, by their remedies: others with the same code have another cause. */
const ADVISED: readonly RemedyOf[] = [
  'clusteredHoles',
  'flatAfterPuff',
  'hoopingOutOfField',
  'longStitch',
  'coincidentStitches',
]

/** What is left to the user about a finding that Resolve can't mend. */
export const resolveAdvice = ({ code, remedy }: PreflightFinding): QuotedText => ({
  text: ADVISED.includes(remedy) ? `preflight.resolve.rules.${code}` : 'preflight.resolve.left.yours',
})
