/*
 * Bundles the trial engine and its worker into a temporary folder, then talks to a fresh process
 * in each test as a real caller would: request lines go to its input, and lines from its output
 * are parsed and collected. Answers come in any order, so tests wait for them by id.
 */
import { type ChildProcessWithoutNullStreams, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { createInterface } from 'node:readline'
import { build } from 'esbuild'
import { afterAll, afterEach, beforeAll, beforeEach, expect, it } from 'vitest'
import type { EngineResponse } from '../../src/shared/engine/messages'

const folder = mkdtempSync(path.join(tmpdir(), 'engine-'))
let engine: ChildProcessWithoutNullStreams
let answers: EngineResponse[]
let heard: () => void = () => {}

// The worker is an entry point of its own because the engine starts it from a file beside itself.
beforeAll(() =>
  build({
    entryPoints: ['engine', 'worker'].map((name) => path.join(import.meta.dirname, 'trial', `${name}.ts`)),
    outdir: folder,
    outExtension: { '.js': '.js' },
    bundle: true,
    platform: 'node',
    format: 'esm',
  }),
)
afterAll(() => rmSync(folder, { recursive: true }))

beforeEach(() => {
  engine = spawn(process.execPath, [path.join(folder, 'engine.js')], { stdio: 'pipe' })
  answers = []
  createInterface(engine.stdout).on('line', (line) => {
    answers.push(JSON.parse(line))
    heard()
  })
})
afterEach(() => engine.kill('SIGKILL'))

/**
 * Without `params` the key is left out and no comma follows the method, so `requestHead` has to
 * parse the whole line.
 */
const ask = (id: number, method: string, params?: object) =>
  engine.stdin.write(`${JSON.stringify({ id, method, params })}\n`)

/**
 * Looks through what has come before it waits, and again after each new line. There is room for
 * one waiter only, so calls must follow one another.
 */
async function answerOf(id: number) {
  for (;;) {
    const answer = answers.find((answer) => answer.id === id)
    if (answer) return answer
    await new Promise<void>((resolve) => {
      heard = resolve
    })
  }
}

it('answers failures in one plain line and goes on, whatever a request does to its thread', async () => {
  ask(1, 'refuse')
  ask(2, 'fail')
  ask(3, 'nowhere')
  // Every object inherits a `toString`; it must not pass for a method.
  ask(4, 'toString')
  ask(5, 'double', { value: null })
  ask(6, 'endProcess')
  ask(7, 'eatMemory')
  ask(8, 'stopped')
  // Shares the single thread of its lane with 6 and 7, which both destroy theirs, so it is
  // answered only if a new thread was started.
  ask(9, 'double', { value: 4 })
  expect(await answerOf(1)).toEqual({
    id: 1,
    error: {
      code: 1,
      message: "XYZ files can't be read.",
      problem: 'formatNotRead',
      values: { format: 'XYZ' },
    },
  })
  expect(await answerOf(2)).toMatchObject({
    error: { code: 5, message: expect.stringMatching(/^Internal error: Cannot read/) },
  })
  expect(await answerOf(3)).toMatchObject({ error: { code: 2 } })
  expect(await answerOf(4)).toMatchObject({ error: { code: 2 } })
  expect(await answerOf(5)).toMatchObject({
    error: { code: 3, message: expect.stringMatching(/"value" is missing/) },
  })
  expect(await answerOf(6)).toMatchObject({ error: { code: 5 } })
  expect(await answerOf(7)).toMatchObject({ error: { code: 1, message: expect.stringMatching(/memory/) } })
  expect(await answerOf(8)).toMatchObject({ error: { code: 1, message: expect.stringMatching(/too long/) } })
  expect(await answerOf(9)).toEqual({ id: 9, result: 8 })
})

it('reads any line: huge, in pieces, with "\\r\\n", blank, in another order, or no request at all', async () => {
  const points = Array.from({ length: 300_000 }, (_, index) => [index, index / 3])
  ask(1, 'echo', { points, name: 'Schöne Blüte' })
  // Holds blank lines, a request with its id last, a line without any id, and one whose head can
  // be read but whose parameters can't. That last one can be answered, with code 3.
  engine.stdin.write(
    '\r\n   \n{"method":"ping","id":2}\r\nnot a request\n{"id":3,"method":"echo","params":{,}}\n',
  )
  // One request in two writes, cut in the middle of a key.
  engine.stdin.write('{"id":4,"meth')
  engine.stdin.write('od":"points","params":{}}\n')
  expect(await answerOf(1)).toEqual({ id: 1, result: { points, name: 'Schöne Blüte' } })
  expect(await answerOf(2)).toEqual({ id: 2, result: 'pong' })
  expect(await answerOf(3)).toMatchObject({ error: { code: 3 } })
  // The typed array arrives as a list, and NaN as null, which is how JSON writes it.
  expect(await answerOf(4)).toEqual({ id: 4, result: { flat: [1, 2.5], open: null } })
  // The blank lines and the one that is no request got no answer.
  expect(answers).toHaveLength(4)
})

it('keeps what is printed out of the answers', async () => {
  // Prints a line that looks like an answer to request 1. It would be counted here if it reached
  // the output.
  ask(7, 'print')
  expect(await answerOf(7)).toEqual({ id: 7, result: null })
  expect(answers).toHaveLength(1)
})

// Request 1 holds the only thread of its lane, so 2, 3 and 4 wait. Request 4 is about picture "a"
// like 2 and replaces it, while 3 stays.
it('answers quick requests beside long work, gives up superseded ones, and ends with its input', async () => {
  ask(1, 'endless')
  ask(2, 'newest', { picture: 'a' })
  ask(3, 'newest', { picture: 'b' })
  ask(4, 'newest', { picture: 'a' })
  ask(5, 'double', { value: 1 })
  ask(6, 'ping')
  expect(await answerOf(5)).toEqual({ id: 5, result: 2 })
  expect(await answerOf(6)).toEqual({ id: 6, result: 'pong' })
  expect(await answerOf(2)).toMatchObject({ error: { code: 4, message: 'Superseded by a newer request.' } })
  engine.stdin.end()
  expect(await once(engine, 'exit')).toEqual([0, null])
  // Those to 5, 6 and 2. The process ended while 1 was running and 3 and 4 were waiting.
  expect(answers).toHaveLength(3)
})
