// Mends the findings that a user has chosen: drafts repairs, sews a copy of the design with them, and takes back what
// raised something new until the checks find less than before and nothing else.
import type { ResolveOutcome } from '../../bridge/resolve'
import type { DesignDocument } from '../../shared/document/design-document'
import type { FindingCode } from '../../shared/preflight/checks'
import {
  groupFindings,
  type PreflightFinding,
  type PreflightMetrics,
  type PreflightResult,
  type Severity,
} from '../../shared/preflight/findings'
import {
  isResolvable,
  RESOLVABLE,
  type ResolvableCode,
  resolveAdvice,
} from '../../shared/preflight/resolve-rules'
import type { RepairAnswer } from '../../shared/repairs/change'
import type { RepairRequest } from '../../shared/repairs/request'
import { mainT } from '../localisation'
import { DESIGN_STEPS } from './design-steps'
import { ResolveDraft } from './draft'
import { OBJECT_STEPS } from './object-steps'
import type { ResolveStep } from './resolve-run'

const STEPS: Readonly<Record<ResolvableCode, ResolveStep>> = { ...OBJECT_STEPS, ...DESIGN_STEPS }

export interface ResolveTask {
  readonly design: DesignDocument
  readonly before: PreflightResult
  readonly codes: readonly FindingCode[]
  readonly signal: AbortSignal
  check(design: DesignDocument): Promise<PreflightResult>
  repair(request: RepairRequest): Promise<RepairAnswer>
  onProgress(share: number): void
}

export interface Resolved {
  /** Null when nothing could be made better. */
  readonly command: ResolveDraft['command']
  readonly changedIds: readonly string[]
  readonly outcomes: readonly ResolveOutcome[]
}

/** What must stay as it is, since changing it raised something new or helped nothing. */
interface TakenBack {
  readonly shapes: Map<string, string>
  readonly codes: Map<FindingCode, string>
}

const MOST_TRIALS = 10
/** After so many trials whole kinds of repairs are taken back, not only those of single objects. */
const PATIENT_TRIALS = 4

/** Only the worst place is told: once it is mended the next one shows, which is not new. */
const isWorstOfMany = ({ code, message }: PreflightFinding) =>
  code === 'density-overload' || message === 'wornHole'

export async function resolveFindings(task: ResolveTask): Promise<Resolved> {
  const { before, codes, signal, check } = task
  const chosen = RESOLVABLE.filter(
    (code) => codes.includes(code) && before.findings.some((finding) => finding.code === code),
  )
  const back: TakenBack = { shapes: new Map(), codes: new Map() }
  for (let trial = 0; trial < MOST_TRIALS; trial++) {
    // Every trial is shorter than the one before, and how many there will be nobody knows.
    const progress = (share: number) => task.onProgress(1 - 0.5 ** trial * (1 - share / 2))
    const live = chosen.filter((code) => !back.codes.has(code))
    const draft = await drafted(task, live, back, progress)
    if (!draft.command) return outcome(task, draft, back, before, null)
    const after = await check(draft.tried())
    signal.throwIfAborted()
    const fresh = freshFindings(before, after, draft, live)
    const idle = fresh.length
      ? []
      : live.filter((code) => isAttempted(draft, code) && !isEased(code, before, after))
    if (!fresh.length && !idle.length) return outcome(task, draft, back, after, draft.command)
    for (const code of idle) back.codes.set(code, mainT('preflight.resolve.rolledBack.noClear'))
    if (fresh.length) takeBack(fresh, draft, live, back, trial < PATIENT_TRIALS)
  }
  return outcome(task, new ResolveDraft(task.design, ''), back, before, null)
}

async function drafted(
  { design, before, codes, signal, repair }: ResolveTask,
  live: readonly ResolvableCode[],
  back: TakenBack,
  progress: (share: number) => void,
): Promise<ResolveDraft> {
  const draft = new ResolveDraft(
    design,
    mainT('preflight.resolve.label', { count: codes.filter(isResolvable).length }),
  )
  for (const [i, code] of RESOLVABLE.entries()) {
    progress(i / (RESOLVABLE.length + 1))
    signal.throwIfAborted()
    if (back.codes.has(code)) continue
    const isChosen = live.includes(code)
    const findings = isChosen ? before.findings.filter((finding) => finding.code === code) : []
    // One that names no object, or only the worst, is about them all.
    const all = design.shapes.map(({ id }) => id)
    const ids = new Set(
      findings.flatMap((finding) =>
        finding.shapeIds.length && !isWorstOfMany(finding) ? finding.shapeIds : all,
      ),
    )
    // What was changed before may need this, too; and of what was half-drawn nobody could know it.
    for (const id of draft.touchedIds)
      if ((isChosen || isClosed(draft, id)) && draft.hasTrouble(id, code)) ids.add(id)
    if (!ids.size) continue
    const targets = [...ids].flatMap((id) => (back.shapes.has(id) ? [] : (draft.shape(id) ?? [])))
    await STEPS[code]({ code, findings, draft, targets, signal, repair })
  }
  progress(RESOLVABLE.length / (RESOLVABLE.length + 1))
  return draft
}

const RANK: Readonly<Record<Severity, number>> = { error: 2, warning: 1, info: 0 }

