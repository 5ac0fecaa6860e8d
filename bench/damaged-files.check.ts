// What readers make of damaged files: whatever the bytes are, something or one plain sentence, and within a second of the
// processor's time. `npm run check damaged-files` takes what to damage:
//   1000000         so many
//   5000 svg        so many of one kind
//   1 svg 70        the one of that number again, which stays in build/damaged
import { fork } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import os from 'node:os'
import path from 'node:path'
import { inOrder } from '../src/shared/in-order'
import { type Finding, readDamaged } from './damaged-files/read-damaged'
import { READERS } from './damaged-files/readers'
import { milliseconds, report } from './measure'

const USUAL_FILES = 40_000
const AT_ONCE = 2
/** A program reads so many and ends: with what it holds by then, its memory tells little. */
const IN_A_ROW = 4000
const MOST_TIME = 1000
/** The machine may be busy. */
const PATIENCE = 180_000
const WORST_TOLD = 3

const [first = USUAL_FILES, kind, number, end, folder] = process.argv.slice(2)

/** The findings of some files, read in a program of their own: a reader may never end, or take it down. */
async function findings(kind: string, from: number, to: number): Promise<Finding[]> {
  const folder = mkdtempSync(path.join(os.tmpdir(), 'damaged-'))
  const found: Finding[] = []
  while (from < to) {
    const args = ['read', kind, from, to, folder].map(String)
    const program = fork(process.argv[1], args, { stdio: ['ignore', 'ignore', 'ignore', 'ipc'] })
    let patience = setTimeout(() => {}, 0)
    from = await new Promise<number>((resolve) => {
      let at = from
      program.on('message', (told: number | Finding) => {
        if (typeof told === 'object') return found.push(told)
        at = told
        clearTimeout(patience)
        patience = setTimeout(() => program.kill('SIGKILL'), PATIENCE)
      })
      program.on('exit', (_, signal) => {
        clearTimeout(patience)
        if (at < to) found.push({ kind, number: at, time: 0, fault: `The reader ended by ${signal}` })
        resolve(at + 1)
      })
    })
  }
  rmSync(folder, { recursive: true })
  return found
}

async function damageFiles(files: number, kinds: readonly string[]) {
  const each = Math.ceil(files / kinds.length)
  const starts = Array.from({ length: Math.ceil(each / IN_A_ROW) }, (_, i) => i * IN_A_ROW)
  let faults = 0
  for (const kind of kinds) {
    const read = (from: number) => findings(kind, from, Math.min(each, from + IN_A_ROW))
    const found = (await inOrder(starts, AT_ONCE, read)).flat().sort((a, b) => b.time - a.time)
    const isFault = ({ time, fault }: Finding) => fault || time > MOST_TIME
    const worst = [...found.filter(isFault), ...found].slice(0, WORST_TOLD)
    const told = [...new Set(worst)].map(
      ({ number, time, fault }) => `${number}: ${fault ?? milliseconds(time)}`,
    )
    report(kind, told.join(', ') || 'none worth telling')
    faults += found.filter(isFault).length
  }
  report(`${each * kinds.length} damaged files`, `${faults} were not read as they should be`)
  if (faults) process.exitCode = 1
}

if (first === 'read') {
  await readDamaged(kind, Number(number), Number(end), folder, (told) => process.send!(told))
} else if (!number) {
  await damageFiles(Number(first), kind ? [kind] : Object.keys(READERS))
} else {
  const folder = 'build/damaged'
  mkdirSync(folder, { recursive: true })
  await readDamaged(kind, Number(number), Number(number) + 1, folder, console.log, 0)
}
