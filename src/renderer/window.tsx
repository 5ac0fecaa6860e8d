// Where the window's code starts.
import './theme/theme.css'
import { lazy, StrictMode, Suspense } from 'react'
import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'
import { App } from './app/App'
import { WindowLayout } from './app/layout/WindowLayout'
import { TitleBar } from './app/title-bar/TitleBar'
import { WindowErrorBoundary } from './app/WindowErrorBoundary'
import { ICON_ADDRESS } from './brand/Brand'
import { shownTabId } from './document/open-designs'
import { speakAsBefore } from './localisation'
import { StartGate } from './onboarding/StartGate'
import { openScreen } from './open-screens'
import { applyAppearance, getAppearance } from './theme/appearance-store'
import { applyUiZoom } from './theme/ui-zoom'
import { followWindowRoom } from './theme/window-room'
import { FieldMenu, Tips } from './ui'
import { KeyPointer } from './ui/key-pointer/KeyPointer'
import { keyOwner, listenForLayers } from './ui/layers/layer-stack'
import { followLostFocus } from './ui/layers/lost-focus'
import { dropSecondPresses } from './ui/layers/second-press'

/**
 * React.lazy starts this import when KitSheet is first rendered, so a window opened without the
 * `#kit` hash doesn't load it here. The module exports the component by name, while lazy reads
 * `default`, hence the wrapping.
 */
const KitSheet = lazy(async () => ({ default: (await import('./kit-sheet/KitSheet')).KitSheet }))

const place = document.getElementById('root')!

document.querySelector<HTMLLinkElement>('link[rel="icon"]')!.href = ICON_ADDRESS
// Appearance and zoom are set before anything is rendered, since drawing waits for the promise at
// the end of the module.
applyAppearance(getAppearance())
applyUiZoom()
followWindowRoom()
dropSecondPresses(window)
// The test accepts the body itself and whatever lies in the root element, the root included.
listenForLayers(window, (target) => target === document.body || place.contains(target as Node))
followLostFocus()
// Without `window.desktop` this step is skipped. The existing object is added to, not replaced,
// and `shownTabId` goes by the name `shownDesign` there.
if (window.desktop) Object.assign(window.desktop, { keyOwner, shownDesign: shownTabId })

const root = createRoot(place)
/**
 * Runs when `speakAsBefore` settles, either way, so a failure there still brings up the window.
 * The hash is read during the call, and nothing here draws again when it changes later.
 */
const draw = () =>
  root.render(
    <StrictMode>
      <WindowErrorBoundary>
        <WindowLayout titleBar={<TitleBar onAbout={() => openScreen('about')} />}>
          {location.hash === '#kit' ? (
            <Suspense>
              <KitSheet />
            </Suspense>
          ) : (
            <StartGate>
              <App />
            </StartGate>
          )}
        </WindowLayout>
        <Tips />
        <KeyPointer />
        <FieldMenu />
      </WindowErrorBoundary>
    </StrictMode>,
  )

// The browser keeps what was compiled by the time that this module has run: drawn at once, the whole first picture is among
// it, and no later start compiles it anew.
speakAsBefore().then(
  () => flushSync(draw),
  () => flushSync(draw),
)
