// Where the window's code starts.
import './theme/theme.css'
import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { KitSheet } from './kit-sheet/KitSheet'
import { applyAppearance, getAppearance } from './theme/appearance-store'
import { Tips } from './ui'
import { listenForLayers } from './ui/layers/layer-stack'

const root = document.getElementById('root')!

applyAppearance(getAppearance())
listenForLayers(window, (target) => target === document.body || root.contains(target as Node))

createRoot(root).render(
  <StrictMode>
    <KitSheet />
    <Tips />
  </StrictMode>,
)
