import type { Page } from '@playwright/test'
import type { PageMessage } from '../src/bridge/messages'
import type { PageDesktop } from '../src/bridge/page'
import { expect, tell, test } from './application'

const drawing = (id: string): PageMessage => {
  const points = [100, 500].flatMap((x) => [100, 500].map((y) => ({ x, y: x === 100 ? y : 600 - y })))
  const payload = { id, type: 'straightBlock', color: '#cc2233', closed: true, points }
  const values = [{ type: 'CreateShapeWithPoints', payload }, null]
  return { kind: 'request', id: 0, name: 'dispatch', values }
}
const draw = (page: Page, id: string) => tell(page, drawing(id))
/** Gives the main process its hands full: what the user asks for waits behind these. */
const keepBusy = (page: Page) =>
  page.evaluate(
    (message) => {
      const { channel } = (window as unknown as { desktop: PageDesktop }).desktop
      for (let i = 0; i < 2000; i++) channel.send(message)
    },
    JSON.stringify({ kind: 'request', id: 0, name: 'duplicateTab', values: ['tab-0'] }),
  )
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

test('designs are named, moved and merged by their tabs', async ({ page }) => {
  await draw(page, 'shape-1')
  await page.getByRole('button', { name: 'New design', exact: true }).click()
  await tab(page, 'Untitled').dblclick()
  await page.keyboard.type('Rose')
  await tab(page, 'Untitled 2').click()
  await expect(page.getByRole('combobox', { name: 'Border Type' })).toHaveCount(1)
  await expect(tab(page, 'Rose')).toHaveAttribute('aria-selected', 'false')

  await tab(page, 'Rose').hover()
  await page.mouse.down()
  const { x = 0, y = 0, width = 0 } = (await tab(page, 'Untitled 2').boundingBox()) ?? {}
  await page.mouse.move(x + width - 4, y + 8, { steps: 4 })
  await page.mouse.up()
  await expect(page.getByRole('tablist', { name: 'Open designs' }).getByRole('tab')).toHaveText([
    'Untitled 2',
    'Rose',
  ])

  await tab(page, 'Untitled 2').click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'Merge Designs…' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Merge', exact: true }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(page).toHaveTitle('• Untitled 2 — Quendle Studio')
})

test('a burst of edits is taken in whole', async ({ page }) => {
  const errors: Error[] = []
  page.on('pageerror', (error) => errors.push(error))
  const burst = Array.from({ length: 120 }, (_, i) => JSON.stringify(drawing(`shape-${i}`)))
  await page.evaluate((messages) => {
    const { channel } = (window as unknown as { desktop: PageDesktop }).desktop
    for (const message of messages) channel.send(message)
  }, burst)
  await expect(async () => {
    await page.keyboard.press('Control+a')
    await expect(page.getByText('120 objects').first()).toBeVisible({ timeout: 300 })
  }).toPass()
  expect(errors).toEqual([])
})

test('what is typed after a switch of designs is for the one that comes', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  const objects = page.getByRole('listbox', { name: 'Objects' }).getByRole('option')
  await draw(page, 'shape-1')
  await page.keyboard.press('Control+n')
  await expect(tab(page, 'Untitled 2')).toHaveAttribute('aria-selected', 'true')
  for (const id of ['shape-2', 'shape-3', 'shape-4']) await draw(page, id)
  await expect(objects).toHaveCount(3)
  await keepBusy(page)
  for (const keys of ['Control+Tab', 'Control+a', 'Control+d', 'Control+Tab', 'Control+a', 'Delete'])
    await page.keyboard.press(keys)
  await expect(tab(page, 'Untitled 2')).toHaveAttribute('aria-selected', 'true')
  await expect(objects).toHaveCount(0)
  await page.keyboard.press('Control+Tab')
  await expect(objects).toHaveCount(2)
})

test('a word that is placed and typed right after Ctrl+N comes into the new design', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  const objects = page.getByRole('listbox', { name: 'Objects' }).getByRole('option')
  await draw(page, 'shape-1')
  await expect(objects).toHaveCount(1)
  await keepBusy(page)
  await page.keyboard.press('Control+n')
  await page.keyboard.press('t')
  await page.mouse.click(700, 500)
  await page.keyboard.type('Rose')
  await page.keyboard.press('Control+Enter')
  await expect(page.getByRole('textbox', { name: 'Wording' })).toHaveValue('Rose')
  await expect(tab(page, 'Untitled 2')).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'Objects' }).click()
  await expect(objects).toHaveText([/^1?Rose/])
  await tab(page, 'Untitled').click()
  await expect(objects).toHaveCount(1)
})

