import { expect, test } from './application'

test('a frame with several positions lays the design out, and is measured by its own sew-out', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1500, height: 1000 })
  await page.getByRole('button', { name: '100×100 mm' }).click()
  const picker = page.getByRole('dialog', { name: 'Embroidery frame' })
  await picker.getByRole('textbox', { name: 'Size or name' }).fill('multi-position')
  await picker.getByRole('button', { name: /^SA434/ }).click()
  await expect(page.getByText('Laid out in 3 positions of 100 × 100 mm')).toBeVisible()

  const openScreen = async () => {
    await page.getByRole('button', { name: /^SA434/ }).click()
    await picker.getByRole('button', { name: 'Change the hoopings…' }).click()
  }
  await openScreen()
  const screen = page.getByRole('dialog', { name: 'Multi-Hoop' })
  await screen.getByRole('button', { name: 'Calibrate…' }).click()
  await screen.getByRole('textbox', { name: 'Position 2: mm to the right' }).fill('0.4')
  await page.keyboard.press('Enter')
  await screen.getByRole('button', { name: 'Save', exact: true }).click()
  await expect(screen.getByText('Calibrated on')).toBeVisible()

  // The design keeps its layout until it is laid out again.
  await screen.getByRole('button', { name: 'Cancel', exact: true }).click()
  await openScreen()
  await screen.getByRole('button', { name: 'Lay it out again' }).click()
  await expect(screen.getByRole('button', { name: 'Lay it out again' })).toBeHidden()

  await screen.getByRole('button', { name: 'Calibration sew-out…' }).click()
  await expect(page.getByRole('tab', { name: 'calibration', selected: true })).toBeVisible()
  await expect(page.getByRole('listbox', { name: 'Objects' }).getByText('Position 3: number')).toBeVisible()

  // What was laid out before it waits for the design to come back.
  await page.getByRole('tab').first().click()
  await expect(page.getByText('No objects yet')).toBeVisible()
  await openScreen()
  await expect(screen.getByText('Calibrated on')).toBeVisible()
  await expect(screen.getByRole('button', { name: 'Lay it out again' })).toBeHidden()
})
