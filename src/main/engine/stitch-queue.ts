import type { EngineAnswer } from '../../shared/engine/messages'
import type { EngineMethod, ParamsOf } from '../../shared/engine-methods'
import { requestsTogether } from '../../shared/stitches/requests-together'
import type { StitchRequest } from '../../shared/stitches/stitch-answer'
import { log } from '../log'
import { EngineAnswerError } from './engine-answer-error'
import { type Caller, type Ending, type EngineListener, type EngineProcess, settle } from './engine-process'
import { setStitchRequestsInFlight } from './stitch-requests'

// The requests that come in bulk, one for each object of a design, wait here for an engine. Helper engines, further
// processes of the same program, are started while work waits and closed when there is none.

const HELPER_IDLE_MS = 60_000
const HELPER_START_AFTER_MS = 250
const HELPER_READY_TIMEOUT_MS = 60_000
const HELPER_CRASHES_ALLOWED = 3
/**
 * To hand a request over and to take its answer costs more than many an object takes to be sewn. So where many wait, an
 * engine is given several of them in one.
 */
const MOST_IN_BULK = 32
/** Where more wait, a helper has its next request at hand when it is done with one. */
const MANY_FOR_EACH_ENGINE = 8

/** One object's stitches and one line's lettering plan: any engine may answer these. */
const QUEUED_METHODS = ['generateStitches', 'getTextPlan'] as const
export type QueuedMethod = (typeof QUEUED_METHODS)[number]

export const isQueued = (method: EngineMethod): method is QueuedMethod =>
  QUEUED_METHODS.some((queued) => queued === method)

interface StitchJob extends Caller {
  method: QueuedMethod
  params: ParamsOf<QueuedMethod>
  /** A helper ended while it ran the job: should the job be the cause, it takes no other helper with it. */
  mainOnly: boolean
  /** Requests that failed together are each given another try. */
  alone: boolean
}

interface EngineHelper {
  engine: EngineProcess
  ready: boolean
  /** What it was handed: as a rule one request, and the next one already where many wait. */
  handed: readonly (readonly StitchJob[])[]
  idleTimer: NodeJS.Timeout | null
  readyTimer: NodeJS.Timeout | null
}

export interface StitchQueueOptions {
  /** The main engine while it runs. */
  mainEngine(): EngineProcess | null
  spawn(listener: EngineListener): EngineProcess
  helperLimit(): number
  /** What a job is told that no engine is left for. */
  notRunning(): Error
}

export interface StitchQueue {
  add(method: QueuedMethod, params: ParamsOf<QueuedMethod>, caller: Caller): void
  /** Gives waiting work to the engines that are free. To be called after whatever may have freed one. */
  pump(): void
  /** Lets helpers start again after they were turned off. */
  allowHelpers(): void
  /** How many engines may usefully work on stitches at once. */
  slots(): number
  /** Rejects everything that waits and closes the helpers. */
  drop(reason: Error): void
  /** Settles when no helper is left. */
  closeHelpers(): Promise<unknown>
}

