// Loaded into the main process before its own program: notes how long at a time it answers nobody.
import { appendFileSync, existsSync, readFileSync, writeFileSync } from 'node:fs'
import { Session } from 'node:inspector'
import { isMainThread } from 'node:worker_threads'

const { SILENCES_FILE, SILENCES_PROFILE } = process.env
const EVERY_MS = 5
const SHORTEST_MS = 30

/** On a busy machine, most of a silence is waiting for a processor. Linux tells how long the thread has had one. */
const SCHEDULED = `/proc/self/task/${process.pid}/schedstat`
const workedMs = existsSync(SCHEDULED)
  ? () => Number(readFileSync(SCHEDULED, 'utf8').split(' ')[0]) / 1e6
  : () => performance.now()

if (isMainThread && SILENCES_FILE && process.argv[1]?.endsWith('main.js')) {
  let last = performance.now()
  let lastWorked = workedMs()
  setInterval(() => {
    const now = performance.now()
    const silence = now - last - EVERY_MS
    if (silence > SHORTEST_MS)
      appendFileSync(
        SILENCES_FILE,
        `${Date.now()} ${Math.round(silence)} ${Math.round(workedMs() - lastWorked)}\n`,
      )
    last = performance.now()
    lastWorked = workedMs()
  }, EVERY_MS).unref()
  if (SILENCES_PROFILE) profile()
}

/** What holds it up: read the file with the browser's tools. */
function profile() {
  const session = new Session()
  session.connect()
  session.post('Profiler.enable')
  session.post('Profiler.setSamplingInterval', { interval: 2000 })
  session.post('Profiler.start')
  const at = Date.now()
  process.on('exit', () =>
    session.post('Profiler.stop', (_, { profile }) =>
      writeFileSync(SILENCES_PROFILE, JSON.stringify({ at, ...profile })),
    ),
  )
}
