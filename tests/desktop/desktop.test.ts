import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises'
import path from 'node:path'
import { attachPage } from '../attached-page'
import { HostDialogs } from '../host-dialogs'
import { expect, test } from './desktop'

test('the window is held back until the main process lets it go', async ({ desktop, page }) => {
  const close = () => page.close({ runBeforeUnload: true })
  await close()
  await desktop.reported('closeRequest')
  await expect(page).toHaveTitle('A design')
  await desktop.call('setMayClose', true)
  await close()
  await desktop.reported('closed')
})

test('a window does not close under an open dialog', async ({ desktop, page, dialogs }) => {
  const answer = desktop.call('messageBox', { message: 'Really?', buttons: ['Yes', 'No'] })
  await dialogs.open.waitFor()
  await desktop.call('setMayClose', true)
  await page.close({ runBeforeUnload: true })
  await dialogs.press('Yes')
  expect(await answer).toEqual({ response: 0 })
  expect(desktop.reports.map(({ event }) => event)).not.toContain('closeRequest')
})

test('a page that crashes comes back, with the dialog that it showed', async ({ desktop, page, folder }) => {
  const answer = desktop.call('messageBox', { message: 'Really?', buttons: ['Yes', 'No'], cancelId: 1 })
  await new HostDialogs(page).open.waitFor()
  const session = await page.context().newCDPSession(page)
  await session.send('Page.crash').catch(() => {})
  await desktop.reported('gone', 'crashed')
  // Playwright gives up a page that has crashed, and needs to be told of it anew.
  const again = await attachPage(desktop.program, path.join(folder, 'data'))
  await new HostDialogs(again.page).open.waitFor()
  // Enter still answers after a click beside the dialog.
  await again.page.mouse.click(5, 5)
  await again.page.keyboard.press('Enter')
  expect(await answer).toEqual({ response: 0 })
})

test('a window whose browser was killed opens again, with the last settings', async ({
  desktop,
  page,
  folder,
}) => {
  await page.evaluate(() => localStorage.setItem('theme', 'dark'))
  // The browser writes it down soon, but tells nobody when.
  const store = path.join(folder, 'data/window/Default/Local Storage')
  await expect(async () => {
    const names = await readdir(store, { recursive: true })
    const texts = names.map((name) => readFile(path.join(store, name), 'latin1').catch(() => ''))
    expect((await Promise.all(texts)).join()).toContain('dark')
  }).toPass()
  const session = await page.context().browser()!.newBrowserCDPSession()
  const { processInfo } = await session.send('SystemInfo.getProcessInfo')
  process.kill(processInfo.find(({ type }) => type === 'browser')!.id, 'SIGKILL')
  // Windows tells no difference.
  await desktop.reported('gone', process.platform === 'win32' ? 'crashed' : 'killed')
  const again = await attachPage(desktop.program, path.join(folder, 'data'))
  await expect(again.page).toHaveTitle('A design')
  expect(await again.page.evaluate(() => localStorage.getItem('theme'))).toBe('dark')
})

test('a later start is told to the first copy, and ends', async ({ desktop, page, start }) => {
  await expect(page).toHaveTitle('A design')
  const second = start()
  await second.reported('isSecond')
  await desktop.reported('secondStart')
  await expect.poll(() => second.program.exitCode).toBe(0)
})

test('the page never leaves its window', async ({ desktop, page }) => {
  await page.evaluate(() => {
    location.href = 'https://example.com/moved'
  })
  await page.evaluate(() => void window.open('https://example.com/opened'))
  const links = '<a href="https://example.com/new" target="_blank">New</a><a href="#part">Part</a>'
  await page.locator('body').evaluate((body, links) => {
    body.innerHTML = links
  }, links)
  await page.getByText('New').click()
  for (const place of ['moved', 'opened', 'new'])
    await desktop.reported('link', `https://example.com/${place}`)
  await page.getByText('Part').click()
  await expect(page).toHaveURL('http://studio.localhost/#part')
  expect(page.context().pages()).toHaveLength(1)

  // Writing the page anew takes away the listeners that guard it.
  await page.setContent(links.replace('new', 'guarded'))
  await page.getByText('New').click()
  await desktop.reported('link', 'https://example.com/guarded')
  await expect.poll(() => page.context().pages()).toHaveLength(1)
})

