import { createDesktop } from '../desktop/create-desktop'
import type { Desktop, DesktopOptions } from '../desktop/desktop'

/** What gives the main process its window, its file dialogs and its menu. It is there before everything else. */
export let desktop: Desktop

export function startDesktop(options: DesktopOptions, create = createDesktop) {
  desktop = create(options)
}
