// Changes the design and the view in the real application, time and again. Notes how long it takes until the canvas is
// painted, and how long the window's thread and the main process work for it: that hardly depends on what else is running.
import type { ChildProcess } from 'node:child_process'
import { appendFileSync, readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { test } from '../../tests/application'
import { attachPage } from '../../tests/attached-page'
import { HostDialogs } from '../../tests/host-dialogs'
import type { StepTimes } from './step-times'

const file = process.env.LARGE_DESIGN!
const RUNS = 12
const WARM_UP = 3
const OPENED_MS = 15_000
/** All that a step sets going has ended by then. */
const REST_MS = 1200

const rest = (ms = REST_MS) => new Promise((resolve) => setTimeout(resolve, ms))

test(path.basename(file), async ({ start, userData }) => {
  const { program, page: first } = await start()
  const dialogs = new HostDialogs(first)
  await first.keyboard.press('Control+o')
  await dialogs.goTo(path.dirname(file))
  await dialogs.open.getByLabel('File name').fill(path.basename(file))
  await dialogs.open
    .locator('.primary')
    .evaluate((button) => setTimeout(() => (button as HTMLElement).click(), 1000))
  // Whoever watches a page by its debugging port is sent a copy of every message, and all stitches are among them.
  await first.context().browser()!.close()
  await rest(OPENED_MS)
  const { browser, page } = await attachPage(program, userData)
  await page.setViewportSize({ width: 1440, height: 900 })
  await page.evaluate(notePaintings)
  const window = pageProcess(program)

  const time = async (step: string, act: () => Promise<unknown>) => {
    const before = [worked(window), worked(program.pid!)]
    await page.evaluate(() => Object.assign(globalThis, { painted: 0 }))
    await act()
    await rest()
    const [windowWork, mainWork] = [worked(window) - before[0], worked(program.pid!) - before[1]]
    const painted = await page.evaluate(() => (globalThis as unknown as Noted).painted)
    const times: StepTimes = { step, painted, windowWork, mainWork }
    appendFileSync(process.env.TIMES_FILE!, `${JSON.stringify(times)}\n`)
  }
  await page.getByRole('option').nth(3).click()
  await rest()
  for (let run = -WARM_UP; run < RUNS; run++) {
    await time(run < 0 ? 'warm-up' : 'an arrow key moves an object', () => page.keyboard.press('ArrowRight'))
  }
  await page.keyboard.press('Control+n')
  await rest()
  for (let run = 0; run < RUNS; run++) {
    await time('its tab comes to the front', () => page.keyboard.press('Control+Tab'))
    await page.keyboard.press('Control+Tab')
    await rest()
  }
  await browser.close()
})

/** How long the first thread of a process has worked. */
const worked = (id: number) => Number(readFileSync(`/proc/${id}/schedstat`, 'utf8').split(' ')[0]) / 1e6

/** The process that draws the program's page. */
function pageProcess({ pid }: ChildProcess): number {
  const read = (id: number, what: string) => {
    try {
      return readFileSync(`/proc/${id}/${what}`, 'utf8')
    } catch {
      return ''
    }
  }
  const parentOf = (id: number) => Number(/\) \S (\d+)/.exec(read(id, 'stat'))?.[1] ?? 0)
  const isOurs = (id: number): boolean => id === pid || (id > 1 && isOurs(parentOf(id)))
  const all = readdirSync('/proc').map(Number).filter(Boolean)
  return all.find((id) => read(id, 'cmdline').includes('--type=renderer') && isOurs(id))!
}

interface Noted {
  /** From the last key until a large canvas was drawn and its frame was done. */
  painted: number
}

/** Runs in the page. */
function notePaintings(): void {
  const noted = globalThis as unknown as Noted
  let pressed = 0
  window.addEventListener(
    'keydown',
    ({ timeStamp }) => {
      pressed = timeStamp
    },
    true,
  )
  const { clearRect } = CanvasRenderingContext2D.prototype
  CanvasRenderingContext2D.prototype.clearRect = function (...box) {
    clearRect.apply(this, box)
    if (noted.painted || !this.canvas.isConnected || this.canvas.width < 600) return
    const { port1, port2 } = new MessageChannel()
    requestAnimationFrame(() => port2.postMessage(0))
    port1.onmessage = () => {
      noted.painted ||= performance.now() - pressed
    }
  }
}
