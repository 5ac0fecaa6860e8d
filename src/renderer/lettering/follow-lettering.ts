// What lettering listens to while the editor is mounted.
import { appBridge } from '../bridge'
import { holdEdits } from '../document/edits-in-turn'
import { onTabSwitch } from '../document/open-designs'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { onToolChanged } from '../tool-kit/armed-tool'
import { followTypedText } from '../tools/text-place/sewn-preview'
import { offerLetteringPanel } from '../tools/text-place/show-lettering'
import { finishTyping, getTypedText, typedText } from '../tools/text-place/typed-text'
import { goOnInWording } from '../tools/text-place/wording-box'

export function followLettering(): () => void {
  const stops = [
    followTypedText(),
    holdEdits(finishTyping),
    appBridge.onEditsWanted((_, tabId) => getTypedText()?.tabId === tabId && goOnWhenMade()),
    onToolChanged((tool) => {
      if (tool === 'textPlace') offerLetteringPanel()
    }),
    // A word belongs to the design that it was typed in.
    onTabSwitch(() => void finishTyping()),
    appBridge.onMissingFonts((text, tabId) =>
      showNotice({ tool: t('app.app.lettering'), text, kind: 'warn' }, tabId),
    ),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}

/** A word that was saved in the middle of typing is typed on in the panel, once its letters are there. */
function goOnWhenMade(): void {
  const stop = typedText.subscribe(({ typed }) => {
    if (typed?.isFinishing) return
    stop()
    if (!typed) goOnInWording()
  })
}
