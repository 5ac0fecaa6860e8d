// A small engine for the tests. It does what its requests say: {wait: FILE} answers once the file exists, {die: true}
// ends the process; in bulk, {refuse: true} fails alone and {upset: true} has all fail that came with it. Its argument says what becomes of "ping", or that it takes no notice of its closed input.
import { existsSync } from 'node:fs'
import { createInterface } from 'node:readline'

const temper = process.argv[2]
const write = (text) => process.stdout.write(text)

createInterface(process.stdin)
  .on('line', async (line) => {
    const { id, method, params } = JSON.parse(line)
    if (method === 'ping') {
      if (temper === 'dies at once') process.exit(9)
      if (temper === 'never ready') return
      if (temper === 'ready with an error') {
        return write(`${JSON.stringify({ id, error: { code: 2, message: 'No such method' } })}\n`)
      }
    }
    if (params.die) process.exit(7)
    while (params.wait && !existsSync(params.wait)) await new Promise((resolve) => setTimeout(resolve, 5))
    const failure = { error: { code: 1, message: 'Too thin.' } }
    const answerTo = (params) => (params.refuse ? failure : { result: { pid: process.pid, params } })
    const inBulk = method === 'generateStitchesInBulk' ? params.requests : null
    const answer =
      method === 'fail' || inBulk?.some(({ upset }) => upset)
        ? failure
        : inBulk
          ? { result: inBulk.map(answerTo) }
          : answerTo(params)
    const text = JSON.stringify({ id, ...answer })
    write(`\n${text.slice(0, 12)}`)
    setTimeout(() => write(`${text.slice(12)}\r\n  \nno answer\n{"id":0,"result":1}\n`), 5)
  })
  .on('close', () => {
    if (temper === 'deaf') setInterval(() => {}, 1000)
    else process.exit(0)
  })
