// Runs the application for `npm start`, in a thread that never waits for the terminal. While text is selected in a Windows
// console, whoever writes there is held back: the thread that started this one, then, and not the application.
import { spawn } from 'node:child_process'
import { parentPort } from 'node:worker_threads'

const app = spawn(process.execPath, process.argv.slice(2), { stdio: ['inherit', 'pipe', 'pipe'] })
for (const stream of ['stdout', 'stderr']) app[stream].on('data', (text) => process[stream].write(text))
parentPort.on('message', (signal) => app.kill(signal)).unref()
app.on('exit', (code) => {
  process.exitCode = code ?? 1
})
