import { fork } from 'node:child_process'
import path from 'node:path'
import { chromium } from '@playwright/test'
import { findBrowser } from '../../src/desktop/browser/find-browser'
import { endProgram } from '../attached-page'
import { HostDialogs } from '../host-dialogs'
import { expect, PROGRAM, RunningDesktop, test } from './desktop'

test.skip(process.platform !== 'linux', 'Other systems always have a display.')

test('without a display, one browser may open the printed address', async ({ folder }) => {
  const { DISPLAY: _, WAYLAND_DISPLAY: __, ...env } = process.env
  const program = fork(PROGRAM, {
    env: {
      ...env,
      QUENDLE_USER_DATA: path.join(folder, 'data'),
      TEST_PAGE_FOLDER: path.join(folder, 'page'),
    },
    silent: true,
  })
  let printed = ''
  program.stdout!.on('data', (text) => {
    printed += text
  })
  const desktop = new RunningDesktop(program)
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] })
  try {
    await expect.poll(() => printed).toContain('http://')
    const [address] = printed.match(/http:\S+/)!
    const page = await browser.newPage()
    await page.goto(address)
    await expect(page).toHaveTitle('A design')
    expect(page.url()).not.toContain('ticket')

    const answer = desktop.call('messageBox', { message: 'Really?', buttons: ['Yes', 'No'] })
    await new HostDialogs(page).press('No')
    expect(await answer).toEqual({ response: 1 })

    const stranger = await (await browser.newContext()).newPage()
    await stranger.goto(address)
    await expect(stranger.locator('#splash')).toBeVisible()

    await page.close()
    await desktop.reported('gone', 'clean-exit')
    await expect.poll(() => printed.match(/http:\S+/g)).toHaveLength(2)
  } finally {
    await browser.close()
    await endProgram(program)
  }
})
