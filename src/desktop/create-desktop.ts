import type { Desktop, DesktopOptions } from './desktop'

export function createDesktop(_options: DesktopOptions): Desktop {
  throw new Error('The desktop is not built yet.')
}
