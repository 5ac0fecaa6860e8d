// Prints which texts are too pale in any theme, and which controls are too small.
import { THEMES } from '../../src/renderer/theme/themes'
import { test } from '../../tests/application'
import { type PaleText, paleTexts } from './pale-texts'
import { askedScenes, leave, openStarter } from './scenes'
import { smallTargets } from './small-targets'

/** So high that nothing has to be scrolled to. */
const WHOLE = { width: 1440, height: 2400 }
const SETTLE_MS = 700

test('has no text that is too pale, and no control that is too small', async ({ page }) => {
  await openStarter(page, 'Floral Wreath')
  await page.setViewportSize(WHOLE)
  await page.addStyleTag({ content: '* { transition: none !important; animation: none !important }' })
  const pale = new Map<string, PaleText>()
  const small = new Map<string, string>()
  for (const [name, open] of askedScenes()) {
    await open(page)
    await page.waitForTimeout(SETTLE_MS)
    for (const target of await page.evaluate(smallTargets)) small.set(target, name)
    for (const { id, base } of THEMES) {
      await page.evaluate(
        ([id, base]) => Object.assign(document.documentElement.dataset, { theme: base, uiTheme: id }),
        [id, base],
      )
      for (const found of await page.evaluate(paleTexts)) pale.set(`${id}, ${name}: ${found.text}`, found)
    }
    await leave(page)
  }
  for (const [place, { contrast, where }] of pale) console.log(`${contrast.toFixed(1)} ${place} (${where})`)
  for (const [target, name] of small) console.log(`${target}, ${name}`)
})