test('what is typed after opening or closing never changes the design that is left', async ({
  page,
  dialogs,
  folder,
}) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  const objects = page.getByRole('listbox', { name: 'Objects' }).getByRole('option')
  /** As fast as a hand that knows its keys. */
  const type = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key, { delay: 15 })
  }
  await draw(page, 'shape-1')
  await page.keyboard.press('Control+s')
  await dialogs.chooseFile(`${folder}/rose.qndl`)
  await expect(page).toHaveTitle('rose.qndl — Quendle Studio')
  await page.keyboard.press('Control+n')
  await expect(tab(page, 'Untitled')).toHaveAttribute('aria-selected', 'true')
  for (const id of ['shape-2', 'shape-3', 'shape-4']) await draw(page, id)
  await expect(objects).toHaveCount(3)
  await tab(page, 'rose.qndl').click({ button: 'middle' })
  await expect(tab(page, 'rose.qndl')).toHaveCount(0)

  await page.keyboard.press('Control+o')
  await dialogs.goTo(folder)
  await dialogs.open.getByLabel('File name').fill('rose.qndl')
  await type('Enter', 'Control+a', 'Control+d')
  await expect(tab(page, 'rose.qndl')).toHaveAttribute('aria-selected', 'true')
  await expect(objects).toHaveCount(2)

  const question = page.getByRole('alertdialog', { name: 'Unsaved changes' })
  await type('Control+w', 'Control+a', 'Delete')
  await expect(question).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(objects).toHaveCount(2)

  await page.keyboard.press('Control+w')
  await question.getByRole('button', { name: /^Don.t save/i }).focus()
  await type('Enter', 'Control+a', 'Control+d')
  await expect(tab(page, 'rose.qndl')).toHaveCount(0)
  await expect(objects).toHaveCount(6)
})

