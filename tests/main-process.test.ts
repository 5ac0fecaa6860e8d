import { execFileSync, spawnSync } from 'node:child_process'
import { copyFile } from 'node:fs/promises'
import path from 'node:path'
import { chooseExit, expect, isRunning, PROGRAM, tell, test } from './application'
import { headless } from './attached-page'

/** The programs that the process has started and that still run, with their ids. */
function programsOf(parent: string): { id: number; command: string }[] {
  const all = execFileSync('ps', ['-A', '-o', 'pid=,ppid=,args='], { encoding: 'utf8' })
  const rows = all.split('\n').map((line) => line.trim().split(/\s+/))
  return rows
    .filter(([, of]) => of === parent)
    .map(([id, , ...command]) => ({ id: Number(id), command: command.join(' ') }))
}

test.skip(process.platform === 'win32', 'It has neither signals nor "ps".')

test('brings a dead engine back when asked, and ends without leaving a process', async ({
  page,
  readLog,
}) => {
  const [, main] = /PID (\d+)/.exec(await readLog()) ?? []
  const engines = () => programsOf(main).filter(({ command }) => command.includes('engine.js'))
  const [first] = engines()
  process.kill(first.id, 'SIGKILL')
  await expect.poll(readLog).toContain('signal=SIGKILL intentional=false')
  await tell(page, { kind: 'request', id: 0, name: 'restartSidecar', values: [] })
  await expect.poll(() => engines().length).toBe(1)

  const started = [...programsOf(main), { id: Number(main) }]
  const running = () => started.filter(({ id }) => isRunning(id))
  expect(running().length).toBeGreaterThan(2)
  await chooseExit(page)
  await expect.poll(running).toEqual([])
  expect(await readLog()).not.toContain('[ERROR]')
})

test('words that an engine leaves waiting are made by the next one, but for what was undone', async ({
  page,
  readLog,
}) => {
  await page.setViewportSize({ width: 1440, height: 900 })
  const [, main] = /PID (\d+)/.exec(await readLog()) ?? []
  const [engine] = programsOf(main).filter(({ command }) => command.includes('engine.js'))
  process.kill(engine.id, 'SIGSTOP')
  await page.clock.install()
  for (const [place, name] of ['Anna', 'Berta', 'Carla'].entries()) {
    await page.keyboard.press('t')
    await page.mouse.click(500, 350 + 100 * place)
    await page.keyboard.type(name)
    await page.keyboard.press('Control+Enter')
    if (name === 'Berta') await page.keyboard.press('Control+z')
  }
  const again = page.getByRole('button', { name: 'Restart the Engine' })
  await expect(page.getByText('An edit is still being made.')).toBeVisible()
  await page.clock.fastForward(10_000)
  await again.click()
  // Whoever presses on would end the new engine, and lose a word with it.
  expect(await again.isVisible()).toBe(false)
  await page.getByRole('tab', { name: 'Objects' }).click()
  await expect(page.getByRole('listbox', { name: 'Objects' }).getByRole('option')).toHaveText([
    /Anna/,
    /Carla/,
  ])
})

test('a word that its engine keeps waiting holds up no other design', async ({ page, readLog }) => {
  await page.setViewportSize({ width: 1440, height: 900 })
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const objects = page.getByRole('listbox', { name: 'Objects' }).getByRole('option')
  const draw = async (x: number) => {
    await page.keyboard.press('z')
    for (const [dx, dy] of [
      [0, 0],
      [80, 0],
      [80, 80],
    ])
      await page.mouse.click(x + dx, 400 + dy)
    await page.keyboard.press('Enter')
  }
  const [, main] = /PID (\d+)/.exec(await readLog()) ?? []
  const [engine] = programsOf(main).filter(({ command }) => command.includes('engine.js'))
  await draw(500)
  process.kill(engine.id, 'SIGSTOP')
  await page.keyboard.press('t')
  await page.mouse.click(500, 600)
  await page.keyboard.type('Anna')
  await page.keyboard.press('Control+Enter')
  await page.keyboard.press('Control+n')
  await expect(tab('Untitled 2')).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'Objects' }).click()

  await tab('Untitled 2').click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'Merge Designs…' }).click()
  const dialog = page.getByRole('dialog', { name: 'Merge Designs' })
  await dialog.getByRole('button', { name: 'Merge', exact: true }).click()
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  await tab('Untitled').click({ button: 'middle' })
  await draw(500)
  await expect(objects).toHaveCount(1)

  process.kill(engine.id, 'SIGCONT')
  const question = page.getByRole('alertdialog', { name: 'Unsaved changes' })
  await question.getByRole('button', { name: /^Don.t save/i }).click()
  await expect(tab('Untitled')).toHaveCount(0)
  await expect(objects).toHaveCount(1)
})

test('a dead engine is brought back from the screen that needs it', async ({ page, readLog }) => {
  for (const name of ['Tools', 'Multi-Hoop…']) await page.getByRole('menuitem', { name, exact: true }).click()
  const screen = page.getByRole('dialog', { name: 'Multi-Hoop' })
  await expect(screen).toContainText('Ready')
  const [, main] = /PID (\d+)/.exec(await readLog()) ?? []
  const [engine] = programsOf(main).filter(({ command }) => command.includes('engine.js'))
  process.kill(engine.id, 'SIGKILL')
  const notice = page.getByRole('alertdialog', { name: 'The stitch engine has stopped.' })
  await notice.getByRole('button', { name: 'Restart the Engine' }).click()
  await expect(notice).toBeHidden()
  await screen.getByRole('button', { name: 'More columns' }).click()
  await expect(screen).toContainText('2 hoopings')
  await expect(screen).toContainText('Ready')
  await expect(screen.getByRole('alert')).toBeHidden()
})

test('works on when the terminal that it was started from is closed', async ({ start, readLog }) => {
  const { program } = await start()
  program.stderr!.destroy()
  const [engine] = programsOf(String(program.pid)).filter(({ command }) => command.includes('engine.js'))
  process.kill(engine.id, 'SIGKILL')
  await expect.poll(readLog).toContain('signal=SIGKILL intentional=false')
  expect(await readLog()).not.toContain('EPIPE')
})

test('opens the designs that it is started with, in the window that is there', async ({
  start,
  folder,
  userData,
}) => {
  const templates = path.join(import.meta.dirname, '../resources/starter-library/My Templates')
  for (const name of ['Anchor.qndl', 'Daisy.qndl'])
    await copyFile(path.join(templates, name), path.join(folder, name))
  const { page } = await start(path.join(folder, 'Anchor.qndl'))
  await expect(page).toHaveTitle(/^Anchor/)
  spawnSync(process.execPath, [PROGRAM, 'Daisy.qndl'], { cwd: folder, env: headless(userData) })
  await expect(page).toHaveTitle(/^Daisy/)
  await expect(page.getByLabel('Open designs').getByRole('tab')).toHaveCount(2)
})
