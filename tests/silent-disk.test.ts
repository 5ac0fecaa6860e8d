import { execFileSync } from 'node:child_process'
import { mkdir, readdir, readFile } from 'node:fs/promises'
import path from 'node:path'
import { chooseExit, expect, isRunning, tell, test } from './application'

// As many threads as `npm start` gives.
test.use({ environment: { UV_THREADPOOL_SIZE: '16' } })

test('a disk that never answers stops neither the work on others nor the end', async ({
  dialogs,
  page,
  folder,
  userData,
  readLog,
}) => {
  test.skip(process.platform === 'win32', 'There are no such pipes.')
  // Nobody ever writes into these pipes: whoever opens one waits for ever.
  const silent = path.join(folder, 'silent')
  await mkdir(silent)
  const pipes = Array.from({ length: 7 }, (_, i) => path.join(silent, `${i}.qndl`))
  execFileSync('mkfifo', pipes)
  const request = (name: string, ...values: unknown[]) => tell(page, { kind: 'request', id: 0, name, values })
  const [own, ...opened] = pipes
  for (const pipe of opened) await request('userLibraryUse', pipe, 'open')
  const notOpened = page.getByRole('alertdialog', { name: 'Open Failed' })
  // On a busy computer it comes while a file is chosen, and lies beneath that dialog.
  const dismiss = () => notOpened.getByRole('button', { name: 'OK' }).dispatchEvent('click')
  await page.addLocatorHandler(notOpened, dismiss, { noWaitAfter: true })

  const points = [
    { x: 300, y: 300 },
    { x: 500, y: 300 },
    { x: 400, y: 600 },
  ]
  const payload = { id: 'shape-1', type: 'straightBlock', color: '#cc2233', closed: true, points }
  await request('dispatch', { type: 'CreateShapeWithPoints', payload }, null)
  await expect.poll(() => readdir(path.join(userData, 'autosave')).catch(() => [])).toHaveLength(2)

  // A key would be for the message that may have come.
  await page.getByRole('button', { name: 'Save (Ctrl+S)' }).click()
  await dialogs.chooseFile(own)
  await dialogs.press('Replace')
  const failed = page.getByRole('alertdialog', { name: 'Save Failed' })
  await expect(failed).toContainText("The disk isn't responding.")
  await failed.getByRole('button', { name: 'Save As…' }).click()
  await dialogs.chooseFile(path.join(folder, 'rose.qndl'))
  await expect(page).toHaveTitle('rose.qndl — Quendle Studio')
  expect(String(await readFile(path.join(folder, 'rose.qndl')))).toContain('shape-1')

  const [, main] = /PID (\d+)/.exec(await readLog()) ?? []
  await chooseExit(page)
  await expect.poll(() => isRunning(Number(main))).toBe(false)
})
