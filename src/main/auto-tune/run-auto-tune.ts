import type { AutoTuneProgress, AutoTuneRequest, AutoTuneResult } from '../../bridge/auto-tune'
import type { DesignDocument } from '../../shared/document/design-document'
import { sidecarErrorText } from '../engine'
import { log } from '../log'
import { makeVersion } from './make-version'
import { rankedResults } from './ranked'
import type { Version } from './version'

interface AutoTuneRun {
  readonly versions: readonly Version[]
  /** Also of variants that failed, in the order of the request. */
  readonly results: readonly AutoTuneResult[]
}

/** Makes the versions one after another; each keeps all of the stitch engine busy. One that fails stops no other. */
export async function runAutoTune(
  wish: AutoTuneRequest,
  target: DesignDocument,
  halt: AbortSignal,
  tell: (progress: AutoTuneProgress) => void,
): Promise<AutoTuneRun> {
  const stamp = Date.now().toString(36)
  const versions: Version[] = []
  const results: AutoTuneResult[] = []
  for (const [index, variant] of wish.variants.entries()) {
    if (halt.aborted) break
    tell({ type: 'begun', index })
    const { id, background } = variant
    let result: AutoTuneResult
    try {
      const version = await makeVersion(wish, variant, target, `autotune-${stamp}-${id}`)
      versions.push(version)
      result = version.result
    } catch (error) {
      log.warn(`[auto-tune] ${id} failed:`, error)
      result = { id, background, ok: false, error: sidecarErrorText(error) }
    }
    results.push(result)
    tell({ type: 'done', index, result })
  }
  const ranked = rankedResults(versions)
  return { versions, results: results.map((result) => ranked.get(result.id) ?? result) }
}
