// Tells the user of fonts that an opened design needs and this computer doesn't have.
import type { TextObject } from '../../shared/document/text-object'
import { isBuiltInFontPath } from '../../shared/lettering/font-face'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { linkTextFont } from '../fonts/font-list'
import { mainT } from '../localisation'
import { log } from '../log'

/** Designs of the last session are opened before the window listens. */
const untold: [text: string, tabId: string][] = []

// Notices kept in `untold` go out once the window begins to listen for this message. `splice(0)`
// empties the list as it reads it, so a window that begins to listen again isn't told the same
// thing twice.
onHeardChange((name, heard) => {
  if (name !== 'onMissingFonts' || !heard) return
  for (const notice of untold.splice(0)) pushToWindow('onMissingFonts', ...notice)
})

export async function tellOfMissingFonts(words: readonly TextObject[], tabId: string): Promise<void> {
  const installed = words.filter(({ fontPath }) => !isBuiltInFontPath(fontPath))
  if (installed.length === 0) return
  try {
    const links = await Promise.all(installed.map(linkTextFont))
    // Several texts in one missing font give its name once, in the order in which the names first
    // came up.
    const names = [...new Set(links.flatMap((link) => (link.kind === 'missing' ? [link.name] : [])))]
    if (names.length === 0) return
    log.info(`[text] Opened with fonts not installed here: ${names.join(', ')}`)
    const text = missingFontsText(names)
    if (windowHears('onMissingFonts')) pushToWindow('onMissingFonts', text, tabId)
    else untold.push([text, tabId])
  } catch (error) {
    // A failed check ends here, so the caller's promise still resolves and only the log knows of
    // it.
    log.warn("[text] Could not check the design's fonts:", error)
  }
}

function missingFontsText(names: readonly string[]): string {
  // Needs at least one name, which the caller has checked. A, B and C give "A, B" as `rest` and C
  // as `last`; a single name leaves `rest` empty and stands alone.
  const last = names.at(-1)!
  const rest = names.slice(0, -1).join(', ')
  const fonts = rest ? mainT('lettering.fontsAnd', { rest, last }) : last
  return mainT('lettering.missingOnOpen', { fonts, count: names.length })
}