test('the menu has its keys before the page, and a text field keeps those for typing', async ({
  desktop,
  page,
}) => {
  await desktop.call('setMenu', [
    { label: 'Save', accelerator: 'CmdOrCtrl+S' },
    { label: 'Undo', accelerator: 'CmdOrCtrl+Z' },
  ])
  const heard = () => page.evaluate(() => (window as { heard?: string[] }).heard)
  await page.evaluate(() => {
    const heard: string[] = []
    Object.assign(window, { heard })
    window.addEventListener('keydown', ({ key }) => heard.push(key), { capture: true })
  })
  await page.locator('#field').fill('rose')
  await page.keyboard.press('Control+z')
  await expect(page.locator('#field')).toHaveValue('')
  await page.keyboard.press('Control+s')
  await desktop.reported('menu', 'Save')
  // The menu gives the focus back, so that one can type on.
  await expect(page.locator('#field')).toBeFocused()
  await page.locator('#field').blur()
  await page.keyboard.press('Control+z')
  await desktop.reported('menu', 'Undo')
  expect(await heard()).toEqual(['Control', 'z', 'Control', 'Control'])

  // The page hears these, and the browser none of its own.
  const isLeft = await page.locator('#field').evaluate((field) =>
    ['F5', 'F12', 'Escape'].map((key) => {
      const press = { key, shiftKey: key === 'Escape', bubbles: true, cancelable: true }
      return field.dispatchEvent(new KeyboardEvent('keydown', press))
    }),
  )
  expect(isLeft).toEqual([false, false, false])
})

test('a key after a press on the drawing is not for the field that was left, however late the menu is', async ({
  desktop,
  page,
}) => {
  test.skip(process.platform === 'win32', 'No process can be halted there.')
  await desktop.call('setMenu', [{ label: 'Save', accelerator: 'CmdOrCtrl+S' }])
  await page.evaluate(() => document.body.append(document.createElement('canvas')))
  const field = page.locator('#field')
  await field.fill('rose')
  desktop.program.kill('SIGSTOP')
  await page.keyboard.press('Control+s')
  await page.keyboard.press('s')
  await page.locator('canvas').click()
  await page.keyboard.press('t')
  desktop.program.kill('SIGCONT')
  await desktop.reported('menu', 'Save')
  await expect(field).toHaveValue('roses')
  await expect(field).not.toBeFocused()
})

test('a key that is pressed right after a dialog was left is for the page', async ({
  desktop,
  dialogs,
  page,
}) => {
  test.skip(process.platform === 'win32', 'No process can be halted there.')
  await desktop.call('setMenu', [{ label: 'Open', accelerator: 'CmdOrCtrl+O' }])
  const ways = [
    { name: 'chooseFile', options: { subject: 'designs' }, left: null },
    { name: 'messageBox', options: { message: 'Really?', buttons: ['Yes', 'No'] }, left: { response: 1 } },
  ]
  for (const { name, options, left } of ways) {
    const answer = desktop.call(name, options)
    await dialogs.open.waitFor()
    desktop.reports.length = 0
    desktop.program.kill('SIGSTOP')
    await page.keyboard.press('Escape')
    await page.keyboard.press('Control+o')
    desktop.program.kill('SIGCONT')
    expect(await answer).toEqual(left)
    await desktop.reported('menu', 'Open')
  }
})

test('files are chosen with the keyboard alone', async ({ desktop, page, dialogs, folder }) => {
  const home = path.join(folder, 'designs')
  await mkdir(path.join(home, 'roses'), { recursive: true })
  for (const name of ['rose 2.qndl', 'rose 10.qndl', 'note.txt'])
    await writeFile(path.join(home, 'roses', name), name)
  const filters = [{ name: 'Designs', extensions: ['qndl'] }]

  const opened = desktop.call('chooseFiles', { subject: 'designs', defaultPath: home, filters })
  await dialogs.open.waitFor()
  await page.keyboard.type('ros')
  await page.keyboard.press('Enter')
  await expect(dialogs.entries).toHaveText([/rose 2/, /rose 10/])
  await page.keyboard.press('Control+a')
  await page.keyboard.press('Enter')
  expect(await opened).toEqual(['rose 2.qndl', 'rose 10.qndl'].map((name) => path.join(home, 'roses', name)))

  // The next dialog of the same subject begins where the last one ended; others know their own places.
  const exported = desktop.call('chooseSavePath', { subject: 'exports', firstFolder: home, filters })
  await expect(dialogs.open.locator('.step.last')).toHaveText('designs')
  await page.keyboard.press('Escape')
  expect(await exported).toBeNull()
  const saved = desktop.call('chooseSavePath', { subject: 'designs', defaultPath: 'rose 2', filters })
  await expect(dialogs.open).toHaveAccessibleName('Save As')
  await page.keyboard.press('Enter')
  await expect(dialogs.open).toContainText('“rose 2.qndl” is already there')
  await page.keyboard.press('Escape')
  await page.keyboard.press('Control+Shift+N')
  await page.keyboard.type('tulips')
  await page.keyboard.press('Enter')
  await expect(dialogs.open.locator('.step.last')).toHaveText('tulips')
  await dialogs.open.getByLabel('File name').fill('tulip')
  await page.keyboard.press('Enter')
  expect(await saved).toBe(path.join(home, 'roses', 'tulips', 'tulip.qndl'))
})

