// Every screen of the application, and how somebody comes to it.
import path from 'node:path'
import { expect, type Page } from '@playwright/test'
import { HostDialogs } from '../../tests/host-dialogs'

const SETTLE_MS = 700
const PICTURE = path.resolve('resources/icon.png')
const SLOWEST_MS = 60_000

const menu =
  (name: string, ...items: string[]) =>
  async (page: Page) => {
    await page.getByRole('menuitem', { name, exact: true }).first().click()
    for (const item of items) await page.getByRole('menuitem', { name: item }).last().click()
  }
const press =
  (name: string | RegExp, role: 'button' | 'tab' = 'button') =>
  (page: Page) =>
    page.getByRole(role, { name, exact: true }).first().click()

export async function openStarter(page: Page, name: string): Promise<void> {
  await menu('File', 'My Templates…')(page)
  const library = page.getByRole('dialog', { name: 'Design Library' })
  await library.getByRole('option', { name }).dblclick()
  await library.waitFor({ state: 'hidden' })
}

/** Begins a design from a picture, on the screen of that name. */
const withPicture = (way: RegExp, screen: string) => async (page: Page) => {
  await page.keyboard.press('Control+Shift+n')
  await page.getByRole('button', { name: way }).click()
  await new HostDialogs(page).chooseFile(PICTURE)
  await page.getByRole('dialog', { name: screen }).waitFor()
}

const settings = (page: string) => async (window: Page) => {
  await window.keyboard.press('Control+,')
  await window.getByRole('dialog').getByText(page, { exact: true }).first().click()
}

/** In a narrow window, the panel of the design is folded away. */
const inPanel = (open: (page: Page) => Promise<unknown>) => async (page: Page) => {
  const unfold = page.getByRole('button', { name: 'Expand the panel' })
  if (await unfold.isVisible()) await unfold.click()
  await open(page)
}

/** With a design open. After each, Escape leads back to the canvas. */
export const SCENES: Readonly<Record<string, (page: Page) => Promise<unknown>>> = {
  'all-selected': (page) => page.keyboard.press('Control+a'),
  'one-selected': inPanel((page) => page.getByRole('option').nth(1).click()),
  colours: inPanel(press('Colours', 'tab')),
  text: inPanel(press('Text', 'tab')),
  objects: inPanel(press('Objects', 'tab')),
  'objects-colour': inPanel(press(/Click to change this object's colour$/)),
  'next-thread': press(/^Colour for new objects/),
  elements: press(/^Design Elements/),
  hoop: (page) => page.getByText('100×100mm').click(),
  scale: (page) => page.getByText('91×94mm').click(),
  array: press('Array'),
  overlap: press('Overlap'),
  preflight: press(/^Preflight/),
  'new-design': menu('File', 'New Design…'),
  import: menu('File', 'Import…'),
  'file-menu': menu('File'),
  'right-click': inPanel((page) => page.getByRole('option').first().click({ button: 'right' })),
  'my-designs': menu('File', 'My Designs…'),
  'my-templates': menu('File', 'My Templates…'),
  export: (page) => page.keyboard.press('Control+e'),
  'export-formats': menu('File', 'Export', 'Export Design (Multi-format)…'),
  'export-set': menu('File', 'Export', 'Export As Set…'),
  'export-sheet': menu('File', 'Export', 'Export Design Info PDF…'),
  'chosen-file': async (page) => {
    await menu('File', 'My Designs…')(page)
    await page.getByRole('option', { name: 'Moon and Star with Name' }).click()
  },
  notes: menu('Tools', 'Design Notes…'),
  'multi-hoop': menu('Tools', 'Multi-Hoop…'),
  monogram: menu('Tools', 'Monogram…'),
  convert: menu('Tools', 'Convert Embroidery Files…'),
  batch: menu('Tools', 'Batch Digitize Folder…'),
  merge: menu('Edit', 'Merge Designs…'),
  'settings-general': settings('General'),
  'settings-appearance': settings('Appearance'),
  'settings-threads': settings('Thread charts'),
  'settings-shortcuts': settings('Keys and mouse'),
  about: menu('Help', 'About Quendle Studio'),
  keys: (page) => page.keyboard.press('F1'),
  player: press(/^Play: /),
  // These two begin a tab of their own.
  digitize: withPicture(/^Digitize an Image/, 'Vectorize Image'),
  'photo-stitch': withPicture(/^Photo Stitch/, 'Photo Stitch'),
  // It stays open.
  repairs: inPanel(press('Auto-Fix Tools')),
}

/** All of them, or those that SCREENS names. */
export function askedScenes(): [name: string, open: (page: Page) => Promise<unknown>][] {
  const asked = process.env.SCREENS?.split(',')
  return Object.entries(SCENES).filter(([name]) => asked?.includes(name) ?? true)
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
  const work = page.getByText(
    /^(Building|Reading the design|Splitting|Splitting the design|Loading|Finding the colours|Tracing|Stitching|Stitching the photo)…$/,
  )
  await expect(work).toHaveCount(0, { timeout: SLOWEST_MS })
  // They turn in the place of pictures that aren't there yet.
  await expect.poll(() => spinnersInSight(page), { timeout: SLOWEST_MS }).toBe(0)
  await page.waitForTimeout(SETTLE_MS)
}
