// Helper engines: further processes of the same program, started while work waits and closed when there is none.
import { log } from '../log'
import type { Ending, EngineListener, EngineProcess } from './engine-process'
import { setStitchRequestsInFlight } from './stitch-requests'

const IDLE_MS = 60_000
const START_AFTER_MS = 250
const READY_TIMEOUT_MS = 60_000
const CRASHES_ALLOWED = 3

interface EngineHelper {
  readonly engine: EngineProcess
  isReady: boolean
  /** Runs while it starts, and while it has nothing to do. */
  timer?: NodeJS.Timeout
}

/** What the callers are told whose requests a helper had when it ended. */
export class HelperGone extends Error {}

interface EngineHelpersOptions {
  spawn(listener: EngineListener): EngineProcess
  limit(): number
  /** How many requests wait that a helper may answer. */
  waiting(): number
  /** Called after every chunk of answers and every end of a helper. */
  onChange(): void
}

export function createEngineHelpers({ spawn, limit, waiting, onChange }: EngineHelpersOptions) {
  let helpers: EngineHelper[] = []
  let startTimer: NodeJS.Timeout | undefined
  let crashes = 0
  let areOff = false

  const limitNow = () => (areOff ? 0 : limit())

  function startForWaiting() {
    startTimer = undefined
    const starting = helpers.filter(({ engine, isReady }) => !isReady && !engine.isAskedToClose()).length
    const wanted = Math.min(limitNow() - helpers.length, waiting() - starting)
    for (let started = 0; started < wanted; started++) start()
  }

  function start() {
    const begun = Date.now()
    const engine = spawn({
      tag: '[engine helper]',
      onAnswers() {
        onChange()
        noteIdle(helper)
      },
      onGone: (ending) => gone(helper, ending),
    })
    const helper: EngineHelper = { engine, isReady: false }
    helpers.push(helper)
    log.info(`[sidecar] Starting an engine helper (${helpers.length} of ${limitNow()})`)
    const ready = () => {
      clearTimeout(helper.timer)
      helper.isReady = true
      log.info(`[sidecar] Engine helper ready in ${Date.now() - begun} ms`)
    }
    helper.timer = setTimeout(() => {
      log.warn(`[sidecar] An engine helper did not start within ${READY_TIMEOUT_MS} ms — helpers off`)
      turnOff()
    }, READY_TIMEOUT_MS)
    engine.send('ping', {}, { resolve: ready, reject: ready })
  }

  function noteIdle(helper: EngineHelper) {
    const { engine, isReady } = helper
    const isIdle = () => engine.pending.size === 0 && !engine.isAskedToClose()
    if (!isReady || !isIdle()) return
    clearTimeout(helper.timer)
    helper.timer = setTimeout(() => {
      if (!isIdle()) return
      log.info(`[sidecar] Closing an idle engine helper (${helpers.length - 1} left)`)
      void close(helper)
    }, IDLE_MS)
  }

  function gone(helper: EngineHelper, ending: Ending) {
    const { engine, isReady } = helper
    helpers = helpers.filter((other) => other !== helper)
    clearTimeout(helper.timer)
    // one that never got ready was asked for nothing but a sign of life
    const lost = isReady ? [...engine.pending.values()] : []
    engine.pending.clear()
    if (!engine.isAskedToClose()) {
      const handedBack = lost.length ? ' — its request goes to the main engine' : ''
      log.warn(`[sidecar] An engine helper exited unasked (${describe(ending)})${handedBack}`)
      countCrash(isReady)
    }
    for (const caller of lost.reverse()) caller.reject(new HelperGone())
    onChange()
  }

  function countCrash(wasReady: boolean) {
    if (wasReady && ++crashes < CRASHES_ALLOWED) return
    const reason = wasReady ? `${crashes} engine helpers have died` : 'It never started'
    log.warn(`[sidecar] ${reason} — helpers off for this session`)
    turnOff()
  }

  function turnOff() {
    areOff = true
    setStitchRequestsInFlight(1)
    void closeAll()
  }

  function close({ engine, timer }: EngineHelper) {
    clearTimeout(timer)
    return engine.close('an engine helper')
  }

  const closeAll = () => Promise.all(helpers.map(close))

  return {
    limitNow,
    count: () => helpers.length,
    /** Those that can be handed requests. */
    ready: () =>
      helpers.flatMap(({ engine, isReady }) => (isReady && !engine.isAskedToClose() ? engine : [])),
    /** Starts some if work still waits in a moment. */
    startSoon() {
      if (helpers.length < limitNow()) startTimer ??= setTimeout(startForWaiting, START_AFTER_MS)
    },
    /** Lets them start again after they were turned off. */
    allow() {
      areOff = false
      crashes = 0
    },
    /** Settles when none is left. */
    close() {
      clearTimeout(startTimer)
      startTimer = undefined
      return closeAll()
    },
  }
}

const describe = (ending: Ending) =>
  'spawnError' in ending
    ? `spawn failed: ${ending.spawnError.message}`
    : `code=${ending.code} signal=${ending.signal}`