test('what is typed takes the place of the suggested name but for its extension', async ({
  desktop,
  dialogs,
  page,
  folder,
}) => {
  const filters = [{ name: 'Designs', extensions: ['qndl'] }]
  for (const suggested of ['Image at 10.22.31', 'rose 1.2.qndl']) {
    const defaultPath = path.join(folder, suggested)
    const saved = desktop.call('chooseSavePath', { subject: 'designs', defaultPath, filters })
    await dialogs.open.waitFor()
    await page.keyboard.type('Müller')
    await expect(dialogs.open.getByLabel('File name')).toHaveValue(/^Müller(\.qndl)?$/)
    await page.keyboard.press('Enter')
    expect(await saved).toBe(path.join(folder, 'Müller.qndl'))
    // Else the next round would find the dialog that is about to close, and type into that.
    await dialogs.open.waitFor({ state: 'detached' })
  }
})

test('a dialog tells what is wrong with a folder, and nothing is read without one', async ({
  desktop,
  dialogs,
  page,
  folder,
}) => {
  const chosen = desktop.call('chooseFolder', { subject: 'designs', defaultPath: folder })
  await dialogs.open.waitFor()
  await page.keyboard.press('Control+l')
  await page.keyboard.type('/no/such/folder')
  await page.keyboard.press('Enter')
  await expect(dialogs.open.getByRole('alert')).toHaveText('The folder “folder” no longer exists.')
  await dialogs.entries.filter({ hasText: 'page' }).first().dblclick()
  await expect(dialogs.open.locator('.step.last')).toHaveText('page')
  await page.keyboard.press('Alt+ArrowUp')
  await expect(dialogs.open.locator('.step.last')).toHaveText(path.basename(folder))
  await dialogs.press('Choose')
  expect(await chosen).toBe(folder)

  const answer = await page.evaluate(async () => {
    const line = new WebSocket(`ws://${location.host}/desktop`)
    await new Promise((resolve) => line.addEventListener('open', resolve))
    line.send(JSON.stringify({ kind: 'request', id: 7, name: 'readFolder', values: [1, '/'] }))
    return new Promise((resolve) => line.addEventListener('message', ({ data }) => resolve(JSON.parse(data))))
  })
  expect(answer).toMatchObject({ kind: 'failure', message: 'This dialog is not open.' })
})

test('folders open whatever their names would mean by themselves', async ({ desktop, dialogs, folder }) => {
  await mkdir(path.join(folder, '~old', '~'), { recursive: true })
  const chosen = desktop.call('chooseFolder', { subject: 'designs', defaultPath: folder })
  await dialogs.entries.filter({ hasText: '~old' }).dblclick()
  await expect(dialogs.open.locator('.step.last')).toHaveText('~old')
  await dialogs.entries.filter({ hasText: '~' }).click()
  await dialogs.press('Choose')
  expect(await chosen).toBe(path.join(folder, '~old', '~'))
})

test('the page learns where its files lie', async ({ page, folder }) => {
  const file = path.join(folder, 'rose.qndl')
  await writeFile(file, '')
  await page.locator('#field').evaluate((field: HTMLInputElement) => {
    field.type = 'file'
  })
  // Playwright would hand over a copy.
  const session = await page.context().newCDPSession(page)
  const { result } = await session.send('Runtime.evaluate', { expression: 'field' })
  await session.send('DOM.setFileInputFiles', { objectId: result.objectId, files: [file] })
  const paths = await page.locator('#field').evaluate((field: HTMLInputElement) => {
    const { desktop } = window as unknown as {
      desktop: { filePaths(files: Iterable<unknown>): Promise<string[]> }
    }
    return desktop.filePaths([...field.files!, new File([], 'made.txt')])
  })
  expect(paths).toEqual([file, ''])
})

test('nobody else on the machine is shown the application', async ({ page }) => {
  const [{ value }] = await page.context().cookies()
  expect(value).toHaveLength(64)
  await page.context().clearCookies()
  await page.evaluate(() => location.reload())
  await expect(page.locator('#splash')).toBeVisible()
  const status = await page.evaluate(async () => {
    const line = new WebSocket(`ws://${location.host}/bridge`)
    return new Promise((resolve) => {
      line.addEventListener('open', () => resolve('open'))
      line.addEventListener('error', () => resolve('refused'))
    })
  })
  expect(status).toBe('refused')
})