const CLOSING: readonly FindingCode[] = ['unclosed-region', 'unclosed-line']

const isClosed = (draft: ResolveDraft, id: string) => CLOSING.some((code) => draft.hasTaken(id, code))

/**
 * Findings of a kind that was not there, or about an object that had none of its kind. An object that was half-drawn is worth
 * more with a fault than left out of the design.
 */
function freshFindings(
  before: PreflightResult,
  after: PreflightResult,
  draft: ResolveDraft,
  live: readonly ResolvableCode[],
): PreflightFinding[] {
  const isOnlyClosed = live.every((code) => CLOSING.includes(code) || !isAttempted(draft, code))
  const codes = new Set(before.findings.map(({ code }) => code))
  const objects = new Set(
    before.findings.flatMap(({ code, shapeIds }) => shapeIds.map((id) => `${code} ${id}`)),
  )
  return after.findings.filter((finding) => {
    const { code, severity, shapeIds } = finding
    if (severity === 'info') return false
    const isOfClosed = shapeIds.length ? shapeIds.every((id) => isClosed(draft, id)) : isOnlyClosed
    if (isOfClosed && code !== 'stitch-generation-failed') return false
    if (!codes.has(code)) return true
    return shapeIds.length === 1 && !isWorstOfMany(finding) && !objects.has(`${code} ${shapeIds[0]}`)
  })
}

/** What tells that a finding of the whole design has got less, though it is still there. */
const MEASURES: Partial<Record<FindingCode, (metrics: PreflightMetrics) => number>> = {
  'density-overload': ({ totalStitches }) => totalStitches,
  'short-stitch-clusters': ({ subHalfMmClustered }) => subHalfMmClustered,
  'short-stitches': ({ subHalfMmCount }) => subHalfMmCount,
  'excess-trims': ({ trims }) => trims,
}
/** A smaller gain is not worth a change. */
const GAIN = 0.02

function weight(code: FindingCode, { findings }: PreflightResult) {
  const own = findings.filter((finding) => finding.code === code)
  return {
    severity: own.reduce((sum, { severity }) => sum + RANK[severity], 0),
    objects: new Set(own.flatMap(({ shapeIds }) => shapeIds)).size,
  }
}

function isEased(code: FindingCode, before: PreflightResult, after: PreflightResult): boolean {
  const [was, is] = [weight(code, before), weight(code, after)]
  // A design that still doesn't fit its hoop stays where it is.
  if (code === 'out-of-hoop') return is.severity === 0
  if (is.severity !== was.severity) return is.severity < was.severity
  const measure = MEASURES[code]
  return (
    is.objects < was.objects || (!!measure && measure(after.metrics) < (1 - GAIN) * measure(before.metrics))
  )
}

const isAttempted = (draft: ResolveDraft, code: FindingCode) => draft.notes(code).done.length > 0

/** The objects that have something new stay as they are; where none is to blame, the last kind of repair goes. */
function takeBack(
  fresh: readonly PreflightFinding[],
  draft: ResolveDraft,
  live: readonly ResolvableCode[],
  back: TakenBack,
  isPatient: boolean,
): void {
  const labels = groupFindings(fresh).map(({ code, count }) => mainT(`preflight.issues.${code}`, { count }))
  const why = mainT('preflight.resolve.rolledBack.raisedNew', { labels: labels.join('; ') })
  const touched = new Set(draft.touchedIds)
  const guilty = fresh
    .flatMap(({ shapeIds }) => shapeIds)
    .filter((id) => touched.has(id) && !back.shapes.has(id))
  for (const id of guilty) back.shapes.set(id, why)
  if (guilty.length && isPatient) return
  const blamed =
    live.findLast((code) => guilty.some((id) => draft.hasTaken(id, code))) ??
    live.findLast((code) => isAttempted(draft, code)) ??
    live[live.length - 1]
  back.codes.set(blamed, why)
}

function outcome(
  { before, codes, signal }: ResolveTask,
  draft: ResolveDraft,
  back: TakenBack,
  after: PreflightResult,
  command: Resolved['command'],
): Resolved {
  signal.throwIfAborted()
  const groups = groupFindings(before.findings).filter(({ code }) => codes.includes(code))
  const outcomes = groups.map(({ code, count, shapeIds, first }): ResolveOutcome => {
    const { done, left } = draft.notes(code)
    const still = after.findings.filter((finding) => finding.code === code).length
    const why =
      back.codes.get(code) ?? shapeIds.map((id) => back.shapes.get(id)).find((note) => note !== undefined)
    if (!isResolvable(code)) {
      const left = still ? [mainT(resolveAdvice(first).text)] : []
      return { code, before: count, after: still, done: [], left }
    }
    const isDone = command !== null && done.length > 0
    const closing =
      code === 'short-stitches' ? 'shortStitchesRemedy' : isDone ? 'stillThere' : 'nothingToChange'
    // What the size of the design tells says more than that it was tried.
    const notes = code === 'out-of-hoop' ? left : [...(why ? [why] : []), ...left]
    return {
      code,
      before: count,
      after: still,
      done: isDone ? done : [],
      left: still ? (notes.length ? notes : [mainT(`preflight.resolve.left.${closing}`)]) : [],
    }
  })
  return { command, changedIds: command ? draft.changedIds : [], outcomes }
}
