// How the versions are shown: a group for each treatment of the page, the best first, and each design once.
import type { AutoTuneResult, VersionBackground } from '../../../bridge/auto-tune'

export type MadeVersion = Extract<AutoTuneResult, { ok: true }>

export interface VersionGroup {
  readonly background: VersionBackground
  readonly cards: readonly { readonly version: MadeVersion; readonly sameIds: readonly string[] }[]
}

export function versionGroups(results: readonly AutoTuneResult[]): VersionGroup[] {
  const made = results.filter((result) => result.ok)
  const place = ({ rank = Number.POSITIVE_INFINITY }: MadeVersion) => rank
  return (['unsewn', 'stitched'] as const)
    .map((background) => ({
      background,
      cards: made
        .filter((version) => version.background === background && !version.sameAs)
        .sort((a, b) => (place(a) === place(b) ? 0 : place(a) - place(b)))
        .map((version) => ({
          version,
          sameIds: made.filter(({ sameAs }) => sameAs === version.id).map(({ id }) => id),
        })),
    }))
    .filter(({ cards }) => cards.length > 0)
}
