import type { Locator, Page } from '@playwright/test'
import { expect, test } from './application'

/** As whoever can't use a mouse: nothing here may click. */
const press = async (page: Page, keys: string) => {
  for (const key of keys.split(' ')) await page.keyboard.press(key)
}

async function tabTo(wanted: Locator) {
  // To look for it by its name after every key would take longer than the keys.
  const place = (await wanted.elementHandle())!
  const isThere = () => place.evaluate((element) => element === document.activeElement)
  while (!(await isThere())) await wanted.page().keyboard.press('Tab')
}

test('a design is drawn, moved and lettered with the keys alone', async ({ page }) => {
  const canvas = page.getByRole('application', { name: 'The design in its frame' })
  const count = page.getByRole('region', { name: 'About the design' }).getByRole('definition').first()
  await page.setViewportSize({ width: 1440, height: 900 })
  await tabTo(canvas)

  // The first corner lies in the middle of the canvas.
  await press(
    page,
    'z Space Shift+ArrowRight Shift+ArrowRight Space Shift+ArrowDown Shift+ArrowDown Space Enter',
  )
  await expect(count).toHaveText('1')

  await press(page, 's ArrowLeft ArrowUp ArrowUp ArrowUp')
  const left = page.getByRole('textbox', { name: 'X', exact: true })
  // An object is there to be selected as soon as it is finished.
  await expect(async () => {
    await press(page, 'Space')
    await expect(left).toBeEnabled({ timeout: 1000 })
  }).toPass()
  const before = Number(await left.inputValue())
  await page.keyboard.down('Space')
  await press(page, 'Shift+ArrowLeft Shift+ArrowLeft')
  await page.keyboard.up('Space')
  await expect(async () => expect(Number(await left.inputValue())).toBeLessThan(before - 5)).toPass()

  // Enter takes the number, and the keys go on from there.
  await tabTo(left)
  await expect(left).toHaveAccessibleDescription(/^mm\. Left edge of the selection/)
  await page.keyboard.type('12')
  await press(page, 'Enter')
  await expect(left).toBeFocused()
  await press(page, 'Tab Shift+Tab')
  await expect(left).toHaveValue('12')
  const angle = page.getByRole('textbox', { name: 'Rotation' })
  await tabTo(angle)
  await page.keyboard.type('30')
  await press(page, 'Enter')
  await expect(left).not.toHaveValue('12')
  await press(page, 'Control+z')
  await expect(left).toHaveValue('12')
  const fold = page.getByRole('button', { name: 'Collapse the panel' })
  await tabTo(fold)
  await press(page, 'Enter')
  await expect(page.getByRole('button', { name: 'Expand the panel' })).toBeFocused()
  await press(page, 'Enter')
  await expect(fold).toBeFocused()
  await press(page, 'Shift+F6')
  await expect(canvas).toBeFocused()
  await press(page, 'F6')
  await expect(fold).toBeFocused()
  await press(page, 'Shift+F6')

  await press(page, 't Shift+ArrowDown Shift+ArrowDown Shift+ArrowDown Space')
  await page.keyboard.type('Rose')
  await press(page, 'Control+Enter')
  await expect(count).toHaveText('2')
  await expect(canvas).toBeFocused()

  await press(page, 'Alt+f')
  await expect(page.getByRole('menuitem', { name: 'Blank Design' })).toBeFocused()
  await press(page, 'Escape')
  await expect(canvas).toBeFocused()

  await press(page, 'Control+n')
  const [first, second] = [0, 1].map((place) => page.getByLabel('Open designs').getByRole('tab').nth(place))
  await expect(second).toHaveAttribute('aria-selected', 'true')
  await tabTo(second)
  await press(page, 'ArrowLeft')
  await expect(first).toHaveAttribute('aria-selected', 'true')
  await expect(first).toBeFocused()

  await press(page, 'Shift+F10')
  await expect(page.getByRole('menuitem', { name: 'Close' }).first()).toBeFocused()
  await press(page, 'Escape')
  await expect(first).toBeFocused()

  const grip = page.getByRole('button', { name: /^Drag to dock/ })
  const height = async () => (await grip.boundingBox())!.y
  await tabTo(grip)
  const top = await height()
  await press(page, 'ArrowDown')
  await expect.poll(height).toBeGreaterThan(top + 300)

  // A button that gives way to a question hands the focus on to its answers, and gets it back.
  await press(page, 'Control+,')
  const reset = page.getByRole('button', { name: 'Reset to defaults…' })
  await tabTo(reset)
  await press(page, 'Enter')
  await expect(page.getByRole('button', { name: 'Cancel' })).toBeFocused()
  await press(page, 'Enter')
  await expect(reset).toBeFocused()
})
