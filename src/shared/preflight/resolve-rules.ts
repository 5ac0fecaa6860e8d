// What Resolve does about each finding.
import { DEFAULT_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import type { FindingCode, PreflightFinding, QuotedText } from './findings'

/** In the order in which they are resolved: what an object is comes before how it is sewn, and the sewing order last. */
export const RESOLVABLE = [
  'unclosed-region',
  'unclosed-line',
  'degenerate-region',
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

/** By the remedies of findings that Resolve can't mend. Others of the same kind have another cause. */
const ADVICE: Readonly<Record<string, FindingCode>> = {
  clusteredHoles: 'clustered-needle-holes',
  flatAfterPuff: 'flat-after-puff',
  hoopingOutOfField: 'hooping-out-of-field',
  longStitch: 'long-stitch',
  coincidentStitches: 'coincident-stitches',
}

/** What is left to the user about a finding that Resolve can't mend. */
export const resolveAdvice = ({ remedy }: PreflightFinding): QuotedText => ({
  text: ADVICE[remedy] ? `preflight.resolve.rules.${ADVICE[remedy]}` : 'preflight.resolve.left.yours',
})
