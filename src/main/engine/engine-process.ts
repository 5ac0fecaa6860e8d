import { type ChildProcessWithoutNullStreams, spawn } from 'node:child_process'
import { cutLines } from '../../shared/engine/lines'
import type { EngineAnswer, EngineRequest, EngineResponse } from '../../shared/engine/messages'
import type { AnswerOf, EngineMethod, ParamsOf } from '../../shared/engine-methods'
import { log } from '../log'
import { EngineAnswerError } from './engine-answer-error'

/** After its input is closed, how long an engine may take to end by itself before it is killed. */
const STOP_GRACE_MS = 2000
/** After the kill, how long a stop waits before it counts the engine as gone. */
const KILL_WAIT_MS = 1000
const LOGGED_LINE_LENGTH = 1000

export interface EngineCommand {
  program: string
  arguments: string[]
}

export interface Caller<Answer = unknown> {
  resolve(answer: Answer): void
  reject(error: Error): void
}

export type Ending = { code: number | null; signal: string | null } | { spawnError: Error }

export interface EngineProcess {
  /** Who waits for an answer of this process, by the number of the request. */
  readonly pending: Map<number, Caller>
  /** False once it ended or was sent a kill. */
  isRunning(): boolean
  /** Whether it was asked to end. */
  isAskedToClose(): boolean
  send<Method extends EngineMethod>(
    method: Method,
    params: ParamsOf<Method>,
    caller: Caller<AnswerOf<Method>>,
  ): void
  /** Closes its input, which it takes as the request to end. Settles when it is gone or given up, and never fails. */
  close(name: string): Promise<void>
}

export interface EngineListener {
  /** Stands before every line of the engine's diagnostics in the log. */
  tag: string
  /** Called after every chunk of answers. */
  onAnswers(): void
  /** Called once, when the process has ended or couldn't be started. */
  onGone(ending: Ending): void
}

/** Counts the requests of all engines together, and through every restart. */
let lastRequest = 0

export function spawnEngine(command: EngineCommand, listener: EngineListener): EngineProcess {
  const child = spawn(command.program, command.arguments, { stdio: 'pipe', windowsHide: true })
  const pending = new Map<number, Caller>()
  let closing: Promise<void> | null = null
  let ended = false

  const goneOnce = (ending: Ending) => {
    if (ended) return
    ended = true
    listener.onGone(ending)
  }
  child.on('close', (code, signal) => goneOnce({ code, signal }))
  // An error of a process that does run, such as a kill that failed, says nothing about its end.
  child.on('error', (error) => child.pid === undefined && goneOnce({ spawnError: error }))
  child.stdin.on('error', (error) => log.warn(`[sidecar] stdin: ${error.message}`))
  readDiagnostics(child, listener.tag)
  readAnswers(child, pending, listener.onAnswers)

  return {
    pending,
    isRunning: () => !ended && !child.killed,
    isAskedToClose: () => closing !== null,
    send(method, params, caller) {
      const request: EngineRequest = { id: ++lastRequest, method, params }
      pending.set(request.id, caller)
      child.stdin.write(`${JSON.stringify(request)}\n`)
    },
    close(name) {
      closing ??= ended ? Promise.resolve() : closeProcess(child, name)
      return closing
    },
  }
}

function readDiagnostics(child: ChildProcessWithoutNullStreams, tag: string) {
  const lines = cutLines((bytes) => {
    const line = Buffer.from(bytes.buffer).toString().trimEnd()
    if (line) log.warn(`${tag} ${line}`)
  })
  child.stderr.on('data', lines.take)
  child.stderr.on('end', lines.end)
}

function readAnswers(
  child: ChildProcessWithoutNullStreams,
  pending: Map<number, Caller>,
  onAnswers: () => void,
) {
  const lines = cutLines((bytes) => {
    const line = Buffer.from(bytes.buffer).toString().trim()
    if (!line) return
    const answer = parseAnswer(line)
    const caller = answer && pending.get(answer.id)
    if (!caller) return
    pending.delete(answer.id)
    settle(caller, answer)
  })
  child.stdout.on('data', (chunk: Uint8Array) => {
    lines.take(chunk)
    onAnswers()
  })
}

function parseAnswer(line: string): EngineResponse | null {
  try {
    return JSON.parse(line)
  } catch (error) {
    log.error('[sidecar] Failed to parse response line:', line.slice(0, LOGGED_LINE_LENGTH), error)
    return null
  }
}

/** An answer that carries the key at all is a failure, whatever stands under it. */
const isRpcError = (answer: EngineAnswer): answer is Extract<EngineAnswer, { error: unknown }> =>
  'error' in answer

export function settle(caller: Caller, answer: EngineAnswer) {
  if (isRpcError(answer)) {
    caller.reject(new EngineAnswerError(answer.error))
  } else {
    caller.resolve(answer.result)
  }
}

function closeProcess(child: ChildProcessWithoutNullStreams, name: string): Promise<void> {
  const asked = Date.now()
  return new Promise((resolve) => {
    const grace = setTimeout(() => {
      log.warn(`[sidecar] ${name} still running ${STOP_GRACE_MS} ms after it was asked to close — killing it`)
      // One that the system holds up takes no notice of less.
      child.kill('SIGKILL')
      setTimeout(resolve, KILL_WAIT_MS).unref()
    }, STOP_GRACE_MS)
    child.once('close', (code) => {
      clearTimeout(grace)
      const time = Date.now() - asked
      if (child.killed) log.warn(`[sidecar] Killed — ${name} gone ${time} ms after it was asked to close`)
      else log.info(`[sidecar] Closed by itself ${time} ms after it was asked to (${name}, code=${code})`)
      resolve()
    })
    child.stdin.end()
  })
}
