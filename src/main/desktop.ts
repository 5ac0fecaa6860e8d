import { createDesktop } from '../desktop/create-desktop'
import type { Desktop, DesktopOptions } from '../desktop/desktop'

/** What gives the main process its window, its file dialogs and its menu. It is there before everything else. */
export let desktop: Desktop

/** What is typed before this has come is not for the design that is left behind, nor for one that is asked about. */
export function holdKeys<T>(coming: Promise<T>): Promise<T> {
  desktop.holdKeys(coming)
  return coming
}

export function startDesktop(options: DesktopOptions, create = createDesktop) {
  desktop = create(options)
}
