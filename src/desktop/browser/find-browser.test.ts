import { expect, it } from 'vitest'
import { findBrowser } from './find-browser'

const having =
  (...programs: string[]) =>
  (file: string) =>
    programs.includes(file)

it('prefers the named program, then Chromium, Chrome and Edge wherever they are', () => {
  const env = { PATH: '/usr/local/bin:/usr/bin' }
  const all = having('/usr/local/bin/google-chrome', '/usr/bin/chromium', '/opt/edge')
  expect(findBrowser({ ...env, QUENDLE_BROWSER: '/opt/edge' }, 'linux', all)).toBe('/opt/edge')
  expect(findBrowser(env, 'linux', all)).toBe('/usr/bin/chromium')
  const snap = '/snap/bin/chromium'
  const ubuntu = { PATH: '/snap/bin:/usr/bin' }
  expect(findBrowser(ubuntu, 'linux', having(snap, '/usr/bin/google-chrome'))).toBe('/usr/bin/google-chrome')
  expect(findBrowser(ubuntu, 'linux', having(snap))).toBe(snap)
  const edge = 'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe'
  const windows = { Path: 'C:\\Windows', 'PROGRAMFILES(X86)': 'C:\\Program Files (x86)' }
  expect(findBrowser(windows, 'win32', having(edge))).toBe(edge)
  const chrome = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'
  expect(findBrowser({ PATH: '/bin' }, 'darwin', having(chrome))).toBe(chrome)
})

it('says what to install when there is none, and when the named program is none', () => {
  expect(() => findBrowser({}, 'linux', having())).toThrow(/sudo apt install chromium/)
  expect(() => findBrowser({ QUENDLE_BROWSER: '/x' }, 'linux', having('/bin/chromium'))).toThrow(/"\/x"/)
})
