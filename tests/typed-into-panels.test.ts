import { expect, test } from './application'

test.beforeEach(({ page }) => page.setViewportSize({ width: 1366, height: 768 }))

test('what is typed after Ctrl+S names the file, and then goes on in the word', async ({ page, dialogs }) => {
  const wording = page.getByRole('textbox', { name: 'Wording' })
  const canvas = (await page.getByRole('main').boundingBox())!
  await page.keyboard.press('t')
  await page.mouse.click(canvas.x + canvas.width / 2 - 100, canvas.y + canvas.height / 2)
  await page.keyboard.type('Pia')
  await page.keyboard.press('Control+s')
  // As long as a hand needs for the next key.
  await page.waitForTimeout(150)
  await page.keyboard.type('rosr')
  await page.keyboard.press('Backspace')
  await page.keyboard.type('e')
  await expect(dialogs.open.getByLabel('File name')).toHaveValue('rose.qndl')
  await expect(wording).toHaveValue('Pia')
  await dialogs.press('Save')
  await expect(page).toHaveTitle('rose.qndl — Quendle Studio')
  await page.keyboard.type(' Maria')
  await expect(wording).toHaveValue('Pia Maria')

  await page.keyboard.press('Control+Shift+s')
  await dialogs.press('Cancel')
  await expect(wording).toBeFocused()
})

test('a word on the canvas is typed on after a press in its panel', async ({ page }) => {
  const word = page.getByRole('textbox', { name: 'Text', exact: true })
  const panel = page.locator('[data-new-lettering]')
  await page.keyboard.press('t')
  await page.mouse.click(600, 450)
  await page.keyboard.type('Pi')
  await panel.getByRole('button', { name: 'Size', exact: true }).click()
  await page.keyboard.type(' va')
  await panel.getByRole('radio', { name: 'A↓B' }).click()
  await page.keyboard.press('Backspace')
  await expect(word).toHaveValue('Pi v')
  await expect(word).toBeFocused()
})

test('undo takes back what was typed into a panel, and goes into no other field', async ({ page }) => {
  const wording = page.getByRole('textbox', { name: 'Wording' })
  const height = page.getByRole('textbox', { name: 'Height', exact: true })
  await page.keyboard.press('t')
  await page.mouse.click(600, 450)
  await page.keyboard.type('Pia')
  await page.keyboard.press('Control+Enter')
  await expect(wording).toHaveValue('Pia')
  await height.fill('15')
  await height.press('Enter')
  await wording.click()
  await page.keyboard.press('End')
  await page.keyboard.type(' Maria')
  await page.keyboard.press('Control+z')
  await expect(wording).toHaveValue('Pia')
  await expect(height).toHaveValue('15')
  await page.keyboard.press('Control+z')
  await expect(height).toHaveValue('12')
  await expect(wording).toBeFocused()

  await wording.fill('')
  await page.keyboard.press('Control+z')
  await expect(wording).toHaveValue('Pia')
  await height.click()
  await page.keyboard.type('20')
  await page.keyboard.press('Control+z')
  await expect(height).toHaveValue('12')
  await page.keyboard.press('Control+z')
  await expect(wording).toBeHidden()
})

test('Escape gives the design its keys back from fields that Tab led to', async ({ page }) => {
  const field = (name: string) => page.getByRole('textbox', { name, exact: true })
  await page.keyboard.press('t')
  await page.mouse.click(600, 450)
  await page.keyboard.type('Pia')
  await page.keyboard.press('Control+Enter')
  await field('X').click()
  await page.keyboard.press('Tab')
  // The second number takes the place of the first.
  for (const place of ['20', '25']) {
    await page.keyboard.type(place)
    await page.keyboard.press('Enter')
    await expect(field('Y')).toHaveValue(place)
  }
  for (const next of ['W', 'H', 'Rotation']) {
    await page.keyboard.press('Escape')
    await expect(page.locator('input:focus')).toHaveCount(0)
    await page.keyboard.press('Tab')
    // The lock lies between the size and the angle.
    if (next === 'Rotation') await page.keyboard.press('Tab')
    await expect(field(next)).toBeFocused()
  }
  await field('Height').click()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Delete')
  await expect(field('X')).toBeDisabled()
})

test('the menu of a field copies and pastes what stands in it', async ({ page }) => {
  const wording = page.getByRole('textbox', { name: 'Wording' })
  await page.keyboard.press('t')
  await page.mouse.click(600, 450)
  await page.keyboard.type('Pia')
  await page.keyboard.press('Control+Enter')
  await wording.selectText()
  const choose = async (name: string) => {
    await wording.click({ button: 'right' })
    await page.getByRole('menuitem', { name }).click()
    await expect(wording).toBeFocused()
  }
  await choose('Copy')
  await page.keyboard.press('End')
  await choose('Paste')
  await expect(wording).toHaveValue('PiaPia')
  await choose('Select All')
  await choose('Cut')
  await expect(wording).toHaveValue('')
})