test('Escape closes one thing at a time, and what lies under a dialog gets no keys', async ({ page }) => {
  await page.getByRole('button', { name: 'New design', exact: true }).click()
  await tab(page, 'Untitled 2').click({ button: 'right' })
  await page.getByRole('menuitem', { name: 'Merge Designs…' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Merge', exact: true }).click()
  const question = page.getByRole('alertdialog', { name: 'Nothing to Merge' })
  await expect(question).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(question).toBeHidden()
  await expect(page.getByRole('dialog', { name: 'Merge Designs' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await draw(page, 'shape-1')
  await expect(page).toHaveTitle('• Untitled 2 — Quendle Studio')
  await page.keyboard.press('Control+a')
  await page.keyboard.press('Control+w')
  await expect(page.getByRole('alertdialog', { name: 'Unsaved changes' })).toBeVisible()
  // Undone, the design would have nothing to lose; and the menu's keys would open another.
  await page.keyboard.press('Control+z')
  await page.keyboard.press('Control+n')
  await page.keyboard.press('Escape')
  await expect(page).toHaveTitle('• Untitled 2 — Quendle Studio')
  await page.keyboard.press('Control+z')
  await expect(page).toHaveTitle('Untitled 2 — Quendle Studio')
})

test('an open menu closes when the language changes', async ({ page }) => {
  const menu = page.getByRole('menu')
  await page.getByRole('menuitem', { name: 'Help' }).click()
  await expect(menu).toBeVisible()
  await tell(page, { kind: 'request', id: 0, name: 'setPreferences', values: [{ language: 'de' }] })
  await expect(page.getByRole('menuitem', { name: 'Hilfe' })).toBeVisible()
  await expect(menu).toBeHidden()
})

test('a search for updates is answered', async ({ page }) => {
  await page.keyboard.press('Control+,')
  await page.getByRole('tab', { name: /^Updates/ }).click()
  await page.getByRole('button', { name: 'Check for updates' }).click()
  await expect(page.getByText('Updates are not set up in this build.')).toBeVisible()
})

test('a letter that two menus share opens each in turn', async ({ page }) => {
  await tell(page, { kind: 'request', id: 0, name: 'setPreferences', values: [{ language: 'es' }] })
  await expect(page.getByRole('menuitem', { name: 'Ventana' })).toBeVisible()
  for (const name of ['Ver', 'Ventana', 'Ver']) {
    await page.keyboard.press('Alt+v')
    await expect(page.getByRole('menu', { name })).toBeVisible()
  }
})

test('the tools stand in even rows again when the words beside them become longer', async ({ page }) => {
  const speak = async (language: string, help: string) => {
    await tell(page, { kind: 'request', id: 0, name: 'setPreferences', values: [{ language }] })
    await expect(page.getByRole('menuitem', { name: help })).toBeVisible()
  }
  const width = async () =>
    (await page.getByRole('toolbar', { name: 'Draw and edit tools' }).boundingBox())?.width
  await page.setViewportSize({ width: 1440, height: 900 })
  await expect.poll(width).toBeLessThan(800)
  const even = await width()
  await speak('de', 'Hilfe')
  // In German all of them have room in one row.
  await page.setViewportSize({ width: 1280, height: 900 })
  await page.setViewportSize({ width: 1440, height: 900 })
  await speak('en', 'Help')
  await expect.poll(width).toBe(even)
})

test('on German and French keyboards, keys do what is printed on them', async ({ page }) => {
  /** Z and Y have each other's places there, and on a French one Z and W. */
  const press = (key: string, ctrlKey = false, code = key === 'z' ? 'KeyY' : 'KeyZ') =>
    page.evaluate(
      (init) => document.body.dispatchEvent(new KeyboardEvent('keydown', { ...init, bubbles: true })),
      { key, ctrlKey, code, keyCode: key.toUpperCase().charCodeAt(0) },
    )
  await draw(page, 'shape-1')
  await expect(page).toHaveTitle('• Untitled — Quendle Studio')
  await press('z', true)
  await expect(page).toHaveTitle('Untitled — Quendle Studio')
  await press('y', true)
  await expect(page).toHaveTitle('• Untitled — Quendle Studio')
  const isTakenUp = (tool: RegExp) =>
    expect(page.getByRole('button', { name: tool })).toHaveAttribute('aria-pressed', 'true')
  await press('z')
  await isTakenUp(/^Closed Straight Line \(Z\)/)
  await press('w')
  await isTakenUp(/^Click to Object \(W\)/)
  await press('z', false, 'KeyW')
  await isTakenUp(/^Closed Straight Line \(Z\)/)
})

test('what was typed counts before the menu acts on the design', async ({ page, dialogs }) => {
  await tab(page, 'Untitled').dblclick()
  await page.keyboard.type('Rose')
  await page.keyboard.press('Control+s')
  await expect(dialogs.open.getByLabel('File name')).toHaveValue('Rose.qndl')
})

test('in a small window every button is in sight, the hoop has most of the canvas, and F1 tells how the tools are used', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1366, height: 900 })
  await expect(page.getByRole('button', { name: 'Split Border' })).toBeInViewport({ ratio: 1 })
  await page.setViewportSize({ width: 1366, height: 700 })
  const zoom = page.getByRole('button', { name: 'Zoom. Click for 100%' })
  await expect.poll(async () => Number.parseInt((await zoom.textContent())!, 10)).toBeGreaterThan(40)

  await page.keyboard.press('k')
  await page.keyboard.press('F1')
  const help = page.getByRole('dialog', { name: 'Tips and Keys' })
  await expect(help.getByRole('option', { name: 'Slice' })).toHaveAttribute('aria-selected', 'true')
  await help.getByRole('tab', { name: 'Keys' }).click()
  await expect(help.getByText('Save As…')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(help).toHaveCount(0)
})

test('with a large interface in a small window, the buttons of a panel stay in sight', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 720 })
  await page.keyboard.press('Control+,')
  await page.getByRole('tab', { name: /^Appearance/ }).click()
  await page.getByRole('radio', { name: '150%' }).click()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Appliqué', exact: true }).click()
  const panel = page.getByRole('dialog', { name: 'Make Appliqué' })
  await expect(panel.getByRole('button', { name: 'Make Appliqué' })).toBeInViewport({ ratio: 1 })
  await panel.press('Escape')

  await page.getByRole('button', { name: /^Basic Shapes/ }).click()
  await expect(page.getByRole('button', { name: /^Open Design Elements/ })).toBeInViewport({ ratio: 1 })
})
