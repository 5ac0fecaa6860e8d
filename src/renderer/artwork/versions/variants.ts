// Which versions of a picture are worth a try: with the page sewn or not, with a colour more or fewer, and traced the other way.
import type { AutoTuneVariant, VersionBackground } from '../../../bridge/auto-tune'
import { backgroundColour } from '../../../shared/tracing/traced/colour-roles'
import type { ColorStyles } from '../../../shared/tracing/traced/colour-styles'
import type { Segmentation } from '../../../shared/tracing/traced/traced-picture'
import type { ImportSession } from '../import-session'
import { seedColorStyles, seedMerges, withMerge } from '../session-colours'
import { traceRequest } from '../trace-picture'
import type { TraceSettings } from '../trace-settings'
import { followColours, followedMerges, followedStyles } from './follow-colours'

/** What a version changes in the import that it was made from. */
export type VersionSettings = Pick<
  ImportSession,
  'maxColors' | 'segmentation' | 'colorStyles' | 'merges' | 'droppedPaths' | 'trace'
>

export interface Variant extends AutoTuneVariant {
  readonly settings: VersionSettings
}

const BACKGROUNDS: readonly VersionBackground[] = ['unsewn', 'stitched']
const AUTO_TUNE_CORNER_DEG = 45

/** `others` are the same picture in other numbers of colours. What would be traced alike is tried once. */
export function buildVariants(session: ImportSession, others: readonly Segmentation[]): Variant[] {
  const palettes = [
    ownColours(session),
    ...others.filter(({ colors }) => colors.length).map((other) => otherColours(session, other)),
  ]
  const traces = [session.trace, otherTrace(session.trace)]
  const tried = new Set<string>()
  const variants: Variant[] = []
  for (const background of BACKGROUNDS) {
    for (const palette of palettes) {
      const colorStyles = withBackground(palette, background)
      for (const trace of traces) {
        const settings = { ...palette, colorStyles, trace }
        const [colorRoles, traceOptions] = traceRequest({ ...session, ...settings })
        const key = JSON.stringify([colorRoles, settings.droppedPaths, traceOptions])
        if (tried.has(key)) continue
        tried.add(key)
        const { droppedPaths, segmentation } = settings
        const { fringes } = segmentation ?? {}
        const id = `v${variants.length + 1}`
        const more = { colorRoles, colorStyles, droppedPaths, traceOptions, fringes }
        variants.push({ id, background, ...more, settings })
      }
    }
  }
  return variants
}

type Palette = Omit<VersionSettings, 'trace'>

function ownColours({ maxColors, segmentation, colorStyles, merges, droppedPaths }: ImportSession): Palette {
  return { maxColors, segmentation, colorStyles, merges, droppedPaths }
}

function otherColours({ segmentation, colorStyles, merges }: ImportSession, other: Segmentation): Palette {
  const { colors } = other
  const follow = followColours(segmentation?.colors ?? [], colors)
  return {
    maxColors: colors.length,
    segmentation: other,
    colorStyles: seedColorStyles(colors, followedStyles(colorStyles, follow)),
    merges: Object.entries(seedMerges(colors)).reduce(
      (all, [hex, target]) => (all[hex] ? all : withMerge(all, hex, target)),
      followedMerges(merges, follow),
    ),
    // Other colours have other paths.
    droppedPaths: [],
  }
}

function withBackground({ segmentation, colorStyles }: Palette, background: VersionBackground): ColorStyles {
  const page = backgroundColour(segmentation?.colors ?? [])
  if (page === null) return colorStyles
  if (background === 'unsewn') return { ...colorStyles, [page]: 'ignore' }
  return colorStyles[page] === 'ignore' ? { ...colorStyles, [page]: 'fill' } : colorStyles
}

const otherTrace = (trace: TraceSettings): TraceSettings =>
  trace.sizeAware
    ? { ...trace, sizeAware: false }
    : { ...trace, sizeAware: true, cornerDeg: AUTO_TUNE_CORNER_DEG }