export function createStitchQueue({
  mainEngine,
  spawn,
  helperLimit,
  notRunning,
}: StitchQueueOptions): StitchQueue {
  let jobs: StitchJob[] = []
  let helpers: EngineHelper[] = []
  let startTimer: NodeJS.Timeout | null = null
  let crashes = 0
  let helpersOff = false

  const limitNow = () => (helpersOff ? 0 : helperLimit())
  const forHelpers = () => jobs.filter((job) => !job.mainOnly)

  function pump() {
    for (const helper of helpers) {
      const most = jobs.length > MANY_FOR_EACH_ENGINE * (1 + helpers.length) ? 2 : 1
      if (!helper.ready || helper.handed.length >= most || helper.engine.isAskedToClose()) continue
      const first = jobs.findIndex((job) => !job.mainOnly)
      if (first < 0) break
      giveHelper(helper, takeJobs(first))
    }
    const main = mainEngine()
    if (jobs.length && main && main.pending.size === 0) send(main, takeJobs(0))
    if (forHelpers().length) scheduleHelpers()
  }

  /** Takes a job, and of many that follow it some that can go along. Enough are left for the other engines. */
  function takeJobs(first: number): StitchJob[] {
    const goesAlong = (job: StitchJob) => job.method === 'generateStitches' && !job.alone && !job.mainOnly
    const most = Math.min(MOST_IN_BULK, Math.floor(jobs.length / 2 / (1 + helpers.length)))
    const last = Math.min(jobs.length, first + most)
    let end = first + 1
    if (goesAlong(jobs[first])) while (end < last && goesAlong(jobs[end])) end++
    return jobs.splice(first, end - first)
  }

  function send(engine: EngineProcess, taken: readonly StitchJob[], done = () => {}) {
    const resolve = (answers: readonly EngineAnswer[]) => {
      done()
      for (const [i, job] of taken.entries()) settle(job, answers[i])
    }
    const reject = (error: Error) => {
      done()
      if (taken.length > 1 && error instanceof EngineAnswerError) {
        jobs.unshift(...taken.map((job) => ({ ...job, alone: true })))
      } else for (const job of taken) job.reject(error)
    }
    if (taken.length > 1) {
      const requests = taken.map(({ params }) => params as StitchRequest)
      engine.send('generateStitchesInBulk', requestsTogether(requests), { resolve, reject })
    } else {
      const [{ method, params }] = taken
      engine.send(method, params, { resolve: (result) => resolve([{ result }]), reject })
    }
  }

  function giveHelper(helper: EngineHelper, taken: readonly StitchJob[]) {
    stopTimer(helper, 'idleTimer')
    helper.handed = [...helper.handed, taken]
    send(helper.engine, taken, () => {
      helper.handed = helper.handed.filter((one) => one !== taken)
    })
  }

  function scheduleHelpers() {
    if (startTimer || helpersOff || helpers.length >= limitNow()) return
    startTimer = setTimeout(() => {
      startTimer = null
      startHelpersForQueue()
    }, HELPER_START_AFTER_MS)
  }

  function startHelpersForQueue() {
    if (!mainEngine() || helpersOff) return
    const starting = helpers.filter((helper) => !helper.ready && !helper.engine.isAskedToClose()).length
    const wanted = Math.min(limitNow() - helpers.length, forHelpers().length - starting)
    for (let started = 0; started < wanted; started++) startHelper()
  }

  function startHelper() {
    const begun = Date.now()
    const helper: EngineHelper = {
      engine: spawn({
        tag: '[engine helper]',
        onAnswers() {
          pump()
          noteIdle(helper)
        },
        onGone: (ending) => helperGone(helper, ending),
      }),
      ready: false,
      handed: [],
      idleTimer: null,
      readyTimer: null,
    }
    helpers.push(helper)
    log.info(`[sidecar] Starting an engine helper (${helpers.length} of ${limitNow()})`)
    const ready = () => {
      stopTimer(helper, 'readyTimer')
      helper.ready = true
      log.info(`[sidecar] Engine helper ready in ${Date.now() - begun} ms`)
    }
    helper.engine.send('ping', {}, { resolve: ready, reject: ready })
    helper.readyTimer = setTimeout(() => {
      log.warn(`[sidecar] An engine helper did not start within ${HELPER_READY_TIMEOUT_MS} ms — helpers off`)
      turnHelpersOff()
    }, HELPER_READY_TIMEOUT_MS)
  }

  function noteIdle(helper: EngineHelper) {
    if (!helper.ready || helper.handed.length || helper.idleTimer || helper.engine.isAskedToClose()) return
    helper.idleTimer = setTimeout(() => {
      log.info(`[sidecar] Closing an idle engine helper (${helpers.length - 1} left)`)
      void closeHelper(helper)
    }, HELPER_IDLE_MS)
  }

  function closeHelper(helper: EngineHelper) {
    stopTimer(helper, 'idleTimer')
    return helper.engine.close('an engine helper')
  }

  function helperGone(helper: EngineHelper, ending: Ending) {
    helpers = helpers.filter((other) => other !== helper)
    stopTimer(helper, 'idleTimer')
    stopTimer(helper, 'readyTimer')
    helper.engine.pending.clear()
    const lost = helper.handed.flat()
    if (!helper.engine.isAskedToClose()) {
      const handedBack = lost.length ? ' — its request goes to the main engine' : ''
      log.warn(`[sidecar] An engine helper exited unasked (${describe(ending)})${handedBack}`)
      countCrash(helper)
    }
    if (mainEngine()) jobs.unshift(...lost.map((job) => ({ ...job, mainOnly: true })))
    else for (const job of lost) job.reject(notRunning())
    pump()
  }

  function countCrash(helper: EngineHelper) {
    if (!helper.ready) {
      log.warn('[sidecar] It never started — helpers off for this session')
      turnHelpersOff()
    } else if (++crashes >= HELPER_CRASHES_ALLOWED) {
      log.warn(`[sidecar] ${crashes} engine helpers have died — helpers off for this session`)
      turnHelpersOff()
    }
  }

  function turnHelpersOff() {
    helpersOff = true
    setStitchRequestsInFlight(1)
    void closeHelpers()
  }

  const closeHelpers = () => Promise.all(helpers.map(closeHelper))

  return {
    add(method, params, caller) {
      // Who types a word waits for its letters, not behind the stitches of a whole design.
      const place = method === 'getTextPlan' ? jobs.findIndex((job) => job.method !== method) : -1
      const job = {
        method,
        params,
        mainOnly: false,
        alone: false,
        resolve: caller.resolve,
        reject: caller.reject,
      }
      jobs.splice(place < 0 ? jobs.length : place, 0, job)
      pump()
    },
    pump,
    allowHelpers() {
      helpersOff = false
      crashes = 0
    },
    slots: () => 1 + limitNow(),
    drop(reason) {
      if (startTimer) clearTimeout(startTimer)
      startTimer = null
      const dropped = jobs
      jobs = []
      for (const job of dropped) job.reject(reason)
      void closeHelpers()
    },
    closeHelpers,
  }
}

function stopTimer(helper: EngineHelper, timer: 'idleTimer' | 'readyTimer') {
  if (helper[timer]) clearTimeout(helper[timer])
  helper[timer] = null
}

const describe = (ending: Ending) =>
  'spawnError' in ending
    ? `spawn failed: ${ending.spawnError.message}`
    : `code=${ending.code} signal=${ending.signal}`
