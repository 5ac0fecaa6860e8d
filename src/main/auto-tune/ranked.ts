// Which of the versions a person would choose.
import type { AutoTuneResult, VersionBackground } from '../../bridge/auto-tune'
import { makeSameDesign } from './same-design'
import type { Version } from './version'

/** By so much more a version has to look like the picture before it is worth a fault, a thread or stitches more. */
const COST = { error: 0.1, warning: 0.01, thread: 0.002, tenThousandStitches: 0.002 }

function worth({ likeness, result: { issues, threadCount, stitchCount } }: Version): number {
  const count = (severity: string) => issues?.filter((issue) => issue.severity === severity).length ?? 0
  return (
    likeness -
    count('error') * COST.error -
    count('warning') * COST.warning -
    threadCount * COST.thread -
    (stitchCount / 10_000) * COST.tenThousandStitches
  )
}

/** Each version with its place among those of its background, or with the one before it that is the same design. */
export function rankedResults(versions: readonly Version[]): ReadonlyMap<string, AutoTuneResult> {
  const originals: Version[] = []
  const results = new Map<string, AutoTuneResult>()
  for (const version of versions) {
    const isSame = ({ commands, result }: Version) =>
      result.threadCount === version.result.threadCount && makeSameDesign(commands, version.commands)
    const original = originals.find(isSame)
    if (original) results.set(version.result.id, { ...version.result, sameAs: original.result.id })
    else originals.push(version)
  }
  for (const background of ['unsewn', 'stitched'] satisfies VersionBackground[]) {
    const ranking = originals
      .filter(({ result }) => result.background === background)
      .sort((a, b) => worth(b) - worth(a))
    for (const [i, { result }] of ranking.entries()) results.set(result.id, { ...result, rank: i + 1 })
  }
  return results
}
