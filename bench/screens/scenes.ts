// Every screen of the application, and how somebody comes to it.
import path from 'node:path'
import { expect, type Page } from '@playwright/test'
import { HostDialogs } from '../../tests/host-dialogs'
import { begins, called } from './words'

const SETTLE_MS = 700
const PICTURE = path.resolve('resources/icon.png')
const SLOWEST_MS = 60_000
/** What a screen tells while it isn't ready. */
const WORK = [
  'monogram.building',
  'multiHoop.reading',
  'multiHoop.splitting',
  'multiHoop.splittingDesign',
  'app.loadedLater.loading',
  'app.importScreen.segmenting',
  'app.smartTracePanel.tracing',
  'photoStitch.stitching',
  'photoStitch.stitchingPhoto',
]

/** Menus and their items by the ends of their keys. */
const menu =
  (name: string, ...items: string[]) =>
  async (page: Page) => {
    await page
      .getByRole('menuitem', { name: called(`menu.${name}`) })
      .first()
      .click()
    for (const item of items) {
      const one = page.getByRole('menuitem', { name: begins(`menu.${name}Menu.${item}`) })
      await one.last().click()
    }
  }
const press =
  (keys: string[], role: 'button' | 'tab' = 'button') =>
  (page: Page) =>
    page
      .getByRole(role, { name: called(...keys) })
      .first()
      .click()
const pressBeginning = (key: string) => (page: Page) =>
  page
    .getByRole('button', { name: begins(key) })
    .first()
    .click()

export async function openStarter(page: Page, name: string): Promise<void> {
  await menu('file', 'myTemplates')(page)
  const library = page.getByRole('dialog', { name: called('library.title') })
  await library.getByRole('option', { name }).dblclick()
  await library.waitFor({ state: 'hidden' })
}

/** Begins a design from a picture, on the screen of that name. */
const withPicture = (way: string, screen: string) => async (page: Page) => {
  await page.keyboard.press('Control+Shift+n')
  await page.getByRole('button', { name: begins(`app.newProjectGroups.${way}`) }).click()
  const chooser = new HostDialogs(page).open
  await chooser.getByLabel(called('desktop.fileName')).fill(PICTURE)
  await chooser.locator('.primary').click()
  await page.getByRole('dialog', { name: called(screen) }).waitFor()
}

const settings = (page: string) => async (window: Page) => {
  await window.keyboard.press('Control+,')
  await window
    .getByRole('dialog')
    .getByText(called(`settings.pages.${page}.name`))
    .first()
    .click()
}

/** In a narrow window, the panel of the design is folded away. */
const inPanel = (open: (page: Page) => Promise<unknown>) => async (page: Page) => {
  const unfold = page.getByRole('button', { name: called('app.activeDesignPanel.expandPanel') })
  if (await unfold.isVisible()) await unfold.click()
  await open(page)
}

/** With a design open. After each, Escape leads back to the canvas. */
export const SCENES: Readonly<Record<string, (page: Page) => Promise<unknown>>> = {
  'all-selected': (page) => page.keyboard.press('Control+a'),
  'one-selected': inPanel((page) => page.getByRole('option').nth(1).click()),
  colours: inPanel(press(['app.activeDesignPanel.colours'], 'tab')),
  text: inPanel(press(['app.activeDesignPanel.text'], 'tab')),
  objects: inPanel(press(['app.activeDesignPanel.objects'], 'tab')),
  'objects-colour': inPanel((page) =>
    page.getByRole('option').first().locator('[data-row-icon]').last().click(),
  ),
  'next-thread': press([
    'app.dockNextThread.colourNewObjectsAutomaticDifferent',
    'app.dockNextThread.colourNewObjectsCodeName',
  ]),
  elements: pressBeginning('app.shapeLibraryPopover.designElements'),
  hoop: (page) => page.getByText(/^100×100\s?mm$/).click(),
  scale: (page) => page.getByText(/^91×94\s?mm$/).click(),
  array: press(['app.ribbon.array']),
  overlap: press(['app.ribbon.overlap']),
  preflight: pressBeginning('app.designInfoBar.preflight'),
  'new-design': menu('file', 'newDesign'),
  import: menu('file', 'import'),
  'file-menu': menu('file'),
  'right-click': inPanel((page) => page.getByRole('option').first().click({ button: 'right' })),
  'my-designs': menu('file', 'myDesigns'),
  'my-templates': menu('file', 'myTemplates'),
  export: (page) => page.keyboard.press('Control+e'),
  'export-formats': menu('file', 'export', 'exportMulti'),
  'export-set': menu('file', 'export', 'exportSet'),
  'export-sheet': menu('file', 'export', 'exportPdf'),
  'chosen-file': async (page) => {
    await menu('file', 'myDesigns')(page)
    await page.getByRole('option', { name: begins('starters.names.moonStar') }).click()
  },
  notes: menu('tools', 'designNotes'),
  'multi-hoop': menu('tools', 'multiHoop'),
  monogram: menu('tools', 'monogram'),
  convert: menu('tools', 'convert'),
  batch: menu('tools', 'batch'),
  merge: menu('edit', 'mergeDesigns'),
  'settings-general': settings('general'),
  'settings-appearance': settings('appearance'),
  'settings-threads': settings('threadCharts'),
  'settings-shortcuts': settings('shortcuts'),
  about: menu('help', 'about'),
  keys: (page) => page.keyboard.press('F1'),
  player: press(['app.stitchPlayerSection.playSimulateDesignStitchingCanvas']),
  // These two begin a tab of their own.
  digitize: withPicture('imageLabel', 'app.importScreen.vectorizeImage'),
  'photo-stitch': withPicture('photoStitchLabel', 'photoStitch.title'),
  // It stays open.
  repairs: inPanel(press(['app.autoFixPanel.autoFixTools'])),
}

/** All of them, or those that SCREENS names. */
export function askedScenes(): [name: string, open: (page: Page) => Promise<unknown>][] {
  const asked = process.env.SCREENS
  return Object.entries(SCENES).filter(([name]) => !asked || asked.split(',').includes(name))
}

export async function leave(page: Page): Promise<void> {
  const screens = page.locator('[role="dialog"][aria-labelledby]')
  // A screen at work doesn't close.
  for (let i = 0; i < 3 || ((await screens.count()) > 0 && i < 40); i++) {
    await page.keyboard.press('Escape')
    await page.waitForTimeout(150 + 20 * i)
  }
  // What begins a new design opens a tab for it.
  const tabs = page.locator('[role="tab"][data-tab]')
  if ((await tabs.count()) > 1) await tabs.first().click()
}

/** Pictures of designs come a while after their screen. */
/** What has to be scrolled to may be drawn later. */
const spinnersInSight = (page: Page): Promise<number> =>
  page.locator('svg[class*="spinner"]').evaluateAll(async (spinners) => {
    if (!spinners.length) return 0
    const entries = await new Promise<IntersectionObserverEntry[]>((resolve) => {
      const observer = new IntersectionObserver((found) => {
        observer.disconnect()
        resolve(found)
      })
      for (const spinner of spinners) observer.observe(spinner)
    })
    return entries.filter(({ isIntersecting }) => isIntersecting).length
  })

export async function isDrawn(page: Page): Promise<void> {
  await page.waitForTimeout(SETTLE_MS)
  const work = page.getByText(called(...WORK))
  await expect(work).toHaveCount(0, { timeout: SLOWEST_MS })
  // They turn in the place of pictures that aren't there yet.
  await expect.poll(() => spinnersInSight(page), { timeout: SLOWEST_MS }).toBe(0)
  await page.waitForTimeout(SETTLE_MS)
}