test('Enter does what a panel of the ribbon is for, and picks what was searched', async ({ page }) => {
  const ribbon = page.getByRole('toolbar', { name: 'Design actions' })
  const width = page.getByRole('textbox', { name: 'W', exact: true })

  await page.getByRole('button', { name: /^Design Elements/ }).click()
  const library = page.getByRole('dialog', { name: 'Design Elements' })
  // The panel is still on its way.
  await page.keyboard.type('heart', { delay: 60 })
  await expect(library.getByRole('button', { name: 'Heart', exact: true })).toBeInViewport()
  await page.keyboard.press('ArrowDown')
  await expect(library.getByRole('button', { name: 'Heart', exact: true })).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(library).toBeHidden()
  await page.mouse.move(600, 400)
  await page.mouse.down()
  await page.mouse.move(680, 480, { steps: 4 })
  await page.mouse.up()
  await expect(width).not.toHaveValue('')

  const picker = page.getByRole('dialog', { name: 'Embroidery frame' })
  const frame = ribbon.getByRole('button', { name: /100/ })
  await frame.click()
  await expect(picker.getByRole('textbox', { name: /^Size or name/ })).toBeFocused()
  await page.keyboard.type('5x7')
  await page.keyboard.press('Enter')
  await expect(picker).toBeHidden()
  const chosen = ribbon.getByRole('button', { name: /5.*7/ })
  await chosen.click()

  const own = picker.getByRole('textbox', { name: 'Width' })
  for (const wrong of ['abc', '']) {
    await own.fill(wrong)
    await picker.getByRole('button', { name: 'Use', exact: true }).click()
    await expect(picker.getByRole('alert')).toHaveText('Enter a width and a height.')
    await expect(own).toHaveValue(wrong)
  }
  await own.fill('4"')
  await picker.getByRole('textbox', { name: 'Height' }).fill('120')
  await page.keyboard.press('Enter')
  await expect(picker).toBeHidden()
  await expect(ribbon.getByRole('button', { name: '102×120 mm' })).toBeVisible()

  const before = Number(await width.inputValue())
  await ribbon.getByRole('button', { name: 'Fit', exact: true }).click()
  // So is this one, when Enter is pressed.
  await page.keyboard.type('20')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(width).not.toHaveValue(String(before))
  // Less the border, which lies between the outline and the margin.
  expect(Number(await width.inputValue())).toBeCloseTo(47.9, 0)

  // Its first field has a slider beside it.
  await ribbon.getByRole('button', { name: 'Cut-line', exact: true }).click()
  await expect(page.getByRole('textbox', { name: 'Distance from design value' })).toBeFocused()
  await page.keyboard.type('0,2 cm')
  await page.keyboard.press('Tab')
  await expect(page.getByRole('textbox', { name: 'Distance from design value' })).toHaveValue('2')
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  // What is no number stays to be mended, and one Escape closes a panel that was opened by a click.
  for (const [name, field] of [
    ['Basting', 'Margin around the design'],
    ['Cut-line', 'Distance from design value'],
  ]) {
    await ribbon.getByRole('button', { name, exact: true }).click()
    const typed = page.getByRole('dialog').getByRole('textbox', { name: field })
    await typed.fill('abc')
    await page.keyboard.press('Enter')
    await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Enter a number.')
    await expect(typed).toHaveValue('abc')
    await typed.fill('3')
    await expect(page.getByRole('dialog').getByRole('alert')).toBeHidden()
    await page.keyboard.press('Tab')
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await ribbon.getByRole('button', { name, exact: true }).click()
    await expect(typed).toBeFocused()
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }

  // A length is no percentage.
  const size = await width.inputValue()
  await ribbon
    .getByRole('button', { name: /^\d+×\d+\smm$/ })
    .first()
    .click()
  const scale = page.getByRole('dialog', { name: 'Scale & Resize' })
  await scale.getByRole('textbox').fill('5')
  await page.keyboard.type(' cm')
  await page.keyboard.press('Enter')
  await expect(scale).toContainText('Enter a percentage.')
  await expect(width).toHaveValue(size)
  await scale.getByRole('textbox').fill('50 %')
  await page.keyboard.press('Enter')
  await expect(width).not.toHaveValue(size)
})
